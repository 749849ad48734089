import { setLocaleBasedOnCountrySaga } from '@/core/i18n/localeSagas';
import { loginSagas } from '@/features/auth/biometrics/biometricsSagas';
import { resendSagas } from '@/features/auth/olderSignIn/resendSagas';
import { postBillingAddressSagas, postHomeAddressSagas } from '@/features/auth/sagas/addressSagas';
import { linkTokenSagas } from '@/features/auth/sagas/linkTokenSagas';
import { oneTimePasswordSagas } from '@/features/auth/sagas/oneTimePasswordSagas';
import { verifyPhoneSagas } from '@/features/auth/sagas/phoneSagas';
import { signupSagas } from '@/features/auth/sagas/signupSagas';
import { verifyEmailSagas } from '@/features/auth/sagas/verifyEmailSagas';
import { verifyPinSagas } from '@/features/auth/sagas/verifyPinSagas';
import { splashAuthSagas } from '@/features/auth/session/sessionSagas';
import { virtualCardSagaList } from '@/features/inStore/virtualCardSagas';
import { addressSagas } from '@/features/menu/address/addressSagas';
import { menuSagas } from '@/features/menu/menuSagas';
import { profileSagas } from '@/features/menu/profile/profileSagas';
import { ordersSagas } from '@/features/orderManagementV2/ordersSagas';
import { paymentMethodSagas } from '@/features/paymentMethodManagement/paymentMethodSagas';
import { spendingPowerSagas } from '@/features/spendingPowerManagement/spendingPowerSagas';
import { storeDirectorySagas } from '@/features/storeDirectory/storeDirectorySagas';
import { plaidIdentitySagas } from '@/features/vorplaUp/plaidIdentitySagas';
import { vorplaUpSagaWatchers } from '@/features/vorplaUp/vorplaUpSagas';
import type { Watcher } from './watchRequest';

/** Every watcher of the app, feature by feature. The store starts them in this order. */
export const rootSagas: Watcher[] = [
  ...storeDirectorySagas,
  ...resendSagas,
  ...loginSagas,
  ...splashAuthSagas,
  ...menuSagas,
  ...ordersSagas,
  ...paymentMethodSagas,
  ...profileSagas,
  ...addressSagas,
  ...virtualCardSagaList,
  ...vorplaUpSagaWatchers,
  ...setLocaleBasedOnCountrySaga,
  ...spendingPowerSagas,
  ...verifyPhoneSagas,
  ...verifyEmailSagas,
  ...verifyPinSagas,
  ...signupSagas,
  ...oneTimePasswordSagas,
  ...postBillingAddressSagas,
  ...postHomeAddressSagas,
  ...plaidIdentitySagas,
  ...linkTokenSagas,
];
