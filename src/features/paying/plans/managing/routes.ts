/*
 * Declares the pages on which a shopper manages a plan, once as types and once as data. The types
 * join React Navigation's global param list, so a call that opens a page is checked for its name
 * and params. The rows say where each page lies, what loads it and how it is titled. A name has to
 * read the same in both halves, and in code that opens pages by name, such as `accountScreens`.
 * `routeSamples.ts` takes the type of the rows to check its examples.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { PlanKey } from '../model/types';

/**
 * Shared by the settings pages of all three plans. Both the object and its flag may be absent, so
 * a page has to read the flag with `?.`.
 */
type SettingsParams = { openPrioritySupport?: boolean } | undefined;

/**
 * `declare global` works only in a module, which the imports above make this. The interface is
 * merged with its other declarations, and a name declared twice must have the same type in both
 * places.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In `VorplaPremium`
      VorplaPremiumAccountPage: { contactSupport?: boolean } | undefined;
      VorplaPremiumSettingsPage: SettingsParams;
      VorplaPremiumManagePage: undefined;
      VorplaPremiumCancelPage: undefined;
      VorplaPremiumCancelPageV2: undefined;
      /**
       * The plan is optional, so the survey has to cope with not being told which one was ended.
       */
      SubscriptionSurveyView: { subscriptionType?: PlanKey } | undefined;
      VorplaPremiumReactivationPage: undefined;
      VorplaPremiumReactivationPageV2: undefined;
      /**
       * A navigator with pages of its own, so its params name a page inside it. Its row has a
       * `stack` in place of a `load`, and the `first` page of that stack must be one whose `in`
       * names this navigator.
       */
      ChangeMyPremiumPlan: Inside;

      VorplaLumivoAccountPage: undefined;
      VorplaLumivoSettingsPage: SettingsParams;
      VorplaLumivoManagePage: undefined;
      VorplaLumivoCancelPage: undefined;
      VorplaLumivoCancelPageV2: undefined;
      VorplaLumivoReactivationPage: undefined;
      VorplaLumivoReactivationPageV2: undefined;

      OrbixAccountPage: undefined;
      OrbixSettingsPage: SettingsParams;
      OrbixManagePage: undefined;
      OrbixCancelPage: undefined;
      OrbixReactivationPage: undefined;

      // In `ChangeMyPremiumPlan`
      VorplaPremiumChangeMyPlanPage: undefined;
      /** `planType` is "annual", or else counts as monthly. `amount` is in cents. */
      VorplaPremiumChangeMyPlanConfirmationPage: { planType: string; amount: number; date: string };

      // In `ProtectedMainStack`
      AvibraBenefitsWebView: { url: string };
    }
  }
}

/**
 * `satisfies` checks each row without widening the array's type, so that `typeof routes` keeps
 * more detail than a plain `RouteRow[]` annotation would leave for `RouteSamples` to work with.
 */
