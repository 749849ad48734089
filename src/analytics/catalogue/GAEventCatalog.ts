import { injectCookieIssueFunction } from '@/core/http/client';
import { event } from './event';
import { Events } from './events';
import {
  appIconFamily,
  balancePageWithoutRewardFunnelFamily,
  errorBoundaryFamily,
  failedPaymentNotifierFamily,
  generalFunnelFamily,
  giftCardCheckoutFamily,
  logoutFamily,
  mpeUtilsFamily,
  onboardingModalFunnelFamily,
  scanCardFamily,
  shakeToFeedbackFamily,
  shopifyFamily,
  socializationFamily,
  ssnVerificationFamily,
  trackingSettingsFamily,
  upsideReceiptScanningFamily,
  zogoFamily,
} from './families/account';
import { addressManagementFamily, advertisementFamily, cmsContentFamily } from './families/addresses';
import { appToAppFamily } from './families/appToApp';
import {
  accountLockedFamily,
  appCheckFamily,
  authFamily,
  biometricsFamily,
  simpleSignupFamily,
} from './families/auth';
import {
  completeShopperProfileFamily,
  googleSearchBannerFamily,
  lumivoSearchBannerFamily,
  paymentStreaksFamily,
  plaidIdentityV2Family,
  plaidIdentityVerificationFamily,
  spendsFamily,
  storeProductsFamily,
  subscriptionWaitlistV2Family,
  vorplaUpBannerFamily,
} from './families/banners';
import {
  autoFillWebViewFamily,
  cartTrackingFamily,
  eventTrackerFamily,
  webViewScraperFamily,
} from './families/browser';
import {
  cashbackFamily,
  purchaseRequestCheckoutFamily,
  recaptchaFamily,
  splitOrderPayLaterFamily,
} from './families/checkout';
import { earnTabFamily, upsideOfferFamily } from './families/earn';
import { giftCardPayInFullFamily, giftCardsFamily } from './families/giftCards';
import { inStoreFamily } from './families/inStore';
import { initializeFamily, screenFamily } from './families/initialize';
import { lateSaverFeeFamily } from './families/lateSaverFee';
import { helpPageFamily, landingPageFamily, languageFamily, loginFamily } from './families/login';
import {
  addVorplaBalanceFamily,
  failedPaymentCalloutFamily,
  giveawaysFamily,
  permissionsFamily,
  preferenceFeeFamily,
  userAsksFamily,
} from './families/notifications';
import { onDemandFamily } from './families/onDemand';
import { orbixFamily } from './families/orbix';
import { orderManagementFamily, roktFamily, thanksFamily } from './families/orders';
import { paymentMethodManagementFamily, paymentMethodManagementV2Family } from './families/paymentMethods';
import {
  planOnboardingFamily,
  subscriptionModalV2FunnelFamily,
  subscriptionOfferRenewFamily,
  subscriptionPerkFamily,
  vorplaLumivoFamily,
} from './families/plans';
import { premiumFunnelsFamily } from './families/premiumFunnels';
import { productsFamily, webViewFamily } from './families/products';
import { profileManagementFamily, signupFamily, splashFamily } from './families/profile';
import { affiliatesFamily, appRatingFamily, contentCardsFamily, shopSearchFamily } from './families/shop';
import { spendingPowerFamily, userReferralFamily } from './families/spendingPower';
import { storeDirectoryFamily } from './families/storeDirectory';
import { subscriptionsFamily } from './families/subscriptions';
import { vcOnDemandFamily } from './families/vcOnDemand';
import { vorplaUpFamily, vorplaUpV2Family } from './families/vorplaUp';
import { wishlistFamily } from './families/wishlist';
import { lazyFamilies } from './lazyFamilies';

/**
 * Everything that the app reports about what shoppers see and do: one typed call per occurrence, such as
 * `GAEventCatalog.Login.CountrySelect(step)`.
 */
