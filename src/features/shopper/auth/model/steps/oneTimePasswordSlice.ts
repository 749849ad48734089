/*
 * Holds what the code screens show: the check of a code and its errors, resends by text, email or
 * voice with their failure toasts, and the change of the email address. A request action marks its
 * work as running here and also carries the input for its saga, which later puts the success or
 * failure that ends it. A few flags beside these are set directly, by the sagas among others.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FieldErrors, StepFailure } from '../types';
import { failureOf } from './stepState';

export type OTPChannel = 'phone' | 'email';

/**
 * The code and the callbacks are for the saga alone; the reducer copies only channel and flow into
 * the state.
 */
export type ValidateOTPRequest = {
  code: string;
  otpChannel: OTPChannel;
  /**
   * Null when the flow isn't known, as after a restart; the saga then goes by the flow in the
   * answer.
   */
  flow: string | null;
  isGuestSignup?: boolean;
  onSuccess?: () => void;
  isSimpleSignupFlowEnabled?: boolean;
  onSuccessWithBiometricLogin?: () => void;
};

type State = {
  isSubmitting: boolean;
  /**
   * Null at the start and an empty string once cleared, so test for a falsy value and not for
   * null.
   */
  validateOTPError: string | null;
  validateOTPFieldErrors: FieldErrors | null;
  resendOTPLoading: boolean;
  /**
   * The channel used last, whether for checking a code or for asking for a new one.
   */
  otpType: OTPChannel | null;
  resendVoiceOTPLoading: boolean;
  displayFailureToast: boolean;
  displayVoiceFailureToast: boolean;
  flow: string | null;
  updateEmailAddressState: 'initial' | 'inProgress' | 'success' | 'failure';
  logoutOauth: boolean;
  /**
   * Turns false once the answer to a phone code has brought an email address.
   */
  canEditEmail: boolean;
  needsResidencyAddress: boolean;
};

const initialState: State = {
  isSubmitting: false,
  validateOTPError: null,
  validateOTPFieldErrors: null,
  resendOTPLoading: false,
  otpType: null,
  resendVoiceOTPLoading: false,
  displayFailureToast: false,
  displayVoiceFailureToast: false,
  flow: null,
  updateEmailAddressState: 'initial',
  logoutOauth: false,
  canEditEmail: true,
  needsResidencyAddress: false,
};

const slice = createSlice({
  name: 'oneTimePasswordSlice',
  initialState,
  reducers: {
    validateOTPRequest(state, { payload }: PayloadAction<ValidateOTPRequest>) {
      state.otpType = payload.otpChannel;
      state.flow = payload.flow;
      state.isSubmitting = true;
    },
    validateOTPRequestSuccess(state) {
      state.isSubmitting = false;
    },
    // One payload is split in two: an error for the whole form and errors by field. Both are
    // overwritten, so nothing of an earlier failure is left.
    validateOTPRequestFailure(state, { payload }: PayloadAction<StepFailure>) {
      const { status, fieldErrors } = failureOf(payload);
      state.validateOTPError = status;
      state.validateOTPFieldErrors = fieldErrors;
      state.isSubmitting = false;
    },
    clearValidateOTPError(state) {
      state.validateOTPError = '';
    },
    resendOTPRequest(state, { payload }: PayloadAction<{ type: OTPChannel }>) {
      state.resendOTPLoading = true;
      state.otpType = payload.type;
    },
    resendOTPSuccess(state) {
      state.resendOTPLoading = false;
    },
    resendOTPFailure(state) {
      state.resendOTPLoading = false;
      state.displayFailureToast = true;
    },
    // Flips the flag instead of clearing it, so it must be sent once for each toast: after a
    // failure the first call hides it, and a second would show it again.
    toggleOTPResendFailureToast(state) {
      state.displayFailureToast = !state.displayFailureToast;
    },
    resendVoiceOTPRequest(state) {
      state.resendVoiceOTPLoading = true;
    },
    resendVoiceOTPRequestSuccess(state) {
      state.resendVoiceOTPLoading = false;
    },
    // Voice has its own loading mark and toast, so its outcome doesn't touch those of a text or
    // email resend.
    resendVoiceOTPRequestFailure(state) {
      state.resendVoiceOTPLoading = false;
      state.displayVoiceFailureToast = true;
    },
    toggleVoiceFailureToast(state) {
      state.displayVoiceFailureToast = !state.displayVoiceFailureToast;
    },
    // The address isn't kept here. The unused parameter gives the action creator its string
    // payload, which the saga reads.
    updateEmailAddressRequest(state, _action: PayloadAction<string>) {
      state.updateEmailAddressState = 'inProgress';
    },
    // Stays 'success' until the next request; no action leads back to 'initial'.
    updateEmailAddressSuccess(state) {
      state.updateEmailAddressState = 'success';
    },
    updateEmailAddressFailure(state) {
      state.updateEmailAddressState = 'failure';
    },
    setLogoutOauth(state) {
      state.logoutOauth = true;
    },
    resetLogoutOauth(state) {
      state.logoutOauth = false;
    },
    setCanEditEmail(state, { payload }: PayloadAction<boolean>) {
      state.canEditEmail = payload;
    },
    // Set to true for a sheet that has to open the home address page in its own place.
    setNeedsResidencyAddress(state, { payload }: PayloadAction<boolean>) {
      state.needsResidencyAddress = payload;
    },
  },
});

export const {
  validateOTPRequest,
  validateOTPRequestSuccess,
  validateOTPRequestFailure,
  clearValidateOTPError,
  resendOTPRequest,
  resendOTPSuccess,
  resendOTPFailure,
  toggleOTPResendFailureToast,
  resendVoiceOTPRequest,
  resendVoiceOTPRequestSuccess,
  resendVoiceOTPRequestFailure,
  toggleVoiceFailureToast,
  updateEmailAddressRequest,
  updateEmailAddressSuccess,
  updateEmailAddressFailure,
  setLogoutOauth,
  resetLogoutOauth,
  setCanEditEmail,
  setNeedsResidencyAddress,
} = slice.actions;
export const oneTimePasswordReducer = slice.reducer;
