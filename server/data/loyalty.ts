/*
 * Keeps each shopper's loyalty membership and the rules by which points are earned. Points aren't
 * pushed in when something happens: loyaltyOf catches up on every read, comparing the payments
 * counted by earnedBy with those already seen, and looking at the wallet's scheduled default.
 */
import type { RewardThreshold } from '@/features/shopper/profile/model/accountTypes';
import { isBankAccount } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { perShopper } from '../perShopper';
import type { Shopper } from '../state';
import { phones } from './phones';
import { earnedBy } from './streaks';

export const PAYOUT: RewardThreshold = { points: 500, amount_in_cents: 500 };

export const loyaltyRules: { event_type: string; points: number; says: [string, string, string] }[] = [
  {
    event_type: 'payment_on_time',
    points: 25,
    says: ['A payment on time', 'Un pago puntual', 'Un paiement à temps'],
  },
  {
    event_type: 'ach_enabled',
    points: 250,
    says: [
      'A bank account as your default for scheduled payments',
      'Una cuenta bancaria como método predeterminado de tus pagos programados',
      'Un compte bancaire par défaut pour vos versements prévus',
    ],
  },
  {
    event_type: 'premium_dollar_paid',
    points: 2,
    says: [
      'Each dollar you pay as a premium member',
      'Cada dólar que pagas como miembro premium',
      'Chaque dollar payé comme membre premium',
    ],
  },
];

/**
 * An event without a rule is worth 0 points, not an error.
 */
const pointsFor = (event: string) => loyaltyRules.find(({ event_type }) => event_type === event)?.points ?? 0;

type Membership = {
  hasJoined: boolean;
  active: boolean;
  points: number;
  bankBonuses: number;
  /** Payments on time since the start that have been looked at. */
  seenPayments: number;
};

/**
 * Laid over the defaults in membershipOf: Chloe keeps her 620 points but is inactive, so she earns
 * nothing more.
 */
const seeds: Record<string, Partial<Membership>> = {
  [phones.ava]: { hasJoined: true, active: true, points: 620 },
  // Left the programme once.
  [phones.chloe]: { hasJoined: true, points: 620 },
};

const membershipOf = perShopper<Membership>(({ phone }) => ({
  hasJoined: false,
  active: false,
  points: 0,
  bankBonuses: 0,
  seenPayments: 0,
  ...seeds[phone],
}));

/** With the points for what has happened since. Only members get any. */
export function loyaltyOf(shopper: Shopper): Membership {
  const membership = membershipOf(shopper);
  const payments = earnedBy(shopper, true);
  if (membership.active) {
    // With 5 payments on time and 3 seen, this adds 2 × 25 = 50.
    membership.points += (payments - membership.seenPayments) * pointsFor('payment_on_time');
    const { accounts, scheduledDefault } = shopper.wallet;
    const method = accounts.find(({ token }) => token === scheduledDefault);
    // The counter makes this bonus a single one, even if the default account changes later.
    if (method && isBankAccount(method) && membership.bankBonuses === 0) {
      membership.bankBonuses = 1;
      membership.points += pointsFor('ach_enabled');
    }
  }
  // Also done for inactive shoppers, so payments made meanwhile bring no points after joining.
  membership.seenPayments = payments;
  return membership;
}
