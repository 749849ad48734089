import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { snackBarGlobalSlice } from '@/components/snackBar/snackBarGlobalSlice';
import { snackBarSlice } from '@/components/snackBar/snackBarSlice';
import { appStateReducer } from '@/core/i18n/appStateReducer';
import { biometricsReducer } from '@/features/auth/biometrics/biometricsReducer';
import { loginReducer } from '@/features/auth/olderSignIn/loginReducer';
import { authNavReducer } from '@/features/auth/state/authNavSlice';
import { linkTokenReducer } from '@/features/auth/state/linkTokenSlice';
import { loginWithBottomsheetReducer } from '@/features/auth/state/loginWithBottomsheetSlice';
import { oneTimePasswordReducer } from '@/features/auth/state/oneTimePasswordSlice';
import { postBillingAddressReducer } from '@/features/auth/state/postBillingAddressSlice';
import { postHomeAddressReducer } from '@/features/auth/state/postHomeAddressSlice';
import { signupReducer } from '@/features/auth/state/signupSlice';
import { verifyEmailReducer } from '@/features/auth/state/verifyEmailSlice';
import { verifyPhoneReducer } from '@/features/auth/state/verifyPhoneSlice';
import { verifyPinReducer } from '@/features/auth/state/verifyPinSlice';
import { webBrowserReducer } from '@/features/browser/webBrowserSlice';
import { earnReducer } from '@/features/earn/earnSlice';
import { giftCardReducer } from '@/features/giftCards/giftCardReducer';
import { giftCardSliceReducer } from '@/features/giftCards/giftCardSlice';
import { programOnboardReducer, vorplaCardReducer } from '@/features/inStore/inStoreReducer';
import { inStoreSliceReducer } from '@/features/inStore/inStoreSlice';
import { loyaltyReducer } from '@/features/loyalty/loyaltySlice';
import { addressManagementReducer } from '@/features/menu/address/addressManagementSlice';
import { socializationReducer } from '@/features/menu/community/socializationSlice';
import { menuReducer } from '@/features/menu/menuSlice';
import { profileManagementSliceReducer } from '@/features/menu/profile/profileManagementSlice';
import { profileMethodManagementPageReducer } from '@/features/menu/profile/profileReducer';
import { orderManagementSliceReducer } from '@/features/orderManagementV2/orderManagementSlice';
import { orderMangementPageReducer } from '@/features/orderManagementV2/orderReducer';
import { paymentMethodManagementSliceReducer } from '@/features/paymentMethodManagement/paymentMethodManagementSlice';
import { paymentMethodReducer } from '@/features/paymentMethodManagement/paymentMethodReducer';
import { paymentStreakReducer } from '@/features/paymentStreakManagement/paymentStreakSlice';
import { purchaseRequestCheckoutReducer } from '@/features/purchaseRequestCheckout/purchaseRequestCheckoutSlice';
import { spendingPowerSlice } from '@/features/spendingPowerManagement/spendingPowerSlice';
import { splashPageReducer } from '@/features/splash/splashReducer';
import { splashSliceReducer } from '@/features/splash/splashSlice';
import { cmsContentReducer } from '@/features/storeDirectory/cms/cmsContentReducer';
import { storeDirectoryReducer } from '@/features/storeDirectory/storeDirectoryReducer';
import { storeDirectorySliceReducer } from '@/features/storeDirectory/storeDirectorySlice';
import { userReferralPageReducer } from '@/features/userReferral/userReferralReducer';
import { vcManagementReducer } from '@/features/virtualCardManagement/vcManagementSlice';
import { vorplaPremiumReducer } from '@/features/vorplaPremium/vorplaPremiumSlice';
import { vorplaSpendPromoReducer } from '@/features/vorplaSpend/vorplaSpendPromoSlice';
import { vorplaSpendPageReducer } from '@/features/vorplaSpend/vorplaSpendReducer';
import { plaidIdentityReducer } from '@/features/vorplaUp/plaidIdentitySlice';
import { vorplaUpPageReducer } from '@/features/vorplaUp/vorplaUpReducer';
import { vorplaUpSliceReducer } from '@/features/vorplaUp/vorplaUpSlice';
import { appStateSliceReducer } from '@/navigation/appStateSlice';
import { deepLinkingSlice } from '@/navigation/deepLinks/deepLinkSlice';
import { shopperLeft } from './shopperLeft';

