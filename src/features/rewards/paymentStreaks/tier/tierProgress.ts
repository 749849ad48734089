import { i18n } from '@/core/i18n/i18n';
import { TIER_NAMES, tierIdOf, tierNameOf } from '../model/tierConstants';
import { getPaymentStreakTierTranslation, onTimePayments, paymentsForUpgrade } from '../tierFunctions';
import { deadlineOf } from '../tierModals/tierNews';
import type { PaymentStreakSummary } from '../model/types';

type Summary = PaymentStreakSummary | null;

/** Days before a deadline on which the shopper is reminded of it. */
const REMINDER_DAYS = 7;

const paymentsToKeep = (summary: Summary) => Math.max(summary?.current_tier?.maintain_points ?? 0, 0);

/** Nobody can fall below bronze. */
export const canBeLost = (tier: string | null) => (tierNameOf(tier) ?? 'bronze') !== 'bronze';

/** What comes next: a tier to reach, and one to keep. */
export function nextStepsOf(tier: string | null, summary: Summary): string[] {
  const name = tierNameOf(tier) ?? 'bronze';
  const above = TIER_NAMES[TIER_NAMES.indexOf(name) + 1];
  const payments = paymentsForUpgrade(summary);
  const toReach =
    above &&
    payments > 0 &&
    i18n.t(`paymentStreakView.toReach.${i18n.formOf(payments)}`, {
      payments,
      tier: getPaymentStreakTierTranslation(tierIdOf(above)),
    });
  return [toReach, canBeLost(tier) && toKeepOf(tier, summary)].filter((line) => typeof line === 'string');
}

function toKeepOf(tier: string | null, summary: Summary): string | undefined {
  const payments = paymentsToKeep(summary);
  const date = deadlineOf(summary);
  const title = getPaymentStreakTierTranslation(tier);
  if (payments === 0) return summary?.current_tier && i18n.t('paymentStreakView.kept', { tier: title });
  return date && i18n.t(`paymentStreakView.toKeep.${i18n.formOf(payments)}`, { payments, tier: title, date });
}

/** The text of the reminder, if the tier's deadline is near and there is something left to pay for it. */
export function reminderOf(tier: string | null, summary: Summary): string | undefined {
  const daysLeft = summary?.tier_expiration?.days_remaining;
  if (!canBeLost(tier) || daysLeft === undefined || daysLeft < 0 || daysLeft > REMINDER_DAYS)
    return undefined;
  const toKeep = paymentsToKeep(summary);
  if (toKeep > 0) return i18n.t('maintainTierAlert', { daysLeft, paymentsLeft: onTimePayments(toKeep) });
  const toReach = paymentsForUpgrade(summary);
  return toReach > 0
    ? i18n.t('upgradeTierAlert', { daysLeft, paymentsLeft: onTimePayments(toReach) })
    : undefined;
}
