/*
 * Describes the account area's screens in two forms: as types, which give the parameters that a
 * name takes, and as rows of data, which say where a screen sits, how it is loaded and what its
 * title and path are. The types are merged into React Navigation's global `RootParamList`, so
 * typed `navigate` calls elsewhere are checked against them. The `Account` row holds a nested
 * stack that starts at `Menu`, and the other rows name `Account` as the place they are in. Their
 * `load` fetches the screen's module on demand.
 */
import type {
  AddressFormParams,
  AddressManagementParams,
  AddressSearchParams,
} from '@/features/shopper/address/model/routeParams';
import { addMethodScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Account: Inside;
      /**
       * With `| undefined` a caller may leave the parameters out, so the screen has to cope with
       * getting none at all.
       */
      Menu: { scrollUp?: boolean } | undefined;
      Profile: { emailUpdatedSuccess?: boolean; emailVerifiedSuccess?: boolean } | undefined;
      /**
       * Required, as the token is also the `:token` part of the path: 'account/verify-email/abc'
       * gives `{ token: 'abc' }`.
       */
      VerifyEmail: { token: string };
      Address: AddressManagementParams | undefined;
      AddressForm: AddressFormParams | undefined;
      AddressInputSearch: AddressSearchParams;
      /**
       * Without `| undefined`, typed navigation insists on an email.
       */
      EmailEdit: { email: string };
      CompleteShopperProfile: undefined;
      /** Which messages the shopper gets. Those that came are on `NotificationPage`. */
      Notifications: undefined;
      Language: undefined;
      AppIcon: undefined;
      LegalAgreements: undefined;
      Privacy: undefined;
      TrackingSettings: undefined;
      Security: undefined;
      TurnOnFaceID: undefined;
    }
  }
}

/**
 * `satisfies` at the end checks the rows against `RouteRow` but leaves the array its own inferred
 * type, and `RouteSamples<typeof routes>` is built from that type. An annotation on the constant
 * would replace it with the wider `RouteRow[]`.
 */
export const routes = [
  {
    name: 'Account',
    // A tab, or else over the tabs: only one of the two is drawn.
    in: ['Protected', 'ProtectedMainStack'],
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
      // True while the account hasn't moved, so the tab is there. Once `isAccountMoved` is true
      // the tab goes, and `ProtectedMainStack` is the place that remains.
      isShown: ({ isAccountMoved }) => !isAccountMoved,
    },
  },
  {
    name: 'Menu',
    in: ['Account'],
    // The `import()` runs when `load` is called and not when this table is read, so listing a
    // screen doesn't run its module. `.then` hands over the named export itself in place of the
    // whole module.
    load: () => import('./menu/AccountViewContainer').then((module) => module.AccountViewContainer),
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
    load: () =>
      import('@/features/shopper/address/form/AddressFormView').then((module) => module.AddressFormView),
  },
  {
    name: 'AddressInputSearch',
    in: ['Account'],
    load: () =>
      import('@/features/shopper/address/search/AddressSearchView').then(
        (module) => module.AddressSearchView,
      ),
    options: ownHeader,
  },
  {
    name: 'EmailEdit',
    in: ['Account'],
    // This row has no `path`, so the required `email` has to come with the `navigate` call.
    load: () => import('./profile/email/EmailEditView').then((module) => module.EmailEditView),
    title: 'emailHeaderTitle',
  },
  {
    name: 'CompleteShopperProfile',
    in: ['Account'],
    load: () => import('./checklist/CompleteShopperProfile').then((module) => module.CompleteShopperProfile),
    title: 'accountPage.finishSetUp',
    path: 'account/checklist',
  },
  {
    name: 'Notifications',
    in: ['Account'],
    load: () =>
      import('./settings/NotificationSettingsView').then((module) => module.NotificationSettingsView),
    title: 'notificationSettingsLabel',
    path: 'account/notifications',
  },
  {
    name: 'Language',
    in: ['Account'],
    load: () => import('./settings/language/LanguageView').then((module) => module.LanguageView),
    title: 'accountPage.languages',
    path: 'account/language',
  },
  {
    name: 'AppIcon',
    in: ['Account'],
    load: () => import('./settings/appIcon/SelectAppIconScreen').then((module) => module.SelectAppIconScreen),
    title: 'appIcon',
    path: 'account/app-icon',
  },
  {
    name: 'LegalAgreements',
    in: ['Account'],
    load: () => import('./settings/LegalAgreementsView').then((module) => module.LegalAgreementsView),
    title: 'accountPage.legalAgreements',
    path: 'account/legal',
  },
  {
    name: 'Privacy',
    in: ['Account'],
    load: () => import('./settings/privacy/PrivacyView').then((module) => module.PrivacyView),
    title: 'accountPage.privacy',
    path: 'account/privacy',
  },
  {
    name: 'TrackingSettings',
    in: ['Account'],
    load: () =>
      import('./settings/privacy/TrackingSettingsScreen').then((module) => module.TrackingSettingsScreen),
    title: 'accountPage.trackingSettings',
    path: 'account/tracking',
  },
  {
    name: 'Security',
    in: ['Account'],
    load: () => import('./security/SecurityViewContainer').then((module) => module.SecurityViewContainer),
    title: 'accountPage.security',
    path: 'account/security',
  },
  {
    name: 'TurnOnFaceID',
    in: ['Account'],
    // `useBiometricsSwitch` navigates here by name when the Face ID permission check fails. A new
    // name for this row has to be changed in that call and in `RootParamList` too.
    load: () => import('./security/TurnOnFaceIDView').then((module) => module.TurnOnFaceIDView),
    path: 'account/security/face-id',
  },
] satisfies RouteRow[];
