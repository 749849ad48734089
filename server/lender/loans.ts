import type { PaymentMethodAccount } from '@/features/shopper/paymentMethodManagement/model/types';
import type {
  CheckoutSpend,
  FinalizeAnswer,
  LoanTerm,
} from '@/features/paying/purchaseRequestCheckout/model/types';
import { moveSpend, usableSpends, type HeldSpend } from '../data/spends';
import { isCard } from '../data/wallet';
import { recordsOf, Refusal, textOf, type Body } from '../http';
import { seedUuid } from '../ids';
import { splitCents, sum } from '../orderBook';
import { perShopper } from '../perShopper';
import { membershipsOf, productsOnOffer } from '../plans';
import type { Shopper, WebCheckout } from '../state';
import { minutesFromNow, timeText } from '../time';
import { canPay } from '../wallet';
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
  /** What the order took of the shopper's own. */
  credits?: Credits;
  agreement?: Agreement;
}

interface Credits {
  spends: { spend: HeldSpend; cents: number }[];
  fromBalance: number;
}

/** What the shopper agreed to, until a store charges the amount. */
interface Agreement {
  installments: number[];
  /** Everything that was taken off, the balance's part of it too. */
  creditCents: number;
  fromBalance: number;
  /** Due with the first payment. */
  serviceFee: number;
}

export interface AgreedPayment {
  cents: number;
  bySpends: number;
  byBalance: number;
  serviceFee: number;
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
export const addOnsOf = (shopper: Shopper, checkout: WebCheckout) =>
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

function addOnCents(shopper: Shopper, loan: Loan, body: Body): number {
  const onOffer = addOnsOf(shopper, loan.checkout);
  const accepted = recordsOf(body.accepted_add_ons);
  const known = onOffer.filter((one) =>
    accepted.some(
      ({ provider, amount_in_cents }) => provider === one.provider && amount_in_cents === one.amount_in_cents,
    ),
  );
  if (known.length !== accepted.length) throw refuse('checkout_changed');
  return sum(known.map((one) => one.amount_in_cents));
}

const choicesOf = (shopper: Shopper, loan: Loan, body: Body) =>
  JSON.stringify([loan.chosen?.uuid, body.skip_applying_spends === true, addOnCents(shopper, loan, body)]);

export function authorise(shopper: Shopper, loan: Loan, body: Body): boolean {
  if (!loan.chosen) throw refuse('checkout_changed');
  loan.authorisations += 1;
  const isApproved =
    // The second try gets through, so that a retry can be seen to work.
    !(isScenario(loan.checkout, 'notAuthorised') && loan.authorisations === 1) &&
    !shopper.wallet.refusedTokens.has(loan.downAccount) &&
    underwrite(shopper, loan.checkout).offers.some(({ uuid }) => uuid === loan.chosen?.uuid);
  loan.authorised = isApproved ? choicesOf(shopper, loan, body) : undefined;
  return isApproved;
}

/** Takes the credits off the amount, in the lender's order. Nothing is used up yet. */
function settleUp(shopper: Shopper, loan: Loan, body: Body) {
  let owed = loan.checkout.amountInCents;
  const take = (cents: number) => {
    const taken = Math.min(cents, owed);
    owed -= taken;
    return taken;
  };
  if (loan.hasPromoCode) take(PROMO_CENTS);
  const anywhere = usableSpends(shopper).filter((one) => one.stores.length === 0);
  const spends = [
    ...anywhere.filter((one) => one.isAutomatic),
    ...anywhere.filter((one) => !one.isAutomatic && body.skip_applying_spends !== true),
  ].map((spend) => ({ spend, cents: take(spend.remainingCents) }));
  if (loan.hasPlanPromo && body.subscription_added === true) take(PLAN_PROMO.cents);
  const fromBalance = body.use_balance === true ? take(shopper.wallet.balance.cents) : 0;
  if (body.use_balance === true && fromBalance !== body.usable_vorpla_balance)
    throw refuse('checkout_changed');
  return { owed, spends, fromBalance };
}

/** -1 uses the order's credits up, 1 gives them back. */
function moveCredits(shopper: Shopper, { checkout, credits }: Loan, sign: -1 | 1): void {
  const { balance } = shopper.wallet;
  const other = storeOf(checkout)?.name ?? (sign < 0 ? 'Order payment' : 'Refund');
  for (const { spend, cents } of credits?.spends ?? []) moveSpend(shopper, spend, sign * cents, other);
  if (!credits?.fromBalance) return;
  const ends = ['Vorpla Balance', other];
  const [source, destination] = sign < 0 ? ends : ends.reverse();
  balance.cents += sign * credits.fromBalance;
  balance.movements.unshift({
    post_date: timeText(Date.now()),
    destination,
    source,
    status_description: 'settled',
    display_amount_in_cents: sign * credits.fromBalance,
    logos: { circular_logo_url: '/pages/images/vorpla.svg' },
  });
}

/** An approved amount has ended unspent: the spends and the balance that went into it are the shopper's again. */
export function returnCredits(shopper: Shopper, requestUuid: string): void {
  for (const loan of loansOf(shopper).values()) {
    if (seedUuid(requestNameOf(loan.checkout)) !== requestUuid) continue;
    moveCredits(shopper, loan, 1);
    loan.credits = undefined;
  }
}

/** What is owed fills the payments from the first on. */
const fill = (installments: number[], owed: number) =>
  installments.map((cents, i) => Math.max(0, Math.min(cents, owed - sum(installments.slice(0, i)))));

/** The payments for what a store has charged of an approved amount. Only its first charge uses the credits and bears the fee. */
export function takeAgreement(
  shopper: Shopper,
  requestUuid: string,
  cents: number,
): AgreedPayment[] | undefined {
  const loan = [...loansOf(shopper).values()].find(
    ({ checkout }) => seedUuid(requestNameOf(checkout)) === requestUuid,
  );
  const agreed = loan?.agreement;
  if (!loan || !agreed) return undefined;
  loan.agreement = undefined;
  const isWhole = sum(agreed.installments) === cents;
  const installments = isWhole ? agreed.installments : splitCents(cents, agreed.installments.length);
  let { fromBalance } = agreed;
  return fill(installments, Math.max(0, cents - agreed.creditCents)).map((left, i) => {
    const byBalance = Math.min(fromBalance, installments[i] - left);
    fromBalance -= byBalance;
    const bySpends = installments[i] - left - byBalance;
    return { cents: left, bySpends, byBalance, serviceFee: i === 0 ? agreed.serviceFee : 0 };
  });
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
  const { owed, spends, fromBalance } = settleUp(shopper, loan, body);
  if (isScenario(checkout, 'finalizeBreaks')) throw new Refusal(500, { error: 'internal_service_error' });

  loan.credits = { spends, fromBalance };
  moveCredits(shopper, loan, -1);
  const installments = chosen.plan.installments.map((one) => one.amount_in_cents);
  const payments = fill(installments, owed);
  const fee = chosen.metadata?.service_fee && serviceFee(shopper);
  const feeCents = fee && !fee.IsFeeWaived ? fee.FeeAmountInCents : 0;
  payments[0] += feeCents + addOnCents(shopper, loan, body);
  loan.agreement = {
    installments,
    creditCents: checkout.amountInCents - owed,
    fromBalance,
    serviceFee: feeCents,
  };

  const book =
    body.joined_lumivo === true && body.subscription_added === true ? bookOnLastingCard : bookAmount;
  const single_use_card_token = book(shopper, checkout, payments.length);
  loan.booking = { single_use_card_token, product_code: chosen.code, payments_in_cents: payments };
  return loan.booking;
}
