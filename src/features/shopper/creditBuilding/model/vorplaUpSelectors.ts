/*
 * Reads the credit-building record, its request flags and the identity check from the root state.
 * Most of it is plain access. Two answers are derived: whether the credit is used up and whether
 * an identity check has passed.
 */
import type { RootState } from '@/core/store/rootReducer';

/**
 * Null before the first load and after an answer without a record, so callers need `?.`.
 */
export const selectVorplaUp = (state: RootState) => state.vorplaUp.vorplaUp;
export const selectIsFetching = (state: RootState) => state.vorplaUp.isFetching;
export const selectIsSubmitting = (state: RootState) => state.vorplaUp.isSubmitting;
export const selectIsCancelling = (state: RootState) => state.vorplaUp.isCancelling;

/** Nothing is left to spend. An unknown limit isn't zero. */
export const selectHasZeroSpendingPower = (state: RootState): boolean =>
  selectVorplaUp(state)?.credit_limit?.available_credit_limit_in_cents === 0;

/**
 * Tells how the loading went, not how the shopper stands with the programme.
 */
export const selectVorplaUpStatus = (state: RootState) => state.vorplaUp.fetchingStatus;
/**
 * One verified entry is enough: 'required' beside 'verified' gives true. A missing or empty list
 * gives false.
 */
export const selectIsIdentityVerified = (state: RootState) =>
  !!state.plaidIdentitySlice.plaidIdentityStatus?.some(({ status }) => status === 'verified');
export const selectIdentityBankLink = (state: RootState) => state.plaidIdentitySlice.bankProviderConfig;
export const selectIsCheckingIdentity = (state: RootState) => state.plaidIdentitySlice.isPlaidIdentityLoading;
export const selectIdentityCheck = (state: RootState) => state.plaidIdentitySlice.plaidIdentityVerify;
export const selectIsBankPartnerAwaited = (state: RootState) =>
  state.plaidIdentitySlice.shouldPlaidLayerTrigger;
