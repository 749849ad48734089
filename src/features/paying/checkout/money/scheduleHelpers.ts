/*
 * Works out what the shopper owes, in cents. getFigures has combineSpends sort the credits into
 * buckets and share the amount among them, then draws the discounts that really count from a
 * budget of its own, takes them off the payments from the last one back, and adds fees, add-ons
 * and a plan's price on top. Both sharings rest on budgetOf, whose closure remembers what is left,
 * so the order of calls decides who is served first.
 */
import type { CheckoutState } from '../model/purchaseRequestCheckoutSlice';
import type { AcceptedAddon, CheckoutSpend, Installment, ServiceFee } from '../model/types';

type Amount = `${'remaining' | 'original' | 'authorized' | 'settled'}_amount_in_cents` | 'applied_amount';
type CombinedSpend = CheckoutSpend & { applied_amount: number };

export type SpendBuckets = {
  promoSpends?: CombinedSpend;
  /** Applied only when the shopper switches spends on. */
  vorplaSpends?: CombinedSpend;
  autoAppliedSpends?: CombinedSpend;
  /** These take no share: the store applies them after the order. */
  merchantSpecificSpends: CombinedSpend[];
};

export const sumOf = (list: { amount_in_cents: number }[]) =>
  list.reduce((sum, one) => sum + one.amount_in_cents, 0);

/** Hands out parts of an amount, until nothing is left of it. */
function budgetOf(cents: number) {
  let left = Math.max(0, cents);
  return (wanted: number) => {
    // A negative wish gives 0 instead of raising what is left. From 5000, wishes of 2000, 1000 and
    // 2500 get 2000, 1000 and 2000.
    const given = Math.max(0, Math.min(wanted, left));
    left -= given;
    return given;
  };
}

/**
 * The order of the tests matters: a discount is a promo even if it applies by itself, and an
 * automatic credit stays automatic even if it is locked to a store.
 */
function bucketOf(spend: CheckoutSpend): string {
  if (spend.is_discount) return 'promo';
  if (spend.auto_apply === true) return 'auto';
  if (spend.is_merchant_locked !== true) return 'general';
  // Credits that name the same stores in the same order share a key and are added together; those
  // that name none share one too.
  return `store:${spend.linked_merchants?.map((one) => one.merchant_name).join('') ?? ''}`;
}

/** Sorts the credits, and shares the amount out: promos first, then automatic credits, then general ones. */
export function combineSpends(spends: CheckoutSpend[] = [], amount = 0): SpendBuckets {
  const groups = new Map<string, CheckoutSpend[]>();
  for (const spend of spends) {
    if (!spend.deleted && !spend.require_user_opt_in)
      groups.set(bucketOf(spend), [...(groups.get(bucketOf(spend)) ?? []), spend]);
  }
  const take = budgetOf(amount);
  // Each call uses up part of the budget, so the buckets must be asked for in order of precedence,
  // and only once each.
  const shared = (bucket: string) =>
    (groups.get(bucket) ?? []).map((spend) => ({
      ...spend,
      applied_amount: take(spend.remaining_amount_in_cents),
    }));

  function combine(
    name: string,
    list: CheckoutSpend[],
    own?: Partial<CheckoutSpend>,
  ): CombinedSpend | undefined {
    // A missing field counts as 0. Store credits never pass through shared, so their applied
    // amount comes out as 0.
    const total = (field: Amount) => list.reduce((sum, spend) => sum + (spend[field] ?? 0), 0);
    if (total('remaining_amount_in_cents') <= 0) return undefined;
    // The currency is that of the first credit given, even one that was left out. The expiry is
    // the first in text order, which for ISO dates is the earliest. What own holds comes last and
    // replaces the defaults.
    return {
      token: `combined-${name}-token`,
      currency_code: spends[0].currency_code,
      remaining_amount_in_cents: total('remaining_amount_in_cents'),
      original_amount_in_cents: total('original_amount_in_cents'),
      authorized_amount_in_cents: total('authorized_amount_in_cents'),
      settled_amount_in_cents: total('settled_amount_in_cents'),
      applied_amount: total('applied_amount'),
      expires_at: list.map((spend) => spend.expires_at).sort()[0],
      is_discount: false,
      is_merchant_locked: false,
      is_promotion: false,
      deleted: false,
      logo_link: '',
      promo_code: '',
      ...own,
    };
  }

  // The order of these properties is the order of precedence, since each shared call draws on the
  // same budget. Moving them would change who gets the money.
  return {
    promoSpends: combine('promos', shared('promo'), { is_discount: true, expires_at: '' }),
    autoAppliedSpends: combine('auto-applied-spends', shared('auto')),
    vorplaSpends: combine('spends', shared('general')),
    merchantSpecificSpends: [...groups]
      .filter(([bucket]) => bucket.startsWith('store:'))
      .flatMap(([, list]) => {
        // A group is made only together with its first credit, so this entry exists. A store with
        // nothing remaining becomes an empty list, which flatMap drops.
        const { logo_link, linked_merchants } = list[0];
        return (
          combine('merchant-spends', list, { is_merchant_locked: true, logo_link, linked_merchants }) ?? []
        );
      }),
  };
}

