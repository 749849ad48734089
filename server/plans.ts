import { VORPLA_LUMIVO_PRODUCT_ID } from '@/features/paying/plans/model/planConstants';
import { dueToday } from '@/features/paying/plans/model/planHelpers';
import type {
  CancelReasonData,
  PerkStatus,
  PlanPromotion,
  SubscriptionPlan,
  SubscriptionProduct,
  UserSubscription,
} from '@/features/paying/plans/model/types';
import { phones } from './data/phones';
import { planServiceId, productSeeds, trialTags, type ProductSeed } from './data/plans';
import { grantExtraMove } from './orderBook';
import { notFound, Refusal } from './http';
import { newUuid } from './ids';
import type { ShopperCountry } from './locales';
import { perShopper } from './perShopper';
import type { Shopper } from './state';
import { textIn } from './texts';
import { dueInDays } from './time';

type Frequency = SubscriptionPlan['Frequency'];

export interface Membership {
  id: string;
  product: ProductSeed;
  frequency: Frequency;
  isCancelled: boolean;
  /** It renews then, or ends. */
  paidUntil: string;
}

interface Plans {
  memberships: Membership[];
  /** Every join, with what it took from which card. */
  charges: { productId: string; cents: number; accountToken: string }[];
  renewalOffer: 'open' | 'accepted' | null;
  perk: PerkStatus;
  leavingReasons: CancelReasonData[];
  /** The plan checkout pages that haven't been paid yet. */
  checkouts: Map<string, { productId: string; planId: string }>;
}

const PERIOD_DAYS = { Monthly: 30, Annual: 365 };
const FIRST_MONTH_DISCOUNT = 50;
const UPGRADE_CREDIT_CENTS = 400;

/**
 * Whoever begins in a plan's member cohort holds that plan. The cohorts `renewal_offer_eligible`, `perk_accepted`,
 * `perk_failed` and `perk_achieved` show the offers' other states.
 */
export const plansOf = perShopper<Plans>(({ id, phone, cohorts }) => ({
  memberships: productSeeds
    .filter((product) => cohorts.has(`${product.cohort}_member`))
    .map((product) => ({
      id: planServiceId(`${id} ${product.id}`),
      product,
      frequency: 'Monthly',
      isCancelled: phone === phones.ben,
      paidUntil: dueInDays(12),
    })),
  charges: [],
  renewalOffer: phone === phones.ben || cohorts.has('renewal_offer_eligible') ? 'open' : null,
  perk:
    (['accepted', 'failed', 'achieved'] as const).find((status) => cohorts.has(`perk_${status}`)) ??
    'available',
  leavingReasons: [],
  checkouts: new Map(),
}));

function endMembership(shopper: Shopper, membership: Membership) {
  const plans = plansOf(shopper);
  plans.memberships = plans.memberships.filter((held) => held !== membership);
  shopper.cohorts.delete(`${membership.product.cohort}_member`);
}

/** A cancelled plan lasts to its end. After that it may be joined again. */
export function membershipsOf(shopper: Shopper): Membership[] {
  for (const held of plansOf(shopper).memberships) {
    if (!held.isCancelled || Date.parse(held.paidUntil) > Date.now()) continue;
    endMembership(shopper, held);
    shopper.cohorts.add(`${held.product.cohort}_preview`);
  }
  return plansOf(shopper).memberships;
}

/** Every plan but the store pass gives each order one more free move. Call it when a member or an order is new. */
export function grantExtraMoves(shopper: Shopper) {
  if (membershipsOf(shopper).some(({ product }) => product.rank > 1)) shopper.orders.forEach(grantExtraMove);
}

export const planIdOf = (product: ProductSeed, frequency: Frequency) =>
  planServiceId(`${product.id} ${frequency}`);
export const frequenciesOf = (product: ProductSeed) => Object.keys(product.prices) as Frequency[];
const entitlementsOf = ({ entitlements }: ProductSeed) =>
  entitlements.map((Description) => ({ Description }));

function listedPlan(product: ProductSeed, frequency: Frequency): SubscriptionPlan {
  const Amount = product.prices[frequency]!;
  return {
    ID: planIdOf(product, frequency),
    ProductID: product.id,
    Frequency: frequency,
    Amount,
    Currency: product.country === 'CA' ? 'CAD' : 'USD',
    RenewalDate: dueInDays(PERIOD_DAYS[frequency]),
    Promotions: [],
    Name: product.name,
    ModalDescription: `$${(Amount / 100).toFixed(2)}/${frequency === 'Annual' ? 'year' : 'month'}`,
  };
}