const combined = combineReducers({
  appState: appStateReducer,
  storeDirectory: storeDirectoryReducer,
  login: loginReducer,
  orderManagement: orderMangementPageReducer,
  addressManagementSlice: addressManagementReducer,
  orderManagementSlice: orderManagementSliceReducer,
  paymentMethodManagement: paymentMethodReducer,
  profileManagement: profileMethodManagementPageReducer,
  profileManagementSlice: profileManagementSliceReducer,
  inStore: vorplaCardReducer,
  splash: splashPageReducer,
  programOnboard: programOnboardReducer,
  giftCard: giftCardReducer,
  giftCardSlice: giftCardSliceReducer,
  vorplaUp: vorplaUpPageReducer,
  vorplaSpend: vorplaSpendPageReducer,
  vorplaSpendPromoSlice: vorplaSpendPromoReducer,
  userReferral: userReferralPageReducer,
  cmsContent: cmsContentReducer,
  biometrics: biometricsReducer,
  storeDirectorySlice: storeDirectorySliceReducer,
  menu: menuReducer,
  deepLinkSlice: deepLinkingSlice.reducer,
  snackBarSlice: snackBarSlice.reducer,
  snackBarGlobalSlice: snackBarGlobalSlice.reducer,
  webBrowserSlice: webBrowserReducer,
  vorplaPremiumSlice: vorplaPremiumReducer,
  loyalty: loyaltyReducer,
  splashSlice: splashSliceReducer,
  spendingPowerSlice: spendingPowerSlice.reducer,
  inStoreSlice: inStoreSliceReducer,
  vorplaUpSlice: vorplaUpSliceReducer,
  paymentStreakSlice: paymentStreakReducer,
  vcManagementSlice: vcManagementReducer,
  plaidIdentitySlice: plaidIdentityReducer,
  linkTokenSlice: linkTokenReducer,
  appStateSlice: appStateSliceReducer,
  earnSlice: earnReducer,
  purchaseRequestCheckout: purchaseRequestCheckoutReducer,
  verifyPhoneSlice: verifyPhoneReducer,
  authNavSlice: authNavReducer,
  postBillingAddressSlice: postBillingAddressReducer,
  postHomeAddressSlice: postHomeAddressReducer,
  oneTimePasswordSlice: oneTimePasswordReducer,
  verifyPinSlice: verifyPinReducer,
  signupSlice: signupReducer,
  loginWithBottomsheetSlice: loginWithBottomsheetReducer,
  verifyEmailSlice: verifyEmailReducer,
  paymentMethodManagementSlice: paymentMethodManagementSliceReducer,
  socializationSlice: socializationReducer,
});

export type RootState = ReturnType<typeof combined>;

/** What belongs to the phone, the start or the country, and so outlives a session. */
const survivesSignOut = {
  /** The country that the app runs for. */
  appState: true,
  /** Start-up is over, whoever signs in next; the session flags in it are set by the sign-out itself. */
  splash: true,
  splashSlice: [
    'deviceInfo',
    'lottieFinished',
    'isPoorConnection',
    'isServiceDown',
    'isFetchingPoorConnectionStatus',
  ],
  /** Whether this phone can scan a finger or a face, and may. */
  biometrics: true,
  /** Flags (the slice itself drops those chosen for the shopper), and how the root view is drawn. */
  storeDirectorySlice: [
    'remoteConfigsV2',
    'remoteConfigsV2FetchingStatus',
    'remoteConfigsV2Owners',
    'adminDashRemoteConfig',
    'shouldForceUpdate',
    'lastTimeForceUpdateChecked',
    'isSafeAreaEnabled',
  ],
  /** The language of the phone's texts, and the switches of its developers. */
  menu: ['appLocale', 'isEventAlertsEnabled', 'isEventAlertsV2Enabled'],
  /** A link that waits for the next sign-in. */
  deepLinkSlice: true,
  /** The note that tells why the shopper was signed out. */
  snackBarGlobalSlice: true,
  /** When the app was opened and put away. */
  appStateSlice: ['lastTimeAppClosed', 'lastTimeAppOpened'],
} satisfies Partial<Record<keyof RootState, true | string[]>>;

function withoutShopper(state: RootState): RootState {
  const fresh = combined(undefined, { type: shopperLeft.type }) as RootState;
  for (const [key, kept] of Object.entries(survivesSignOut) as [keyof RootState, true | string[]][]) {
    const old = state[key] as Record<string, unknown>;
    const survivors = kept === true ? old : Object.fromEntries(kept.map((field) => [field, old[field]]));
    Object.assign(fresh, { [key]: { ...fresh[key], ...survivors } });
  }
  // A start that finds nobody signed in ends no visit: its events go on with the one that the start began.
  if (!state.splash.isLoggedIn)
    fresh.appStateSlice.shortTermSessionId = state.appStateSlice.shortTermSessionId;
  return fresh;
}

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  return combined(state && shopperLeft.match(action) ? withoutShopper(state) : state, action);
}
