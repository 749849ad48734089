import type { Decline, LoanTerm } from '@/features/paying/checkout/model/types';
import { stores } from '../data/stores';
import { seedUuid } from '../ids';
import { splitCents, sum } from '../orderBook';
import { membershipsOf } from '../plans';
import { availableLimit } from '../profile';
import type { Shopper, WebCheckout } from '../state';
import { dueInDays } from '../time';

/** The cents of an amount that stand for a way in which a checkout can go. */
export const Scenario = {
  declined: 13,
  notAuthorised: 14,
  finalizeBreaks: 15,
  backToStore: 17,
  onlyInFull: 18,
  expired: 19,
  noDocuments: 21,
  largerFirstPayment: 22,
  needsPass: 23,
} as const;

export const isScenario = (checkout: WebCheckout, name: keyof typeof Scenario) =>
  checkout.amountInCents % 100 === Scenario[name];

export const storeOf = ({ merchantUuid }: WebCheckout) =>
  stores.find((one) => one.merchant_uuid === merchantUuid);

/** Who is invited to the store pass needs it, or a larger plan, for a single-use card at a members' store. */
export const needsPass = (shopper: Shopper, checkout: WebCheckout) =>
  checkout.kind === 'on-demand-vc' &&
  shopper.cohorts.has('vorpla_orbix_preview') &&
  (!!storeOf(checkout)?.is_lumivo || isScenario(checkout, 'needsPass'));

export const PAY_IN_FULL = 'vorpla-payinfull';
const SERVICE_FEE = 249;
const FIVE_PAYMENTS_FROM = 10_000;
/** So far above the spending power, a larger first payment still makes up for it. */
export const STRETCH = 20_000;
const DAYS_APART = 14;

/** The later payments stay those of the spending power, and the first one takes the rest. */
export function stretchedPayments(amount: number, limit: number): number[] {
  const later = Math.floor(limit / 4);
  return [amount - 3 * later, later, later, later];
}

/** The fee is the loan's whole cost: as a yearly rate on what is owed from payment to payment. */
function annualRate(fee: number, payments: number[]): number {
  const centDays = sum(payments.map((cents, i) => cents * i * DAYS_APART));
  return centDays && Math.round((fee / centDays) * 365 * 10_000) / 100;
}

function offer(
  checkout: WebCheckout,
  lender: string,
  code: string,
  payments: number[],
  more: Partial<LoanTerm> = {},
): LoanTerm {
  return {
    uuid: seedUuid(`${checkout.uuid} ${code}`),
    external_id: seedUuid(`${checkout.uuid} ${code} at the lender`),
    code,
    underwriting_institution: lender,
    is_adjusted_offer: false,
    metadata: {},
    plan: {
      installment_plan: {
        number_of_installments: payments.length,
        original_amount_in_cents: checkout.amountInCents,
        apr: annualRate(more.metadata?.service_fee?.FeeAmountInCents ?? 0, payments),
      },
      installments: payments.map((cents, i) => ({
        amount_in_cents: cents,
        original_amount_in_cents: cents,
        due_date: dueInDays(DAYS_APART * i),
      })),
    },
    ...more,
  };
}

/** Single-use cards cost a fee in the US, except for members of a plan. */
export const serviceFee = (shopper: Shopper, joinsPlan = false) => ({
  FeeAmountInCents: SERVICE_FEE,
  IsFeeWaived: joinsPlan || membershipsOf(shopper).length > 0,
});

/** What this shopper may take for this amount, and what they may not. */
export function underwrite(
  shopper: Shopper,
  checkout: WebCheckout,
): { offers: LoanTerm[]; declines: Decline[] } {
  const amount = checkout.amountInCents;
  const isUs = shopper.country === 'US';
  const lender = isUs && shopper.cohorts.has('web_bank') ? 'WebBank' : 'Vorpla';
  const codeOf = (name: string) => `${lender.toLowerCase()}-${name}`;
  const declined = (type: Decline['type'], reason: string) => [
    { type, reason, lender, product_code: codeOf('4pay-biweekly') },
  ];
  const metadata = isUs && checkout.kind === 'on-demand-vc' ? { service_fee: serviceFee(shopper) } : {};
  const inFull = offer(checkout, 'Vorpla', PAY_IN_FULL, [amount], {
    metadata: isUs ? { vorpla_back_percentage: 2000 } : {},
  });
  const limit = isScenario(checkout, 'largerFirstPayment') ? Math.floor(amount / 2) : availableLimit(shopper);

  if (isScenario(checkout, 'declined')) return { offers: [], declines: declined('lender', 'credit_decline') };
  if (limit === 0 || amount > limit + STRETCH)
    return { offers: [], declines: declined('lender', 'insufficient_credit_limit') };
  if (isScenario(checkout, 'onlyInFull'))
    return { offers: [inFull], declines: declined('product', 'insufficient_credit_limit') };
  if (amount > limit) {
    const payments = stretchedPayments(amount, limit);
    return {
      offers: [
        offer(checkout, lender, codeOf('4pay-biweekly-counteroffer'), payments, {
          metadata,
          is_adjusted_offer: true,
        }),
      ],
      declines: [],
    };
  }
  const counts = isUs && amount >= FIVE_PAYMENTS_FROM ? [4, 5] : [4];
  const offers = counts.map((count) =>
    offer(checkout, lender, codeOf(`${count}pay-biweekly`), splitCents(amount, count), { metadata }),
  );
  const monthly = isUs && storeOf(checkout)?.lists.includes('long_term_lending');
  return {
    offers: [
      ...offers,
      inFull,
      ...(monthly ? [offer(checkout, 'bread', 'bread-monthly', splitCents(amount, 12))] : []),
    ],
    declines: [],
  };
}
