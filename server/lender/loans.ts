import { isDeepStrictEqual } from 'node:util';

import type { Order } from '@/features/paying/orders/model/types';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { Addon, CheckoutSpend, FinalizeAnswer, LoanTerm } from '@/features/paying/checkout/model/types';
import { terminateCard } from '../data/cards';
import { moveSpend, usableSpends, type HeldSpend } from '../data/spends';
import { isCard } from '../data/wallet';
import { recordsOf, Refusal, textOf, type Body } from '../http';
import { seedUuid } from '../ids';
import { splitCents, sum } from '../orderBook';
import { perShopper } from '../perShopper';
import { membershipsOf, productsOnOffer } from '../plans';
import type { Shopper, WebCheckout } from '../state';
import { minutesFromNow, timeText } from '../time';
import { canPay, moveBalance } from '../wallet';
import { bookAmount, bookOnLastingCard, requestNameOf } from '../webCheckout';
import { isScenario, needsPass, PAY_IN_FULL, serviceFee, storeOf, underwrite } from './offers';

/** What was booked, in cents. */
interface Booking extends FinalizeAnswer {
  product_code: string;
  /** The first holds the service fee and the add-ons. */
  payments_in_cents: number[];
}

/** What the lender keeps of a checkout that the app itself goes through. */
export interface Loan {
  checkout: WebCheckout;
  expiresAt: string;
  offers: LoanTerm[];
  chosen?: LoanTerm;
  downAccount: string;
  scheduledAccount: string;
  hasPromoCode: boolean;
  hasPlanPromo: boolean;
  /** Only a shopper who joins a plan in this checkout gets its promotion. */
  couldJoinPlan: boolean;
  authorisations: number;
  /** The choices that were authorised last. */
  authorised?: string;
  booking?: Booking;
  agreement?: Agreement;
}

/** Something that was taken off an amount. */
export interface Credit {
  kind: 'promotion' | 'spend' | 'balance';
  cents: number;
  spend?: HeldSpend;
}

/** Due with the first payment of the first purchase. */
interface OnTop {
  serviceFee: number;
  addOns: Addon[];
}
const NOTHING_ON_TOP: OnTop = { serviceFee: 0, addOns: [] };

/** What the shopper agreed to, as long as stores can charge the amount. */
interface Agreement {
  installments: number[];
  /** What no purchase has used yet. */
  credits: Credit[];
  onTop: OnTop;
  agreedAt: string;
}

export interface AgreedPayment extends OnTop {
  cents: number;
  credits: Credit[];
}

export const PROMO_CODE = 'SAVE10';
const PROMO_CENTS = 1000;
export const PLAN_PROMO = { uuid: seedUuid('plan promotion'), cents: 1500 };
const DELIVERY_COVER_CENTS = 199;
const OPEN_MINUTES = 30;

const loansOf = perShopper(() => new Map<string, Loan>());
/** The last event of each kind of disclosure. */
export const consentsOf = perShopper(() => new Map<string, string>());

export const refuse = (code: string, status: 400 | 402 | 409 | 410 = 400) =>
  new Refusal(status, { api_error_v1: [{ code }] });

export function loanOf(shopper: Shopper, checkout: WebCheckout): Loan {
  const loan = loansOf(shopper).get(checkout.uuid) ?? {
    checkout,
    expiresAt: minutesFromNow(isScenario(checkout, 'expired') ? -1 : OPEN_MINUTES),
    offers: [],
    downAccount: shopper.wallet.downDefault ?? '',
    scheduledAccount: shopper.wallet.scheduledDefault ?? '',
    hasPromoCode: false,
    hasPlanPromo: false,
    couldJoinPlan: productsOnOffer(shopper).length > 0 && membershipsOf(shopper).length === 0,
    authorisations: 0,
  };
  loansOf(shopper).set(checkout.uuid, loan);
  return loan;
}

export const downAccountOf = (shopper: Shopper, checkoutUuid: string) =>
  loansOf(shopper).get(checkoutUuid)?.downAccount || undefined;

export const disclosureTypeOf = (shopper: Shopper) =>
  shopper.country === 'CA' ? 'terms_canada' : 'account_opening';

/** Only what is sent to the shopper can be lost on the way. */
export const addOnsOf = (shopper: Shopper, checkout: WebCheckout): Addon[] =>
  shopper.country === 'US' && storeOf(checkout) && checkout.usage !== 'in_store'
    ? [{ provider: 'seel', amount_in_cents: DELIVERY_COVER_CENTS }]
    : [];

export const accountsOf = (loan: Loan) => ({
  paying_account_uuid: loan.scheduledAccount,
  down_payment_account_uuid: loan.downAccount,
  scheduled_payment_account_uuid: loan.scheduledAccount,
});