export const GAEventCatalog = lazyFamilies({
  AccountLocked: accountLockedFamily,
  AddressManagement: addressManagementFamily,
  AddVorplaBalance: addVorplaBalanceFamily,
  Advertisement: advertisementFamily,
  Affiliates: affiliatesFamily,
  AppCheck: appCheckFamily,
  AppIcon: appIconFamily,
  AppRating: appRatingFamily,
  AppToApp: appToAppFamily,
  Auth: authFamily,
  AutoFillWebView: autoFillWebViewFamily,
  BalancePageWithoutRewardFunnel: balancePageWithoutRewardFunnelFamily,
  Biometrics: biometricsFamily,
  CartTracking: cartTrackingFamily,
  Cashback: cashbackFamily,
  CMSContent: cmsContentFamily,
  CompleteShopperProfile: completeShopperProfileFamily,
  ContentCards: contentCardsFamily,
  EarnTab: earnTabFamily,
  ErrorBoundary: errorBoundaryFamily,
  EventTracker: eventTrackerFamily,
  FailedPaymentCallout: failedPaymentCalloutFamily,
  FailedPaymentNotifier: failedPaymentNotifierFamily,
  GeneralFunnel: generalFunnelFamily,
  GiftCardCheckout: giftCardCheckoutFamily,
  GiftCardPayInFull: giftCardPayInFullFamily,
  GiftCards: giftCardsFamily,
  Giveaways: giveawaysFamily,
  GoogleSearchBanner: googleSearchBannerFamily,
  HelpPage: helpPageFamily,
  Initialize: initializeFamily,
  InStore: inStoreFamily,
  LandingPage: landingPageFamily,
  Language: languageFamily,
  LateSaverFee: lateSaverFeeFamily,
  Login: loginFamily,
  Logout: logoutFamily,
  LumivoSearchBanner: lumivoSearchBannerFamily,
  MPEUtils: mpeUtilsFamily,
  OnboardingModalFunnel: onboardingModalFunnelFamily,
  OnDemand: onDemandFamily,
  Orbix: orbixFamily,
  OrderMangement: orderManagementFamily,
  PaymentMethodManagement: paymentMethodManagementFamily,
  PaymentMethodManagementV2: paymentMethodManagementV2Family,
  PaymentStreaks: paymentStreaksFamily,
  Permissions: permissionsFamily,
  PlaidIdentityV2: plaidIdentityV2Family,
  PlaidIdentityVerification: plaidIdentityVerificationFamily,
  PlanOnboarding: planOnboardingFamily,
  PreferenceFee: preferenceFeeFamily,
  PremiumFunnels: premiumFunnelsFamily,
  Products: productsFamily,
  ProfileManagement: profileManagementFamily,
  PurchaseRequestCheckout: purchaseRequestCheckoutFamily,
  Recaptcha: recaptchaFamily,
  Rokt: roktFamily,
  ScanCard: scanCardFamily,
  Screen: screenFamily,
  shakeToFeedback: shakeToFeedbackFamily,
  Shopify: shopifyFamily,
  ShopSearch: shopSearchFamily,
  Signup: signupFamily,
  SimpleSignup: simpleSignupFamily,
  Socialization: socializationFamily,
  SpendingPower: spendingPowerFamily,
  Spends: spendsFamily,
  Splash: splashFamily,
  SplitOrderPayLater: splitOrderPayLaterFamily,
  SSNVerification: ssnVerificationFamily,
  StoreDirectory: storeDirectoryFamily,
  StoreProducts: storeProductsFamily,
  SubscriptionModalV2Funnel: subscriptionModalV2FunnelFamily,
  subscriptionOfferRenew: subscriptionOfferRenewFamily,
  subscriptionPerk: subscriptionPerkFamily,
  Subscriptions: subscriptionsFamily,
  SubscriptionWaitlistV2: subscriptionWaitlistV2Family,
  Thanks: thanksFamily,
  TrackingSettings: trackingSettingsFamily,
  UpsideOffer: upsideOfferFamily,
  UpsideReceiptScanning: upsideReceiptScanningFamily,
  UserAsks: userAsksFamily,
  UserReferral: userReferralFamily,
  VCOnDemand: vcOnDemandFamily,
  VorplaLumivo: vorplaLumivoFamily,
  VorplaUp: vorplaUpFamily,
  VorplaUpBanner: vorplaUpBannerFamily,
  VorplaUpV2: vorplaUpV2Family,
  WebView: webViewFamily,
  WebViewScraper: webViewScraperFamily,
  Wishlist: wishlistFamily,
  Zogo: zogoFamily,
});

// The HTTP client can't import the catalogue, which itself sends requests.
injectCookieIssueFunction(event(Events.COOKIE_COMMA_ISSUE));
