import { setLocaleBasedOnCountrySaga } from '@/core/i18n/localeSagas';
import { loginSagas } from '@/features/auth/biometrics/biometricsSagas';
import { resendSagas } from '@/features/auth/olderSignIn/resendSagas';
import { splashAuthSagas } from '@/features/auth/session/sessionSagas';
import { storeDirectorySagas } from '@/features/storeDirectory/storeDirectorySagas';
import type { Watcher } from './watchRequest';

/** Every watcher of the app, feature by feature. The store starts them in this order. */
export const rootSagas: Watcher[] = [
  ...storeDirectorySagas,
  ...resendSagas,
  ...loginSagas,
  ...splashAuthSagas,
  ...setLocaleBasedOnCountrySaga,
];
