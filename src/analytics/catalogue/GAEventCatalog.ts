import {
  accountLockedFamily,
  appCheckFamily,
  authFamily,
  biometricsFamily,
  simpleSignupFamily,
} from './families/auth';
import { initializeFamily, screenFamily } from './families/initialize';
import { helpPageFamily, landingPageFamily, languageFamily, loginFamily } from './families/login';
import { orderManagementFamily, roktFamily, thanksFamily } from './families/orders';
import { paymentMethodManagementFamily, paymentMethodManagementV2Family } from './families/paymentMethods';
import { premiumFunnelsFamily } from './families/premiumFunnels';
import { profileManagementFamily, signupFamily, splashFamily } from './families/profile';
import { storeDirectoryFamily } from './families/storeDirectory';
import { lazyFamilies } from './lazyFamilies';

/**
 * Everything that the app reports about what shoppers see and do: one typed call per occurrence, such as
 * `GAEventCatalog.Login.CountrySelect(step)`.
 */
export const GAEventCatalog = lazyFamilies({
  AccountLocked: accountLockedFamily,
  AppCheck: appCheckFamily,
  Auth: authFamily,
  Biometrics: biometricsFamily,
  HelpPage: helpPageFamily,
  Initialize: initializeFamily,
  LandingPage: landingPageFamily,
  Language: languageFamily,
  Login: loginFamily,
  OrderMangement: orderManagementFamily,
  PaymentMethodManagement: paymentMethodManagementFamily,
  PaymentMethodManagementV2: paymentMethodManagementV2Family,
  PremiumFunnels: premiumFunnelsFamily,
  ProfileManagement: profileManagementFamily,
  Rokt: roktFamily,
  Screen: screenFamily,
  Signup: signupFamily,
  SimpleSignup: simpleSignupFamily,
  Splash: splashFamily,
  StoreDirectory: storeDirectoryFamily,
  Thanks: thanksFamily,
});
