/*
 * Drives the paying pages through a test store, from the list of orders to the receipt. Before
 * each test a shopper signs in and one order is loaded, while an interceptor records what is
 * posted. Helpers then choose instalments and a method the way a shopper would. Depending on the
 * test, the checks compare what the page shows, how many charges were posted and what the order
 * says when it is fetched again.
 */
import {
  act,
  fireEvent,
  screen,
  waitFor,
  waitForElementToBeRemoved,
  within,
} from '@testing-library/react-native';
import { get, httpClient } from '@/core/http/client';
import { setCashPayOnboardingModalSeen } from '@/core/storage/appStorage';
import { getHomeAddress, getProfile } from '@/features/shopper/profile/model/profileActions';
import { getRemoteConfigSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { NavigationService } from '@/navigation/routes/service';
import { placements } from '@/platform/postPurchaseOffers';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { PaymentStatusTypeCode } from '../model/orderConstants';
import { OrderStack } from '../OrderStack';
import type { Order } from '../model/types';
import { OrderPaymentDetailsScreen } from './OrderPaymentDetailsScreen';

// A mock factory replaces the whole module, so the real exports are spread in first and just one
// hook is overridden.
jest.mock('@/core/flags/featureFlags', () => ({
  ...jest.requireActual('@/core/flags/featureFlags'),
  useDisableEventsForCA: () => false,
}));

jest.setTimeout(20_000);

let app: TestStore;
let order: Order;
let sent: { url: string; body: unknown }[];
let interceptor: number;

beforeEach(async () => {
  app = await startTestStore();
  sent = [];
  interceptor = httpClient.interceptors.request.use((config) => {
    if (config.method === 'post') sent.push({ url: config.url!, body: config.data });
    return config;
  });
  await app.signIn(phones.ava);
  app.store.dispatch(getProfile());
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  order = data.orders.find((one) => one.merchant_name === 'Kettle Creek Home')!;
});
afterEach(() => {
  // The interceptors write to the same variable, so one left in place would record the next test's
  // posts twice and spoil the counts of charges.
  httpClient.interceptors.request.eject(interceptor);
  return app.stop();
});

const press = (id: string) => fireEvent.press(screen.getByTestId(id));
/**
 * Asks the back end rather than the store, so that a check tells what was really paid and not what
 * the page believes.
 */
const reload = async () => (await get<Order>(`/v2/users/me/orders/${order.order_uuid}`)).data;
/**
 * The record holds other posts too, so charges are counted by a pattern on the address.
 */
const chargesOf = (path: RegExp) => sent.filter(({ url }) => path.test(url));

/** Opens the order, and goes on to pay its last two instalments. */
async function choosePayments(flags: Record<string, boolean>) {
  app.store.dispatch(getRemoteConfigSuccess(flags));
  const { navigation } = renderWithWrappers(<OrderStack />, app);
  // NavigationService acts on the navigator handed over here, so this has to come before the first
  // navigate.
  NavigationService.setTopLevelNavigator(navigation.current);
  await screen.findAllByTestId('order-row');
  await act(async () =>
    NavigationService.navigate({ routeName: 'OrderDetails', params: { orderUUID: order.order_uuid } }),
  );
  // Waiting here keeps the steps that follow from racing the loading of the payment methods.
  await waitForState(app, ({ paymentMethodManagement: methods }) => methods.paymentMethodsStatus === 'done');
  await openPayment();
}
async function openPayment() {
  fireEvent.press(await screen.findByTestId('make-a-payment'));
  fireEvent.press(await screen.findByTestId('payment-4-of-4'));
  press('continue-with-payment-button');
  await screen.findByTestId('confirm-payment');
}
async function payWith(method: string) {
  // Pages lower in the stack can stay mounted, so the same id may match more than once; the last
  // match is taken.
  fireEvent.press(screen.getAllByTestId('order-payment-method').at(-1)!);
  fireEvent.press((await screen.findAllByRole('radio', { name: new RegExp(method) })).at(-1)!);
}
/** The page has taken the method over, and its sheet has gone. */
async function confirmMethod(method: string) {
  press('continue-with-method');
  // Hidden elements are included because a sheet that is merely hidden would otherwise count as
  // gone before it is unmounted.
  await waitForElementToBeRemoved(() =>
    screen.queryByTestId('continue-with-method', { includeHiddenElements: true }),
  );
  await waitFor(() => {
    const card = screen.getAllByTestId('order-payment-method').at(-1)!;
    expect(within(card).getByText(method)).toBeVisible();
  });
}

const withIntents = { mobile_2474_l_p_f: true, shopx_2813_pn: true };

test('a card and the balance pay what the page shows, once', async () => {
  await choosePayments(withIntents);
  await payWith('Everyday Debit');
  fireEvent.press(await screen.findByTestId('use-stored-balance'));
  await confirmMethod('Everyday Debit');
  // 76.00 and a fee of 5.00; the card adds 1.50, and 48.20 come from the balance.
  expect(within(screen.getByTestId('payment-summary')).getByText('$34.30')).toBeVisible();
  expect(screen.getByTestId('confirm-payment')).toHaveTextContent('Pay $34.30 + $48.20 from balance');
  // The second press follows at once, and the count of charges below proves that it sends nothing
  // more.
  press('confirm-payment');
  press('confirm-payment');
  const receipt = await screen.findByTestId('payment-receipt');
  // The receipt shows both parts together: 34.30 + 48.20 = 82.50.
  expect(within(receipt).getByText('$82.50')).toBeVisible();
  expect(chargesOf(/charge/)).toHaveLength(1);

  const paid = await reload();
  expect(paid.is_paid).toBe(true);
  const { data: balance } = await get<{ available_balance_in_cents: number }>('/vorpla-balance/account');
  expect(balance.available_balance_in_cents).toBe(0);
  const byCard = paid.payment_details
    .slice(2)
    .map((one) => one.payment_amount_in_cents + one.fee_amount_in_cents);
  // The last two instalments, fees included, now hold the card's part alone: 7600 + 500 + 150 -
  // 4820 = 3430.
  expect(byCard.reduce((sum, cents) => sum + cents)).toBe(3430);
});

test.each([
  ['with an intent', withIntents, 'No payment method selected'],
  ['without one', {}, 'Add a payment method'],
])('an account that can’t pay yet is none, %s', async (_, flags, text) => {
  app.store.dispatch(getRemoteConfigSuccess(flags));
  const [first] = order.payment_details;
  const account = {
    ...first.account,
    account_type: { code: 2, name: 'Checking' },
    status: 'verification_pending',
  };
  // The screen is rendered by itself, so the pending account arrives as a route parameter instead
  // of being chosen on the page.
  renderWithWrappers(<OrderPaymentDetailsScreen />, app, {
    params: { payments: order.payment_details.slice(2), account },
  });
  expect(await within(await screen.findByTestId('order-payment-method')).findByText(text)).toBeVisible();
  expect(screen.queryByTestId('confirm-payment')).toBeNull();
});

test('a refused card is no success, and its refusal is gone when another method pays', async () => {
  await choosePayments(withIntents);
  await payWith('Summit Rewards');
  await confirmMethod('Summit Rewards');
  press('confirm-payment');
  fireEvent.press(await screen.findByTestId('bundled-payment-failed-return-to-orders-button'));
  await waitForElementToBeRemoved(() => screen.queryByTestId('confirm-payment'));
  // The refusal must leave the paid amount as it was when the order was loaded before the test.
  expect((await reload()).paid_amount_in_cents).toBe(order.paid_amount_in_cents);

  await openPayment();
  expect(screen.queryByText('Your payment didn’t go through')).toBeNull();
  // No method is chosen this time, so the payment succeeds only if the page no longer holds the
  // refused card.
  press('confirm-payment');
  expect(await screen.findByText('Payment complete')).toBeVisible();
  expect((await reload()).is_paid).toBe(true);
});

test('without intents one method pays the sum on the button, once', async () => {
  const showOffer = jest.spyOn(placements, 'execute');
  // There is no offer for an address that comes too late.
  app.store.dispatch(getHomeAddress());
  await choosePayments({});
  // 76.00 and the fee of 5.00, with nothing added for a card.
  expect(within(screen.getByTestId('payment-summary')).getByText('$81.00')).toBeVisible();
  expect(screen.getByTestId('confirm-payment')).toHaveTextContent('Pay $81.00');
  press('confirm-payment');
  press('confirm-payment');
  expect(within(await screen.findByTestId('payment-receipt')).getByText('$81.00')).toBeVisible();
  // Without intents the charge goes to an address that ends in "/payment", hence another pattern
  // than in the first test.
  expect(chargesOf(/\/payment$/)).toHaveLength(1);
  expect((await reload()).is_paid).toBe(true);

  await waitFor(() => expect(showOffer).toHaveBeenCalledWith('RoktPaymentExperience', expect.anything()));
  expect(showOffer).toHaveBeenCalledTimes(1);
  expect(app.store.getState().orderManagementSlice.showRoktAd).toBe(false);
});

test('nothing of an order in collections can be rescheduled', async () => {
  httpClient.interceptors.response.use((answer) => {
    if (answer.config.url?.endsWith(`/orders/${order.order_uuid}`))
      Object.assign((answer.data as Order).payment_details[2], {
        payment_status_code: PaymentStatusTypeCode.SentToCollections,
        is_sent_to_collections: true,
      });
    return answer;
  });
  await choosePayments({});
  act(() => NavigationService.goBack());
  fireEvent.press(await screen.findByTestId('make-a-payment'));
  await screen.findByTestId('payment-4-of-4');
  const buttons = screen.getAllByRole('button', { name: 'Reschedule', includeHiddenElements: true });
  // The loop below would pass on an empty list, so the number of buttons is checked first.
  expect(buttons.length).toBeGreaterThanOrEqual(2);
  // Just one instalment was marked as sent to collections, yet every button has to be disabled.
  for (const button of buttons) expect(button).toBeDisabled();
});

test('cash is paid when the till says so', async () => {
  await setCashPayOnboardingModalSeen('yes');
  await choosePayments(withIntents);
  await payWith('Cash at a store');
  await confirmMethod('Cash at a store');
  fireEvent.press(await screen.findByTestId('generate-barcode'));
  await screen.findByTestId('cash-barcode');
  // Showing the barcode is not yet a payment: there must be neither a success nor a button to
  // confirm.
  expect(screen.queryByText('Payment complete')).toBeNull();
  expect(screen.queryByTestId('confirm-payment')).toBeNull();

  // The real function is kept because the mock calls it; calling Date.now inside the mock would
  // recurse without end.
  const now = Date.now;
  // The clock jumps 21 seconds ahead and keeps running, which spares the test a real wait.
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 21_000);
  expect(await screen.findByText('Payment complete')).toBeVisible();
  clock.mockRestore();
  const { payment_details: payments } = await reload();
  expect(payments.at(-1)!.retailer_name).toBeTruthy();
  // The order was paid without the app posting a charge of its own.
  expect(chargesOf(/charge/)).toHaveLength(0);
});
