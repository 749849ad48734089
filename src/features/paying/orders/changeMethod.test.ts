/*
 * Checks how changing an order's payment method behaves against a test store, including when the
 * connection fails halfway. Each test signs in, picks an order by its merchant's name, dispatches
 * the change, and waits for the store or an alert to show the outcome. The last two tests then
 * read the order afresh from the server, because the alert alone doesn't prove what was saved.
 */
import { waitFor } from '@testing-library/react-native';
import { get } from '@/core/http/client';
import { AlertHelper } from '@/core/utils/alertHelper';
import type { PaymentMethodsResponse } from '@/features/shopper/paymentMethods/model/types';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { changeOrderPaymentMethod, getOrderDetails } from './model/orderActions';
import type { Order, PaymentDetail } from './model/types';

/**
 * These are renewed before each test, so no alert or sign-in carries over to the next.
 */
let app: TestStore;
let alerts: string[];
let removeHost: () => void;

beforeEach(async () => {
  app = await startTestStore();
  alerts = [];
  // Collects the kinds of the alerts instead of showing them; the returned function takes this
  // host away again.
  removeHost = AlertHelper.setHost((alert) => alerts.push(alert.kind));
});
afterEach(() => {
  removeHost();
  return app.stop();
});

test('another method leaves an order’s payments at their amounts', async () => {
  await app.signIn(phones.ava);
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  const { order_uuid, payment_details } = data.orders.find(
    (one) => one.merchant_name === 'Northfold Outfitters',
  )!;
  const { cards } = (await get<PaymentMethodsResponse>('/v3/users/payment-methods')).data;
  const card = cards.find(({ account_short_id }) => account_short_id === '9021')!;
  // A function rather than a value, so every retry of waitFor reads the store's current state.
  const shown = () => app.store.getState().orderManagement.orderDetails.payment_details;

  app.store.dispatch(getOrderDetails(order_uuid));
  app.store.dispatch(changeOrderPaymentMethod(order_uuid, { vault_account_token: card.token }));
  await waitFor(() => expect(shown()[1]?.payment_method_token).toBe(card.token));
  // Amount and fee are compared as one sum: 2500 with a fee of 100 equals 2600 with none.
  const amountsOf = (payments: PaymentDetail[]) =>
    payments.map((payment) => payment.payment_amount_in_cents + payment.fee_amount_in_cents);
  expect(amountsOf(shown())).toEqual(amountsOf(payment_details));
});

test('a payment that is on its way keeps its account, and the order names the one that pays next', async () => {
  await app.signIn(phones.ava);
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  const { order_uuid, payment_details } = data.orders.find((one) => one.merchant_name === 'Pixel & Pine')!;
  const { cards } = (await get<PaymentMethodsResponse>('/v3/users/payment-methods')).data;
  const card = cards.find(({ account_short_id }) => account_short_id === '9021')!;
  // The pattern matches only the POST that changes the method, so the reads of orders and methods
  // still get through.
  const mend = loseAnswers(/^POST .*request-new-payment-method/);
  app.store.dispatch(changeOrderPaymentMethod(order_uuid, { vault_account_token: card.token }));
  await waitFor(() => expect(alerts).toEqual(['success']));
  mend();
  const { data: after } = await get<Order>(`/v2/users/me/orders/${order_uuid}`);
  const tokens = after.payment_details.map((payment) => payment.payment_method_token);
  // The first payment is left out. The second is the one on its way and keeps its old token, while
  // the third and fourth move to the new card, so the order must have exactly four payments.
  expect(tokens.slice(1)).toEqual([payment_details[1].payment_method_token, card.token, card.token]);
});

// The two cases differ in where the line breaks. With a lost answer the server has made the
// change, so success is told; with a lost request nothing has changed, so an error is told.
test.each([
  ['whose answer is lost is told as done', 'success', loseAnswers],
  ['that never arrives is told as failed', 'error', loseRequests],
])('another method for an order %s', async (_case, told, breakLine) => {
  await app.signIn(phones.ava);
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  const { order_uuid, ...order } = data.orders.find((one) => one.merchant_name === 'Copperline Kitchen')!;
  const tokenOf = ({ payment_details }: Pick<Order, 'payment_details'>) =>
    payment_details[1].payment_method_token;
  const before = tokenOf(order);
  const methods = await get<PaymentMethodsResponse>('/v3/users/payment-methods');
  // It has to differ from the current account, or the final check couldn't tell a saved change
  // from none.
  const next = methods.data.available_accounts_for_scheduled_payment.find(({ token }) => token !== before)!;

  const mend = breakLine(/^POST .*request-new-payment-method/);
  app.store.dispatch(changeOrderPaymentMethod(order_uuid, { vault_account_token: next.token }));
  await waitFor(() => expect(alerts).toEqual([told]));
  mend();
  const { data: after } = await get<Order>(`/v2/users/me/orders/${order_uuid}`);
  // What the server holds must agree with what the shopper was told.
  expect(tokenOf(after)).toBe(told === 'success' ? next.token : before);
});
