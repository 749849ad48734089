/*
 * Declares the screens of signing in and up: the parameters each takes, the stacks that hold it
 * and how its component is loaded. The names tie it all together, since the parameter list, the
 * rows and the `navigate` calls must spell them alike. A row either imports its component on
 * demand or is marked `withStack`, in which case the stack's own module hands it over, as
 * `AuthStack` does for `Signup`, `OTP` and `BillingAddress`.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * Merged into React Navigation's global types, so a plain `useNavigation` knows these names and
 * their parameters.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AuthNav: Inside;
      Landing: undefined;
      /**
       * The caller decides what a pick means: the landing screen stores the country, the older
       * sign-up changes only the store.
       */
      CountryPicker: {
        /** Called on every pick. The picker itself changes nothing. */
        onPick: (code: string) => void;
        defaultCountry?: string;
        countryList?: string[];
        /** Drawn anew in the language of the country that was just picked. */
        isOpen?: boolean;
      };
      AccountLockedNav: Inside;
      AccountLockedView: undefined;
      FraudAccountZendeskFormView: undefined;
      /** `onSuccess` is called when the shopper has closed the confirmation. */
      EnterPIN: { onSuccess?: () => void } | undefined;
      OlderSignUp: Inside;
      OTP: undefined;
    }
  }
}

/**
 * `satisfies` checks every row but keeps the literal names, which a plain type annotation would
 * widen.
 */
export const routes = [
  {
    name: 'AuthNav',
    in: ['Root'],
    // The import sits in a function, so the module isn't loaded until the route is needed.
    load: () => import('./AuthV5Stack').then((module) => module.AuthV5Stack),
    stack: { borrows: ['AddressInputSearch'] },
  },
  { name: 'Landing', in: ['AuthNav'], load: 'withStack', path: 'welcome', options: ownHeader },
  {
    name: 'CountryPicker',
    in: ['AuthNav', 'OlderSignUp'],
    // One row serves two stacks. The locked-account stack has a row of its own further down,
    // because it brings the picker along in its own module.
    load: () =>
      import('./countryPicker/UserCountryPickerModal').then((module) => module.UserCountryPickerModal),
    path: 'country',
    isStep: true,
    options: ownHeader,
  },

  {
    name: 'AccountLockedNav',
    in: ['Root'],
    // This stack names its first screen; the rows below that list it in `in` are its members.
    load: () =>
      import('./accountLocked/AccountLockedNavStack').then((module) => module.AccountLockedNavStack),
    stack: { first: 'AccountLockedView' },
  },
  {
    name: 'AccountLockedView',
    in: ['AccountLockedNav'],
    load: 'withStack',
    path: 'locked',
    options: { ...ownHeader, presentation: 'modal' },
  },
  {
    name: 'FraudAccountZendeskFormView',
    in: ['AccountLockedNav'],
    load: 'withStack',
    title: 'fraudAccountLockedView.contactShopperSupportFormPageTitle',
    path: 'locked/help',
  },
  { name: 'CountryPicker', in: ['AccountLockedNav'], load: 'withStack', options: ownHeader },
  {
    name: 'EnterPIN',
    in: ['ProtectedMainStack'],
    // Held by the main stack and not by a sign-in stack, and shown over the full screen.
    load: () => import('./enterPin/EnterPINView').then((module) => module.EnterPINView),
    options: { ...ownHeader, presentation: 'fullScreenModal' },
  },

  // No stack holds it: the root shows the newer sign-up.
  { name: 'OlderSignUp', in: [], load: 'withStack', stack: { first: 'Signup', borrows: ['ResetPIN'] } },
  { name: 'Signup', in: ['OlderSignUp'], load: 'withStack', title: 'signUpPageTitle' },
  { name: 'OTP', in: ['OlderSignUp'], load: 'withStack', title: 'otpView.verifyPhoneNumber' },
  {
    name: 'BillingAddress',
    in: ['OlderSignUp'],
    load: 'withStack',
    title: 'billingAddressViewAuthV5.billingAddressPageTitle',
  },
] satisfies RouteRow[];
