/*
 * Keeps what the PIN step and its neighbours share: the progress of the check, a PIN read by
 * biometrics, the wish to save it, the bank-link token and a prefilled address. The check raises
 * isSubmitting and its outcome lowers it. The other fields have setters of their own and outlast a
 * request, so whoever uses one up has to clear it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AddressPrefill, FieldErrors, StepFailure } from '../types';
import { failureOf } from './stepState';

export type VerifyPinRequest = {
  values: { pin: string; flow: string | null; confirmPin?: string };
  isGuestSignup?: boolean;
  onSuccess?: () => void;
  isSimpleSignupUser?: boolean;
  onSuccessWithBiometricLogin?: () => void;
  /** The PIN came out of the keychain. */
  isKeptPin?: boolean;
};

type State = {
  verifyPinError: string | null;
  verifyPinFieldErrors: FieldErrors | null;
  isSubmitting: boolean;
  /**
   * Taken from the latest request and kept after its outcome. Null until the first one, or when
   * the request has no flow.
   */
  flow: string | null;
  isBiometricLogin: boolean;
  /** Held only from the biometric prompt until the server asks for the PIN. */
  pinFromBiometrics: string | null;
  /**
   * A wish, not the setting itself: the PIN saga turns biometrics on after an accepted PIN and
   * then sets this back to false.
   */
  savePinInKeychain: boolean;
  /**
   * Good for one try: the sign-up saga clears it after the partner's answer, whether it was
   * accepted or not. While the next step is LAYER, its presence keeps the code form busy.
   */
  plaidLinkToken: string | null;
  prefilledHomeAddress: AddressPrefill | null;
};

const initialState: State = {
  verifyPinError: null,
  verifyPinFieldErrors: null,
  isSubmitting: false,
  flow: null,
  isBiometricLogin: false,
  pinFromBiometrics: null,
  savePinInKeychain: false,
  plaidLinkToken: null,
  prefilledHomeAddress: null,
};

const slice = createSlice({
  name: 'verifyPinSlice',
  initialState,
  reducers: {
    verifyPinRequest(state, { payload }: PayloadAction<VerifyPinRequest>) {
      state.isSubmitting = true;
      state.flow = payload.values.flow;
    },
    verifyPinRequestSuccess(state) {
      state.isSubmitting = false;
    },
    // Replaces both error fields. A refusal with field errors alone sets verifyPinError to null.
    verifyPinRequestFailure(state, { payload }: PayloadAction<StepFailure>) {
      const { status, fieldErrors } = failureOf(payload);
      state.verifyPinError = status;
      state.verifyPinFieldErrors = fieldErrors;
      state.isSubmitting = false;
    },
    clearVerifyPinError(state) {
      state.verifyPinError = '';
      state.verifyPinFieldErrors = null;
    },
    setSavePinInKeychain(state, { payload }: PayloadAction<boolean>) {
      state.savePinInKeychain = payload;
    },
    // The flag and the PIN are set together, and resetVerifyPinFromBiometrics clears them
    // together, so that the flag doesn't outlive the PIN it speaks of.
    verifyPinFromBiometrics(state, { payload }: PayloadAction<string>) {
      state.isBiometricLogin = true;
      state.pinFromBiometrics = payload;
    },
    resetVerifyPinFromBiometrics(state) {
      state.isBiometricLogin = false;
      state.pinFromBiometrics = null;
    },
    setPlaidLinkToken(state, { payload }: PayloadAction<string>) {
      state.plaidLinkToken = payload;
    },
    clearPlaidLinkToken(state) {
      state.plaidLinkToken = null;
    },
    // Null removes the address, and the home address selector then falls back to the billing
    // address that was sent.
    setPrefilledHomeAddress(state, { payload }: PayloadAction<AddressPrefill | null>) {
      state.prefilledHomeAddress = payload;
    },
  },
});

export const {
  verifyPinRequest,
  verifyPinRequestSuccess,
  verifyPinRequestFailure,
  clearVerifyPinError,
  setSavePinInKeychain,
  verifyPinFromBiometrics,
  resetVerifyPinFromBiometrics,
  setPlaidLinkToken,
  clearPlaidLinkToken,
  setPrefilledHomeAddress,
} = slice.actions;
export const verifyPinReducer = slice.reducer;