/** A discount comes off the last payment first. */
export function calculatePaymentScheduleWithSpend(installments: Installment[], discount = 0): Installment[] {
  // Payments of 1001, 1000, 1000 and 1000 with 1500 off become 1001, 1000, 500 and 0. The array is
  // copied first because reverse works in place and would turn the caller's list round.
  const take = budgetOf(discount);
  return [...installments]
    .reverse()
    .map((one) => ({ ...one, amount_in_cents: one.amount_in_cents - take(one.amount_in_cents) }))
    .reverse();
}

export const feeOf = (fee?: ServiceFee) => (fee?.IsFeeWaived ? 0 : (fee?.FeeAmountInCents ?? 0));

export type Choices = {
  applySpends: boolean;
  applyVorplaBalance: boolean;
  /** Of a plan that is joined with the order: what it takes off, and what is still to pay for it. */
  plan?: { discount: number; price: number };
};

type Held = Pick<
  CheckoutState,
  | 'selectedLoanTerm'
  | 'vorplaSpends'
  | 'hasSpendsFromPromo'
  | 'availableVorplaBalance'
  | 'availableAddons'
  | 'addonSelection'
  | 'serviceFee'
>;

/** Every figure of the checkout, in cents. The screen and the order both take theirs from here. */
export function getFigures(held: Held, { applySpends, applyVorplaBalance, plan }: Choices) {
  // Without a chosen term the amount is 0, so no credit or balance is used.
  const amount = held.selectedLoanTerm?.plan.installment_plan.original_amount_in_cents ?? 0;
  const buckets = combineSpends(held.vorplaSpends, amount);
  // A second budget, because a bucket's share may go unused. With 4001 owed, a promo of 999 and a
  // large general credit, that credit is allotted 3002; if it is switched off, the plan's discount
  // and the balance can still draw on those 3002.
  const take = budgetOf(amount);
  const promoUsed = take((held.hasSpendsFromPromo && buckets.promoSpends?.applied_amount) || 0);
  const spendsUsed = take(
    (buckets.autoAppliedSpends?.applied_amount ?? 0) +
      ((applySpends && buckets.vorplaSpends?.applied_amount) || 0),
  );
  const upsellPromo = take(plan?.discount ?? 0);
  // Worked out even when the balance isn't applied. It is taken last, so that costs no other
  // discount its share.
  const usableBalance = take(held.availableVorplaBalance);
  const balanceUsed = applyVorplaBalance ? usableBalance : 0;
  const discount = promoUsed + spendsUsed + upsellPromo + balanceUsed;

  const installmentSchedule = calculatePaymentScheduleWithSpend(
    held.selectedLoanTerm?.plan.installments ?? [],
    discount,
  );
  const acceptedAddOns = held.availableAddons
    .filter(({ provider }) => held.addonSelection[provider] === true)
    .map(({ provider, amount_in_cents }): AcceptedAddon => ({ provider, amount_in_cents, selected: true }));
  const addons = sumOf(acceptedAddOns);
  const serviceFee = feeOf(held.serviceFee);
  const subscription = plan?.price ?? 0;
  // Discounts never reduce this part, and all of it falls due with the first payment. With no
  // discount on 4001 in four payments, and 1049 on top, the total is 5050 and today's share 1001 +
  // 1049 = 2050.
  const onTop = serviceFee + addons + subscription;
  return {
    amount,
    buckets,
    promoUsed,
    spendsUsed,
    upsellPromo,
    usableBalance,
    balanceUsed,
    installmentSchedule,
    acceptedAddOns,
    addons,
    serviceFee,
    subscription,
    financed: amount - discount,
    total: amount - discount + onTop,
    today: (installmentSchedule[0]?.amount_in_cents ?? 0) + onTop,
  };
}

export type Figures = ReturnType<typeof getFigures>;
