/*
 * Builds the complete configuration for each pair of region and stage, and keeps track of which
 * one is in force. The records are made once, when the class is loaded, from the build settings
 * and the tables of the regions. After that `setCurrent` and `setTestStage` only choose among
 * them, and `getCurrent` falls back to a default while nothing is chosen. The choice is static, so
 * the whole app shares it, and values read earlier do not change with it.
 */
import { localBackEnd } from '@/platform/backEndOrigin';
import { buildSettings } from './buildSettings';
import { CountryCode } from './countryCode';
import { metaOf, togglesOf } from './regions';
import { isCurrentStage, Stage } from './stage';
import { withToggleSetting } from './toggleSetting';
import type { CountryConfig, LegalUrls, Urls } from './types';

/**
 * Narrower than `CountryCode`: a further country needs an entry here, in the region tables and in
 * `countryConfigMap`.
 */
type Region = CountryCode.US | CountryCode.CA;

/** Where a stage answers: the local back end holds every service on one origin, the hosted ones have a host each. */
function hostsOf(region: Region, stage: Stage): (service: string, path: string) => string {
  // Service and region play no part locally, so only the path tells services apart and both
  // regions share their addresses.
  if (stage === Stage.LOCAL) {
    const origin = localBackEnd(buildSettings.LOCAL_BACK_END);
    return (_service, path) => origin + path;
  }
  const domain = buildSettings.SERVICE_DOMAIN || 'vorpla.example';
  // Production has bare names. The service `pay` becomes `pay` for the US and `pay-ca` for Canada;
  // on other stages the stage's name in lower case and a dash go in front.
  const prefix = stage === Stage.PRODUCTION ? '' : `${stage.toLowerCase()}-`;
  const suffix = region === CountryCode.CA ? '-ca' : '';
  return (service, path) => `https://${prefix}${service}${suffix}.${domain}${path}`;
}

/**
 * `{locale}` stays in the addresses as plain text at this point. The YouTube and Google entries
 * are the same for each region and stage.
 */
function urlsOf(region: Region, stage: Stage): Urls {
  const at = hostsOf(region, stage);
  return {
    vorplaPayAPI: at('pay', ''),
    vorplaCardAPI: at('payments', '/card'),
    vorplaVirtualCardAPI: at('payments', '/vorpla-card'),
    vorplaDirectoryAPI: at('directory', '/store-directory'),
    productDirectoryAPI: at('products', '/product-directory'),
    vorplaMapsAPI: at('maps', '/maps'),
    vorplaCMS: at('content', '/cms'),
    geoIpURL: at('geo', '/geo'),
    customerDashboard: at('dashboard', '/customer'),
    shopperHelp: at('help', '/pages/help/{locale}'),
    shopperSupport: at('help', '/pages/support/{locale}'),
    contactUs: at('www', '/contact-us/shopper-support'),
    outsidePages: at('www', '/pages/go'),
    shopperLoginTroubleshooting: at('help', '/pages/help/{locale}/signing-in'),
    shopperVorplaUpSupport: at('help', '/pages/help/{locale}/credit-building'),
    creditScoreSiteUrl: at('help', '/pages/credit-score'),
    financialWellness: at('www', '/category/financial-wellness/'),
    gamesFAQ: at('games', '/pages/rewarded-solutions/resources/faq'),
    lessons: at('lessons', '/pages/lessons'),
    vorplaGiftCardFAQsURL: at('help', '/pages/help/{locale}/gift-cards'),
    vorplaSpendBrowserExtensionURL: at('www', '/pages/extension/{locale}'),
    installExtensionBaseURL: at('www', '/pages/extension'),
    youtubeEmbedBaseURL: 'https://www.youtube.com/embed',
    googleURL: 'https://www.google.com',
    recaptchaSiteUrl: at('www', ''),
    adFeedURL: at('ads', '/ad-feed'),
    eventCollector: at('events', '/event-service'),
    deliveryClaims: at('claims', '/pages/claims'),
    checkout: at('checkout', '/pages/checkout'),
    documents: at('documents', '/pages/documents'),
    storedDocuments: at('files', '/pages/files'),
    clickTracking: at('click', '/pages/click'),
    affiliateRedirect: at('affiliates', ''),
    website: at('www', '/pages/about'),
    mediaURL: at('media', '/pages'),
  };
}

/**
 * The user agreement alone is split into domain and path; the others are whole addresses.
 */
function legalUrlsOf(region: Region, stage: Stage): LegalUrls {
  const legal = (path: string) => hostsOf(region, stage)('legal', `/pages/legal${path}`);
  return {
    userAgreementUrl: { domain: legal(''), path: '/user-agreement' },
    privacyUrl: legal('/privacy'),
    acceptableuseUrl: legal('/acceptable-use'),
    electronicDeliveryUrl: legal('/electronic-delivery'),
    premiumSubscriptionTerms: legal('/plan-terms'),
    nonElectronicPaymentOptions: legal('/other-ways-to-pay'),
    onDemandTermsUrl: legal('/card-terms'),
    openingAccountDisclosureUrl: legal('/account-opening'),
    rewardsUrl: legal('/rewards'),
    seelTermsUrl: legal('/purchase-protection'),
    userReferralUrl: legal('/referrals'),
    vanillaDirectTermsUrl: legal('/cash-payments'),
    vanillaDirectEReceiptUrl: legal('/cash-receipts'),
  };
}

