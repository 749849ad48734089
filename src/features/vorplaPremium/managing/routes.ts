/*
 * Types the parameters of the screens on which members manage a plan, and registers the nested
 * stack for changing it. The declarations exist for the type checker alone, while `routes` is the
 * part that exists at run time.
 */
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * The undefined in the union lets the three settings pages be opened without parameters.
 */
type SettingsParams = { openPrioritySupport?: boolean } | undefined;

/**
 * Interfaces of the same name merge, so these entries join those that other route files declare
 * for `RootParamList`.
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
      SubscriptionSurveyView: undefined;
      VorplaPremiumReactivationPage: undefined;
      VorplaPremiumReactivationPageV2: undefined;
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
 * `satisfies` checks the rows against `RouteRow` but keeps their literal names in the type.
 */
export const routes = [
  { name: 'ChangeMyPremiumPlan', in: ['VorplaPremium'], stack: { first: 'VorplaPremiumChangeMyPlanPage' } },
] satisfies RouteRow[];
