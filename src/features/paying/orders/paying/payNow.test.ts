/*
 * Plays payments through the store and the HTTP client while requests or answers get lost, and
 * checks that the app neither pays twice nor reports a failure it can't be sure of. Each test
 * dispatches actions, waits for the state to settle, and often compares it with the order as the
 * back end now has it. The helpers share the variables below: they work on whatever order is set
 * at the time, and charge() needs an intent from makeIntent() first. The last group does the same
 * for bundled payments, which have their own action and state.
 */
import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { get, httpClient } from '@/core/http/client';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import * as actions from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { capturePayNowIntent } from '@/features/shopper/paymentMethods/model/paymentMethodsApi';
import type { PaymentMethodsResponse } from '@/features/shopper/paymentMethods/model/types';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { clearBundledPaymentsError, getOrderDetails, makeBundledPaymentRequest } from '../model/orderActions';
import { BundledPaymentError } from '../model/orderConstants';
import type { Order } from '../model/types';
import { arePaid } from '../model/paying/arePaid';
import { calculateTotalPaidAmount } from '../model/paying/paymentSelectionCalculators';
import { amountsOf, toSelectablePayments, totalOf } from './selectablePayments';

/**
 * Set afresh before each test. A test that pays for another order puts it in here, and the helpers
 * follow.
 */
let app: TestStore;
let order: Order;
let bank: string;
/**
 * The addresses of the calls that try to take money, in the order they were sent.
 */
let charges: string[];
/** Calls whose answer gets lost on its way back, and calls that never arrive. */
let losesAnswerOf: RegExp | undefined;
let loses: RegExp | undefined;
let interceptors: [number, number];

/**
 * An error with a request but no response is what axios gives when the line breaks, so the app
 * can't tell from it whether the call arrived.
 */
const lose = (config: InternalAxiosRequestConfig) => {
  throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
};

// The interceptors are in place before the sign-in, but let everything through as long as both
// patterns are undefined.
beforeEach(async () => {
  app = await startTestStore();
  charges = [];
  losesAnswerOf = loses = undefined;
  interceptors = [
    httpClient.interceptors.request.use((config) => {
      // Noted before the call may get lost, so attempts that don't arrive count too. The end of
      // the address matters for the second pattern: "/payment" is meant, and "/payment-methods"
      // isn't.
      if (/charge|\/payment$/.test(config.url!)) charges.push(config.url!);
      return loses?.test(config.url!) ? lose(config) : config;
    }),
    httpClient.interceptors.response.use((response) =>
      losesAnswerOf?.test(response.config.url!) ? lose(response.config) : response,
    ),
  ];
  await app.signIn(phones.ava);
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  // Has to be unpaid, because the tests need instalments that can still be paid.
  order = data.orders.find((one) => one.merchant_name === 'Northfold Outfitters' && !one.is_paid)!;
  const methods = await get<PaymentMethodsResponse>('/v3/users/payment-methods');
  bank = methods.data.available_accounts_for_scheduled_payment.find(
    (one) => one.account_short_id === '6789',
  )!.token;
});
// The client is shared by the tests. An interceptor left behind would note each later charge a
// second time, and the tests that expect exactly one would fail.
afterEach(() => {
  httpClient.interceptors.request.eject(interceptors[0]);
  httpClient.interceptors.response.eject(interceptors[1]);
  return app.stop();
});

const state = () => app.store.getState().paymentMethodManagement;
/**
 * Judged by the order as it was loaded. What a test has paid since then is still in this list.
 */
const payable = () => order.payment_details.filter((payment) => payment.can_be_paid_off_early);

/**
 * Waits for an intent or an error, whichever comes. After an error the result can be null in spite
 * of its type, so tests that expect a refusal look at the state instead.
 */
async function makeIntent(payments = payable().slice(0, 1)) {
  const uuids = payments.map((payment) => payment.payment_uuid);
  app.store.dispatch(actions.createPayNowIntentRequest(uuids, order.order_uuid));
  await waitForState(app, () => !!state().payNowIntentData || !!state().payNowIntentError);
  return state().payNowIntentData!;
}
/**
 * Charges the amount and its fees to the bank account, such as 5000 + 300 = 5300 cents. It returns
 * before the answer is there, which lets a test change the line or leave the page in between.
 */
