/*
 * Turns a shopper's paid instalments into tier points and an activity history. The tier itself
 * comes from the shopper's cohorts, not from the points. paymentsOf flattens the orders into dated
 * rows and splits off those still clearing, earnedBy adds up the counted rows, and pointsOf puts
 * what was earned since the module loaded on top of the capped start value from startOf.
 */
import { TIER_NAMES, tierIdOf } from '@/features/rewards/paymentStreaks/model/tierConstants';
import type { PaymentStreakActivity } from '@/features/rewards/paymentStreaks/model/types';
import { perShopper } from '../perShopper';
import type { Shopper } from '../state';
import { phones } from './phones';
import { stores } from './stores';

const MIN_POINTS = [0, 5, 15, 30, 50, 75];
export const POINTS_TO_KEEP = 6;

/**
 * Thresholds are read by position, so MIN_POINTS must stay in the order of TIER_NAMES. Index 1 has
 * a minimum of 5 and a next tier at 15; index 5 would find no next entry and get 0.
 */
export const tiers = TIER_NAMES.map((name, index) => ({
  id: index + 1,
  cohort_tag: tierIdOf(name),
  name,
  min_points: MIN_POINTS[index],
  next_tier_points: MIN_POINTS[index + 1] ?? 0,
  maintain_points_setting: POINTS_TO_KEEP,
  is_default: index === 0,
}));

/**
 * With several tier cohorts the lowest tier wins; with none, the first one stands in.
 */
export const tierOf = (shopper: Shopper) =>
  tiers.find((tier) => shopper.cohorts.has(tier.cohort_tag)) ?? tiers[0];

function logoOf(name: string): string | undefined {
  const store = stores.find((one) => one.name === name);
  return store && `/pages/images/stores/${store.slug}-circle.svg`;
}

/** Ben's tier ends soon, and his bank takes its time: his newest payments haven't cleared. */
const isBen = ({ phone }: Shopper) => phone === phones.ben;
export const daysLeftOf = (shopper: Shopper) => (isBen(shopper) ? 5 : 45);
const clearingOf = (shopper: Shopper) => (isBen(shopper) ? 4 : 0);

const STARTED_AT = Date.now();

/** The shopper's paid instalments, newest first. One paid late earns nothing. */
export function paymentsOf(
  shopper: Shopper,
  which: 'counted' | 'pending',
  before = Infinity,
): PaymentStreakActivity[] {
  // An unpaid instalment gets an empty date, which parses to NaN. NaN is below nothing, not even
  // Infinity, so the filter drops it.
  const paid = shopper.orders
    .flatMap((order) =>
      order.payment_details.map((payment) => ({ order, payment, date: payment.paid_date ?? '' })),
    )
    .filter(({ date }) => Date.parse(date) < before)
    .sort((one, other) => Date.parse(other.date) - Date.parse(one.date));
  const clearing = clearingOf(shopper);
  // Of ten payments with four clearing, the newest four are pending and the other six counted.
  const shown = which === 'pending' ? paid.slice(0, clearing) : paid.slice(clearing);
  return shown.map(({ order, payment, date }) => ({
    event_date: date,
    type: 'paid',
    ...(which === 'pending'
      ? { result: 'pending' }
      : {
          result: payment.is_paid_late ? 'paid_late' : 'points_added',
          points: payment.is_paid_late ? 0 : 1,
        }),
    installment_number: payment.installment_number,
    total_order_installments: order.payment_details.length,
    merchant_name: order.merchant_name,
    logo: logoOf(order.merchant_name),
    order_uuid: order.order_uuid,
    payment_id: order.id * 100 + payment.installment_number,
  }));
}

/** By payments on time; `isNew` counts only those that were made since the start. */
export function earnedBy(shopper: Shopper, isNew = false): number {
  const sum = (before?: number) =>
    paymentsOf(shopper, 'counted', before).reduce((total, { points = 0 }) => total + points, 0);
  return sum() - (isNew ? sum(STARTED_AT) : 0);
}

/** A demo shopper begins at most two points into their tier, however long their history. */
const startOf = perShopper((shopper) => {
  // Leaves the points from before the start: nine of them and a tier minimum of 15 begin at 17.
  const history = earnedBy(shopper) - earnedBy(shopper, true);
  return { points: tierOf(shopper).min_points + Math.min(history, 2) };
});

export const pointsOf = (shopper: Shopper) => startOf(shopper).points + earnedBy(shopper, true);
