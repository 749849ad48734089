/*
 * Checks which banner slug a membership pair and a set of cohort tags lead to.
 */
import { premiumBannerOf } from './premiumBannerHelpers';

// The first case carries both trial tags and expects the monthly slug, which pins the order of the
// offers. The last has neither flag set and expects no banner despite its tag.
test.each<[isMember: boolean, mayJoin: boolean, tags: string[], slug: string | undefined]>([
  [false, true, ['premium_annual_trial', 'premium_monthly_trial'], 'shop-premium-free-trial-7-days'],
  [false, true, ['premium_annual_trial'], 'shop-premium-free-trial-14-days'],
  [false, true, ['premium_monthly_three_day_trial'], 'shop-premium-free-trial-3-days'],
  [false, true, ['premium_annual_only_pay_in_four'], 'shop-premium-annual-only-pay-in-4'],
  [true, true, [], 'shop-premium'],
  [true, false, ['premium_monthly_trial'], 'premium-member'],
  [false, false, ['premium_monthly_trial'], undefined],
])('member: %s, may join: %s, tags %j: %s', (isMember, mayJoin, tags, slug) => {
  expect(premiumBannerOf([isMember, mayJoin], tags)?.slug).toBe(slug);
});
