import type { CountryCode } from './countryCode';

export type LinkRecord = { domain: string; path: string };

export type Toggles = {
  addCardImageEnabled: boolean;
  addressManagementRedesign: boolean;
  allowAddingBankAccount: boolean;
  allowDebitCardForVorplaUp: boolean;
  customizeAppIconEnabled: boolean;
  earnTabEnabled: boolean;
  enableCardDetailAutofillOnAmazon: boolean;
  giftCardPIFEnabled: boolean;
  giftCardsEnabled: boolean;
  isLiveChatEnabled: boolean;
  isSSNRequiredForVorplaUp: boolean;
  notificationSettingsEnabled: boolean;
  onDemandV2Enabled: boolean;
  paymentMethodsDesignV2: boolean;
  paymentStreakDesign: boolean;
  plaidIdentityEnable: boolean;
  recaptchaV3Enabled: boolean;
  vorplaCardEnabled: boolean;
  vorplaPremiumEnabled: boolean;
  vorplaSpendsEnabled: boolean;
  vorplaUpEnabled: boolean;
  vorplaUpMembership: boolean;
  vorplaUpV2: boolean;
  shakeToFeedback: boolean;
  shopProductMarketPlace: boolean;
  showAppLanguage: boolean;
  simpleSignupFlowEnabled: boolean;
  spanishEnabledV2: boolean;
  ssnForAuthV5: boolean;
  subscriptionWaitlistEnabled: boolean;
  vcCanadaEnabled: boolean;
  vcOnDemandEnabled: boolean;
  webBankEnable: boolean;
  webviewAffiliationEnabled: boolean;
  webViewTabManagement: boolean;
};

export type Urls = {
  vorplaPayAPI: string;
  vorplaCardAPI: string;
  vorplaVirtualCardAPI: string;
  vorplaDirectoryAPI: string;
  productDirectoryAPI: string;
  vorplaMapsAPI: string;
  vorplaCMS: string;
  geoIpURL: string;
  customerDashboard: string;
  shopperHelp: string;
  shopperSupport: string;
  contactUs: string;
  /**
   * Base address of redirect pages: `/app` leads to the app's download, `/instagram`, `/twitter`, `/facebook`
   * and `/trustpilot` to the service's own pages there.
   */
  outsidePages: string;
  shopperLoginTroubleshooting: string;
  shopperVorplaUpSupport: string;
  creditScoreSiteUrl: string;
  financialWellness: string;
  vorplaGiftCardFAQsURL: string;
  /** Questions and answers of the partner who offers games. */
  gamesFAQ: string;
  /** Of the partner who teaches how to handle money. */
  lessons: string;
  vorplaSpendBrowserExtensionURL: string;
  installExtensionBaseURL: string;
  youtubeEmbedBaseURL: string;
  googleURL: string;
  recaptchaSiteUrl: string;
  /** Sponsored stores and products come from a partner. */
  adFeedURL: string;
  /** Takes the app's own product events. */
  eventCollector: string;
  /** Of the partner who guarantees deliveries. */
  deliveryClaims: string;
  /** Where purchases are completed, as a page. */
  checkout: string;
  /** Pages of the service as printable documents. */
  documents: string;
  /** Documents that lie ready as files. */
  storedDocuments: string;
  /** Counts a press on a link and leads on. */
  clickTracking: string;
  /** A partner that credits a visit to us and leads on to its page. */
  affiliateRedirect: string;
  website: string;
  /** Pictures of the service. */
  mediaURL: string;
};

export type LegalUrls = {
  userAgreementUrl: LinkRecord;
  privacyUrl: string;
  acceptableuseUrl: string;
  electronicDeliveryUrl: string;
  premiumSubscriptionTerms: string;
  nonElectronicPaymentOptions: string;
  onDemandTermsUrl: string;
  openingAccountDisclosureUrl: string;
  rewardsUrl: string;
  seelTermsUrl: string;
  userReferralUrl: string;
  vanillaDirectTermsUrl: string;
  vanillaDirectEReceiptUrl: string;
};

/** All that depends on the shopper's country and on the stage that the app was built for. */
export type CountryConfig = {
  meta: {
    region: CountryCode.US | CountryCode.CA;
    /** Read by index; see `dateFormat` in regions.ts for what each entry is for. */
    dateFormat: string[];
    SSNFormat: string;
  };
  urls: Urls;
  legalUrls: LegalUrls;
  keys: { appsflyerDevKey: string; recaptchaSiteKey: string; adjoeSDKHash: string };
  zenDeskConfig: { channelKeyAndroid: string; channelKeyIOS: string };
  toggles: Toggles;
};
