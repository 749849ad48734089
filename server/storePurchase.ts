/*
 * Turns a store's charge on a virtual card into an order in the shopper's state. The card details
 * lead to a shopper, one approved amount is chosen and spent, and the terms agreed on at checkout
 * are copied onto the new order. Refusals come back as values, and they are all settled before any
 * money is taken. The steps share the shopper object, which they change in place, and a
 * per-shopper map of placed purchases, which lets a repeated charge get its first answer again.
 */
import type { PurchaseRequest, VirtualCard } from '@/features/paying/virtualCards/model/types';
import type { Order } from '@/features/paying/orders/model/types';
import { terminateCard } from './data/cards';
import { everyTwoWeeks, makeOrder } from './data/orders';
import type { ListedStore } from './data/stores';
import { newUuid } from './ids';
import { type AgreedPayment, endOldAmounts, returnCredits, takeAgreement } from './lender/loans';
import { addFee, FeeCode, makeFee, PaymentStatus, sum } from './orderBook';
import { grantExtraMoves } from './plans';
import { perShopper } from './perShopper';
import type { ServerState, Shopper } from './state';

/**
 * Card details as the store passes them on. Number and expiry may hold spaces or slashes, because
 * findCard compares only their digits; the cvc is merely trimmed, so any other stray character in
 * it makes the match fail.
 */
export interface PaidWith {
  cardNumber: string;
  /** "MMYY" */
  expiry: string;
  cvc: string;
}

/**
 * 'wrongCard' covers both unknown details and a card that isn't ACTIVE. 'noFunds' means that no
 * single amount covers the charge, and 'notHere' that the card is for in-store use or that its
 * amounts are all tied to other stores.
 */
type Refusal = 'wrongCard' | 'noFunds' | 'notHere';

/**
 * Drops whatever isn't a digit, so "12/30" becomes "1230", the form in which a card's expiry is
 * kept.
 */
const digitsOf = (text: string) => text.replace(/\D/g, '');

function findCard(state: ServerState, given: PaidWith): { shopper: Shopper; card: VirtualCard } | undefined {
  for (const shopper of state.shoppers.values())
    for (const card of shopper.cards.virtualCards) {
      // A card without holder data yields three undefined values here. These never equal the
      // strings below, so such a card can't match.
      const { pan, expiration_date, cvv } = card.card_holder_data ?? {};
      const isIt =
        pan === digitsOf(given.cardNumber) &&
        expiration_date === digitsOf(given.expiry) &&
        cvv === given.cvc.trim();
      // The card's state plays no part in the match. chargeCard looks at it later, after it has
      // checked for a repeated purchase.
      if (isIt) return { shopper, card };
    }
  return undefined;
}

/** The approved amount that stands behind a card: a single-use one has its own. */
function findAmount(
  { cards }: Shopper,
  card: VirtualCard,
  store: ListedStore,
  cents: number,
): PurchaseRequest | Refusal {
  // A single-use card is tied to its amount by the issuer's token. Any other card draws on all of
  // the shopper's amounts that aren't on demand.
  const isSingleUse = card.card_type === 'single_use';
  const live = cards.purchaseRequests.filter((one) =>
    isSingleUse ? one.issuer_token === card.issuer_card_token : !one.is_on_demand,
  );
  // An amount that names no store can be spent at any of them; one that names a store fits only
  // there.
  const forHere = live.filter(({ merchant_association }) => {
    const uuid = merchant_association?.display_merchant_uuid;
    return !uuid || uuid === store.merchant_uuid;
  });
  // The length check keeps two cases apart: amounts that exist but belong to other stores give
  // 'notHere', while no amounts at all fall through to 'noFunds'.
  if (card.display_usage_type === 'in_store' || (live.length > 0 && forHere.length === 0)) return 'notHere';
  // One amount has to cover the whole charge, as amounts are never added up. With 3000 and 4000
  // available, a charge of 5000 gets 'noFunds', and one of 3500 takes the second.
  return forHere.find((one) => one.available_amount_in_cents >= cents) ?? 'noFunds';
}

/**
 * Expects an amount that findAmount has found large enough, since nothing here stops the
 * subtraction from going below zero.
 */
function spendFrom(shopper: Shopper, card: VirtualCard, amount: PurchaseRequest, cents: number): void {
  const { cards } = shopper;
  amount.available_amount_in_cents -= cents;
  amount.total_utilized_amount_in_cents += cents;
  const isSingleUse = card.card_type === 'single_use';
  // Only a reusable card keeps an amount with money left. For a single-use card the rest lapses:
  // 3000 spent of 5000 still removes the amount and ends the card.
  if (!isSingleUse && amount.available_amount_in_cents > 0) return;
  cards.purchaseRequests = cards.purchaseRequests.filter((one) => one !== amount);
  if (isSingleUse) terminateCard(shopper, card.issuer_card_token);
}

