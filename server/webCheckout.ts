import { VORPLA_LUMIVO_PRODUCT_ID } from '@/features/paying/plans/model/planConstants';
import { lastingCardOf, makePurchaseRequest, makeVirtualCard } from './data/cards';
import { everyTwoWeeks, makeOrder } from './data/orders';
import { buyGiftCard, giftCardOrder } from './giftCards';
import { newUuid } from './ids';
import { storeOf } from './lender/offers';
import { PaymentStatus, refreshOrder, splitCents } from './orderBook';
import { joinPlan, productsOnOffer } from './plans';
import { availableLimit } from './profile';
import type { Order, PaymentDetail } from '@/features/paying/orders/model/types';
import type { Shopper, WebCheckout } from './state';
import { addDays, dueInDays, minutesFromNow } from './time';

/** What the page tells the app, or where it goes instead. */
export type CheckoutOutcome = { messages: unknown[] } | { goTo: string };

const FAILED: CheckoutOutcome = { messages: ['checkout_process_failed'] };

/** Cents of an amount that stand for a way in which a checkout can fail. */
const REFUSED_CENTS = [13, 14, 15, 17];
const LOAD_ERROR_CENTS = 16;

/** Into how many payments a purchase with an approved amount is split. */
const PAYMENTS = 4;

const orderToSplit = (shopper: Shopper, checkout: WebCheckout) =>
  shopper.orders.find((one) => one.order_uuid === checkout.orderUuid);

/** What is bought, and from which accounts it is paid. */
function giftPurchase({ wallet }: Shopper, checkout: WebCheckout) {
  const { merchantUuid = '', amountInCents: cents, currency } = checkout;
  const { downDefault: first, scheduledDefault } = wallet;
  return [
    { merchantUuid, cents, currency },
    { first, later: scheduledDefault ?? first },
  ] as const;
}

/**
 * A preview of the order. An approved amount has no order until a store charges it, so the preview assumes
 * that all of it is spent today.
 */
export function plannedOrder(shopper: Shopper, checkout: WebCheckout): Order | undefined {
  if (checkout.kind === 'split-order') {
    const order = orderToSplit(shopper, checkout);
    return order && { ...order, payment_details: splitPayments(order) };
  }
  if (!shopper.wallet.downDefault) return undefined;
  if (checkout.kind === 'gift-card')
    return giftCardOrder(checkout.uuid, shopper, ...giftPurchase(shopper, checkout));
  const { amountInCents: cents, currency } = checkout;
  return makeOrder(
    checkout.uuid,
    0,
    {
      store: storeOf(checkout)?.name ?? '',
      cents,
      currency: currency === 'CAD' ? 'CAD' : 'USD',
      due: everyTwoWeeks(0, PAYMENTS),
      paid: 0,
    },
    shopper.wallet,
  );
}

/** Pays a checkout: once, and only if the limit and the card allow it. */
export function payCheckout(
  shopper: Shopper,
  checkout: WebCheckout,
  giftCardAfterMs: number,
  joinsPlan = false,
): CheckoutOutcome {
  if (checkout.kind === 'gift-card') return payGiftCard(shopper, checkout, giftCardAfterMs);
  return checkout.kind === 'split-order'
    ? splitOrder(shopper, checkout)
    : approveAmount(shopper, checkout, joinsPlan);
}

function payGiftCard(shopper: Shopper, checkout: WebCheckout, issuedAfterMs: number): CheckoutOutcome {
  const token = buyGiftCard(shopper, ...giftPurchase(shopper, checkout), issuedAfterMs);
  if (typeof token !== 'string') return FAILED;
  checkout.done = true;
  checkout.booked = { gift_card_uuid: token };
  return {
    messages: [
      `giftcard_checkout_complete_token:${token}`,
      'checkout_purchase_complete',
      'cohort_refresh_required',
    ],
  };
}

/** Beside a single-use card the page offers the plan that brings a lasting one, to whoever may join it. */
export function planOfferedWith(shopper: Shopper, checkout: WebCheckout) {
  if (checkout.kind !== 'on-demand-vc') return undefined;
  return productsOnOffer(shopper).find(({ ID }) => ID === VORPLA_LUMIVO_PRODUCT_ID);
}

