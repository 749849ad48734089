/*
 * Gives the screens one place to read the sign-in and sign-up steps from, so that they needn't
 * know which slice holds what. Plain selectors hand out a stored value as it is. Those that build
 * an object go through createSelector, which returns the same object until its slice changes: a
 * fresh one on each call would make useSelector render again after every action. The request
 * selectors map differently named fields to one shape of isSubmitting, error and fieldErrors.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { GOTO } from '../steps';

export const selectFlow = (state: RootState) => state.authNavSlice.flow;
export const selectStepToGoTo = (state: RootState) => state.authNavSlice.goto;
/**
 * Raised by the sign-up saga when a simple account is accepted and its PIN view has been asked
 * for.
 */
export const selectIsPinRequired = (state: RootState) => state.authNavSlice.pinRequiredForCompletingSignup;
export const selectSignInSheetView = (state: RootState) =>
  state.loginWithBottomsheetSlice.currentBottomsheetLoginView;
export const selectSignInSheetPlace = (state: RootState) => state.loginWithBottomsheetSlice.openOn;
export const selectIsSignInOpenOnCardTab = (state: RootState) =>
  state.loginWithBottomsheetSlice.isBottomsheetLoginViewOpenOnVcTab;

// What was entered or is known already

export const selectEnteredPhone = (state: RootState) => state.verifyPhoneSlice.phoneNumber;
/**
 * The sign-up saga fills this in once the server has accepted the form, not while the shopper is
 * typing.
 */
export const selectEnteredBirthDate = (state: RootState) => state.signupSlice.dob;
export const selectSignupPrefill = (state: RootState) => state.signupSlice.userPrefill;
/**
 * The address that came with the PIN's answer wins over the billing address sent earlier. Only
 * null or undefined falls through, so a prefill with blank fields still wins.
 */
export const selectPrefilledHomeAddress = (state: RootState) =>
  state.verifyPinSlice.prefilledHomeAddress ?? state.postBillingAddressSlice.sentAddress;
/**
 * Null when no outside account is in use, and also when the server took one without giving an
 * answer.
 */
export const selectGoogleAccount = (state: RootState) => state.signupSlice.oauthData;
export const selectIsGoogleSignOutDue = (state: RootState) => state.oneTimePasswordSlice.logoutOauth;
/**
 * Not null at the start: the slice begins with an object whose is_duplicate_account is false, so
 * check the flag.
 */
export const selectDuplicateAccount = (state: RootState) => state.signupSlice.signupDuplicateError;

// The one-time code

export const selectIsCodeBeingSent = (state: RootState) => state.oneTimePasswordSlice.resendOTPLoading;
export const selectIsCodeCallBeingMade = (state: RootState) =>
  state.oneTimePasswordSlice.resendVoiceOTPLoading;
export const selectHasCodeFailed = (state: RootState) => state.oneTimePasswordSlice.displayFailureToast;
export const selectHasCodeCallFailed = (state: RootState) =>
  state.oneTimePasswordSlice.displayVoiceFailureToast;
export const selectCanChangeEmail = (state: RootState) => state.oneTimePasswordSlice.canEditEmail;
export const selectEmailChangeStatus = (state: RootState) =>
  state.oneTimePasswordSlice.updateEmailAddressState;

// The home address

export const selectIsHomeAddressNeeded = (state: RootState) =>
  state.oneTimePasswordSlice.needsResidencyAddress;
export const selectHomeAddressStepStatus = (state: RootState) =>
  state.postHomeAddressSlice.postHomeAddressStatus;

// Each step's request, as its form follows it

export const selectPhoneRequest = createSelector(
  (state: RootState) => state.verifyPhoneSlice,
  (step) => ({
    isSubmitting: step.isSubmitting,
    error: step.verifyPhoneError,
    fieldErrors: step.verifyPhoneFieldErrors,
  }),
);
/**
 * The email saga reads each refusal as a plain code, so its failures carry no field errors. The
 * constant null keeps the shape that the other requests have.
 */
export const selectEmailRequest = createSelector(
  (state: RootState) => state.verifyEmailSlice,
  (step) => ({ isSubmitting: step.isSubmitting, error: step.verifyEmailError, fieldErrors: null }),
);
/**
 * A duplicate account doesn't appear here: isSubmitting goes back to false and the error stays as
 * it was. Follow selectDuplicateAccount for that outcome.
 */
export const selectSignupRequest = createSelector(
  (state: RootState) => state.signupSlice,
  (step) => ({
    isSubmitting: step.isSubmitting,
    error: step.signupError,
    fieldErrors: step.signupFieldErrors,
  }),
);
export const selectBillingAddressRequest = createSelector(
  (state: RootState) => state.postBillingAddressSlice,
  (step) => ({
    isSubmitting: step.isSubmitting,
    error: step.PostBillingAddressError,
    fieldErrors: step.PostBillingAddressFieldErrors,
  }),
);
export const selectHomeAddressRequest = createSelector(
  (state: RootState) => state.postHomeAddressSlice,
  (step) => ({
    isSubmitting: step.isSubmitting,
    error: step.PostHomeAddressError,
    fieldErrors: step.PostHomeAddressFieldErrors,
  }),
);
/**
 * The slice also holds the link token and the prefilled address, so a change to one of those gives
 * a new object with equal values.
 */
export const selectPinCheck = createSelector(
  (state: RootState) => state.verifyPinSlice,
  (step) => ({
    isSubmitting: step.isSubmitting,
    error: step.verifyPinError,
    fieldErrors: step.verifyPinFieldErrors,
  }),
);
/**
 * Busy while any of three things is under way. With neither request running, a next step of LAYER
 * and a token in the store, the last part is true and the form waits; clearPlaidLinkToken makes it
 * false again. The errors are those of the code alone: a refused PIN shows in selectPinCheck.
 */
export const selectCodeCheck = createSelector(
  (state: RootState) => state.oneTimePasswordSlice,
  (state: RootState) => state.verifyPinSlice,
  selectStepToGoTo,
  (step, pin, next) => ({
    // A saved PIN and the bank-link partner have no page of their own: the shopper waits for them with the code.
    isSubmitting: step.isSubmitting || pin.isSubmitting || (next === GOTO.LAYER && !!pin.plaidLinkToken),
    error: step.validateOTPError,
    fieldErrors: step.validateOTPFieldErrors,
  }),
);

/** The bank-link partner can take over the sign-up, unless an outside account has begun it. */
export const selectIsBankPartnerReady = (state: RootState): boolean =>
  state.linkTokenSlice.getLinkTokenStatus === 'done' &&
  !!state.verifyPinSlice.plaidLinkToken &&
  !selectGoogleAccount(state);
