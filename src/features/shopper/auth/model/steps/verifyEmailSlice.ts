/*
 * Follows the request that checks an email address: in progress, accepted or refused with an
 * error. The saga reads the request's payload, and the reducers here keep only its progress and
 * outcome.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FieldErrors, StepFailure } from '../types';
import { failureOf } from './stepState';

type VerifyEmailRequest = { email: string; mkt_sms: boolean; isGuestSignup?: boolean };

type State = {
  verifyEmailError: string | null;
  verifyEmailFieldErrors: FieldErrors | null;
  isSubmitting: boolean;
  /**
   * Set by setEmail alone. A request doesn't copy its address here.
   */
  email: string | null;
};

const initialState: State = {
  verifyEmailError: null,
  verifyEmailFieldErrors: null,
  isSubmitting: false,
  email: null,
};

const slice = createSlice({
  name: 'verifyEmailSlice',
  initialState,
  reducers: {
    verifyEmailRequest(state, _action: PayloadAction<VerifyEmailRequest>) {
      state.isSubmitting = true;
    },
    verifyEmailRequestSuccess(state) {
      state.isSubmitting = false;
    },
    // Both error fields are replaced together, so a refusal with just a status wipes the field
    // errors of the one before.
    verifyEmailRequestFailure(state, { payload }: PayloadAction<StepFailure>) {
      const { status, fieldErrors } = failureOf(payload);
      state.verifyEmailError = status;
      state.verifyEmailFieldErrors = fieldErrors;
      state.isSubmitting = false;
    },
    clearVerifyEmailError(state) {
      state.verifyEmailError = '';
    },
    setEmail(state, { payload }: PayloadAction<string>) {
      state.email = payload;
    },
  },
});

export const {
  verifyEmailRequest,
  verifyEmailRequestSuccess,
  verifyEmailRequestFailure,
  clearVerifyEmailError,
  setEmail,
} = slice.actions;
export const verifyEmailReducer = slice.reducer;
