/*
 * Keeps the state of sending the home address, as a flag for a running request and as a status
 * that also remembers how it ended. The status goes from `initial` to `inProgress` and then to
 * `success` or `failure`, where it stays until a reset or the next request.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { FieldErrors, StepFailure } from '../types';
import { failureOf } from './stepState';

type State = {
  isSubmitting: boolean;
  PostHomeAddressError: string | null;
  PostHomeAddressFieldErrors: FieldErrors | null;
  postHomeAddressStatus: 'initial' | 'inProgress' | 'success' | 'failure';
};

const initialState: State = {
  isSubmitting: false,
  PostHomeAddressError: null,
  PostHomeAddressFieldErrors: null,
  postHomeAddressStatus: 'initial',
};

const slice = createSlice({
  name: 'postHomeAddressSlice',
  initialState,
  reducers: {
    // The values aren't kept here; the reducer needs just the fact that sending began. They may
    // hold booleans, such as `set_as_billing_address: true`.
    postHomeAddressRequest(state, _action: PayloadAction<{ values: Record<string, string | boolean> }>) {
      state.isSubmitting = true;
      state.postHomeAddressStatus = 'inProgress';
    },
    postHomeAddressRequestSuccess(state) {
      state.isSubmitting = false;
      state.postHomeAddressStatus = 'success';
    },
    postHomeAddressRequestFailure(state, { payload }: PayloadAction<StepFailure>) {
      const { status, fieldErrors } = failureOf(payload);
      state.PostHomeAddressError = status;
      state.PostHomeAddressFieldErrors = fieldErrors;
      state.isSubmitting = false;
      state.postHomeAddressStatus = 'failure';
    },
    clearPostHomeAddressError(state) {
      state.PostHomeAddressError = '';
    },
    resetPostHomeAddressStatus(state) {
      // Touches the status alone, so an error that was stored stays until it is cleared
      // separately.
      state.postHomeAddressStatus = 'initial';
    },
  },
});

export const {
  postHomeAddressRequest,
  postHomeAddressRequestSuccess,
  postHomeAddressRequestFailure,
  clearPostHomeAddressError,
  resetPostHomeAddressStatus,
} = slice.actions;
export const postHomeAddressReducer = slice.reducer;
