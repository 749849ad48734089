import { setLocaleBasedOnCountrySaga } from '@/core/i18n/localeSagas';
import { loginSagas } from '@/features/shopper/auth/model/biometrics/biometricsSagas';
import { resendSagas } from '@/features/shopper/auth/model/olderSignIn/resendSagas';
import {
  postBillingAddressSagas,
  postHomeAddressSagas,
} from '@/features/shopper/auth/model/steps/addressSagas';
import { linkTokenSagas } from '@/features/shopper/auth/model/steps/linkTokenSagas';
import { oneTimePasswordSagas } from '@/features/shopper/auth/model/steps/oneTimePasswordSagas';
import { verifyPhoneSagas } from '@/features/shopper/auth/model/steps/phoneSagas';
import { signupSagas } from '@/features/shopper/auth/model/steps/signupSagas';
import { verifyEmailSagas } from '@/features/shopper/auth/model/steps/verifyEmailSagas';
import { verifyPinSagas } from '@/features/shopper/auth/model/steps/verifyPinSagas';
import { splashAuthSagas } from '@/features/shopper/auth/model/session/sessionSagas';
import { earnSagas } from '@/features/rewards/earn/model/earnSagas';
import { giftCardSagas } from '@/features/paying/giftCards/model/giftCardSagas';
import { virtualCardSagaList } from '@/features/paying/virtualCards/model/virtualCardSagas';
import { loyaltySagas } from '@/features/rewards/loyalty/model/loyaltySagas';
import { addressSagas } from '@/features/shopper/address/model/addressSagas';
import { noticesSagas } from '@/features/hubs/notifications/model/noticesSagas';
import { socializationSagas } from '@/features/hubs/account/model/community/socializationSagas';
import { menuSagas } from '@/features/shopper/profile/model/menuSagas';
import { profileSagas } from '@/features/shopper/profile/model/profileSagas';
import { ordersSagas } from '@/features/paying/orders/model/ordersSagas';
import { paymentMethodSagas } from '@/features/shopper/paymentMethods/model/paymentMethodSagas';
import { paymentStreakSagas } from '@/features/rewards/paymentStreaks/model/paymentStreakSagas';
import { purchaseRequestCheckoutSagas } from '@/features/paying/checkout/model/purchaseRequestCheckoutSagas';
import { spendingPowerSagas } from '@/features/paying/spendingPower/model/spendingPowerSagas';
import { adSagas } from '@/features/stores/storeDirectory/model/adSagas';
import { cmsContentSagas } from '@/features/stores/storeDirectory/model/cms/cmsContentSagas';
import { productSagas } from '@/features/stores/products/model/productSagas';
import { storeDirectorySagas } from '@/features/stores/storeDirectory/model/storeDirectorySagas';
import { userReferralSagas } from '@/features/rewards/referrals/model/userReferralSagas';
import { vorplaPremiumSagas } from '@/features/paying/plans/model/vorplaPremiumSagas';
import { spendSagaWatchers } from '@/features/rewards/spends/model/vorplaSpendSagas';
import { feedbackSagas } from '@/features/shopper/support/model/feedbackSagas';
import { plaidIdentitySagas } from '@/features/shopper/creditBuilding/model/plaidIdentitySagas';
import { vorplaUpSagaWatchers } from '@/features/shopper/creditBuilding/model/vorplaUpSagas';
import { wishlistSagas } from '@/features/hubs/wishlist/model/wishlistSagas';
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
  ...noticesSagas,
  ...feedbackSagas,
];
