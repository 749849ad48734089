/*
 * Reads the settings of the build once, when the module loads, and gives them the known names.
 */
import { readBuildSettings } from '@/platform/buildSettings';

type SettingName =
  | 'STAGE'
  | 'LOCAL_BACK_END'
  | 'SERVICE_DOMAIN'
  | 'GOOGLE_MAPS_API_KEY'
  | 'GOOGLE_CLIENT_ID'
  | 'RECAPTCHA_SITE_KEY'
  | 'ROKT_ACCOUNT_NUMBER'
  | 'SOVRN_PUBLIC_API_KEY'
  | 'OSCILAR_CLIENT_KEY'
  | 'APPSFLYER_DEV_KEY'
  | 'APP_STORE_ID'
  | 'ADJOE_SDK_HASH'
  | 'ADJOE_CATALOG_URL'
  | 'ZENDESK_CHANNEL_KEY_ANDROID'
  | 'ZENDESK_CHANNEL_KEY_IOS'
  | 'SENTRY_DSN'
  | 'SUPPORT_EMAIL'
  | 'PREMIUM_SUPPORT_PHONE'
  | 'SKIP_LOTTIE'
  | 'SKIP_RC'
  | 'TOGGLES'
  | 'SANDBOX_TEST_PHONE'
  | 'IS_E2E';

/**
 * The cast checks nothing at run time. Any setting may be missing, so each reader needs a fallback
 * of its own.
 */
export const buildSettings = readBuildSettings() as Partial<Record<SettingName, string>>;
