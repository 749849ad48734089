/*
 * Holds what the app knows of the shopper's identity check: the status that says whether one is
 * needed, and the progress and answers of the two ways to pass it. Request actions mark a step as
 * running where there is a flag for it, and the sagas answer them with a success or failure action
 * that stores or clears the result. The check by bank link uses a boolean for loading, while the
 * consent and the verification that follows it each go through a `Status`. Two more flags follow
 * the bank-link layer and are set directly by their actions.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  PlaidConsentAnswer,
  PlaidConsentBody,
  PlaidIdentityStatus,
  PlaidIdentityVerifyAnswer,
  PlaidIdentityVerifyBody,
} from './types';

/**
 * Each request sets `inProgress`, and its answer sets `done` or `failed`. No reducer goes back to
 * `initial`.
 */
type Status = 'initial' | 'inProgress' | 'done' | 'failed';

type State = {
  /** Whether the shopper has to show who they are: the first entry decides. */
  plaidIdentityStatus: PlaidIdentityStatus[] | null;
  /** The last answer of the check by bank link. */
  plaidIdentityVerify: PlaidIdentityVerifyAnswer | null;
  /**
   * Covers only the check by bank link. Loading the status or the provider's config doesn't touch
   * it.
   */
  isPlaidIdentityLoading: boolean;
  /** Its `token` opens the bank link. */
  bankProviderConfig: { token?: string } | null;
  /** The check by ID and camera: first the consent, then the partner's session, then its verdict. */
  isFetchingPlaidVerificationConsent: Status;
  /**
   * Null until a consent was answered, after a failed one and after a reset.
   */
  plaidVerificationData: PlaidConsentAnswer | null;
  isFetchingPlaidIdentityVerificationVerify: Status;
  /**
   * Separate from the status above, so that the verdict can be cleared while the step still counts
   * as done.
   */
  plaidIdentityVerificationVerifyData: { verified?: boolean } | null;
  /** The phone number was handed to the bank-link partner, which hasn't answered yet. */
  isPlaidLayerLoading: boolean;
  /** Whether the sign-up still waits for the partner. */
  shouldPlaidLayerTrigger: boolean;
};

const initialState: State = {
  plaidIdentityStatus: null,
  plaidIdentityVerify: null,
  isPlaidIdentityLoading: false,
  bankProviderConfig: null,
  isFetchingPlaidVerificationConsent: 'initial',
  plaidVerificationData: null,
  isFetchingPlaidIdentityVerificationVerify: 'initial',
  plaidIdentityVerificationVerifyData: null,
  isPlaidLayerLoading: false,
  shouldPlaidLayerTrigger: true,
};