function charge() {
  const { uuid, summary } = state().payNowIntentData!;
  const amount_in_cents = summary.amount_in_cents + summary.fee_amount_in_cents;
  const payment_methods = [{ payment_method_token: bank, amount_in_cents }];
  app.store.dispatch(actions.capturePayNowIntentRequest(uuid, { payment_methods }));
}
/**
 * Ends with success and failure alike; which of them it was has to be read from the state.
 */
const end = () => waitForState(app, () => !state().isCapturingPayNowIntent);
/**
 * What the back end has received since the order was loaded: 2500 then and 5000 now gives 2500.
 * Reloading the order into the shared variable after a charge would turn this into 0.
 */
const paidNow = async () => {
  const { data } = await get<Order>(`/v2/users/me/orders/${order.order_uuid}`);
  return data.paid_amount_in_cents - order.paid_amount_in_cents;
};

test('a charge whose answer is lost counts as paid once the order says so', async () => {
  const { summary } = await makeIntent();
  // Only the answer to the charge is lost. The order can still be asked, and that settles the
  // matter.
  losesAnswerOf = /charge/;
  charge();
  await end();
  expect(state().payNowPaymentStatus).toBe(actions.ALREADY_PAID);
  expect(state().payNowCaptureError).toBeNull();
  // The charge itself wasn't sent again to find out.
  expect(charges).toHaveLength(1);
  expect(await paidNow()).toBe(summary.amount_in_cents);
});

// The test asks for the details once, before it pays, and then waits for the paid date of the
// second instalment to appear in them.
test('behind the receipt the order loads what was paid', async () => {
  app.store.dispatch(getOrderDetails(order.order_uuid));
  await makeIntent();
  charge();
  await waitForState(
    app,
    ({ orderManagement: { orderDetails } }) => !!orderDetails.payment_details[1]?.paid_date,
  );
  expect(state().payNowPaymentStatus).toBe('success');
});

test('a payment on time gives back what can be spent, which the shop names', async () => {
  const power = () => selectVorplaUp(app.store.getState())?.credit_limit?.available_credit_limit_in_cents;
  app.store.dispatch(getVorplaUpStatusRequest());
  await waitForState(app, () => power() !== undefined);
  const before = power()!;
  const { summary } = await makeIntent();
  charge();
  // This wait is the check: the limit has to grow by exactly the amount without fees, or the test
  // runs out of time.
  await waitForState(app, () => power() === before + summary.amount_in_cents);
});

test('after a lost charge only the same intent is charged again', async () => {
  const first = await makeIntent();
  // Neither the charge nor the question about the order arrives, so the outcome stays open.
  loses = /charge|orders/;
  charge();
  await end();
  expect(state().payNowCaptureError?.code).toBe(actions.UNCONFIRMED);

  app.store.dispatch(actions.clearPayNow());
  await makeIntent();
  expect(state().payNowIntentData).toBeNull(); // The order can't be asked: nothing is offered.

  loses = undefined;
  // With the line back the first intent is offered again, not a new one. Charging the same intent
  // is what keeps a repeated attempt from taking the money twice.
  expect((await makeIntent()).uuid).toBe(first.uuid);
  charge();
  await end();
  expect(state().payNowPaymentStatus).toBe('success');
  expect(await paidNow()).toBe(first.summary.amount_in_cents);
});

test('what was paid without an answer is not offered again', async () => {
  const { summary } = await makeIntent();
  // The money is taken here, but both the answer and the look at the order are lost.
  losesAnswerOf = /charge|orders/;
  charge();
  await end();
  expect(state().payNowCaptureError?.code).toBe(actions.UNCONFIRMED);
  // The shopper presses again at once. A conflict may be about other instalments, and the order still can't be asked.
  charge();
  // Set while the second charge is under way. The pattern is read when an answer comes in, so this
  // charge gets its answer, and only the order stays out of reach.
  losesAnswerOf = /orders/;
  await end();
  expect(state().payNowPaymentStatus).toBeNull();
  expect(state().payNowCaptureError?.code).toBe(actions.UNCONFIRMED);

  losesAnswerOf = undefined;
  await makeIntent();
  // Now that the line works, the back end refuses a new intent with a conflict, since the
  // instalment is paid.
  expect(state().payNowIntentError?.status).toBe(409);
  expect(await paidNow()).toBe(summary.amount_in_cents);
});

