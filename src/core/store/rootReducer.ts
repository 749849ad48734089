/*
 * Joins the reducers of all features into one state and, when a shopper leaves, puts that state
 * back to its start except for what belongs to the phone, the start-up or the country. Ordinary
 * actions go straight to the combined reducer. On `shopperLeft`, a fresh state is built first, the
 * surviving fields are copied into it, and the result then goes through the combined reducer like
 * any other state. `survivesSignOut` is the one list that decides what is kept, so a part that
 * isn't named there starts again from its initial values.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { snackBarGlobalSlice } from '@/components/snackBar/snackBarGlobalSlice';
import { snackBarSlice } from '@/components/snackBar/snackBarSlice';
import { appStateReducer } from '@/core/i18n/appStateReducer';
import { biometricsReducer } from '@/features/shopper/auth/model/biometrics/biometricsReducer';
import { loginReducer } from '@/features/shopper/auth/model/olderSignIn/loginReducer';
import { authNavReducer } from '@/features/shopper/auth/model/steps/authNavSlice';
import { linkTokenReducer } from '@/features/shopper/auth/model/steps/linkTokenSlice';
import { loginWithBottomsheetReducer } from '@/features/shopper/auth/model/steps/loginWithBottomsheetSlice';
import { oneTimePasswordReducer } from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import { postBillingAddressReducer } from '@/features/shopper/auth/model/steps/postBillingAddressSlice';
import { postHomeAddressReducer } from '@/features/shopper/auth/model/steps/postHomeAddressSlice';
import { signupReducer } from '@/features/shopper/auth/model/steps/signupSlice';
import { verifyEmailReducer } from '@/features/shopper/auth/model/steps/verifyEmailSlice';
import { verifyPhoneReducer } from '@/features/shopper/auth/model/steps/verifyPhoneSlice';
import { verifyPinReducer } from '@/features/shopper/auth/model/steps/verifyPinSlice';
import { webBrowserReducer } from '@/features/hubs/browser/model/webBrowserSlice';
import { earnReducer } from '@/features/rewards/earn/model/earnSlice';
import { giftCardReducer } from '@/features/paying/giftCards/model/giftCardReducer';
import { giftCardSliceReducer } from '@/features/paying/giftCards/model/giftCardSlice';
import {
  programOnboardReducer,
  vorplaCardReducer,
} from '@/features/paying/virtualCards/model/inStoreReducer';
import { inStoreSliceReducer } from '@/features/paying/virtualCards/model/inStoreSlice';
import { loyaltyReducer } from '@/features/rewards/loyalty/model/loyaltySlice';
import { addressManagementReducer } from '@/features/shopper/address/model/addressManagementSlice';
import { socializationReducer } from '@/features/hubs/account/model/community/socializationSlice';
import { menuReducer } from '@/features/shopper/profile/model/menuSlice';
import { profileManagementSliceReducer } from '@/features/shopper/profile/model/profileManagementSlice';
import { profileMethodManagementPageReducer } from '@/features/shopper/profile/model/profileReducer';
import { orderManagementSliceReducer } from '@/features/paying/orders/model/orderManagementSlice';
import { orderMangementPageReducer } from '@/features/paying/orders/model/orderReducer';
import { paymentMethodManagementSliceReducer } from '@/features/shopper/paymentMethods/model/paymentMethodManagementSlice';
import { paymentMethodReducer } from '@/features/shopper/paymentMethods/model/paymentMethodReducer';
import { paymentStreakReducer } from '@/features/rewards/paymentStreaks/model/paymentStreakSlice';
import { purchaseRequestCheckoutReducer } from '@/features/paying/checkout/model/purchaseRequestCheckoutSlice';
import { spendingPowerSlice } from '@/features/paying/spendingPower/model/spendingPowerSlice';
import { splashPageReducer } from '@/core/store/splashReducer';
import { splashSliceReducer } from '@/features/shopper/splash/model/splashSlice';
import { cmsContentReducer } from '@/features/stores/storeDirectory/model/cms/cmsContentReducer';
import { storeDirectoryReducer } from '@/features/stores/storeDirectory/model/storeDirectoryReducer';
import { storeDirectorySliceReducer } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { userReferralPageReducer } from '@/features/rewards/referrals/model/userReferralReducer';
import { vcManagementReducer } from '@/features/paying/cardTab/model/vcManagementSlice';
import { vorplaPremiumReducer } from '@/features/paying/plans/model/vorplaPremiumSlice';
import { vorplaSpendPromoReducer } from '@/features/rewards/spends/model/vorplaSpendPromoSlice';
import { vorplaSpendPageReducer } from '@/features/rewards/spends/model/vorplaSpendReducer';
import { plaidIdentityReducer } from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';
import { vorplaUpPageReducer } from '@/features/shopper/creditBuilding/model/vorplaUpReducer';
import { vorplaUpSliceReducer } from '@/features/shopper/creditBuilding/model/vorplaUpSlice';
import { appStateSliceReducer } from '@/core/store/appStateSlice';
import { deepLinkingSlice } from '@/navigation/routes/deepLinkSlice';
import { shopperLeft } from './shopperLeft';

/**
 * Each key is the name under which selectors read that part, and the name that `survivesSignOut`
 * must use. Similar names are separate parts: `orderManagement` and `orderManagementSlice` have
 * their own reducers and share nothing here. A part added to this list is reset at sign-out by
 * default; keeping any of it takes an entry below.
 */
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

