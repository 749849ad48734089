import { appIds } from '@/core/config/appIds';
import { PlatformIsIOS } from './general';

/** The app's page in the phone's app store. */
export const getStoreUrl = (): string =>
  PlatformIsIOS
    ? `https://apps.apple.com/app/id${appIds.appleAppId}`
    : `https://play.google.com/store/apps/details?id=${appIds.googlePackageName}`;