/**
 * Keys come from the build and do not vary by region. The Adjoe hash alone looks at the stage:
 * when it is missing or empty, `local-games` steps in only if neither the running stage nor the
 * record's own is production.
 */
function recordOf(region: Region, stage: Stage): CountryConfig {
  return {
    meta: metaOf[region],
    urls: urlsOf(region, stage),
    legalUrls: legalUrlsOf(region, stage),
    keys: {
      appsflyerDevKey: buildSettings.APPSFLYER_DEV_KEY ?? '',
      recaptchaSiteKey: buildSettings.RECAPTCHA_SITE_KEY ?? '',
      adjoeSDKHash:
        buildSettings.ADJOE_SDK_HASH ||
        (isCurrentStage(Stage.PRODUCTION) || stage === Stage.PRODUCTION ? '' : 'local-games'),
    },
    zenDeskConfig: {
      channelKeyAndroid: buildSettings.ZENDESK_CHANNEL_KEY_ANDROID ?? '',
      channelKeyIOS: buildSettings.ZENDESK_CHANNEL_KEY_IOS ?? '',
    },
    toggles: withToggleSetting(togglesOf[region]),
  };
}

/**
 * Covers each value of `Stage`, so a lookup by region and stage finds a record for any stage there
 * is.
 */
function stagesOf(region: Region): Map<Stage, CountryConfig> {
  return new Map(Object.values(Stage).map((stage) => [stage, recordOf(region, stage)]));
}

export class ConfigMap {
  /**
   * A missing or unknown `STAGE` gives undefined, and `getDefault` then turns to production.
   */
  static stageFromEnv: Stage | undefined = Object.values(Stage).find(
    (stage) => stage === buildSettings.STAGE,
  );

  /**
   * Filled while the class loads, so the region tables and build settings must be ready before
   * this module runs. The keys are plain strings, which lets any country code be looked up.
   */
  static countryConfigMap = new Map<string, Map<Stage, CountryConfig>>([
    [CountryCode.US, stagesOf(CountryCode.US)],
    [CountryCode.CA, stagesOf(CountryCode.CA)],
  ]);

  /**
   * Undefined until a country is set, and again after setting one that has no record. Read it
   * through `getCurrent`, which covers both cases.
   */
  static currentConfig: CountryConfig | undefined;

  private static testStage: Stage | undefined;

  /**
   * The US on the build's stage, else US production. The assertion holds because the US map has
   * each stage.
   */
  static getDefault(): CountryConfig {
    return (
      ConfigMap.getFor(CountryCode.US, ConfigMap.stageFromEnv) ??
      ConfigMap.getFor(CountryCode.US, Stage.PRODUCTION)!
    );
  }

  /**
   * Gives undefined for an unknown country as well as for a missing stage; it never falls back by
   * itself.
   */
  static getFor(country: string, stage: Stage | undefined): CountryConfig | undefined {
    return stage && ConfigMap.countryConfigMap.get(country)?.get(stage);
  }

  static getCurrent(): CountryConfig {
    return ConfigMap.currentConfig ?? ConfigMap.getDefault();
  }

  /**
   * Judges the configuration in force, not the person: before a country is set, the default one
   * answers.
   */
  static isUserUS(): boolean {
    return ConfigMap.getCurrent().meta.region === CountryCode.US;
  }

  static isUserCA(): boolean {
    return ConfigMap.getCurrent().meta.region === CountryCode.CA;
  }

  /**
   * A stage passed in goes before the test stage, and that before the build's. If none is known,
   * or the country has no record, the choice becomes empty and `getCurrent` returns the US
   * default. Nothing is awaited, so the change is in force as soon as the call returns.
   */
  static async setCurrent(country: string, stage?: Stage): Promise<void> {
    ConfigMap.currentConfig = ConfigMap.getFor(
      country,
      stage ?? ConfigMap.testStage ?? ConfigMap.stageFromEnv,
    );
  }

  /** A test account lives on a stage of its own, whatever its country. Without a stage the build's one is back. */
  static async setTestStage(stage?: Stage): Promise<void> {
    // Setting the same stage again leaves the current choice alone, even one made with an explicit
    // stage.
    if (stage === ConfigMap.testStage) return;
    ConfigMap.testStage = stage;
    // Chooses the same region again, now on the new stage. The test stage must be stored first,
    // because `setCurrent` reads it.
    await ConfigMap.setCurrent(ConfigMap.getCurrent().meta.region);
  }
}