const slice = createSlice({
  name: 'plaidIdentitySlice',
  initialState,
  reducers: {
    // Changes nothing, so the last known status stays in place while a new one is loaded and the
    // screens don't flicker back to unknown.
    getPlaidIdentityStatusRequest() {},
    getPlaidIdentityStatusSuccess(state, { payload }: PayloadAction<PlaidIdentityStatus[]>) {
      // Replaces the whole list. An empty list has no first entry, so it asks nobody to verify.
      state.plaidIdentityStatus = payload;
    },
    /** Nobody is asked to verify on a guess. */
    getPlaidIdentityStatusFailure(state) {
      // With null, `useIsPlaidFlowRequired` finds no first entry and returns false.
      state.plaidIdentityStatus = null;
    },

    // `_action` isn't read, but its type gives the action creator its payload, which the saga
    // passes to the API.
    getPlaidIdentityVerifyRequest(state, _action: PayloadAction<PlaidIdentityVerifyBody>) {
      state.isPlaidIdentityLoading = true;
    },
    getPlaidIdentityVerifySuccess(state, { payload }: PayloadAction<PlaidIdentityVerifyAnswer>) {
      state.plaidIdentityVerify = payload;
      state.isPlaidIdentityLoading = false;
    },
    getPlaidIdentityVerifyFailure(state) {
      // An earlier verdict mustn't be taken for the outcome of the check that just failed.
      state.plaidIdentityVerify = null;
      state.isPlaidIdentityLoading = false;
    },
    // Clears the verdict and the loading flag along with the status, so nothing of the bank-link
    // check outlives it. The consent and its verification are left alone.
    clearPlaidIdentityStatus(state) {
      state.plaidIdentityStatus = null;
      state.plaidIdentityVerify = null;
      state.isPlaidIdentityLoading = false;
    },

    getPlaidIdentityBankProviderRequest(_state, _action: PayloadAction<{ providerID: string }>) {},
    getPlaidIdentityBankProviderSuccess(state, { payload }: PayloadAction<{ token?: string }>) {
      state.bankProviderConfig = payload;
    },
    // Keeps the config of an earlier success, if there is one.
    getPlaidIdentityBankProviderFailure() {},

    getPlaidVerificationConsentRequest(state, _action: PayloadAction<PlaidConsentBody>) {
      state.isFetchingPlaidVerificationConsent = 'inProgress';
    },
    getPlaidVerificationConsentSuccess(state, { payload }: PayloadAction<PlaidConsentAnswer>) {
      // May be an object without a token, as the saga stores `{}` for an absent answer. Test for
      // `plaid_link_token`, not for the object.
      state.plaidVerificationData = payload;
      state.isFetchingPlaidVerificationConsent = 'done';
    },
    getPlaidVerificationConsentFailure(state) {
      state.plaidVerificationData = null;
      state.isFetchingPlaidVerificationConsent = 'failed';
    },
    resetPlaidVerificationConsent(state) {
      // Only the data goes; the consent's status keeps its last value until the next request.
      state.plaidVerificationData = null;
    },

    /** The payload is the id of the partner's session. */
    plaidIdentityVerificationVerifyRequest(state, _action: PayloadAction<string>) {
      state.isFetchingPlaidIdentityVerificationVerify = 'inProgress';
    },
    plaidIdentityVerificationVerifySuccess(state, { payload }: PayloadAction<{ verified?: boolean }>) {
      // Says that an answer came, not that the shopper passed: that is in `verified`, which may be
      // false or missing.
      state.isFetchingPlaidIdentityVerificationVerify = 'done';
      state.plaidIdentityVerificationVerifyData = payload;
    },
    plaidIdentityVerificationVerifyFailure(state) {
      state.isFetchingPlaidIdentityVerificationVerify = 'failed';
    },
    /** Once the answer was acted on. */
    resetPlaidIdentityVerificationVerifyData(state) {
      state.plaidIdentityVerificationVerifyData = null;
    },

    // The payload is the new value itself: true when the number is handed over, false when the
    // wait is over.
    plaidLayerSubmitted(state, { payload }: PayloadAction<boolean>) {
      state.isPlaidLayerLoading = payload;
    },
    // Starts as true, so the sign-up waits for the partner unless it is told otherwise.
    triggerPlaidLayer(state, { payload }: PayloadAction<boolean>) {
      state.shouldPlaidLayerTrigger = payload;
    },
  },
});

export const {
  getPlaidIdentityStatusRequest,
  getPlaidIdentityStatusSuccess,
  getPlaidIdentityStatusFailure,
  getPlaidIdentityVerifyRequest,
  getPlaidIdentityVerifySuccess,
  getPlaidIdentityVerifyFailure,
  clearPlaidIdentityStatus,
  getPlaidIdentityBankProviderRequest,
  getPlaidIdentityBankProviderSuccess,
  getPlaidIdentityBankProviderFailure,
  getPlaidVerificationConsentRequest,
  getPlaidVerificationConsentSuccess,
  getPlaidVerificationConsentFailure,
  resetPlaidVerificationConsent,
  plaidIdentityVerificationVerifyRequest,
  plaidIdentityVerificationVerifySuccess,
  plaidIdentityVerificationVerifyFailure,
  resetPlaidIdentityVerificationVerifyData,
  plaidLayerSubmitted,
  triggerPlaidLayer,
} = slice.actions;
/**
 * The hooks read this state as `plaidIdentitySlice`, so the reducer has to be registered in the
 * store under that key.
 */
export const plaidIdentityReducer = slice.reducer;
