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
import { earnSagas } from '@/features/earn/earnSagas';
import { giftCardSagas } from '@/features/giftCards/giftCardSagas';
import { virtualCardSagaList } from '@/features/inStore/virtualCardSagas';
import { loyaltySagas } from '@/features/loyalty/loyaltySagas';
import { addressSagas } from '@/features/menu/address/addressSagas';
import { socializationSagas } from '@/features/menu/community/socializationSagas';
import { menuSagas } from '@/features/menu/menuSagas';
import { profileSagas } from '@/features/menu/profile/profileSagas';
import { ordersSagas } from '@/features/orderManagementV2/ordersSagas';
import { paymentMethodSagas } from '@/features/paymentMethodManagement/paymentMethodSagas';
import { paymentStreakSagas } from '@/features/paymentStreakManagement/paymentStreakSagas';
import { purchaseRequestCheckoutSagas } from '@/features/purchaseRequestCheckout/purchaseRequestCheckoutSagas';
import { spendingPowerSagas } from '@/features/spendingPowerManagement/spendingPowerSagas';
import { adSagas } from '@/features/storeDirectory/ads/adSagas';
import { cmsContentSagas } from '@/features/storeDirectory/cms/cmsContentSagas';
import { productSagas } from '@/features/storeDirectory/products/productSagas';
import { storeDirectorySagas } from '@/features/storeDirectory/storeDirectorySagas';
import { userReferralSagas } from '@/features/userReferral/userReferralSagas';
import { vorplaPremiumSagas } from '@/features/vorplaPremium/vorplaPremiumSagas';
import { spendSagaWatchers } from '@/features/vorplaSpend/vorplaSpendSagas';
import { plaidIdentitySagas } from '@/features/vorplaUp/plaidIdentitySagas';
import { vorplaUpSagaWatchers } from '@/features/vorplaUp/vorplaUpSagas';
import { wishlistSagas } from '@/features/wishlist/wishlistSagas';
import { outlivesSignOut, type Watcher } from './watchRequest';

/** Every watcher of the app, feature by feature. The store starts them in this order. */
export const rootSagas: Watcher[] = [
  ...storeDirectorySagas,
  // The start, the language, the lock and the steps of signing in: all of them run between two sessions, too.
  outlivesSignOut(
    ...resendSagas,
    ...loginSagas,
    ...splashAuthSagas,
    ...setLocaleBasedOnCountrySaga,
    ...verifyPhoneSagas,
    ...verifyEmailSagas,
    ...verifyPinSagas,
    ...signupSagas,
    ...oneTimePasswordSagas,
    ...postBillingAddressSagas,
    ...postHomeAddressSagas,
    ...linkTokenSagas,
  ),
  ...menuSagas,
  ...ordersSagas,
  ...paymentMethodSagas,
  ...profileSagas,
  ...addressSagas,
  ...virtualCardSagaList,
  ...vorplaUpSagaWatchers,
  ...spendingPowerSagas,
  ...plaidIdentitySagas,
  ...giftCardSagas,
  ...spendSagaWatchers,
  ...userReferralSagas,
  ...cmsContentSagas,
  ...adSagas,
  ...productSagas,
  ...wishlistSagas,
  ...vorplaPremiumSagas,
  ...loyaltySagas,
  ...paymentStreakSagas,
  ...earnSagas,
  ...purchaseRequestCheckoutSagas,
  ...socializationSagas,
];
