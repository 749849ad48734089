import { Platform } from 'react-native';
import { captureException } from './crashReporting';
import { canOpenURL, openURL } from './linking';

/** Whether the system can ask in a sheet of its own. */
export async function isReviewAvailable(): Promise<boolean> {
  return (await import('expo-store-review')).isAvailableAsync();
}

export async function requestReview(): Promise<void> {
  await (await import('expo-store-review')).requestReview();
}

/** Opens the app's page in the store, in the store's app where there is one. False: neither opened. */
export async function openStoreRating(store: {
  appleAppId: string;
  googlePackageName: string;
}): Promise<boolean> {
  const apple = `apps.apple.com/app/id${encodeURIComponent(store.appleAppId)}?action=write-review`;
  const google = `details?id=${encodeURIComponent(store.googlePackageName)}`;
  const [storeApp, webPage] =
    Platform.OS === 'ios'
      ? [`itms-apps://${apple}`, `https://${apple}`]
      : [`market://${google}`, `https://play.google.com/store/apps/${google}`];
  try {
    await openURL((await canOpenURL(storeApp)) ? storeApp : webPage);
    return true;
  } catch (error) {
    captureException(error);
    return false;
  }
}