export function creditOf(
  { checkout }: Loan,
  token: string,
  cents: number,
  more: Partial<CheckoutSpend>,
): CheckoutSpend {
  return {
    token,
    currency_code: checkout.currency,
    remaining_amount_in_cents: cents,
    original_amount_in_cents: cents,
    authorized_amount_in_cents: 0,
    settled_amount_in_cents: 0,
    is_discount: false,
    auto_apply: false,
    is_merchant_locked: false,
    linked_merchants: [],
    require_user_opt_in: false,
    deleted: false,
    expires_at: '',
    logo_link: '',
    is_promotion: false,
    promo_code: '',
    promotion_uuid: '',
    ...more,
  };
}

export const promoCredit = (loan: Loan) =>
  creditOf(loan, seedUuid(PROMO_CODE), PROMO_CENTS, {
    is_discount: true,
    is_promotion: true,
    promo_code: PROMO_CODE,
  });

export function payingAccount(shopper: Shopper, token: string, term?: LoanTerm): PaymentMethodAccount {
  const account = shopper.wallet.accounts.find((one) => one.token === token);
  if (!account || !canPay(account)) throw refuse('payment_method_required');
  if (account.is_card_prepaid && term?.code !== PAY_IN_FULL) throw refuse('card_not_supported');
  return account;
}

function acceptedAddOns(shopper: Shopper, loan: Loan, body: Body): Addon[] {
  const onOffer = addOnsOf(shopper, loan.checkout);
  const accepted = recordsOf(body.accepted_add_ons);
  const known = onOffer.filter((one) =>
    accepted.some(
      ({ provider, amount_in_cents }) => provider === one.provider && amount_in_cents === one.amount_in_cents,
    ),
  );
  if (known.length !== accepted.length) throw refuse('checkout_changed');
  return known;
}

const choicesOf = (shopper: Shopper, loan: Loan, body: Body) =>
  JSON.stringify([
    loan.chosen?.uuid,
    body.skip_applying_spends === true,
    acceptedAddOns(shopper, loan, body),
  ]);

const paymentsOf = ({ plan }: LoanTerm) => plan.installments.map((one) => one.amount_in_cents);

/**
 * Open checkouts share one limit, so the chosen offer is checked again before it is booked. Only its amounts
 * are compared: the due dates move when a new day begins.
 */
const isStillOffered = (shopper: Shopper, { checkout, chosen }: Loan) =>
  !!chosen &&
  underwrite(shopper, checkout).offers.some(
    (offer) => offer.uuid === chosen.uuid && isDeepStrictEqual(paymentsOf(offer), paymentsOf(chosen)),
  );

export function authorise(shopper: Shopper, loan: Loan, body: Body): boolean {
  if (!loan.chosen) throw refuse('checkout_changed');
  loan.authorisations += 1;
  const isApproved =
    // The second try gets through, so that a retry can be seen to work.
    !(isScenario(loan.checkout, 'notAuthorised') && loan.authorisations === 1) &&
    !shopper.wallet.refusedTokens.has(loan.downAccount) &&
    isStillOffered(shopper, loan);
  loan.authorised = isApproved ? choicesOf(shopper, loan, body) : undefined;
  return isApproved;
}

/** Takes the credits off the amount, in the lender's order. Nothing is used up yet. */
function settleUp(shopper: Shopper, loan: Loan, body: Body) {
  let owed = loan.checkout.amountInCents;
  const credits: Credit[] = [];
  const take = (kind: Credit['kind'], available: number, spend?: HeldSpend) => {
    const cents = Math.min(available, owed);
    owed -= cents;
    credits.push({ kind, cents, spend });
    return cents;
  };
  if (loan.hasPromoCode) take('promotion', PROMO_CENTS);
  const anywhere = usableSpends(shopper).filter((one) => one.stores.length === 0);
  const spends = [
    ...anywhere.filter((one) => one.isAutomatic),
    ...anywhere.filter((one) => !one.isAutomatic && body.skip_applying_spends !== true),
  ];
  for (const spend of spends) take('spend', spend.remainingCents, spend);
  if (loan.hasPlanPromo && body.subscription_added === true) take('promotion', PLAN_PROMO.cents);
  if (
    body.use_balance === true &&
    take('balance', shopper.wallet.balance.cents) !== body.usable_vorpla_balance
  )
    throw refuse('checkout_changed');
  return { owed, credits };
}

/** Negative cents wait in an approved amount, positive ones are the shopper's again. */
function hold(shopper: Shopper, { kind, spend }: Credit, cents: number): void {
  if (spend) spend.remainingCents += cents;
  if (kind === 'balance') shopper.wallet.balance.cents += cents;
}

/** What waits for a purchase, for the histories of spends and balance. */
export const heldCredits = (shopper: Shopper, kind: Credit['kind']) =>
  [...loansOf(shopper).values()].flatMap(({ checkout, agreement }) =>
    (agreement?.credits ?? [])
      .filter((one) => one.kind === kind && one.cents > 0)
      .map(({ cents }) => ({ cents, since: agreement!.agreedAt, store: storeOf(checkout)?.name })),
  );

