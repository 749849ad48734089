/*
 * Connects the request actions of the identity slice to the back end and puts a success or failure
 * action when the call is over. Most requests need no more than that and go through
 * `watchRequest`; the consent has a saga of its own because a further action may follow its
 * answer. After a successful answer from either check the status is asked for again, and that
 * status is what decides whether the shopper still has to verify.
 */
import { call, put } from 'typed-redux-saga';
import { takeEveryRequest, takeLatestRequest, watchRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { getBankProviderConfig } from '@/features/shopper/paymentMethods/model/paymentMethodsApi';
import * as api from './plaidIdentityApi';
import * as slice from './plaidIdentitySlice';

function* postPlaidVerificationConsent({
  payload,
}: ReturnType<typeof slice.getPlaidVerificationConsentRequest>) {
  try {
    const answer = yield* call(api.postPlaidVerificationConsent, payload);
    // An absent answer is stored as `{}`, so the consent still ends as done. The missing token
    // then leads to the reload below.
    yield* put(slice.getPlaidVerificationConsentSuccess(answer ?? {}));
    // Without a token there is nothing to verify any more: the status must have changed.
    if (!answer?.plaid_link_token) yield* put(slice.getPlaidIdentityStatusRequest());
  } catch (error) {
    // This saga handles its own errors, so it has to both report them and put the failure;
    // otherwise the consent would stay in progress.
    reportUnexpected(error);
    yield* put(slice.getPlaidVerificationConsentFailure());
  }
}

/** The sheet that asked may be gone by now, but whoever asks for a proof has to hear of the verdict. */
function* reloadStatus() {
  // The verdict itself isn't read: `verified: false` also leads to a reload, since it arrives by
  // the success action.
  yield* put(slice.getPlaidIdentityStatusRequest());
}

/**
 * In each `watchRequest` the order is request, call, success, failure. The failure creators are
 * called without the error, so the slice learns that a request failed but not why.
 */
export const plaidIdentitySagas = [
  watchRequest(
    slice.getPlaidIdentityStatusRequest,
    api.getPlaidIdentityStatus,
    slice.getPlaidIdentityStatusSuccess,
    () => slice.getPlaidIdentityStatusFailure(),
  ),
  watchRequest(
    slice.getPlaidIdentityVerifyRequest,
    api.postPlaidIdentityVerify,
    slice.getPlaidIdentityVerifySuccess,
    () => slice.getPlaidIdentityVerifyFailure(),
  ),
  watchRequest(
    slice.getPlaidIdentityBankProviderRequest,
    ({ providerID }) => getBankProviderConfig(providerID, 'identity'),
    slice.getPlaidIdentityBankProviderSuccess,
    () => slice.getPlaidIdentityBankProviderFailure(),
  ),
  takeLatestRequest(slice.getPlaidVerificationConsentRequest, postPlaidVerificationConsent),
  watchRequest(
    slice.plaidIdentityVerificationVerifyRequest,
    api.postPlaidIdentityVerificationVerify,
    slice.plaidIdentityVerificationVerifySuccess,
    () => slice.plaidIdentityVerificationVerifyFailure(),
  ),
  takeEveryRequest(slice.getPlaidIdentityVerifySuccess, reloadStatus),
  takeEveryRequest(slice.plaidIdentityVerificationVerifySuccess, reloadStatus),
];
