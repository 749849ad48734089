/*
 * Picks the instructions and the follow-up buttons of a giveaway from its content, the shopper's
 * status and their cohorts. The cohorts first place the shopper in one of three groups, and the
 * group then selects the text. Buttons appear only once the status is complete.
 */
import { checkIfUserIsInAnyOfCohorts, type Cohorts } from '@/core/flags/cohortRules';
import { GIVEAWAY_EVENTS } from '@/analytics/catalogue/constants';
import { BUTTON_TYPE, type ButtonType } from '@/components/buttons/buttonTypes';
import type { GiveawayContent } from '../model/giveawayTypes';
import { GiveawaySubscriptionOverallStatus } from './giveawayRules';

export type GiveawayNavigationCTA = {
  navigationUrl: string;
  buttonType: ButtonType;
  text: string;
  ctaEvent: string;
};

type CohortLists = { subscribed_cohorts?: string[]; eligible_cohorts?: string[] };

/** How to enter, and where to go on to once that is done: both depend on the shopper's plan. */
export function copiesFor(
  content: GiveawayContent | null | undefined,
  status: string | undefined,
  userCohorts: Cohorts,
  { subscribed_cohorts = [], eligible_cohorts = [] }: CohortLists = {},
): { howToEnterSection: string; navigationCTAs: GiveawayNavigationCTA[] } {
  // Until the content has loaded there is an empty text and no buttons, so callers need no check
  // of their own.
  if (!content) return { howToEnterSection: '', navigationCTAs: [] };
  const isSubscribed = checkIfUserIsInAnyOfCohorts(userCohorts, subscribed_cohorts);
  // Eligible means able to join a plan, so someone who already has one is never eligible, even
  // when both lists match.
  const isEligible = !isSubscribed && checkIfUserIsInAnyOfCohorts(userCohorts, eligible_cohorts);
  // The names are the keys under which the content keeps its texts for each group.
  const group = isSubscribed ? 'subscribed' : isEligible ? 'eligible' : 'non_eligible';
  // An unknown or missing status also counts as not complete.
  if (status !== GiveawaySubscriptionOverallStatus.COMPLETE) {
    return { howToEnterSection: content.how_to_enter_not_complete?.[group] ?? '', navigationCTAs: [] };
  }
  const join: GiveawayNavigationCTA = {
    navigationUrl: content.subscription_join_text_link ?? '',
    buttonType: BUTTON_TYPE.CONTAINED_VIOLET,
    text: content.subscription_join_cta_text ?? '',
    ctaEvent: GIVEAWAY_EVENTS.GIVEAWAY_SUBSCRIPTION_CTA,
  };
  const earn: GiveawayNavigationCTA = {
    navigationUrl: content.earn_tab_text_link ?? '',
    buttonType: BUTTON_TYPE.OUTLINED_VIOLET,
    text: content.earn_tab_cta_text ?? '',
    ctaEvent: GIVEAWAY_EVENTS.GIVEAWAY_EARN_TAB_CTA,
  };
  // The order is the order on the page: the plan comes before the earn tab.
  return {
    howToEnterSection: content.how_to_enter_complete?.[group] ?? '',
    navigationCTAs: isEligible ? [join, earn] : [earn],
  };
}