test('an open intent is not used for other instalments than its own', async () => {
  const [first, second] = payable();
  const open = await makeIntent([first]);
  // The order can be asked here and doesn't show the payment. The outcome is still unconfirmed,
  // because a charge without an answer might yet be carried out.
  loses = /charge/;
  charge();
  await end();
  expect(state().payNowCaptureError?.code).toBe(actions.UNCONFIRMED);

  app.store.dispatch(actions.clearPayNow());
  const both = await makeIntent([first, second]);
  expect(both.uuid).not.toBe(open.uuid);
  // The new intent covers both instalments. Using the open one would have charged only the first.
  expect(both.summary.amount_in_cents).toBe(first.payment_amount_in_cents + second.payment_amount_in_cents);
});

test('an instalment that is still being processed counts as paid', async () => {
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  const { order_uuid, payment_details } = data.orders.find(
    (one) => one.merchant_name === 'Pixel & Pine' && one.payment_details[1]?.payment_status === 'Processing',
  )!;
  // Relies on the order of the instalments in the test data: paid, processing, scheduled.
  const [paid, processing, scheduled] = payment_details.map((payment) => payment.payment_uuid);
  expect(await arePaid(order_uuid, [paid, processing])).toBe(true);
  // One instalment that isn't paid is enough for the whole group not to count as paid.
  expect(await arePaid(order_uuid, [processing, scheduled])).toBe(false);
});

/** A gateway can answer 500 before the back end has heard of a payment, or after it has made it. */
const serverErrors = [
  ['before', loseRequests, false],
  ['after', loseAnswers, true],
] as const;

// The third value of each row tells whether money was taken. If it was, the order proves it and
// the payment counts as already paid; if not, the result is unconfirmed and not a failure.
test.each(serverErrors)(
  'a 500 %s a charge never says that nothing was taken',
  async (_when, lose500, isPaid) => {
    await makeIntent();
    // Breaks the matching calls with a 500 and returns the function that repairs the line.
    const mend = lose500(/charge/, 500);
    charge();
    await end();
    mend();
    expect(state().payNowPaymentStatus).toBe(isPaid ? actions.ALREADY_PAID : null);
    expect(state().payNowCaptureError?.code).toBe(isPaid ? undefined : actions.UNCONFIRMED);
    expect((await paidNow()) > 0).toBe(isPaid);
  },
);

test('the outcome of a payment is not shown for the next one', async () => {
  const [first, second] = payable();
  await makeIntent([first]);
  charge();
  // The shopper leaves before the answer, and opens another payment.
  app.store.dispatch(actions.clearPayNow());
  // The second intent is made while the first charge may still be running, so a late answer could
  // spoil the state of the new page.
  const next = await makeIntent([second]);
  await end();
  // The first payment did go through. Only its outcome is kept away from the second one.
  expect(await paidNow()).toBe(first.payment_amount_in_cents);
  expect(state().payNowPaymentStatus).toBeNull();
  expect(state().payNowIntentData?.uuid).toBe(next.uuid);
});

test('instalments that were paid elsewhere are not reported as a failed payment', async () => {
  await makeIntent();
  const elsewhere = state().payNowIntentData!;
  // Without the clearing, the wait in makeIntent() could end on the intent that is already there.
  // The next line shows that two separate ones are open for the same instalment.
  app.store.dispatch(actions.clearPayNow());
  await makeIntent();
  const here = state().payNowIntentData!;
  expect(here.uuid).not.toBe(elsewhere.uuid);
  // Goes straight to the API and past the store, as a payment from another device would.
  await capturePayNowIntent(elsewhere.uuid, {
    payment_methods: [{ payment_method_token: bank, amount_in_cents: elsewhere.summary.amount_in_cents }],
  });
  charge();
  await end();
  expect(state().payNowPaymentStatus).toBe(actions.ALREADY_PAID);
});

test('paying what was late ends the warning about it', async () => {
  const profile = () => app.store.getState().profileManagement.profile;
  app.store.dispatch(getProfile());
  // The warning has to be there first, or its absence at the end would prove nothing.
  await waitForState(app, () => profile()?.has_active_late_payments === true);
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  order = data.orders.find((one) => one.has_late_unpaid_payment)!;
  await makeIntent();
  charge();
  await waitForState(app, () => !profile()?.has_active_late_payments);
  // The wait above would also end if the profile were gone; this asks for a real false.
  expect(profile()?.has_active_late_payments).toBe(false);
});

