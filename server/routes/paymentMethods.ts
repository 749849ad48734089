/*
 * Lists a shopper's payment methods, sets and clears the defaults, removes accounts and changes
 * which account pays an order. The wallet holds its defaults as tokens, while a payment holds both
 * a token and its own account details, so changes have to keep these in step. Removal therefore
 * checks the payments still owed first, moves them if it can, and only then calls removeAccount.
 */
import { Hono } from 'hono';

import { isCard } from '../data/wallet';
import {
  done,
  member,
  notFound,
  readBody,
  Refusal,
  say,
  send,
  textOf,
  textsOf,
  type ServerEnv,
} from '../http';
import { isOwed, PaymentStatus } from '../orderBook';
import type { PaymentDetail } from '@/features/paying/orders/model/types';
import type { Shopper } from '../state';
import type { TextKey } from '../texts';
import { payingAccount } from '../data/orders';
import { canPay, findAccount, preferenceFeeOf, refreshMicrodeposits } from '../wallet';

export const paymentMethodRoutes = new Hono<ServerEnv>();

paymentMethodRoutes.get('/v3/users/payment-methods', (c) => {
  const shopper = member(c);
  // Comes first because the lists and the disabled flag below are read from the wallet that it
  // updates.
  refreshMicrodeposits(shopper.wallet);
  const { hasDisabledAccounts } = shopper.wallet;
  // Canadians pay by card at no extra cost.
  const accounts = shopper.wallet.accounts.map((one) =>
    preferenceFeeOf(shopper, one) ? one : { ...one, preference_fee: undefined },
  );
  const orderUuid = c.req.query('order_uuid');
  const order = orderUuid ? shopper.orders.find((one) => one.order_uuid === orderUuid) : undefined;
  if (orderUuid && !order) throw notFound('order');
  // Searches the adjusted list, so a default shows the same preference_fee as its entry in the
  // lists. A missing or unknown token gives null.
  const byToken = (token?: string | null) => accounts.find((one) => one.token === token) ?? null;
  const cards = accounts.filter(isCard);
  // When an order is named, the default shown is the method of its first owed payment. With no
  // order, or nothing owed on it, the wallet's own default is used.
  const next = order?.payment_details.find(isOwed);
  return send(c, {
    cards: cards.filter((card) => !card.is_card_prepaid),
    bank_accounts: accounts.filter((one) => !isCard(one)),
    prepaid_cards: cards.filter((card) => card.is_card_prepaid),
    default_payment_method: byToken(next ? next.payment_method_token : shopper.wallet.scheduledDefault),
    default_down_payment_method: byToken(shopper.wallet.downDefault),
    available_accounts_for_down_payment: cards.filter((card) => canPay(card) && !card.is_card_prepaid),
    available_accounts_for_scheduled_payment: accounts.filter((one) => canPay(one) && !one.is_card_prepaid),
    can_remove_saved_payment_methods: true,
    can_remove_last_payment_method: !shopper.orders.some((one) => one.payment_details.some(isOwed)),
    has_outstanding_payments: shopper.orders.some((one) => one.payment_details.some(isOwed)),
    has_disabled_accounts: hasDisabledAccounts,
  });
});

/** One that is on its way keeps the account that it was sent from. */
const takesNewMethod = (payment: PaymentDetail) =>
  isOwed(payment) && payment.payment_status_code !== PaymentStatus.processing;

const primary = '/v1/customer/customer-dashboard/profiles/primary-account';

paymentMethodRoutes.put(`${primary}/:token`, (c) => {
  const shopper = member(c);
  const account = findAccount(shopper, c.req.param('token'));
  if (!canPay(account)) throw new Refusal(400, { error: 'payment_method_not_payable' });
  shopper.wallet.scheduledDefault = account.token;
  return done(c);
});

paymentMethodRoutes.delete(primary, (c) => {
  const shopper = member(c);
  const orderUuid = c.req.query('order_uuid');
  // Without order_uuid the shopper's own default is cleared; with it, only that order's payments
  // change.
  if (orderUuid === undefined) {
    shopper.wallet.scheduledDefault = null;
    return done(c);
  }
  // An empty value is refused, so a client that sends a blank order does not clear the shopper's
  // default by mistake.
  if (orderUuid === '') throw new Refusal(400, { order_uuid: ['required'] });
  const order = shopper.orders.find((one) => one.order_uuid === orderUuid);
  if (!order) throw notFound('order');
  // Without a method of its own the order goes back to the card that made its first payment.
  const first = order.payment_details[0];
  // Payments that are settled or already processing are skipped. The token and the account are set
  // together, since other checks look at the token alone.
  for (const payment of order.payment_details.filter(takesNewMethod)) {
    payment.payment_method_token = first.payment_method_token;
    payment.account = first.account;
  }
  return done(c);
});

