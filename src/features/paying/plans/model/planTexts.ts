/*
 * Turns a plan's amounts, dates and offers into the words that the screens show, in the current
 * language and country. Amounts are in cents, and the date pattern and the link to the terms come
 * from the current configuration, so nothing here should be kept across a change of country.
 */
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { trialOf } from './planHelpers';
import type { PlanTrial, SubscriptionPlan } from './types';

/** A plan's dates are days in UTC, wherever the shopper is. */
export const planDate = (time: string, format = 8): string =>
  DateTimeLib.utc(time).format(localPattern(ConfigMap.getCurrent().meta.dateFormat[format]));

/**
 * Any frequency other than Annual reads as a month, in line with how the yearly cost is worked
 * out.
 */
export const periodOf = ({ Frequency }: Pick<SubscriptionPlan, 'Frequency'>): string =>
  i18n.t(Frequency === 'Annual' ? 'changeMyPlanConfirmationView.year' : 'changeMyPlanConfirmationView.month');

/** "$12.99/month". */
export const priceOf = (plan: Pick<SubscriptionPlan, 'Amount' | 'Frequency'>): string =>
  `${i18n.formatCents(plan.Amount)}/${periodOf(plan)}`;

/** "days". */
export const trialUnitOf = ({ Amount, Frequency }: PlanTrial): string =>
  i18n.t(`joinPlan.${Amount === 1 ? 'oneUnit' : 'unit'}.${Frequency.toLowerCase()}` as TextKey, {
    defaultValue: Frequency,
  });

/** The chip of a plan's offer. */
export function calculateDiscountText(plan: SubscriptionPlan): string {
  // A trial goes before a discount: a plan with both shows only its trial.
  const trial = trialOf(plan);
  if (trial) return i18n.t('joinPlan.trialChip', { amount: trial.Amount, frequency: trialUnitOf(trial) });
  // Only the first promotion counts, the same one that sets today's charge. Without a name there
  // is no chip text.
  const discount = plan.Promotions[0]?.Name;
  if (!discount) return '';
  const percentage = i18n.formatPercent(discount);
  return i18n.t('subscriptionsOnboardingView.selectSubscription.discount', { percentage });
}

/** What is charged after today, and from when. */
export const renewalLineOf = (plan: SubscriptionPlan): string =>
  i18n.t('joinPlan.renewal', { price: priceOf(plan), date: planDate(plan.RenewalDate) });

export const planTermsUrl = (): string => ConfigMap.getCurrent().legalUrls.premiumSubscriptionTerms;