test('the amount on the button is the amount that is charged, with every kind of fee', async () => {
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  const methods = (await get<PaymentMethodsResponse>('/v3/users/payment-methods')).data;
  const [card] = methods.cards;
  let waived = 0;
  for (const one of data.orders.filter((each) => each.should_display_pay_early)) {
    // One flag for each instalment, in the same order as the rows, so the button is worked out for
    // exactly what payable() puts into the intent.
    const selected = one.payment_details.map((payment) => payment.can_be_paid_off_early);
    order = one;
    const { summary } = await makeIntent(payable());
    const rows = toSelectablePayments(one, card);
    const button = totalOf(amountsOf(rows, selected), selected);
    expect(button).toBe(calculateTotalPaidAmount(summary, true));
    waived += rows.reduce((sum, row) => sum + row.waivableFeeAmountInCents!, 0);
  }
  // Makes sure that the orders included a fee that can be waived. Without one, the comparison
  // above would pass without having tried that kind.
  expect(waived).toBeGreaterThan(0);
});

describe('several instalments in one payment', () => {
  const orders = () => app.store.getState().orderManagement;
  const pay = (payments = payable()) =>
    app.store.dispatch(
      makeBundledPaymentRequest({
        order_id: order.order_uuid,
        user_id: 'me',
        installment_uuids: payments.map((payment) => payment.payment_uuid),
        payment_method_token: bank,
      }),
    );
  // Like end(), but for the flag of bundled payments. It says nothing about how they ended.
  const over = () => waitForState(app, () => !orders().isProcessingBundledPayment);

  test('a lost answer is looked up in the order, and nothing is paid twice', async () => {
    losesAnswerOf = /\/payment$/;
    pay();
    // A second press while the first payment is under way must not send another request.
    pay();
    await over();
    expect(charges).toHaveLength(1);
    expect(orders().bundledPaymentMakePaymentError).toBe(BundledPaymentError.AlreadyPaid);
  });

  // The same two cases as for a single charge, with the errors of bundled payments.
  test.each(serverErrors)('a 500 %s it never says that nothing was taken', async (_when, lose500, isPaid) => {
    const mend = lose500(/\/payment$/, 500);
    pay();
    await over();
    mend();
    expect(orders().bundledPaymentMakePaymentError).toBe(
      isPaid ? BundledPaymentError.AlreadyPaid : BundledPaymentError.Unconfirmed,
    );
    expect((await paidNow()) > 0).toBe(isPaid);
  });

  test('a payment of which a part was made elsewhere has changed, and takes nothing', async () => {
    const [first] = payable();
    pay([first]);
    await over();
    // The order wasn't loaded again, so this still includes the instalment that has just been
    // paid. The whole payment is turned down, and the others aren't paid either.
    pay();
    await over();
    expect(orders().bundledPaymentMakePaymentError).toBe(BundledPaymentError.Changed);
    expect(await paidNow()).toBe(first.payment_amount_in_cents);
  });

  test('one that ends while another order is open leaves that order on the screen', async () => {
    const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders');
    const other = data.orders.find((one) => one.order_uuid !== order.order_uuid)!;
    pay();
    app.store.dispatch(actions.clearPayNow());
    // The other order opens while the payment is still running. When that ends, its own order must
    // not replace the one on the screen.
    app.store.dispatch(getOrderDetails(other.order_uuid));
    await over();
    await waitForState(app, () => !orders().isLoadingOrderDetails);
    expect(orders().orderDetails.order_uuid).toBe(other.order_uuid);
    // What was paid still has to show up elsewhere, so the state asks for a refresh.
    expect(orders().forceRefresh).toBe(true);
  });

  test('nobody is told that a lost payment has failed', async () => {
    loses = /\/payment$/;
    pay();
    await over();
    expect(orders().bundledPaymentMakePaymentError).toBe(BundledPaymentError.Unconfirmed);
    // The error is cleared and the same instalments are paid again. As the first request didn't
    // arrive, this one succeeds.
    app.store.dispatch(clearBundledPaymentsError());
    loses = undefined;
    pay();
    await over();
    expect(orders().isBundledPaymentSuccess).toBe(true);
  });
});
