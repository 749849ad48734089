import { call, getContext, put } from 'typed-redux-saga';
import type { Dispatch } from '@reduxjs/toolkit';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { endSessionInWatcher } from '@/core/store/signOut';
import { outlivesSignOut, takeLatestRequest } from '@/core/store/watchRequest';
import { isNetworkError, reportUnexpected } from '@/core/utils/errors';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { setGoToBillingAfterSplash, setGoToOTPAfterSplash } from '@/core/store/splashReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { endSessionAnyway } from '@/features/shopper/auth/model/session/endSessionAnyway';
import { sendAccertifyData } from '@/features/shopper/creditBuilding/model/fraudData';
import { logout, repeatLogout } from '@/features/shopper/auth/model/session/logoutApi';
import { LOGOUT_REQUEST, logoutFailure, logoutSuccess, type logoutRequest } from './menuActions';

/**
 * Only a shopper who asks for it can stay signed in, and only when the back end wasn't reached: its session would go on
 * without them. Whatever else it answers, this phone is done with it.
 */
function* logoutRequestHandler({ payload: reason = LOGOUT_REASON.USER }: ReturnType<typeof logoutRequest>) {
  if (reason !== LOGOUT_REASON.USER) {
    yield* call(endSessionAnyway, yield* getContext<Dispatch>('dispatch'), reason, sendAccertifyData);
    yield* put(logoutSuccess());
    return;
  }

  let failure: unknown;
  try {
    yield* call(logout);
    sendAccertifyData();
  } catch (error) {
    reportUnexpected(error);
    if (isNetworkError(error)) {
      showAlert(i18n.t('networkErrorTitle'), i18n.t('networkErrorDescription'));
      yield* put(logoutFailure(error));
      return;
    }
    failure = error;
  }
  yield* endSessionInWatcher({ reason });
  repeatLogout(failure);
  // A 401 may ask for one more step of signing in. Who wants to leave isn't sent there.
  yield* put(setGoToOTPAfterSplash(false));
  yield* put(setGoToBillingAfterSplash(false));
  // Only now is the stored id gone, and events are nobody's.
  GAEventCatalog.Initialize.SetMobileProductEvent();
  yield* put(failure ? logoutFailure(failure) : logoutSuccess());
}

export const logoutSagas = [outlivesSignOut(takeLatestRequest(LOGOUT_REQUEST, logoutRequestHandler))];
