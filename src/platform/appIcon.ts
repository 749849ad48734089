export const DEFAULT_ICON = 'Classic';

/** Without a name the app gets its default icon back. The others are named in `app.config.ts`. */
export async function changeIcon(name = DEFAULT_ICON): Promise<void> {
  const { setAlternateAppIcon } = await import('expo-alternate-app-icons');
  await setAlternateAppIcon(name === DEFAULT_ICON ? null : name);
}

export async function getIcon(): Promise<string> {
  const { getAppIconName } = await import('expo-alternate-app-icons');
  return getAppIconName() ?? DEFAULT_ICON;
}