/** The order's payments are those of the checkout: with its fee and add-ons, and less the credits that it used up. */
function keepAgreement(order: Order, agreed: AgreedPayment[]): void {
  // Agreed payments are matched to the order's by position, so there must be one for each payment;
  // a missing entry would throw in the destructuring below.
  order.payment_details.forEach((payment, i) => {
    const { cents, credits, serviceFee, addOns } = agreed[i];
    const addOnCents = sum(addOns.map((one) => one.amount_in_cents));
    // With 2500 agreed and an add-on of 300, the payment becomes 2800 and the order's total grows
    // by 300. The service fee isn't part of this sum; it is attached as a fee further down.
    payment.payment_amount_in_cents = cents + addOnCents;
    order.total_amount_in_cents += addOnCents;
    if (addOns.length > 0) order.addons = addOns.map((one) => ({ ...one, total_refunded_in_cents: 0 }));
    const { date_created } = order;
    // Credits are recorded next to the payment and aren't subtracted here, because the agreed
    // cents are already net of them. Balance goes in its own list; other kinds share one, where a
    // flag marks promotions.
    for (const { kind, cents: amount_in_cents } of credits) {
      if (kind === 'balance') (payment.vorpla_balance ??= []).push({ amount_in_cents, date_created });
      else
        (payment.vorpla_spends ??= []).push({
          amount_in_cents,
          is_refunded: false,
          is_promotion: kind === 'promotion',
          date_created,
        });
    }
    if (serviceFee > 0) addFee(payment, makeFee(FeeCode.service, serviceFee));
    // An agreed amount of 0 goes on to be marked as paid, dated to the order's creation.
    if (cents > 0) return;
    payment.payment_status_code = PaymentStatus.paid;
    payment.payment_status = 'Paid';
    payment.paid_date = date_created;
  });
}

/** What each purchase became, by the name that the store's checkout gave it. */
const placedBy = perShopper(() => new Map<string, { order: string }>());

/**
 * A store charges one of our cards. The purchase becomes an order, with the payments that were agreed on; sent again, it
 * is still the same order.
 */
export function chargeCard(
  state: ServerState,
  store: ListedStore,
  given: PaidWith,
  cents: number,
  purchase: string,
): { order: string } | { refusal: Refusal } {
  const found = findCard(state, given);
  if (!found) return { refusal: 'wrongCard' };
  const { shopper, card } = found;
  // This lookup has to come before the state check: a first charge can end a single-use card, and
  // a repeat must still get its order rather than a refusal. Names are kept per shopper, so the
  // same name used with another shopper's card is a different purchase.
  const placed = placedBy(shopper).get(purchase);
  if (placed) return placed;
  if (card.state !== 'ACTIVE') return { refusal: 'wrongCard' };
  // Must run before findAmount, which searches the list of amounts as this call leaves it.
  endOldAmounts(shopper);
  const amount = findAmount(shopper, card, store, cents);
  if (typeof amount === 'string') return { refusal: amount };

  // No refusal follows this line, so money is taken only for a charge that goes on to become an
  // order.
  spendFrom(shopper, card, amount, cents);
  const order = makeOrder(
    newUuid(),
    1000 + shopper.orders.length,
    {
      store: store.name,
      cents,
      currency: amount.currency_code === 'CAD' ? 'CAD' : 'USD',
      due: everyTwoWeeks(0, amount.number_of_payments),
      paid: 1,
      // The agreement is looked up by the amount's uuid. If there is none, the payments stay as
      // makeOrder built them.
      change: (made) => {
        const agreed = takeAgreement(shopper, amount.uuid, made);
        if (agreed) keepAgreement(made, agreed);
        made.is_on_demand_order = amount.is_on_demand;
        if (amount.is_on_demand) made.one_time_virtual_card_tokens = [card.vorpla_virtual_card_token];
      },
    },
    shopper.wallet,
  );
  // This relies on spendFrom having removed a used-up amount from the list. An amount that can
  // still be spent keeps its place and skips this call.
  if (!shopper.cards.purchaseRequests.includes(amount)) returnCredits(shopper, amount.uuid);
  shopper.orders.unshift(order);
  grantExtraMoves(shopper);
  const answer = { order: order.external_order_number ?? '' };
  // Only a placed order is remembered. After a refusal, the same purchase name can be tried again.
  placedBy(shopper).set(purchase, answer);
  return answer;
}