export const routes = [
  { name: 'ChangeMyPremiumPlan', in: ['VorplaPremium'], stack: { first: 'VorplaPremiumChangeMyPlanPage' } },
  {
    name: 'VorplaPremiumAccountPage',
    in: ['VorplaPremium', 'Account'],
    // The module is asked for only when `load` is called. `then` hands over the component itself,
    // not the module, so a renamed export shows up here as a type error.
    load: () => import('./account/PlanAccountViews').then((module) => module.VorplaPremiumView),
    title: 'vorplaPremiumLabel',
    path: 'plans/premium',
  },
  {
    name: 'VorplaPremiumSettingsPage',
    in: ['VorplaPremium'],
    load: () => import('./account/PlanSettingsViews').then((module) => module.PremiumSettings),
    title: 'vorplaPremiumSettings.title',
    path: 'plans/premium/settings',
  },
  {
    name: 'VorplaPremiumManagePage',
    in: ['VorplaPremium'],
    load: () => import('./manage/PlanManageViews').then((module) => module.PremiumManageView),
    title: 'subscriptionPlanCard.pageTitle',
    path: 'plans/premium/manage',
  },
  {
    name: 'VorplaPremiumCancelPage',
    in: ['VorplaPremium', 'Account'],
    // Cancel and reactivation pages have no `path`, unlike the account, settings and manage pages,
    // and they take their options from `ownHeader`.
    load: () => import('./cancel/CancelWithReasonViews').then((module) => module.PremiumCancelView),
    title: 'vorplaPremiumLabel',
    options: ownHeader,
  },
  {
    name: 'VorplaPremiumCancelPageV2',
    in: ['VorplaPremium', 'Account'],
    // A route of its own beside `VorplaPremiumCancelPage`, with a component from another module.
    // Both names stay registered, so code that opens either one keeps working.
    load: () => import('./cancel/CancelledViews').then((module) => module.PremiumCancelViewV2),
    title: 'vorplaPremiumLabel',
    options: ownHeader,
  },
  {
    name: 'SubscriptionSurveyView',
    in: ['VorplaPremium'],
    load: () => import('./cancel/SubscriptionSurveyView').then((module) => module.SubscriptionSurveyView),
    title: 'subscriptionPlanCard.pageTitle',
    options: ownHeader,
  },
  {
    name: 'VorplaPremiumReactivationPage',
    in: ['VorplaPremium'],
    load: () => import('./cancel/ReactivationViews').then((module) => module.PremiumReactivationView),
    title: 'vorplaPremiumLabel',
    options: ownHeader,
  },
  {
    name: 'VorplaPremiumReactivationPageV2',
    in: ['VorplaPremium'],
    load: () => import('./cancel/ReactivationViews').then((module) => module.PremiumReactivationViewV2),
    title: 'vorplaPremiumLabel',
    options: ownHeader,
  },
  {
    name: 'VorplaPremiumChangeMyPlanPage',
    in: ['ChangeMyPremiumPlan'],
    // The page that `ChangeMyPremiumPlan` names as its `first`. Renaming it means changing that
    // row and the param list too.
    load: () => import('./changePlan/ChangeMyPlanView').then((module) => module.ChangeMyPlanView),
    title: 'vorplaPremiumLabel',
    path: 'plans/premium/change',
  },
  {
    name: 'VorplaPremiumChangeMyPlanConfirmationPage',
    in: ['ChangeMyPremiumPlan'],
    // Its three params are all required, so it has to be opened with them. With `amount` in cents,
    // 11999 means 119.99.
    load: () =>
      import('./changePlan/ChangeMyPlanConfirmationView').then(
        (module) => module.ChangeMyPlanConfirmationView,
      ),
    title: 'vorplaPremiumLabel',
  },
  {
    name: 'VorplaLumivoAccountPage',
    in: ['VorplaPremium'],
    // Lumivo's and Orbix's pages lie in `VorplaPremium` too. `openPlanAccount` relies on that: it
    // goes to `VorplaPremium` and names the account page as the `screen`.
    load: () => import('./account/PlanAccountViews').then((module) => module.VorplaLumivoAccountView),
    title: 'vorplaLumivoScreenTitle',
    path: 'plans/lumivo',
  },
  {
    name: 'VorplaLumivoSettingsPage',
    in: ['VorplaPremium'],
    load: () => import('./account/PlanSettingsViews').then((module) => module.VorplaLumivoSettingsView),
    title: 'vorplaLumivoSettingsView.vorplaLumivoPageTitle',
    path: 'plans/lumivo/settings',
  },
  {
    name: 'VorplaLumivoManagePage',
    in: ['VorplaPremium'],
    load: () => import('./manage/PlanManageViews').then((module) => module.VorplaLumivoManageView),
    title: 'subscriptionPlanCard.pageTitle',
    path: 'plans/lumivo/manage',
  },
  {
    name: 'VorplaLumivoCancelPage',
    in: ['VorplaPremium'],
    load: () => import('./cancel/CancelWithReasonViews').then((module) => module.VorplaLumivoCancelView),
    title: 'vorplaLumivoScreenTitle',
    options: ownHeader,
  },
  {
    name: 'VorplaLumivoCancelPageV2',
    in: ['VorplaPremium', 'Account'],
    // Lies in `Account` as well, while Lumivo's first cancel page is only in `VorplaPremium`.
    load: () => import('./cancel/CancelledViews').then((module) => module.VorplaLumivoCancelViewV2),
    title: 'vorplaLumivoScreenTitle',
    options: ownHeader,
  },
  {
    name: 'VorplaLumivoReactivationPage',
    in: ['VorplaPremium'],
    load: () => import('./cancel/ReactivationViews').then((module) => module.VorplaLumivoReactivationView),
    title: 'vorplaLumivoScreenTitle',
    options: ownHeader,
  },
  {
    name: 'VorplaLumivoReactivationPageV2',
    in: ['VorplaPremium'],
    load: () => import('./cancel/ReactivationViews').then((module) => module.VorplaLumivoReactivationViewV2),
    title: 'vorplaLumivoScreenTitle',
    options: ownHeader,
  },
  {
    name: 'OrbixAccountPage',
    in: ['VorplaPremium'],
    load: () => import('./account/PlanAccountViews').then((module) => module.OrbixAccountView),
    title: 'orbix.title',
    path: 'plans/orbix',
  },
  {
    name: 'OrbixSettingsPage',
    in: ['VorplaPremium'],
    load: () => import('./account/PlanSettingsViews').then((module) => module.OrbixSettingsView),
    title: 'vorplaLumivoSettingsView.vorplaLumivoPageTitle',
    path: 'plans/orbix/settings',
  },
  {
    name: 'OrbixManagePage',
    in: ['VorplaPremium'],
    load: () => import('./manage/PlanManageViews').then((module) => module.OrbixManageView),
    title: 'subscriptionPlanCard.pageTitle',
    path: 'plans/orbix/manage',
  },
  {
    name: 'OrbixCancelPage',
    in: ['VorplaPremium'],
    // Orbix has a single cancel page, from the module that holds the other plans' V2 pages.
    load: () => import('./cancel/CancelledViews').then((module) => module.OrbixCancelView),
    title: 'orbix.title',
    options: ownHeader,
  },
  {
    name: 'OrbixReactivationPage',
    in: ['VorplaPremium'],
    load: () => import('./cancel/ReactivationViews').then((module) => module.OrbixReactivationView),
    title: 'orbix.title',
    options: ownHeader,
  },
  {
    name: 'AvibraBenefitsWebView',
    in: ['ProtectedMainStack'],
    // Lies outside the plans' own navigator and needs a `url`, which is why its sample is a
    // function that reads one.
    load: () => import('./account/AvibraBenefitsWebView').then((module) => module.AvibraBenefitsWebView),
    title: 'memberBenefit.care_benefits.title',
    options: ownHeader,
  },
] satisfies RouteRow[];
