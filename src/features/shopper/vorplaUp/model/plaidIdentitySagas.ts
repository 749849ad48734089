/*
 * Links the identity requests of the slice to the API: a request action starts a call, and the
 * outcome returns to the slice as a success or failure action. Plain pairs go through
 * `watchRequest`. The consent has a generator of its own, because its answer may call for a second
 * request.
 */
import { call, put } from 'typed-redux-saga';
import { takeLatestRequest, watchRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { getBankProviderConfig } from '@/features/shopper/paymentMethodManagement/model/paymentMethodsApi';
import * as api from './plaidIdentityApi';
import * as slice from './plaidIdentitySlice';
import type { PlaidConsentAnswer } from './types';

function* postPlaidVerificationConsent({
  payload,
}: ReturnType<typeof slice.getPlaidVerificationConsentRequest>) {
  let answer: PlaidConsentAnswer;
  // The `try` holds the call alone, so the failure action stands for a failed request and not for
  // trouble in handling the answer.
  try {
    answer = yield* call(api.postPlaidVerificationConsent, payload);
  } catch (error) {
    reportUnexpected(error);
    yield* put(slice.getPlaidVerificationConsentFailure());
    return;
  }
  // `?.` lets an empty answer take the same way as one without a token.
  if (answer?.plaid_link_token) {
    // Passes on these two fields and leaves out whatever else the answer carries.
    const { plaid_link_token, service } = answer;
    yield* put(slice.getPlaidVerificationConsentSuccess({ plaid_link_token, service }));
    return;
  }
  // Without a token there is nothing to verify any more: the status must have changed.
  yield* put(slice.getPlaidVerificationConsentSuccess(answer));
  // Sent after the success action, so the consent is settled in the slice before the status is
  // asked for again.
  yield* put(slice.getPlaidIdentityStatusRequest());
}

/**
 * The failure creators are wrapped in functions without parameters, so whatever they are called
 * with is dropped and doesn't become a payload.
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
    async ({ providerID }) => (await getBankProviderConfig(providerID, 'identity')).data,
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
];
