/*
 * Holds the toggles and formats that differ between the US and Canada, as two tables keyed by
 * country. Canada's toggles are a copy of the common set with some entries replaced, so a toggle
 * added to the common set reaches both countries unless Canada overrides it.
 */
import { CountryCode } from './countryCode';
import type { CountryConfig, Toggles } from './types';

/**
 * Narrower than `CountryCode`: a member added here leaves both tables below failing to compile
 * until they have an entry for it.
 */
type Region = CountryCode.US | CountryCode.CA;

const shared: Toggles = {
  addCardImageEnabled: true,
  addressManagementRedesign: true,
  allowAddingBankAccount: true,
  allowDebitCardForVorplaUp: true,
  customizeAppIconEnabled: true,
  earnTabEnabled: true,
  enableCardDetailAutofillOnAmazon: true,
  giftCardPIFEnabled: true,
  giftCardsEnabled: true,
  isLiveChatEnabled: true,
  isSSNRequiredForVorplaUp: true,
  notificationSettingsEnabled: true,
  onDemandV2Enabled: true,
  paymentMethodsDesignV2: true,
  paymentStreakDesign: true,
  plaidIdentityEnable: true,
  recaptchaV3Enabled: true,
  vorplaCardEnabled: true,
  vorplaPremiumEnabled: true,
  vorplaSpendsEnabled: true,
  vorplaUpEnabled: true,
  vorplaUpMembership: true,
  vorplaUpV2: true,
  shakeToFeedback: true,
  shopProductMarketPlace: true,
  showAppLanguage: true,
  simpleSignupFlowEnabled: true,
  spanishEnabledV2: true,
  ssnForAuthV5: true,
  subscriptionWaitlistEnabled: true,
  vcCanadaEnabled: false,
  vcOnDemandEnabled: true,
  webBankEnable: true,
  webviewAffiliationEnabled: true,
  webViewTabManagement: true,
};

/**
 * The US entry is the `shared` object itself, so changing it in place would change the US too.
 * Canada's overrides have to follow the spread, or the common values would win.
 */
export const togglesOf: Record<Region, Toggles> = {
  [CountryCode.US]: shared,
  [CountryCode.CA]: {
    ...shared,
    earnTabEnabled: false,
    enableCardDetailAutofillOnAmazon: false,
    isSSNRequiredForVorplaUp: false,
    plaidIdentityEnable: false,
    spanishEnabledV2: false,
    ssnForAuthV5: false,
    vcCanadaEnabled: true,
    vorplaUpEnabled: false,
    vorplaUpMembership: false,
    webBankEnable: false,
  },
};

/**
 * Entries by use: 0 date of birth and entry masks; 2 fees and credits of an order; 3 the current payment's due date;
 * 4 order dates in lists; 7 day keys, which are parsed back; 8 dates in general; 10 expiry of a tier.
 */
const dateFormat = [
  'MM/DD/YYYY',
  'MM/DD/YY',
  'MMM D',
  'dddd, MMMM D',
  'MMM D, YYYY',
  'MMMM YYYY',
  'MMM D',
  'YYYY-MM-DD',
  'MMM D, YYYY',
  'h:mm A',
  'MMMM D, YYYY',
];

/**
 * Both countries hold the same `dateFormat` array. SSNFormat groups nine digits as 3-2-4 in the US
 * and 3-3-3 in Canada.
 */
export const metaOf: Record<Region, CountryConfig['meta']> = {
  [CountryCode.US]: { region: CountryCode.US, dateFormat, SSNFormat: '999-99-9999' },
  [CountryCode.CA]: { region: CountryCode.CA, dateFormat, SSNFormat: '999-999-999' },
};
