/*
 * Asks the back end for a new one-time code, by text or by voice, and reports the result with the
 * action types that loginReducer listens to. Success is logged, failure is not.
 */
import { call, put } from 'typed-redux-saga';
import { post } from '@/core/http/client';
import { http } from '@/core/http/status';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import * as actions from './loginActions';

/**
 * A rejected request becomes false instead of an error, so that a result action always follows and
 * the loading flag in loginReducer falls again.
 */
const isSent = (path: string) =>
  post(path, {}).then(
    ({ status }) => status === http.StatusOK || status === http.StatusNoContent,
    () => false,
  );

export const resendSagas = [
  takeLatestRequest(actions.RESEND_OTP_REQUEST, function* () {
    const sent = yield* call(isSent, '/v4/users/otp/resend');
    if (sent) GAEventCatalog.Login.OTPTextSent();
    yield* put({ type: sent ? actions.RESEND_OTP_SUCCESS : actions.RESEND_OTP_FAILURE });
  }),
  takeLatestRequest(actions.RESEND_VOICE_OTP_REQUEST, function* () {
    const sent = yield* call(isSent, '/v4/users/otp/voice');
    if (sent) GAEventCatalog.Login.OTPVoiceSent();
    yield* put({ type: sent ? actions.RESEND_VOICE_OTP_SUCCESS : actions.RESEND_VOICE_OTP_FAILURE });
  }),
];