paymentMethodRoutes.put('/v1/shopper/payment-method/primary-down', async (c) => {
  const shopper = member(c);
  const account = findAccount(shopper, textOf((await readBody(c)).token));
  // The same conditions select available_accounts_for_down_payment in the list above, so what is
  // offered there is accepted here.
  if (!isCard(account) || account.is_card_prepaid || !canPay(account))
    throw new Refusal(400, { error: 'not_for_first_payments' });
  shopper.wallet.downDefault = account.token;
  return done(c);
});

const paysActiveOrder = (shopper: Shopper, token: string) =>
  shopper.orders.some((order) =>
    order.payment_details.some((one) => isOwed(one) && one.payment_method_token === token),
  );

/**
 * Clears any default that points at the removed account, so no default names a token the wallet
 * lacks. It does not look at owed payments; callers must have dealt with those.
 */
function removeAccount(shopper: Shopper, token: string) {
  const { wallet } = shopper;
  wallet.accounts = wallet.accounts.filter((one) => one.token !== token);
  if (wallet.scheduledDefault === token) wallet.scheduledDefault = null;
  if (wallet.downDefault === token) wallet.downDefault = null;
}

paymentMethodRoutes.put('/v2/users/me/disable-accounts', async (c) => {
  const shopper = member(c);
  const tokens = textsOf((await readBody(c)).account_tokens);
  if (tokens.length === 0) throw new Refusal(400, { error: 'account_tokens_required' });
  // The whole list is looked up and checked before the first removal, so one card or one account
  // in use refuses the request and leaves the others in place.
  const accounts = tokens.map((token) => findAccount(shopper, token));
  if (accounts.some(isCard)) throw new Refusal(400, { error: 'not_a_bank_account' });
  if (tokens.some((token) => token === shopper.wallet.scheduledDefault || paysActiveOrder(shopper, token)))
    throw new Refusal(400, { error: say(c, 'bankInUse') });
  for (const token of tokens) removeAccount(shopper, token);
  return c.body(null, 200);
});

paymentMethodRoutes.put('/v1/customer/customer-dashboard/accounts/:token', async (c) => {
  const shopper = member(c);
  const card = findAccount(shopper, c.req.param('token'));
  if ((await readBody(c)).deleted !== true) throw new Refusal(400, { deleted: ['required'] });
  // Only builds the Refusal; the throw stays with the caller.
  const refuse = (code: string, text: TextKey) => new Refusal(400, { code, error: say(c, text) });
  const hasOpenOrders = shopper.orders.some((order) => order.payment_details.some(isOwed));
  if (card.token === shopper.wallet.downDefault && hasOpenOrders)
    throw refuse('card_as_downpayment_error', 'cardIsDownPayment');
  // The first payment counts here even if it is long paid, as long as the order still owes
  // something. Clearing an order's method falls back on the account of that first payment, so it
  // has to stay in the wallet.
  const paidFirst = shopper.orders.some(
    (order) =>
      order.payment_details.some(isOwed) && order.payment_details[0].payment_method_token === card.token,
  );
  // The heir is the default account that takes over the card's payments. If the card pays an owed
  // installment and another account is the default, the payment moves there; with no default, or
  // the card itself as the default, removal is refused.
  const heir = shopper.wallet.accounts.find((one) => one.token === shopper.wallet.scheduledDefault);
  if (paidFirst || (paysActiveOrder(shopper, card.token) && (!heir || heir === card)))
    throw refuse('card_is_first_installment_in_active_order', 'cardInUse');
  // What it was to pay goes over to the default.
  for (const payment of shopper.orders.flatMap((order) => order.payment_details).filter(isOwed)) {
    if (heir && payment.payment_method_token === card.token) {
      payment.account = payingAccount(heir);
      payment.payment_method_token = heir.token;
    }
  }
  // Comes after the payments have moved, so none that is owed is left on the removed card.
  removeAccount(shopper, card.token);
  return c.body(null, 200);
});

/** Changes the method of an order's open payments. */
paymentMethodRoutes.post('/v2/users/me/orders/:uuid/request-new-payment-method', async (c) => {
  const shopper = member(c);
  const order = shopper.orders.find((one) => one.order_uuid === c.req.param('uuid'));
  if (!order) throw notFound('order');
  const account = findAccount(shopper, textOf((await readBody(c)).vault_account_token));
  if (!canPay(account)) throw new Refusal(400, { error: 'payment_method_not_payable' });
  // Settled and processing payments keep their method. If nothing else is left, the request is
  // refused rather than answered as a success that changed nothing.
  const open = order.payment_details.filter(takesNewMethod);
  if (open.length === 0) throw new Refusal(400, { error: 'nothing_to_change' });
  for (const payment of open) {
    payment.account = payingAccount(account);
    payment.payment_method_token = account.token;
  }
  return c.body(null, 200);
});
