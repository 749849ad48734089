import Constants from 'expo-constants';

/** The settings that the build put into the app's configuration (app.config.ts, `extra.buildSettings`). */
export function readBuildSettings(): Record<string, string> {
  return (Constants.expoConfig?.extra?.buildSettings as Record<string, string> | undefined) ?? {};
}
