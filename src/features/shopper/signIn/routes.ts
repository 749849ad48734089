/*
 * Lists the pages of sign-in and sign-up as rows for navigation, each with the stacks it belongs
 * to, its path and a loader for its component. The global declaration gives the same names their
 * parameters, so that calls to navigate are type-checked; a new row needs an entry there too. A
 * page's module is imported when its load is called, so importing this list doesn't pull the pages
 * in.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VerifyPhone: undefined;
      PhoneOTP: undefined;
      EmailOTP: undefined;
      EnterEmail: undefined;
      VerifyPin: undefined;
      Signup: undefined;
      BillingAddress: undefined;
      /**
       * The object and both its fields may be left out. The sign-in sheet passes both: no swipe
       * back, and a callback for when the address is saved.
       */
      HomeAddress: { gestureEnabled?: boolean; onSuccess?: () => void } | undefined;
      /**
       * Matches :token in the row's path: account/reset-pin/abc stands for the token 'abc'.
       */
      ResetPIN: { token: string };
    }
  }
}

/**
 * satisfies checks the rows against RouteRow, while the array keeps its own inferred type.
 */
export const routes = [
  {
    name: 'VerifyPhone',
    in: ['AuthNav'],
    load: () => import('./phone/VerifyPhone').then((module) => module.VerifyPhone),
    path: 'sign-in',
    options: ownHeader,
  },
  {
    name: 'PhoneOTP',
    in: ['AuthNav'],
    load: () => import('./otp/PhoneOTPPage').then((module) => module.PhoneOTPPage),
    path: 'sign-in/code',
    isStep: true,
  },
  {
    name: 'EmailOTP',
    in: ['AuthNav'],
    load: () => import('./otp/EmailOTPPage').then((module) => module.EmailOTPPage),
    path: 'sign-in/email-code',
    isStep: true,
  },
  {
    name: 'EnterEmail',
    in: ['AuthNav'],
    load: () => import('./email/EnterEmailView').then((module) => module.EnterEmailView),
    path: 'sign-in/email',
    isStep: true,
    options: ownHeader,
  },
  {
    name: 'VerifyPin',
    in: ['AuthNav'],
    load: () => import('./pin/VerifyPinPage').then((module) => module.VerifyPinPage),
    path: 'sign-in/pin',
    isStep: true,
  },
  {
    name: 'Signup',
    in: ['AuthNav'],
    load: () => import('./signup/SignupPage').then((module) => module.SignupPage),
    path: 'sign-up',
    isStep: true,
  },
  {
    name: 'BillingAddress',
    in: ['AuthNav'],
    load: () => import('./address/BillingAddressView').then((module) => module.BillingAddressView),
    title: 'billingAddressViewAuthV5.billingAddressPageTitle',
    path: 'sign-up/billing-address',
    isStep: true,
  },
  // Also over the tabs: the sign-in sheet has no view for this step.
  {
    name: 'HomeAddress',
    in: ['AuthNav', 'ProtectedMainStack'],
    load: () => import('./address/HomeAddressView').then((module) => module.HomeAddressView),
    title: 'homeAddressViewAuthV5.homeAddressPageTitle',
    path: 'sign-up/home-address',
    isStep: true,
  },
  {
    name: 'ResetPIN',
    in: ['Account'],
    load: () => import('./pin/CreatePINView').then((module) => module.CreatePINView),
    title: 'createPINTitle',
    path: 'account/reset-pin/:token',
  },
] satisfies RouteRow[];
