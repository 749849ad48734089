import { buildSettings } from './buildSettings';

/** The app's entries in the two app stores. */
export const appIds = {
  appleAppId: buildSettings.APP_STORE_ID ?? '',
  googlePackageName: 'com.vorpla.shopper',
};
