/*
 * Keeps the state of sending the billing address. The request action stores the typed values and
 * raises the submitting flag, and either outcome lowers it again. A failure is first split by
 * `failureOf` into a status for the whole step and errors for single fields.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AddressPrefill, FieldErrors, StepFailure } from '../types';
import { failureOf } from './stepState';

type State = {
  /** The billing address as it was typed. It prefills the form for the home address. */
  sentAddress: AddressPrefill | null;
  isSubmitting: boolean;
  PostBillingAddressError: string | null;
  PostBillingAddressFieldErrors: FieldErrors | null;
};

const initialState: State = {
  sentAddress: null,
  isSubmitting: false,
  PostBillingAddressError: null,
  PostBillingAddressFieldErrors: null,
};

const slice = createSlice({
  name: 'postBillingAddressSlice',
  initialState,
  reducers: {
    postBillingAddressRequest(state, { payload }: PayloadAction<{ values: Record<string, string> }>) {
      // Stored when the request starts, not when it succeeds. Neither outcome touches it, so a
      // refused address is still there too.
      state.sentAddress = payload.values;
      state.isSubmitting = true;
    },
    postBillingAddressRequestSuccess(state) {
      state.isSubmitting = false;
    },
    postBillingAddressRequestFailure(state, { payload }: PayloadAction<StepFailure>) {
      const { status, fieldErrors } = failureOf(payload);
      // A refusal leaves `sentAddress` alone and replaces both error fields together, so they
      // describe the same answer.
      state.PostBillingAddressError = status;
      state.PostBillingAddressFieldErrors = fieldErrors;
      state.isSubmitting = false;
    },
    clearPostBillingAddressError(state) {
      state.PostBillingAddressError = '';
    },
  },
});

export const {
  postBillingAddressRequest,
  postBillingAddressRequestSuccess,
  postBillingAddressRequestFailure,
  clearPostBillingAddressError,
} = slice.actions;
export const postBillingAddressReducer = slice.reducer;
