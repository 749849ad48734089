import { RouteStack } from '@/navigation/routes/RouteStack';
import { LegacyBillingAddressView } from './LegacyBillingAddressView';
import { LegacySignupView } from './LegacySignupView';
import { OTPView } from './OTPView';

/** The older sign-up. The app's root shows the newer one, whose steps the back end names. */
export function AuthStack() {
  return (
    <RouteStack
      name="OlderSignUp"
      given={{ Signup: <LegacySignupView />, OTP: <OTPView />, BillingAddress: <LegacyBillingAddressView /> }}
    />
  );
}
