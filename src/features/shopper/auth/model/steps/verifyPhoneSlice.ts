/*
 * Keeps the phone number and the progress of the request that checks it. A request raises
 * isSubmitting, and its success or failure lowers it again, the failure leaving the error behind.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FieldErrors, StepFailure } from '../types';
import { failureOf } from './stepState';

/**
 * Travels with the action and isn't stored: the number reaches the state through setPhoneNumber.
 */
export type VerifyPhoneRequest = {
  values: { phone: string; enableBiometrics?: boolean };
  countryCode: string;
  enable_plaid_layer_v3?: boolean;
  enable_sna?: boolean;
  isGuestSignup?: boolean;
  isSimpleSignupFlowEnabled?: boolean;
  onSuccessWithBiometricLogin?: () => void;
  /** Set on the one retry after the back end refused the phone's attestation. */
  isAppCheckRetry?: boolean;
};

type State = {
  verifyPhoneError: string | null;
  verifyPhoneFieldErrors: FieldErrors | null;
  isSubmitting: boolean;
  /**
   * Read again after the PIN step, where it is saved in the keychain beside the PIN. While it is
   * null no credentials are saved.
   */
  phoneNumber: string | null;
};

const initialState: State = {
  verifyPhoneError: null,
  verifyPhoneFieldErrors: null,
  isSubmitting: false,
  phoneNumber: null,
};

const slice = createSlice({
  name: 'verifyPhoneSlice',
  initialState,
  reducers: {
    verifyPhoneRequest(state, _action: PayloadAction<VerifyPhoneRequest>) {
      state.isSubmitting = true;
    },
    verifyPhoneRequestSuccess(state) {
      state.isSubmitting = false;
    },
    // What the failure doesn't give becomes null, so nothing from an earlier refusal stays beside
    // the new error.
    verifyPhoneRequestFailure(state, { payload }: PayloadAction<StepFailure>) {
      const { status, fieldErrors } = failureOf(payload);
      state.verifyPhoneError = status;
      state.verifyPhoneFieldErrors = fieldErrors;
      state.isSubmitting = false;
    },
    clearVerifyPhoneError(state) {
      state.verifyPhoneError = '';
    },
    setPhoneNumber(state, { payload }: PayloadAction<string>) {
      state.phoneNumber = payload;
    },
  },
});

export const {
  verifyPhoneRequest,
  verifyPhoneRequestSuccess,
  verifyPhoneRequestFailure,
  clearVerifyPhoneError,
  setPhoneNumber,
} = slice.actions;
export const verifyPhoneReducer = slice.reducer;
