/*
 * Holds the state of the sign-up form, the prefill from the bank-link partner and the answer of an
 * outside account. Request actions mark the work as begun and carry their payload to the sagas,
 * which answer with a success or failure action that ends it. Form errors, a duplicate account and
 * the outside account are kept apart, so ending one leaves the others as they were.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { AuthStepResponse, DuplicateAccount, FieldErrors, StepFailure, UserPrefill } from '../types';
import { failureOf } from './stepState';

/**
 * The form sits one level deeper than usual: the action's payload has a payload of its own.
 */
export type SignupRequest = { payload: Record<string, unknown> & { is_in_bottom_sheet: boolean } };

export type OauthRequest = {
  client_id: string;
  /** The identity token of the outside account. */
  credential: string;
  provider_id: 1;
  isSimpleSignupUser: boolean;
  isGuestUser: boolean;
};

export type ProviderSignupRequest = {
  public_token: string;
  accounts?: { id: string }[];
  reason?: 'timeout' | 'exit' | 'layer_not_available';
};

type State = {
  /**
   * Null at the start but a string once cleared, so a comparison with null doesn't tell whether
   * there is an error.
   */
  signupError: string | null;
  signupFieldErrors: FieldErrors | null;
  isSubmitting: boolean;
  /**
   * Starts as an object whose flag is false and is null after clearSignupError. Go by
   * is_duplicate_account, not by whether an object is there.
   */
  signupDuplicateError: DuplicateAccount | null;
  dob: string;
  userPrefill: UserPrefill | null;
  /**
   * Null also when the server accepted the account without an answer: oauthDataFetchingStatus
   * tells the two apart.
   */
  oauthData: AuthStepResponse | null;
  oauthDataFetchingStatus: RequestStatus;
};

const initialState: State = {
  signupError: null,
  signupFieldErrors: null,
  isSubmitting: false,
  signupDuplicateError: {
    is_duplicate_account: false,
    phone_last_two_digits: '',
    duplicate_account_reasons: [],
  },
  dob: '',
  userPrefill: null,
  oauthData: null,
  oauthDataFetchingStatus: 'initial',
};

const slice = createSlice({
  name: 'signupSlice',
  initialState,
  reducers: {
    // Earlier errors stay until clearSignupError or the next failure. The payload is for the saga
    // and isn't stored.
    signupRequest(state, _action: PayloadAction<SignupRequest>) {
      state.isSubmitting = true;
    },
    signupRequestSuccess(state) {
      state.isSubmitting = false;
    },
    signupRequestFailure(state, { payload }: PayloadAction<StepFailure>) {
      const { status, fieldErrors } = failureOf(payload);
      state.signupError = status;
      state.signupFieldErrors = fieldErrors;
      state.isSubmitting = false;
    },
    // Leaves signupError alone, so a form that follows only that field sees the submission end
    // without a new error.
    signupRequestDupAccountFailure(state, { payload }: PayloadAction<DuplicateAccount>) {
      state.signupDuplicateError = payload;
      state.isSubmitting = false;
    },
    clearSignupError(state) {
      state.signupError = '';
      state.signupFieldErrors = null;
      state.signupDuplicateError = null;
    },
    setDOB(state, { payload }: PayloadAction<string>) {
      state.dob = payload;
    },
    setUserPrefill(state, { payload }: PayloadAction<UserPrefill | null>) {
      state.userPrefill = payload;
    },
    clearUserPrefill(state) {
      state.userPrefill = null;
    },
    getOauthDataRequest(state, _action: PayloadAction<OauthRequest>) {
      state.oauthDataFetchingStatus = 'inProgress';
    },
    getOauthDataSuccess(state, { payload }: PayloadAction<AuthStepResponse | null>) {
      state.oauthData = payload;
      state.oauthDataFetchingStatus = 'done';
    },
    // An answer from an earlier attempt is kept: clearOauthData is what removes it.
    getOauthDataFailure(state) {
      state.oauthDataFetchingStatus = 'error';
    },
    clearOauthData(state) {
      state.oauthData = null;
      state.oauthDataFetchingStatus = 'initial';
    },
    // These three change no state here. They exist for the saga, whose results show up through
    // setUserPrefill and the navigation.
    signUpProviderUserRequest(_state, _action: PayloadAction<ProviderSignupRequest>) {},
    signUpProviderUserRequestSuccess() {},
    signUpProviderUserRequestFailure() {},
  },
});

export const {
  signupRequest,
  signupRequestSuccess,
  signupRequestFailure,
  signupRequestDupAccountFailure,
  clearSignupError,
  setDOB,
  setUserPrefill,
  clearUserPrefill,
  getOauthDataRequest,
  getOauthDataSuccess,
  getOauthDataFailure,
  clearOauthData,
  signUpProviderUserRequest,
  signUpProviderUserRequestSuccess,
  signUpProviderUserRequestFailure,
} = slice.actions;
export const signupReducer = slice.reducer;
