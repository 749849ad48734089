/*
 * Fetches a Plaid link token and puts it into verifyPinSlice, while linkTokenSlice learns only how
 * the request went.
 */
import { call, put } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { getLinkToken } from '../authApi';
import { linkTokenRequest, linkTokenRequestFailure, linkTokenRequestSuccess } from './linkTokenSlice';
import { setPlaidLinkToken } from './verifyPinSlice';

function* getLinkTokenRequestSaga() {
  try {
    const answer = yield* call(getLinkToken);
    if (answer?.plaid_link_token) {
      // Put before the success, so whoever waits for 'done' finds the token there.
      yield* put(setPlaidLinkToken(answer.plaid_link_token));
      yield* put(linkTokenRequestSuccess());
      return;
    }
  } catch (error) {
    captureException(error);
  }
  // Reached after an error and after an answer without a token; only the error is reported.
  yield* put(linkTokenRequestFailure());
}

export const linkTokenSagas = [takeLatestRequest(linkTokenRequest, getLinkTokenRequestSaga)];
