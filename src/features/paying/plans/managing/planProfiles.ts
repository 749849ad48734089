import type { TextKey } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { PlainRouteName } from '@/navigation/routes/types';
import type { PlanKind } from '../model/types';

/** All that tells the pages of one plan from those of another. */
type PlanProfile = {
  routes: Record<'settings' | 'manage' | 'cancelled' | 'reactivated', PlainRouteName> &
    /** The pages that ask before they cancel or reactivate. */
    Partial<Record<'askWhy' | 'askToReactivate', PlainRouteName>>;
  texts: Record<'name' | 'expires' | 'cancel' | 'reactivate', TextKey>;
  log: Record<
    'managePressed' | 'cancelPressed' | 'cancelled' | 'reactivatePressed' | 'reactivated',
    () => void
  > & {
    renewalBannerShown?: () => void;
  };
  /** Its manage page offers an open renewal offer, and claims it after a reactivation. */
  claimsOffers: boolean;
  hasPerks: boolean;
};

const events = () => GAEventCatalog.Subscriptions;

export const planProfiles: Record<PlanKind, PlanProfile> = {
  premium: {
    routes: {
      settings: 'VorplaPremiumSettingsPage',
      manage: 'VorplaPremiumManagePage',
      cancelled: 'VorplaPremiumCancelPageV2',
      reactivated: 'VorplaPremiumReactivationPageV2',
      askWhy: 'VorplaPremiumCancelPage',
      askToReactivate: 'VorplaPremiumReactivationPage',
    },
    texts: {
      name: 'subscriptionPlanCard.premium',
      expires: 'vorplaPremiumAccountView.expireText',
      cancel: 'vorplaPremiumAccountView.cancelButton',
      reactivate: 'vorplaPremiumAccountView.reactivateMembershipButton',
    },
    log: {
      cancelPressed() {
        GAEventCatalog.PremiumFunnels.ConfirmCancel();
        events().Premium.CancelSubscriptionClicked();
      },
      cancelled() {
        events().Premium.CancelSubscriptionSuccess();
        GAEventCatalog.PremiumFunnels.CancelSuccess();
      },
      managePressed: () => events().Premium.ManageSubscriptionClicked(),
      reactivatePressed: () => events().Premium.ReactivateSubscriptionClicked(),
      reactivated: () => events().Premium.ReactivateSubscriptionSuccess(),
      renewalBannerShown: () => events().Premium.RenewalBannerShown(),
    },
    claimsOffers: true,
    hasPerks: false,
  },
  lumivo: {
    routes: {
      settings: 'VorplaLumivoSettingsPage',
      manage: 'VorplaLumivoManagePage',
      cancelled: 'VorplaLumivoCancelPageV2',
      reactivated: 'VorplaLumivoReactivationPageV2',
      askWhy: 'VorplaLumivoCancelPage',
      askToReactivate: 'VorplaLumivoReactivationPage',
    },
    texts: {
      name: 'subscriptionPlanCard.lumivo',
      expires: 'vorplaPremiumAccountView.expireText',
      cancel: 'vorplaPremiumAccountView.cancelButton',
      reactivate: 'vorplaPremiumAccountView.reactivateMembershipButton',
    },
    log: {
      cancelPressed: () => events().Lumivo.CancelSubscriptionClicked(),
      cancelled: () => events().Lumivo.CancelSubscriptionSuccess(),
      managePressed: () => events().Lumivo.ManageSubscriptionClicked(),
      reactivatePressed: () => events().Lumivo.ReactivateSubscriptionClicked(),
      reactivated: () => events().Lumivo.ReactivateSubscriptionSuccess(),
      renewalBannerShown: () => events().Lumivo.RenewalBannerShown(),
    },
    claimsOffers: true,
    hasPerks: true,
  },
  orbix: {
    routes: {
      settings: 'OrbixSettingsPage',
      manage: 'OrbixManagePage',
      cancelled: 'OrbixCancelPage',
      reactivated: 'OrbixReactivationPage',
    },
    texts: {
      name: 'orbix.title',
      expires: 'orbix.manageView.expireText',
      cancel: 'orbix.manageView.cancelButton',
      reactivate: 'orbix.manageView.reactivateButton',
    },
    log: {
      cancelPressed: () => events().Orbix.CancelSubscriptionClicked(),
      cancelled: () => events().Orbix.CancelSubscriptionSuccess(),
      managePressed: () => events().Orbix.ManageSubscriptionClicked(),
      reactivatePressed: () => events().Orbix.ReactivateSubscriptionClicked(),
      reactivated: () => events().Orbix.ReactivateSubscriptionSuccess(),
    },
    claimsOffers: false,
    hasPerks: false,
  },
};
