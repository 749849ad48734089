import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { useSimpleSignupFlowEnabled } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { resetDeepLinkUrl, selectDeepLink } from '@/navigation/routes/deepLinkSlice';
import { carries } from '@/navigation/routes/deepLinkURL';
import { preloadRoute, RouteStack } from '@/navigation/routes/RouteStack';
import type { RouteName } from '@/navigation/routes/types';
import { LandingView } from './landing/LandingView';
import { navDeactivate } from './model/steps/authNavSlice';
import { GOTO, navigateToPage } from './model/steps';
import { stepsRouter } from './stepsRouter';
import { usePlaidLayer } from './usePlaidLayer';

/** Signing in and up over the whole screen: every step that the back end can name has its screen here. */
export function AuthV5Stack({ initialPage = 'Landing' }: { initialPage?: RouteName }) {
  const hasOwnHeader = { headerShown: !useSimpleSignupFlowEnabled() };
  useNamedStep();
  usePlaidLayer();
  useSignInLinks();
  // Nearly everybody goes there next.
  useEffect(() => runAfterInteractions(() => void preloadRoute('VerifyPhone').catch(captureException)), []);

  return (
    <RouteStack
      name="AuthNav"
      initialRouteName={initialPage}
      router={stepsRouter}
      given={{ Landing: <LandingView /> }}
      options={{ VerifyPin: hasOwnHeader, PhoneOTP: hasOwnHeader, EmailOTP: hasOwnHeader }}
    />
  );
}

/** Goes to the step that the back end named last. One without a screen leaves the shopper where they are. */
function useNamedStep(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { navIsActive, goto } = useAppSelector((state) => state.authNavSlice);
  useEffect(() => {
    // The bank-link partner's step has no screen: it lasts until the next one is named.
    if (!navIsActive || !goto || goto === GOTO.LAYER) return;
    dispatch(navDeactivate());
    navigateToPage(navigation, goto);
  }, [dispatch, goto, navIsActive, navigation]);
}

/** Links to signing in and up wait until the shopper is signed out, and open the phone form once. */
function useSignInLinks(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const link = useAppSelector(selectDeepLink);
  useEffect(() => {
    if (!link) return;
    const isLogin = carries(link, 'login');
    if (!isLogin && !carries(link, 'signup')) return;
    const { LaunchedLoginDeepLink, LaunchedSignupDeepLink } = GAEventCatalog.Auth;
    (isLogin ? LaunchedLoginDeepLink : LaunchedSignupDeepLink)();
    try {
      navigateToPage(navigation, GOTO.PHONE);
    } catch (error) {
      captureException(error, { extra: { deepLinkUrl: link } });
    }
    dispatch(resetDeepLinkUrl());
  }, [dispatch, link, navigation]);
}
