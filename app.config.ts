import type { ExpoConfig } from 'expo/config';

/** Settings that come with a build. None of them is a secret of a shopper; a store build gets them from its environment. */
const buildSettings = {
  STAGE: process.env.STAGE ?? 'LOCAL',
  /** Address of the local back end for phones; the browser uses the page's own origin. */
  LOCAL_BACK_END: process.env.LOCAL_BACK_END ?? 'http://localhost:10000',
  /** Domain of the hosted stages: `https://<service>.<domain>`. */
  SERVICE_DOMAIN: process.env.SERVICE_DOMAIN ?? '',
  GOOGLE_MAPS_API_KEY: process.env.GOOGLE_MAPS_API_KEY ?? '',
  GOOGLE_CLIENT_ID: process.env.GOOGLE_CLIENT_ID ?? '',
  RECAPTCHA_SITE_KEY: process.env.RECAPTCHA_SITE_KEY ?? '',
  ROKT_ACCOUNT_NUMBER: process.env.ROKT_ACCOUNT_NUMBER ?? '',
  SOVRN_PUBLIC_API_KEY: process.env.SOVRN_PUBLIC_API_KEY ?? '',
  OSCILAR_CLIENT_KEY: process.env.OSCILAR_CLIENT_KEY ?? '',
  APPSFLYER_DEV_KEY: process.env.APPSFLYER_DEV_KEY ?? '',
  ADJOE_SDK_HASH: process.env.ADJOE_SDK_HASH ?? '',
  ZENDESK_CHANNEL_KEY_ANDROID: process.env.ZENDESK_CHANNEL_KEY_ANDROID ?? '',
  ZENDESK_CHANNEL_KEY_IOS: process.env.ZENDESK_CHANNEL_KEY_IOS ?? '',
  SKIP_LOTTIE: process.env.SKIP_LOTTIE ?? '',
  IS_E2E: process.env.IS_E2E ?? '',
};

const config: ExpoConfig = {
  name: 'Vorpla',
  slug: 'vorpla',
  scheme: 'vrpl',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.vorpla.shopper', supportsTablet: false },
  android: { package: 'com.vorpla.shopper' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  extra: { buildSettings },
};

export default config;
