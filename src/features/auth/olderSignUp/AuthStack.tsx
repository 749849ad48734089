/*
 * Joins the screens of the older sign-up into one native stack: the form, the code, the billing
 * address, the PIN and the country picker. Screens reach each other by the route names given here,
 * so renaming one means changing the calls that navigate to it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { i18n } from '@/core/i18n/i18n';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { CreatePINView } from '@/features/login/screens/CreatePINView';
import { UserCountryPickerModal } from '../countryPicker/UserCountryPickerModal';
import { LegacyBillingAddressView } from './LegacyBillingAddressView';
import { LegacySignupView } from './LegacySignupView';
import { OTPView } from './OTPView';

/**
 * Created once, outside the component. Made during a render, it would be a new component type each
 * time, and React would mount the screens anew and lose what was typed.
 */
const Stack = createNativeStackNavigator();

/** The older sign-up. The app's root shows the newer one, whose steps the back end names. */
export function AuthStack() {
  const screenOptions = useStackOptions();
  return (
    <Stack.Navigator UNSTABLE_router={openScreenRouter} screenOptions={screenOptions}>
      <Stack.Screen
        name="Signup"
        component={LegacySignupView}
        options={{ title: i18n.t('signUpPageTitle') }}
      />
      <Stack.Screen name="OTP" component={OTPView} options={{ title: i18n.t('otpView.verifyPhoneNumber') }} />
      <Stack.Screen
        name="BillingAddress"
        component={LegacyBillingAddressView}
        options={{ title: i18n.t('billingAddressViewAuthV5.billingAddressPageTitle') }}
      />
      <Stack.Screen name="ResetPIN" component={CreatePINView} options={{ title: i18n.t('createPINTitle') }} />
      <Stack.Screen
        name="CountryPicker"
        component={UserCountryPickerModal}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
