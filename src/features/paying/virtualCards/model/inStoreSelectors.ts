import type { RootState } from '@/core/store/rootReducer';
import type { CashPayEligibility } from './types';
import { isPayInOneVCPaymentPlan } from './virtualCardHelpers';

/** A limit that the back end didn't tell is no number. */
const inUnits = (cents: number | undefined) => (cents ?? NaN) / 100;

export const selectCards = (state: RootState) => state.inStore.cards;
export const selectUserMaxLimit = (state: RootState) => inUnits(state.inStore.user_limit_in_cents);
export const selectUserUsableMaxLimit = (state: RootState) =>
  inUnits(state.inStore.user_usable_limit_in_cents);
export const selectIsOnBoarding = (state: RootState) => state.inStore.isOnBoarding;
export const selectTokenRefereneID = (state: RootState) => state.inStore.tokenRefereneID;
export const selectLoadingCardData = (state: RootState) => state.inStore.loadingCardData;
export const selectUserCPMs = (state: RootState) => state.inStore.cpms;
export const selectStoreLocations = (state: RootState) => state.inStore.storeLocations;
export const selectCPMTag = (state: RootState) => state.inStore.selectedCPMTag;
export const selectLoadingStoreLocations = (state: RootState) => state.inStore.loadingStoreLocations;

// The lasting card

export const selectIsCardKnown = (state: RootState) => state.inStore.loadedCardDataOnce === 'done';
export const selectHasCardFailed = (state: RootState) => state.inStore.hasCardFailed;
export const selectHasOnboardingFailed = (state: RootState) => state.inStore.hasOnboardingFailed;
export const selectHaveStoreLocationsFailed = (state: RootState) => state.inStore.haveStoreLocationsFailed;
/** What the wallet needs to take this card, if it was this one that was prepared last. */
export const selectAndroidProvisionData = ({ inStoreSlice: held }: RootState, vcToken: string) =>
  held.provisionedCard === vcToken ? held.androidProvisionData : undefined;

// Approved amounts and single-use cards

export const selectHasPurchaseRequests = (state: RootState) => state.inStoreSlice.purchaseRequests.length > 0;
export const selectPurchaseRequests = (state: RootState) => state.inStoreSlice.purchaseRequests;
export const selectHavePurchaseRequestsFailed = (state: RootState) =>
  state.inStoreSlice.purchaseRequestsStatus === 'failure';
export const selectPurchaseRequestsStatus = (state: RootState) => state.inStoreSlice.purchaseRequestsStatus;
export const selectCancellationStatus = (state: RootState) => state.inStoreSlice.deletePurchaseRequestStatus;
export const selectSingleUseCards = (state: RootState) => state.inStoreSlice.singleUseCards;
export const selectAmountOfLink = (state: RootState) => state.inStoreSlice.purchaseAmountDeepLinkData;

// How the card pays

export const selectCardPaymentPlans = (state: RootState) => state.inStoreSlice.vcPaymentPlans;
export const selectCardPaymentPlansStatus = (state: RootState) => state.inStoreSlice.getCardPreferencesStatus;
export const selectPlanChangeStatus = (state: RootState) => state.inStoreSlice.setPaymentPlanStatus;
export const selectIsApprovalAssistOn = (state: RootState) => state.inStoreSlice.approvalAssistEnabled;
/** Each purchase is paid in full at once. */
export const selectIsPayInOne = (state: RootState): boolean =>
  isPayInOneVCPaymentPlan(selectCardPaymentPlans(state));

// A single-use card's number and code, by the card's issuer token

export const selectCardDetails = (state: RootState, token: string) =>
  state.inStoreSlice.allCardDetails[token];
export const selectCardDetailsStatus = (state: RootState, token: string) =>
  state.inStoreSlice.getCardDetailsStatus[token];

// The checkout of an amount: that of a single-use card is kept apart

export const selectCheckoutUrl = ({ inStoreSlice: held }: RootState, isSingleUse: boolean) =>
  isSingleUse ? held.onDemandV2PRCheckoutUrl : held.purchaseRequestCheckoutUrl;
export const selectCheckoutUrlStatus = ({ inStoreSlice: held }: RootState, isSingleUse: boolean) =>
  isSingleUse ? held.onDemandV2PRCheckoutUrlStatus : held.purchaseRequestCheckoutUrlStatus;

// Paying instalments in cash

/** Undefined unless it is possible. */
export const selectCashPay = ({ inStoreSlice: held }: RootState) =>
  // An answer that isn't a denial is complete.
  held.cashPayEligibilityStatus === 'success' ? (held.cashPayEligibility as CashPayEligibility) : undefined;
export const selectPaymentBarcode = (state: RootState) => state.inStoreSlice.paymentBarcode;
export const selectPaymentBarcodeStatus = (state: RootState) => state.inStoreSlice.paymentBarcodeStatus;
export const selectTillAnswer = (state: RootState) => state.inStoreSlice.cashPaymentConfirmation;
export const selectTillAnswerStatus = (state: RootState) => state.inStoreSlice.confirmCashPaymentStatus;
