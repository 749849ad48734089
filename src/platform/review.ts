import { Platform } from 'react-native';
import { captureException } from './crashReporting';
import { canOpenURL, openURL } from './linking';

/** The system's own rating sheet isn't part of this build: the app goes to its store page. */
export async function isReviewAvailable(): Promise<boolean> {
  return false;
}

export async function requestReview(): Promise<void> {
  throw new Error('The rating sheet is not available');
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
