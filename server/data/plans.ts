/*
 * Describes the subscription plans, the trial tags and the reasons for cancelling as fixed data.
 * Product ids come from the shared plan constants, while most ids of the reasons are derived from
 * a name through planServiceId, so they depend on the wording of that name. The lists of
 * entitlements are put together from shared pieces, and one change there can reach several plans.
 */
import * as ids from '@/features/paying/plans/model/planConstants';
import type { CancelReason, SubscriptionPlan } from '@/features/paying/plans/model/types';
import { seedUuid } from '../ids';
import type { ShopperCountry } from '../locales';

/** Ids of this service are 27 letters and digits. */
export const planServiceId = (name: string) => seedUuid(name).replaceAll('-', '').slice(0, 27);

export interface ProductSeed {
  id: string;
  /**
   * Not unique: two products are called 'Vorpla Lumivo' and differ in id, cohort, price and the
   * entitlement about service fees.
   */
  name: string;
  /** With "_member" or "_preview" behind it. */
  cohort: string;
  country: ShopperCountry;
  /** A plan replaces those of a lower rank. */
  rank: number;
  /**
   * A frequency that is left out isn't sold: only the two Premium products have an Annual price,
   * so a lookup can give undefined.
   */
  prices: Partial<Record<SubscriptionPlan['Frequency'], number>>;
  entitlements: string[];
}

/**
 * The order matters, because Orbix takes its second entitlement by position, as forMembers[1].
 */
const forMembers = [
  'One extra free reschedule on every order',
  'Exclusive deals and discounts',
  'Priority support',
];
const premium = ['Pay later at hundreds of top brands', ...forMembers];
const anywhere = 'Pay later almost anywhere';

export const productSeeds: ProductSeed[] = [
  {
    id: ids.VORPLA_PREMIUM_PRODUCT_ID,
    name: 'Vorpla Premium',
    cohort: 'vorpla_premium',
    country: 'US',
    rank: 2,
    prices: { Monthly: 1299, Annual: 11999 },
    entitlements: premium,
  },
  {
    id: ids.VORPLA_CA_PREMIUM_PRODUCT_ID,
    name: 'Vorpla Canada Premium',
    cohort: 'vorpla_ca_premium',
    country: 'CA',
    rank: 2,
    prices: { Monthly: 1499, Annual: 13999 },
    entitlements: premium,
  },
  {
    id: ids.VORPLA_LUMIVO_PRODUCT_ID,
    name: 'Vorpla Lumivo',
    cohort: 'vorpla_lumivo',
    country: 'US',
    rank: 3,
    prices: { Monthly: 1999 },
    entitlements: [anywhere, 'No service fees', ...forMembers],
  },
  {
    id: ids.VORPLA_LUMIVO_WITH_SERVICE_FEE_PRODUCT_ID,
    name: 'Vorpla Lumivo',
    cohort: 'vorpla_lumivo_fee',
    country: 'US',
    rank: 3,
    prices: { Monthly: 1499 },
    entitlements: [anywhere, ...forMembers],
  },
  {
    id: ids.VORPLA_ORBIX_PRODUCT_ID,
    name: 'Orbix',
    cohort: 'vorpla_orbix',
    country: 'US',
    rank: 1,
    prices: { Monthly: 499 },
    entitlements: ['Pay later at Orbix stores', forMembers[1]],
  },
];

/** The days of a free trial that a cohort tag gives on premium. */
export const trialTags = [
  { tag: 'premium_monthly_trial', frequency: 'Monthly', days: 7 },
  { tag: 'premium_monthly_three_day_trial', frequency: 'Monthly', days: 3 },
  { tag: 'premium_annual_trial', frequency: 'Annual', days: 14 },
];

/**
 * 'Something else' must stay last, as its id is chosen by position. Each icon has to be unique,
 * because it seeds the ids below; the text can change freely.
 */
const reasons: [icon: string, text: string][] = [
  ['payments', 'It costs too much'],
  ['hourglass-empty', 'I don’t use it enough'],
  ['storefront', 'My stores aren’t included'],
  ['shopping-bag', 'I only needed it for one purchase'],
  ['more-horiz', 'Something else'],
];

/**
 * With five reasons, index 4 gets the constant id and the others get one seeded by their icon. The
 * prefixes 'reason' and 'question' keep the two seeds of one icon apart.
 */
export const cancelReasons = reasons.map(([Icon, Reason], index): CancelReason => ({
  ID:
    index === reasons.length - 1
      ? ids.VORPLA_LUMIVO_CANCEL_REASON_SOMETHING_ELSE_ID
      : planServiceId(`reason ${Icon}`),
  Icon,
  Reason,
  Questions: [{ ID: planServiceId(`question ${Icon}`) }],
}));
