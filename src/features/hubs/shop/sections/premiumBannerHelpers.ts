/*
 * Picks the premium banner for a shopper: a tagged offer, the plain offer, the members' reminder
 * or none. Two orders decide the result: `mayJoin` is tested before `isMember`, and the offers are
 * tried from first to last.
 */
import * as rules from '@/core/flags/cohortRules';
import type { Cohorts, Membership } from '@/core/flags/cohortRules';

/** The first whose tag the shopper carries. `event` begins the names of its two events. */
const offers = [
  {
    hasTag: rules.isInPremiumMonthlyTrialCohortTag,
    slug: 'shop-premium-free-trial-7-days',
    event: 'JoinPremiumMonthlyTrial',
  },
  {
    hasTag: rules.isInPremiumAnnualTrialCohortTag,
    slug: 'shop-premium-free-trial-14-days',
    event: 'JoinPremiumAnnualTrial',
  },
  {
    hasTag: rules.isInPremiumMonthlyThreeDayTrialCohortTag,
    slug: 'shop-premium-free-trial-3-days',
    event: 'JoinPremiumThreeDayTrial',
  },
  {
    hasTag: rules.isInPremiumAnnualOnlyPayInFourCohortTag,
    slug: 'shop-premium-annual-only-pay-in-4',
    event: 'JoinPremiumAnnualOnlyPayInFourTrial',
  },
] as const;

const plainOffer = { slug: 'shop-premium', event: 'JoinPremium' } as const;
const forMembers = { slug: 'premium-member', event: 'PremiumBanner' } as const;

export function premiumBannerOf([isMember, mayJoin]: Membership, tags: Cohorts) {
  // A member who may join still gets an offer. Tags count only here: `[true, false]` with a
  // monthly trial tag gives `premium-member`.
  if (mayJoin) return offers.find(({ hasTag }) => hasTag(tags)) ?? plainOffer;
  return isMember ? forMembers : undefined;
}
