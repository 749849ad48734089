/*
 * Builds the events of the subscription pages, grouped into general settings and one group for
 * each of three plans. All names come from SUBSCRIPTION_PAGE_EVENTS, and most entries bind just a
 * name, with no fields. The groups reuse the same keys for matching actions, so the group that a
 * caller picks decides which plan's event is reported.
 */
import { type Text, event } from '../event';
import { SUBSCRIPTION_PAGE_EVENTS } from '../events';

/**
 * The groups aren't interchangeable: Orbix has no BenefitClicked or RenewalBannerShown, but has
 * its own icon, notification, support and FAQ entries, which Premium and Lumivo lack. Code that
 * picks a group by plan must allow for that.
 */
export const subscriptionsFamily = () => {
  const P = SUBSCRIPTION_PAGE_EVENTS;
  // Used by the two BenefitClicked entries; the benefit's id travels in the general `item` field.
  const ofItem = (benefitId?: Text) => ({ item: benefitId });
  return {
    Settings: {
      CustomizeIconClicked: event(P.CUSTOMIZE_ICON_CLICKED),
      EnableNotificationsClicked: event(P.ENABLE_NOTIFICATIONS_CLICKED),
      PrioritySupportClicked: event(P.PRIORITY_SUPPORT_CLICKED),
      FAQClicked: event(P.FAQ_CLICKED),
    },
    Premium: {
      BenefitClicked: event(P.PREMIUM_SUBSCRIPTION_BENEFIT_CLICKED, ofItem),
      RenewalBannerShown: event(P.PREMIUM_RENEWAL_BANNER_SHOWN),
      ManageSubscriptionClicked: event(P.MANAGE_PREMIUM_SUBSCRIPTION_CLICKED),
      CancelSubscriptionClicked: event(P.CANCEL_PREMIUM_SUBSCRIPTION_CLICKED),
      CancelSubscriptionSuccess: event(P.CANCEL_PREMIUM_SUBSCRIPTION_SUCCESS),
      ReactivateSubscriptionClicked: event(P.REACTIVATE_PREMIUM_SUBSCRIPTION_CLICKED),
      ReactivateSubscriptionSuccess: event(P.REACTIVATE_PREMIUM_SUBSCRIPTION_SUCCESS),
    },
    Lumivo: {
      BenefitClicked: event(P.LUMIVO_SUBSCRIPTION_BENEFIT_CLICKED, ofItem),
      RenewalBannerShown: event(P.LUMIVO_RENEWAL_BANNER_SHOWN),
      ManageSubscriptionClicked: event(P.MANAGE_LUMIVO_SUBSCRIPTION_CLICKED),
      CancelSubscriptionClicked: event(P.CANCEL_LUMIVO_SUBSCRIPTION_CLICKED),
      CancelSubscriptionSuccess: event(P.CANCEL_LUMIVO_SUBSCRIPTION_SUCCESS),
      ReactivateSubscriptionClicked: event(P.REACTIVATE_LUMIVO_SUBSCRIPTION_CLICKED),
      ReactivateSubscriptionSuccess: event(P.REACTIVATE_LUMIVO_SUBSCRIPTION_SUCCESS),
    },
    Orbix: {
      ReactivateSubscriptionClicked: event(P.REACTIVATE_ORBIX_SUBSCRIPTION_CLICKED),
      CancelSubscriptionClicked: event(P.CANCEL_ORBIX_SUBSCRIPTION_CLICKED),
      CancelSubscriptionSuccess: event(P.CANCEL_ORBIX_SUBSCRIPTION_SUCCESS),
      CustomizeIconClicked: event(P.CUSTOMIZE_ORBIX_ICON_CLICKED),
      EnableNotificationsClicked: event(P.ENABLE_ORBIX_NOTIFICATIONS_CLICKED),
      PrioritySupportClicked: event(P.PRIORITY_ORBIX_SUPPORT_CLICKED),
      FAQClicked: event(P.FAQ_ORBIX_CLICKED),
      ManageSubscriptionClicked: event(P.MANAGE_ORBIX_SUBSCRIPTION_CLICKED),
      ReactivateSubscriptionSuccess: event(P.REACTIVATE_ORBIX_SUBSCRIPTION_SUCCESS),
    },
  };
};