function approveAmount(shopper: Shopper, checkout: WebCheckout, joinsPlan: boolean): CheckoutOutcome {
  const { wallet } = shopper;
  const cents = checkout.amountInCents % 100;
  if (cents === LOAD_ERROR_CENTS) return { goTo: '/pages/checkout/autopay' };
  const payer = wallet.downDefault;
  const isRefused =
    !payer || wallet.refusedTokens.has(payer) || checkout.amountInCents > availableLimit(shopper);
  if (REFUSED_CENTS.includes(cents) || isRefused) return FAILED;
  const event = 'purchase_request_success';
  const product = joinsPlan && planOfferedWith(shopper, checkout);
  if (product) {
    joinPlan(shopper, product.ID, product.Plans[0].ID);
    const card = { event, cardToken: bookOnLastingCard(shopper, checkout, PAYMENTS), cardType: 'multi-use' };
    return { messages: [{ productName: product.Name, status: 'success' }, 'cohort_refresh_required', card] };
  }
  const cardToken = bookAmount(shopper, checkout, PAYMENTS);
  return { messages: [cardToken ? { event, cardToken, cardType: 'single-use' } : event] };
}

/** The id of a checkout's approved amount is made from this. */
export const requestNameOf = (checkout: WebCheckout) => `request ${checkout.uuid}`;

/** Puts the approved amount into the card tab. Answers the token of its single-use card, if it gets one. */
export function bookAmount(shopper: Shopper, checkout: WebCheckout, payments: number): string | undefined {
  const { cards } = shopper;
  checkout.done = true;
  const request = makePurchaseRequest(
    requestNameOf(checkout),
    checkout.amountInCents,
    payments,
    checkout.currency,
  );
  checkout.booked = { purchase_request_uuid: request.uuid };
  if (checkout.merchantUuid) request.merchant_association = { display_merchant_uuid: checkout.merchantUuid };
  cards.purchaseRequests.unshift(request);
  if (checkout.kind === 'multiuse-card') return undefined;

  const card = makeVirtualCard(newUuid(), 'single_use', shopper);
  card.display_usage_type = checkout.usage ?? 'any';
  cards.virtualCards.unshift(card);
  Object.assign(request, {
    is_on_demand: true,
    issuer_token: card.issuer_card_token,
    expires_at: minutesFromNow(24 * 60),
  });
  checkout.booked = { single_use_card_token: card.issuer_card_token };
  return card.issuer_card_token;
}

/** A new member of the plan that brings the lasting card gets the amount on that card. Answers the card's token. */
export function bookOnLastingCard(shopper: Shopper, checkout: WebCheckout, payments: number): string {
  checkout.kind = 'multiuse-card';
  bookAmount(shopper, checkout, payments);
  const { issuer_card_token: token } = lastingCardOf(shopper);
  checkout.booked = { single_use_card_token: token };
  return token;
}

/** Turns the one open payment of an order into four, the first of them due today. */
function splitOrder(shopper: Shopper, checkout: WebCheckout): CheckoutOutcome {
  const order = orderToSplit(shopper, checkout);
  if (!order?.refinance_eligibility?.is_eligible) return FAILED;
  checkout.done = true;
  checkout.booked = {};
  order.refinance_eligibility = { is_eligible: false };
  order.installment_plan_id = 1;
  order.post_due_date_reschedules = 2;
  order.payment_details = splitPayments(order);
  refreshOrder(order);
  return { messages: ['checkout_purchase_complete'] };
}

function splitPayments(order: Order): PaymentDetail[] {
  const [first] = order.payment_details;
  const today = dueInDays(0);
  return splitCents(order.total_amount_in_cents, PAYMENTS).map((cents, i) => {
    const due = addDays(today, 14 * i);
    return {
      ...first,
      fees: [],
      payment_uuid: i === 0 ? first.payment_uuid : newUuid(),
      installment_number: i + 1,
      payment_amount_in_cents: cents,
      due_date: due,
      original_due_date: due,
      payment_status_code: i === 0 ? PaymentStatus.processing : PaymentStatus.scheduled,
      payment_status: i === 0 ? 'Processing' : 'Scheduled',
    };
  });
}