const loanBehind = (shopper: Shopper, requestUuid: string) =>
  [...loansOf(shopper).values()].find(({ checkout }) => seedUuid(requestNameOf(checkout)) === requestUuid);

/** An approved amount has ended: what no purchase used of its credits is the shopper's again. */
export function returnCredits(shopper: Shopper, requestUuid: string): void {
  const loan = loanBehind(shopper, requestUuid);
  for (const credit of loan?.agreement?.credits ?? []) hold(shopper, credit, credit.cents);
  if (loan) loan.agreement = undefined;
}

/** Approved amounts run out by themselves, and the single-use card of one with them. */
export function endOldAmounts(shopper: Shopper): void {
  const { cards } = shopper;
  cards.purchaseRequests = cards.purchaseRequests.filter((request) => {
    if (Date.parse(request.expires_at) > Date.now()) return true;
    terminateCard(shopper, request.issuer_token);
    returnCredits(shopper, request.uuid);
    return false;
  });
}

/** What is owed fills the payments from the first on. */
const fill = (installments: number[], owed: number) =>
  installments.map((cents, i) => Math.max(0, Math.min(cents, owed - sum(installments.slice(0, i)))));

/** Takes cents out of the credits, from the first on. Answers what each gave. */
function takeFrom(credits: Credit[], cents: number): Credit[] {
  let rest = cents;
  return credits
    .map((credit) => {
      const taken = Math.min(credit.cents, rest);
      credit.cents -= taken;
      rest -= taken;
      return { ...credit, cents: taken };
    })
    .filter((one) => one.cents > 0);
}

/** The payments for what a store has charged of an approved amount. They use its credits as far as they go. */
export function takeAgreement(
  shopper: Shopper,
  requestUuid: string,
  { total_amount_in_cents: cents, merchant_name: store, order_uuid }: Order,
): AgreedPayment[] | undefined {
  const agreed = loanBehind(shopper, requestUuid)?.agreement;
  if (!agreed) return undefined;
  const used = takeFrom(agreed.credits, cents);
  for (const credit of used) {
    hold(shopper, credit, credit.cents);
    if (credit.spend) moveSpend(shopper, credit.spend, -credit.cents, store);
    if (credit.kind === 'balance') moveBalance(shopper, -credit.cents, { destination: store, order_uuid });
  }
  const { onTop } = agreed;
  agreed.onTop = NOTHING_ON_TOP;
  const isWhole = sum(agreed.installments) === cents;
  const installments = isWhole ? agreed.installments : splitCents(cents, agreed.installments.length);
  return fill(installments, cents - sum(used.map((one) => one.cents))).map((left, i) => ({
    cents: left,
    credits: takeFrom(used, installments[i] - left),
    ...(i === 0 ? onTop : NOTHING_ON_TOP),
  }));
}

/** Books the loan, if it is the one that was authorised and agreed to. */
export function finalize(shopper: Shopper, loan: Loan, body: Body): Booking {
  const { checkout, chosen } = loan;
  if (!chosen || loan.authorised !== choicesOf(shopper, loan, body)) throw refuse('not_authorised');
  if (consentsOf(shopper).get(disclosureTypeOf(shopper)) !== 'accepted')
    throw refuse('disclosures_not_accepted');
  const down = payingAccount(shopper, textOf(body.payment_account_token), chosen);
  const scheduled = textOf(body.scheduled_payment_account_token);
  if (scheduled || !shopper.cohorts.has('late_saver_fee')) payingAccount(shopper, scheduled, chosen);
  if (!isCard(down)) throw refuse('card_not_supported');
  if (shopper.wallet.refusedTokens.has(down.token)) throw refuse('payment_declined', 402);
  if (body.subscription_added === true && membershipsOf(shopper).length === 0)
    throw refuse('checkout_changed');
  if (needsPass(shopper, checkout)) throw refuse('checkout_changed');
  if (!isStillOffered(shopper, loan)) throw refuse('checkout_changed');
  const { owed, credits } = settleUp(shopper, loan, body);
  if (isScenario(checkout, 'finalizeBreaks')) throw new Refusal(500, { error: 'internal_service_error' });

  for (const credit of credits) hold(shopper, credit, -credit.cents);
  const installments = paymentsOf(chosen);
  const payments = fill(installments, owed);
  const fee = chosen.metadata?.service_fee && serviceFee(shopper);
  const feeCents = fee && !fee.IsFeeWaived ? fee.FeeAmountInCents : 0;
  const addOns = acceptedAddOns(shopper, loan, body);
  payments[0] += feeCents + sum(addOns.map((one) => one.amount_in_cents));
  const onTop = { serviceFee: feeCents, addOns };
  loan.agreement = { installments, credits, onTop, agreedAt: timeText(Date.now()) };

  const book =
    body.joined_lumivo === true && body.subscription_added === true ? bookOnLastingCard : bookAmount;
  const single_use_card_token = book(shopper, checkout, payments.length);
  loan.booking = { single_use_card_token, product_code: chosen.code, payments_in_cents: payments };
  return loan.booking;
}
