/*
 * Declares the account tab and its screens as data, along with the types of their parameters.
 * `Account` is the tab with its own stack, which starts at `Menu`; the other rows name it in `in`.
 * Screens are imported through `load`, so their code isn't needed until that function is called.
 */
import { addMethodScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { AddressFormParams, AddressManagementParams, AddressSearchParams } from './address/routeParams';

/**
 * Merges these names into React Navigation's global list, which is what types `navigate` and
 * `useRoute` across the app. It exists at compile time only: nothing checks the parameters of a
 * link at run time.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Account: Inside;
      Menu: { scrollUp?: boolean } | undefined;
      /**
       * Has the same shape as `ProfileParams` in `menuNavigation.ts`; a new field belongs in both.
       */
      Profile: { emailUpdatedSuccess?: boolean; emailVerifiedSuccess?: boolean } | undefined;
      /**
       * The name `token` must match `:token` in the path below: opening `account/verify-email/abc`
       * gives the screen `{ token: 'abc' }`.
       */
      VerifyEmail: { token: string };
      Address: AddressManagementParams | undefined;
      AddressForm: AddressFormParams | undefined;
      /**
       * Not optional, because the search screen destructures its parameters straight away and
       * would throw on undefined.
       */
      AddressInputSearch: AddressSearchParams;
      EmailEdit: { email: string };
      CompleteShopperProfile: undefined;
      /** Which messages the shopper gets. Those that came are on `NotificationPage`. */
      Notifications: undefined;
      Language: undefined;
      AppIcon: undefined;
      LegalAgreements: undefined;
      Privacy: undefined;
      TrackingSettings: undefined;
    }
  }
}

/**
 * `satisfies` at the end checks each row against `RouteRow` but keeps the precise type of the
 * array, which a plain annotation would widen.
 */
export const routes = [
  {
    name: 'Account',
    in: ['Protected'],
    stack: {
      first: 'Menu',
      borrows: [
        'ReportFraudStepOne',
        'VorplaPremiumAccountPage',
        'VorplaPremiumCancelPage',
        'VorplaPremiumCancelPageV2',
        'VorplaLumivoCancelPageV2',
        ...addMethodScreens,
      ],
    },
    tab: {
      place: 90,
      label: 'navigation.Account',
      icon: 'account-circle',
      testID: 'accountTab',
      opensFresh: true,
    },
  },
  {
    name: 'Menu',
    in: ['Account'],
    // The screens are named exports, so each `load` picks its component out of the imported
    // module. Renaming a component means changing it here too.
    load: () => import('./account/AccountViewContainer').then((module) => module.AccountViewContainer),
    title: 'accountPage.title',
    path: 'account',
    options: ownHeader,
  },
  {
    name: 'Profile',
    in: ['Account'],
    load: () => import('./profile/ProfileViewContainer').then((module) => module.ProfileViewContainer),
    title: 'accountPage.personalInfo',
    path: 'account/profile',
  },
  {
    name: 'VerifyEmail',
    in: ['Account'],
    load: () =>
      import('./profile/email/EmailVerificationPage').then((module) => module.EmailVerificationPage),
    title: 'verifyEmailHeader',
    path: 'account/verify-email/:token',
  },
  {
    name: 'Address',
    in: ['Account'],
    load: () => import('./address/list/AddressManagementView').then((module) => module.AddressManagementView),
    title: 'addressManagementPageTitle',
    path: 'account/addresses',
  },
  {
    name: 'AddressForm',
    in: ['Account'],
    // Without a `path`, this screen and the search below declare no link of their own;
    // `menuNavigation.ts` opens them by name.
    load: () => import('./address/form/AddressFormView').then((module) => module.AddressFormView),
  },
  {
    name: 'AddressInputSearch',
    in: ['Account'],
    load: () => import('./address/search/AddressSearchView').then((module) => module.AddressSearchView),
    options: ownHeader,
  },
] satisfies RouteRow[];
