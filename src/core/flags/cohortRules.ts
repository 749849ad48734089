/** The names that the back end gives the groups a shopper belongs to: `storeDirectorySlice.userCohorts`. */
export type Cohorts = readonly string[] | null | undefined;

/**
 * Whole cohort names; those for the two plans carry the endings `_member` and `_preview` that
 * `membership` below appends.
 */
export const VORPLA_PREMIUM_MEMBER = 'vorpla_premium_member';
export const VORPLA_PREMIUM_PREVIEW = 'vorpla_premium_preview';
export const VORPLA_LUMIVO_MEMBER = 'vorpla_lumivo_member';
export const VORPLA_LUMIVO_PREVIEW = 'vorpla_lumivo_preview';
export const VORPLA_SUBSCRIPTION_WAITLIST = 'vorpla_subscription_waitlist';

/**
 * Gives full names such as `payment_streak_tier_gold`, so that a cohort merely containing "gold"
 * isn't taken for a tier.
 */
const PAYMENT_STREAK_TIERS = ['bronze', 'silver', 'gold', 'platinum', 'diamond', 'onyx'].map(
  (tier) => `payment_streak_tier_${tier}`,
);

/**
 * Compares whole entries: `vorpla_lumivo_fee_member` doesn't count as `vorpla_lumivo_member`.
 * Null, undefined and an empty list give false.
 */
const isIn =
  (name: string) =>
  (cohorts: Cohorts): boolean =>
    !!cohorts?.includes(name);

export const checkIfUserIsInPaymentStreakVisibleCohort = isIn('payment_streak_visible');
export const checkIfUserIsInQuebecCohort = isIn('quebec');
export const checkIfUserIsInOnDemandCohort = isIn('on_demand_vc');
export const checkIfUserIsInWebBankCohort = isIn('web_bank');
export const checkIfUserIsPlaidIdentityCohort = isIn('plaid_identity');
export const checkIfUserIsInCAVCEligibleCohort = isIn('ca_vc_eligible');
export const checkIfUserIsCheckoutNativePRTestCohort = isIn('native_pr_checkout_test');
export const checkIfUserIsPRUpsellCohort = isIn('pr_upsell');
export const checkIfUserInToolTipTestCohort = isIn('tooltip_test');
export const checkIfUserIsInLumivoWithServiceFeeMemberCohort = isIn('vorpla_lumivo_fee_member');
export const isUserInGiftCardPIF = isIn('gift_card_pif');
/**
 * Also supplies the third answer of `checkIfUserIsCAPremium`.
 */
export const isUserInSubscriptionWaitlist = isIn(VORPLA_SUBSCRIPTION_WAITLIST);

// These take the shopper's cohort tags (`selectCohortTags`), not the cohorts (`selectCohorts`).
export const isInAvibraRetentionTreatmentCohort = isIn('avibra_retention_treatment');
export const isSpendingPowerShown = isIn('spending_power_shown');
export const isInVorplaPremiumMemberByAdmin = isIn('premium_member_by_admin');
export const isInLoyaltyPremiumCohortTag = isIn('loyalty_premium');
export const isInPremiumAnnualPayInFullCohortTag = isIn('premium_annual_pay_in_full');
export const isInPremiumMonthlyTrialCohortTag = isIn('premium_monthly_trial');
export const isInPremiumMonthlyThreeDayTrialCohortTag = isIn('premium_monthly_three_day_trial');
export const isInPremiumAnnualTrialCohortTag = isIn('premium_annual_trial');
export const isInPremiumAnnualOnlyPayInFourCohortTag = isIn('premium_annual_only_pay_in_four');

/**
 * An empty `names` gives false, as do missing cohorts.
 */
export function checkIfUserIsInAnyOfCohorts(cohorts: Cohorts, names: readonly string[]): boolean {
  return names.some((name) => cohorts?.includes(name));
}

/** Whether the shopper has the plan, and whether they are offered it. */
export type Membership = [isMember: boolean, isPreview: boolean];

/**
 * Adds the two endings to the plan's name: for `vorpla_premium` and the cohorts
 * ['vorpla_premium_preview'] the result is [false, true]. The two answers are independent, so both
 * can be true.
 */
const membership =
  (plan: string) =>
  (cohorts: Cohorts): Membership => [isIn(`${plan}_member`)(cohorts), isIn(`${plan}_preview`)(cohorts)];

/**
 * These return a pair, which is truthy even when both answers are false. Callers have to take an
 * entry, as in `[0]`, or use `.some(Boolean)`.
 */
export const checkIfUserIsPremium = membership('vorpla_premium');
export const checkIfUserIsInVorplaLumivo = membership('vorpla_lumivo');
export const checkIfUserIsCALumivo = membership('vorpla_ca_lumivo');
export const checkIfUserIsInLumivoWithServiceFee = membership('vorpla_lumivo_fee');
export const checkIfUserIsOrbix = membership('vorpla_orbix');

/** Also whether they wait for it, and whether there is nothing to wait for: they have the plan or may join it. */
export function checkIfUserIsCAPremium(
  cohorts: Cohorts,
): [...Membership, isWaiting: boolean, hasAccess: boolean] {
  // With only `vorpla_ca_premium_preview` the result is [false, true, false, true]: an offer
  // counts as access. The waiting answer comes from a cohort of its own and doesn't affect access.
  const [isMember, isPreview] = membership('vorpla_ca_premium')(cohorts);
  return [isMember, isPreview, isUserInSubscriptionWaitlist(cohorts), isMember || isPreview];
}

/** Neither holds premium or Lumivo, of any kind, nor may join one. */
export const userNotEligbleForSubscription = (cohorts: Cohorts): boolean =>
  !['premium', 'ca_premium', 'lumivo', 'ca_lumivo', 'lumivo_fee'].some((plan) =>
    membership(`vorpla_${plan}`)(cohorts).some(Boolean),
  );

/**
 * Returns the shopper's whole entry, not the bare tier, and matches by substring, so text around
 * the tier name is kept. With several tiers the first in the shopper's list wins, not the highest.
 * No match, or no cohorts, gives null.
 */
export function getUsersPaymentStreakCohort(cohorts: Cohorts): string | null {
  return cohorts?.find((name) => PAYMENT_STREAK_TIERS.some((tier) => name.includes(tier))) ?? null;
}