/** A plan with what this shopper would get on joining it: a trial, a credit for the plan it replaces, or a discount. */
function offeredPlan(shopper: Shopper | null, product: ProductSeed, frequency: Frequency): SubscriptionPlan {
  const plan = listedPlan(product, frequency);
  const promoted = (promotion: PlanPromotion) => ({
    ...plan,
    AmountDue: promotion.Amount,
    Promotions: [promotion],
  });
  const held = shopper ? membershipsOf(shopper) : [];
  if (held.some((one) => one.product.rank >= product.rank)) return plan;

  // The settings switch cohorts only, so a cohort of a tag's name counts as that tag.
  const hasTag = (tag: string) => shopper?.cohortTags.includes(tag) || shopper?.cohorts.has(tag);
  const trial = trialTags.find((one) => one.frequency === frequency && hasTag(one.tag));
  if (trial && product.cohort.endsWith('premium')) {
    return {
      ...promoted({ Name: `${trial.days} days free`, Amount: 0, Type: 'trial' }),
      Trial: { Amount: trial.days, Frequency: 'Day' },
      RenewalDate: dueInDays(trial.days),
    };
  }
  if (held.length > 0) {
    const Upgrade = { FromProductID: held[0].product.id };
    return promoted({ Name: '', Amount: plan.Amount - UPGRADE_CREDIT_CENTS, Type: '', Upgrade });
  }
  if (product.id !== VORPLA_LUMIVO_PRODUCT_ID) return plan;
  const Amount = Math.floor((plan.Amount * (100 - FIRST_MONTH_DISCOUNT)) / 100);
  return promoted({ Name: `${FIRST_MONTH_DISCOUNT}%`, Amount, Type: 'discount' });
}

function toProduct(shopper: Shopper | null, product: ProductSeed): SubscriptionProduct {
  return {
    ID: product.id,
    Name: product.name,
    Priority: 4 - product.rank,
    AutoEnableUpsell: false,
    Plans: frequenciesOf(product).map((frequency) => offeredPlan(shopper, product, frequency)),
    Entitlements: entitlementsOf(product),
  };
}

/**
 * What the shopper holds or may join. The store pass (Orbix, rank 1) is always listed, because the app's
 * comparison of plans shows its price. Visitors see everything.
 */
export function productsOnSale(shopper: Shopper | null, country: ShopperCountry) {
  const isShown = ({ cohort, rank }: ProductSeed) =>
    shopper?.level !== 'full' ||
    rank === 1 ||
    ['member', 'preview'].some((kind) => shopper.cohorts.has(`${cohort}_${kind}`));
  return productSeeds
    .filter((product) => product.country === country && isShown(product))
    .map((product) => toProduct(shopper, product));
}

const mayJoin = (shopper: Shopper, product: ProductSeed) =>
  product.country === shopper.country && shopper.cohorts.has(`${product.cohort}_preview`);

/** The products that this shopper may join now. */
export const productsOnOffer = (shopper: Shopper) =>
  productSeeds.filter((product) => mayJoin(shopper, product)).map((product) => toProduct(shopper, product));

export function toSubscription(shopper: Shopper, held: Membership): UserSubscription {
  return {
    ID: held.id,
    ProductID: held.product.id,
    ShopperID: shopper.id,
    Status: held.isCancelled ? 'active-cancelled' : 'active',
    RenewalDate: held.paidUntil,
    EndDate: held.paidUntil,
    Plan: { ...listedPlan(held.product, held.frequency), RenewalDate: held.paidUntil },
    Entitlements: entitlementsOf(held.product),
  };
}

/** The plan that these ids name, if the shopper may join it. */
export function planToJoin(shopper: Shopper, productId: string, planId: string) {
  const product = productSeeds.find(({ id }) => id === productId);
  const frequency = product && frequenciesOf(product).find((one) => planIdOf(product, one) === planId);
  if (!product || !frequency) throw notFound('plan');
  if (membershipsOf(shopper).some((held) => held.product === product))
    throw new Refusal(409, { error: 'already_a_member' });
  if (!mayJoin(shopper, product)) throw new Refusal(403, { error: 'plan_not_offered' });
  return { product, plan: offeredPlan(shopper, product, frequency) };
}

/**
 * Charges the card, by default that of first payments, and makes the shopper a member at once. Answers what was charged.
 * Throws the refusal: 402 with `detail` for the card, which a free trial needs too.
 */
export function joinPlan(
  shopper: Shopper,
  productId: string,
  planId: string,
  accountToken = shopper.wallet.downDefault,
): number {
  const { product, plan } = planToJoin(shopper, productId, planId);
  if (!accountToken || shopper.wallet.refusedTokens.has(accountToken))
    throw new Refusal(402, { detail: textIn(shopper.locale, 'planCardRefused') });

  const plans = plansOf(shopper);
  for (const held of plans.memberships) if (held.product.rank < product.rank) endMembership(shopper, held);
  plans.memberships.push({
    id: planServiceId(newUuid()),
    product,
    frequency: plan.Frequency,
    isCancelled: false,
    paidUntil: plan.RenewalDate,
  });
  const cents = dueToday(plan);
  plans.charges.push({ productId, cents, accountToken });

  // Only a member of the store pass is still invited to the larger plans.
  for (const { cohort } of product.rank === 1 ? [product] : productSeeds)
    shopper.cohorts.delete(`${cohort}_preview`);
  shopper.cohorts.add(`${product.cohort}_member`);
  grantExtraMoves(shopper);
  shopper.cohortTags = shopper.cohortTags.filter((name) => !trialTags.some(({ tag }) => tag === name));
  for (const { tag } of trialTags) shopper.cohorts.delete(tag);
  if (product.id === VORPLA_LUMIVO_PRODUCT_ID) {
    shopper.cohortTags.push('avibra_retention_treatment');
    // From now on amounts go onto the lasting card, in place of a card each.
    shopper.cohorts.delete('on_demand_vc');
  }
  return cents;
}
