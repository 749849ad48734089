/*
 * Turns three flags of the shopper's profile into the title, subtitle and colour of one alert.
 * kindOf names the combination, and the hook uses that name to look up the texts.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { ShopperProfile } from '@/features/shopper/profile/model/types';

type Kind =
  | 'rescheduledAndFailedAndLate'
  | 'failedAndRescheduled'
  | 'rescheduledAndLate'
  | 'lateAndFailed'
  | 'rescheduled'
  | 'failed'
  | 'latePayments';

function kindOf(profile: ShopperProfile): Kind | undefined {
  const {
    has_active_rescheduled_payments: isMoved,
    is_delinquent: hasFailed,
    has_active_late_payments: isLate,
  } = profile;
  // Combinations are tested from the fullest to the single ones, as the first match wins. A
  // profile that is moved and failed but not late passes the first line and becomes
  // 'failedAndRescheduled'; with 'rescheduled' tested first, the failure would go unsaid.
  if (isMoved && hasFailed && isLate) return 'rescheduledAndFailedAndLate';
  if (isMoved && hasFailed) return 'failedAndRescheduled';
  if (isMoved && isLate) return 'rescheduledAndLate';
  if (hasFailed && isLate) return 'lateAndFailed';
  if (isMoved) return 'rescheduled';
  if (hasFailed) return 'failed';
  return isLate ? 'latePayments' : undefined;
}

/** What the orders list tells a shopper whose payments need them. Both texts are empty when none does. */
export function useDetermineFailedPaymentAlertContent(profile: ShopperProfile | null | undefined) {
  const kind = profile ? kindOf(profile) : undefined;
  const text = (part: 'title' | 'subTitle') =>
    kind ? i18n.t(`failedPaymentAlerts.${kind}.${part}` satisfies TextKey) : '';
  // What was moved is in order.
  const color = kind === 'rescheduled' ? ('info' as const) : ('error' as const);
  // Without a kind the colour is still 'error', so callers have to look at the texts first.
  return { color, title: text('title'), subTitle: text('subTitle') };
}
