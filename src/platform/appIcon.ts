import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';

export const DEFAULT_ICON = 'Classic';

/** To one of those named in `app.config.ts`. */
export async function changeIcon(name = DEFAULT_ICON): Promise<void> {
  if (Platform.OS === 'android') {
    // In `modules/app-icon`: the package below ends the app there, and leaves icons behind.
    await requireNativeModule<{ change: (name: string) => Promise<void> }>('AppIcon').change(name);
    return;
  }
  const { setAlternateAppIcon } = await import('expo-alternate-app-icons');
  await setAlternateAppIcon(name === DEFAULT_ICON ? null : name);
}
