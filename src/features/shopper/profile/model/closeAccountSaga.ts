/*
 * Closes the shopper's account and then clears the phone of it. The request goes through sendOnce,
 * with a profile call as the check on whether the account is gone when the answer was lost.
 * Anything but a confirmed closing ends early and leaves session and stored data alone. After a
 * confirmed one the session ends first, and the wiping follows.
 */
import { call, put } from 'typed-redux-saga';
import { causeOf } from '@/core/http/failureCause';
import { sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { clearClosedAccount } from '@/core/storage/appStorage';
import { endSessionInWatcher } from '@/core/store/signOut';
import { AlertHelper, showError } from '@/core/utils/alertHelper';
import { isHttpClientError, statusOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { tell } from '@/core/utils/tell';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { forgetBiometrics } from '@/features/shopper/auth/model/biometrics/biometrics';
import { setBiometricsEnabled } from '@/features/shopper/auth/model/biometrics/biometricsActions';
import { closeAccountFailure, closeAccountSuccess, type closeAccount } from './profileActions';
import { getShopperProfile, terminateProfile } from './profileApi';

/**
 * Prefers the back end's own words, but only if they are a non-empty string; any other error gets
 * the general text.
 */
const textOf = (error: unknown): string => {
  const body = isHttpClientError(error)
    ? (error.response?.data as { error?: unknown } | undefined)
    : undefined;
  return typeof body?.error === 'string' && body.error ? body.error : i18n.t('closeAccount.failure');
};

const isRejected = (error: unknown) => statusOf(error) === http.StatusUnauthorized;

/** With its account a session ends, too. */
const isAccountGone = () =>
  getShopperProfile().then(
    () => false,
    (error: unknown) => {
      // A 401 for the profile proves that the account is gone. Other errors prove nothing and are
      // thrown on, so that a network failure isn't mistaken for either answer.
      if (isRejected(error)) return true;
      throw error;
    },
  );

/** Nobody comes back to a closed account: unlike a sign-out, this leaves nothing of the shopper on the phone. */
export function* closeAccountSaga({ data, onErrorCallback }: ReturnType<typeof closeAccount>) {
  const sent = yield* call(() =>
    sendOnce({ send: () => terminateProfile(data), lookUp: isAccountGone, mayBeRepeat: () => false }),
  );
  if (sent.kind !== 'done') {
    // Whose session is over hears of that instead.
    if (sent.kind === 'unconfirmed')
      showError(`${i18n.t('closeAccount.unconfirmed')} ${adviceFor(causeOf(sent.error))}`);
    else if (!isRejected(sent.error)) showError(textOf(sent.error));
    // Reached by the silent 401, too, so the store and the caller learn of each failure.
    yield* put(closeAccountFailure());
    onErrorCallback?.();
    return;
  }
  GAEventCatalog.ProfileManagement.AccountClosed();
  AlertHelper.show('success', i18n.t('success'), i18n.t('closeAccount.success'));
  yield* put(closeAccountSuccess());
  // Despite its name the callback also runs after success, so a caller can't take it as a sign of
  // failure.
  tell(onErrorCallback);
  yield* put(setBiometricsEnabled({ isEnabled: false }));
  yield* endSessionInWatcher({ reason: LOGOUT_REASON.CLOSE_ACCOUNT });
  // Both start together, and the event below waits for the two of them.
  yield* call(() => Promise.all([clearClosedAccount(), forgetBiometrics()]));
  GAEventCatalog.Initialize.SetMobileProductEvent();
}