/**
 * Derived from `combined` and not from `rootReducer`, whose own signature needs this type and
 * would make the definition circular.
 */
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

/**
 * Builds the state for after the shopper, without changing the old one. `splash` survives whole,
 * so `isLoggedIn` still tells here whether a session was open. That depends on the order in
 * `endSession`, which dispatches `shopperLeft` before `setLoggedOut`: the other way round, the
 * flag would already be false and the short-term session id of the ended visit would be carried
 * on.
 */
function withoutShopper(state: RootState): RootState {
  // With no state to start from, each reducer returns its initial state, and the combined result
  // is a new object that may be written to below.
  const fresh = combined(undefined, { type: shopperLeft.type }) as RootState;
  // `Object.entries` loses the key and value types, so the cast restores them; `satisfies` above
  // has already checked that each key is a part of the state. It doesn't check the field names,
  // which are plain strings: a misspelt one compiles and keeps nothing.
  for (const [key, kept] of Object.entries(survivesSignOut) as [keyof RootState, true | string[]][]) {
    const old = state[key] as Record<string, unknown>;
    // With `true`, the whole old part is kept. With a list, only the named fields are: for `menu`
    // these are `appLocale` and the two alert switches. A named field that the old part lacks
    // comes out as undefined and replaces the initial value.
    const survivors = kept === true ? old : Object.fromEntries(kept.map((field) => [field, old[field]]));
    // The old fields are spread last, so they win over the initial ones, and whatever isn't named
    // keeps its initial value. The new object matters too: `fresh[key]` may be the very initial
    // state that a reducer hands out again next time. The session id below is written into this
    // copy, which exists because `appStateSlice` is named in `survivesSignOut`.
    Object.assign(fresh, { [key]: { ...fresh[key], ...survivors } });
  }
  // A start that finds nobody signed in ends no visit: its events go on with the one that the start began.
  if (!state.splash.isLoggedIn)
    fresh.appStateSlice.shortTermSessionId = state.appStateSlice.shortTermSessionId;
  return fresh;
}

/**
 * The store's reducer. At the store's creation the state is undefined and passes through, so that
 * every part begins with its initial values.
 */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  // `shopperLeft` reaches the reducers twice: once with no state, inside `withoutShopper`, and
  // once here with the merged state. The second pass lets a slice that answers the action itself
  // work on the fields that survived, as with the flags in `storeDirectorySlice`. Such a case has
  // to cope with both states.
  return combined(state && shopperLeft.match(action) ? withoutShopper(state) : state, action);
}
