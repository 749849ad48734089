/*
 * Hosts the screens for signing in and up in one native stack and moves between them on orders
 * from the store. Three hooks run beside the navigator: one follows the step in `authNavSlice`,
 * one handles sign-in and sign-up links from `deepLinkSlice`, and one is `usePlaidLayer`. The
 * first two turn a change in the store into a call of `navigateToPage`, and dispatch an action so
 * that the same order isn't carried out again. Apart from the landing page, the screens are loaded
 * lazily to keep their modules out of start-up.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { useSimpleSignupFlowEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { resetDeepLinkUrl } from '@/navigation/deepLinks/deepLinkSlice';
import { carries } from '@/navigation/deepLinks/deepLinkURL';
import { LandingView } from './landing/LandingView';
import { navDeactivate } from './state/authNavSlice';
import { GOTO, navigateToPage } from './steps';
import { stepsRouter } from './stepsRouter';
import { usePlaidLayer } from './usePlaidLayer';

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time, and React would throw away the open screens with their state.
 */
const Stack = createNativeStackNavigator();

/**
 * The import sits inside a function, so the module isn't loaded until the screen is wanted or
 * preloaded. `then` picks the named export out of the module.
 */
const VerifyPhone = lazyScreen(() =>
  import('@/features/login/screens/VerifyPhone').then((module) => module.VerifyPhone),
);
const PhoneOTPPage = lazyScreen(() =>
  import('@/features/login/screens/PhoneOTPPage').then((module) => module.PhoneOTPPage),
);
const EmailOTPPage = lazyScreen(() =>
  import('@/features/login/screens/EmailOTPPage').then((module) => module.EmailOTPPage),
);
const VerifyPinPage = lazyScreen(() =>
  import('@/features/login/screens/VerifyPinPage').then((module) => module.VerifyPinPage),
);
const SignupPage = lazyScreen(() =>
  import('@/features/login/screens/SignupPage').then((module) => module.SignupPage),
);
const EnterEmailView = lazyScreen(() =>
  import('@/features/login/screens/EnterEmailView').then((module) => module.EnterEmailView),
);
const BillingAddressView = lazyScreen(() =>
  import('@/features/login/screens/BillingAddressView').then((module) => module.BillingAddressView),
);
const HomeAddressView = lazyScreen(() =>
  import('@/features/login/screens/HomeAddressView').then((module) => module.HomeAddressView),
);
const AddressSearchView = lazyScreen(() =>
  import('@/features/menu/address/search/AddressSearchView').then((module) => module.AddressSearchView),
);
const UserCountryPickerModal = lazyScreen(() =>
  import('./countryPicker/UserCountryPickerModal').then((module) => module.UserCountryPickerModal),
);

/** Signing in and up over the whole screen: every step that the back end can name has its screen here. */
export function AuthV5Stack({ initialPage = 'Landing' }: { initialPage?: string }) {
  const screenOptions = useStackOptions();
  // With the simple sign-up flow on, the PIN and code screens go without the stack's header.
  const hasOwnHeader = { headerShown: !useSimpleSignupFlowEnabled() };
  // These hooks run in the component that renders the navigator, not in one of its screens.
  // `useNavigation` therefore gives them the navigation object from around this stack.
  useNamedStep();
  usePlaidLayer();
  useSignInLinks();
  // Nearly everybody goes there next.
  useEffect(() => runAfterInteractions(() => void VerifyPhone.preload().catch(captureException)), []);

  return (
    <Stack.Navigator
      initialRouteName={initialPage}
      UNSTABLE_router={stepsRouter}
      screenOptions={screenOptions}
    >
      <Stack.Screen name="Landing" component={LandingView} options={{ headerShown: false }} />
      <Stack.Screen name="VerifyPhone" component={VerifyPhone} options={{ headerShown: false }} />
      <Stack.Screen
        name="BillingAddress"
        component={BillingAddressView}
        options={{ title: i18n.t('billingAddressViewAuthV5.billingAddressPageTitle') }}
      />
      <Stack.Screen
        name="HomeAddress"
        component={HomeAddressView}
        options={{ title: i18n.t('homeAddressViewAuthV5.homeAddressPageTitle') }}
      />
      <Stack.Screen name="Signup" component={SignupPage} />
      <Stack.Screen name="VerifyPin" component={VerifyPinPage} options={hasOwnHeader} />
      <Stack.Screen name="PhoneOTP" component={PhoneOTPPage} options={hasOwnHeader} />
      <Stack.Screen name="EmailOTP" component={EmailOTPPage} options={hasOwnHeader} />
      <Stack.Screen name="EnterEmail" component={EnterEmailView} options={{ headerShown: false }} />
      <Stack.Group screenOptions={{ headerShown: false }}>
        <Stack.Screen name="CountryPicker" component={UserCountryPickerModal} />
        <Stack.Screen name="AddressInputSearch" component={AddressSearchView} />
      </Stack.Group>
    </Stack.Navigator>
  );
}

/** Goes to the step that the back end named last. One without a screen leaves the shopper where they are. */
function useNamedStep(): void {
  // `navIsActive` is a dependency beside `goto`, so a step named twice in a row can still be
  // followed: `goto` stays the same, but the flag going off and on again runs the effect anew.
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { navIsActive, goto } = useAppSelector((state) => state.authNavSlice);
  useEffect(() => {
    // The bank-link partner's step has no screen: it lasts until the next one is named.
    if (!navIsActive || !goto || goto === GOTO.LAYER) return;
    // Dispatched ahead of the navigation, so the order is already taken back if `navigateToPage`
    // throws.
    dispatch(navDeactivate());
    navigateToPage(navigation, goto);
  }, [dispatch, goto, navIsActive, navigation]);
}

/** Links to signing in and up wait until the shopper is signed out, and open the phone form once. */
function useSignInLinks(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const link = useAppSelector((state) => state.deepLinkSlice.deepLinkUrl);
  useEffect(() => {
    // Without a link there is nothing to do. This is also where the effect ends when it runs again
    // after the reset below.
    if (!link) return;
    const isLogin = carries(link, 'login');
    // Other links stay in the store untouched, for whoever handles them. A link that carries both
    // words counts as a login.
    if (!isLogin && !carries(link, 'signup')) return;
    const { LaunchedLoginDeepLink, LaunchedSignupDeepLink } = GAEventCatalog.Auth;
    // Picks one event and sends it before navigating, so the launch is counted even if the form
    // can't be opened.
    (isLogin ? LaunchedLoginDeepLink : LaunchedSignupDeepLink)();
    try {
      navigateToPage(navigation, GOTO.PHONE);
    } catch (error) {
      // Caught here so that the reset below still happens. Otherwise the failed link would stay in
      // the store and be tried again the next time this stack is mounted.
      captureException(error, { extra: { deepLinkUrl: link } });
    }
    dispatch(resetDeepLinkUrl());
  }, [dispatch, link, navigation]);
}
