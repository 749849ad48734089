/*
 * Sends the shopper's email address to the back end and opens the step that the answer names. The
 * address is stored on the device first, and a refusal is turned into a code for the form through
 * the readings.
 */
import { call, put } from 'typed-redux-saga';
import { http } from '@/core/http/status';
import { setAuthV5UserEmail } from '@/core/storage/appStorage';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { verifyEmail } from '../authApi';
import { setCanEditEmail } from './oneTimePasswordSlice';
import { verifyEmailRequest, verifyEmailRequestFailure, verifyEmailRequestSuccess } from './verifyEmailSlice';
import { ErrAPIGeneric, ErrDuplicateEmail, ErrTooManyAttempts, ErrUserBlocked } from '../stepErrorsConstants';
import { goToStep } from './nextStep';
import { expectOK, readFailure, type Readings } from './stepFailure';

const readings: Readings = {
  [http.StatusUnauthorized]: ErrAPIGeneric,
  [http.StatusBadRequest]: ErrAPIGeneric,
  [http.StatusTooManyRequests]: ErrTooManyAttempts,
  [http.StatusUserBlocked]: ErrUserBlocked,
  [http.StatusConflict]: ErrDuplicateEmail,
};

function* verifyEmailRequestSaga({ payload }: ReturnType<typeof verifyEmailRequest>) {
  const { email, mkt_sms, isGuestSignup } = payload;
  try {
    // Inside the try: if this write fails, nothing is sent and the form is told.
    yield* call(setAuthV5UserEmail, email);
    yield* put(setCanEditEmail(true));
    const { data } = expectOK(yield* call(verifyEmail, { email, mkt_sms }));
    // Put before the next step is shown, so the form is free again while goToStep runs.
    yield* put(verifyEmailRequestSuccess());
    yield* goToStep(data, isGuestSignup);
  } catch (error) {
    reportUnexpected(error);
    yield* put(verifyEmailRequestFailure(readFailure(error, readings, 'Unknown error')));
  }
}

export const verifyEmailSagas = [takeLatestRequest(verifyEmailRequest, verifyEmailRequestSaga)];
