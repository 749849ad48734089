/*
 * Runs the order screens against a test store, from the list to a single order, a partner's loan
 * and a one-time card. Each test signs in afresh, loads the orders to look up their uuids by
 * merchant, and waits for the list before it navigates. A request interceptor calls `onCall`
 * first, so a test can delay or fail chosen requests by assigning a new function.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { get, httpClient } from '@/core/http/client';
import type { Destination, RouteName } from '@/navigation/routes/types';
import { NavigationService } from '@/navigation/routes/service';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { OrderStack } from '../OrderStack';
import type { Order } from '../model/types';

let app: TestStore;
let orders: Order[];
/** Runs before a call leaves: throw to lose it, wait to hold it back. */
let onCall: (path: string) => Promise<unknown> | void;
/**
 * Kept so that the interceptor can be removed; the HTTP client outlives a single test, and
 * leftovers would pile up on it.
 */
let interceptor: number;

beforeEach(async () => {
  app = await startTestStore();
  // Reset before signing in, so that a failure or delay set by the previous test can't hit this
  // one's first requests.
  onCall = () => {};
  // Reads `onCall` at each request, not once, so a test may swap it halfway. A throw inside it
  // rejects the request before it is sent.
  interceptor = httpClient.interceptors.request.use(async (config) => {
    await onCall(config.url ?? '');
    return config;
  });
  await app.signIn(phones.ava);
  // Needs the sign-in above, since the path is about the current user.
  orders = (await get<{ orders: Order[] }>('/v2/users/me/orders', { params: { per_page: 100 } })).data.orders;
  const { navigation } = renderWithWrappers(<OrderStack />, app);
  // `navigation.current` is filled by rendering, so this has to follow it; `open` depends on it.
  NavigationService.setTopLevelNavigator(navigation.current);
  await screen.findAllByTestId('order-row');
});
afterEach(() => {
  httpClient.interceptors.request.eject(interceptor);
  // Returned so that Jest waits for the store to stop before the next test starts one.
  return app.stop();
});

/**
 * The `!` hides a miss: a merchant name that isn't in the data gives undefined, and the test
 * breaks where it reads the order.
 */
const of = (store: string) => orders.find((order) => order.merchant_name === store)!;
/**
 * The async `act` lets the updates caused by navigating settle. The cast means that a route and
 * its params aren't checked against each other.
 */
const open = (routeName: RouteName, params: object) =>
  act(async () => NavigationService.navigate({ routeName, params } as Destination));
const openOrder = (orderUUID: string) => open('OrderDetails', { orderUUID });

test('the head of an order is there before the order is', async () => {
  let release = () => {};
  // The executor runs at once, so `release` is already the real resolver when the test calls it.
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  const { order_uuid, merchant_name } = of('Kettle Creek Home');
  // Only requests with this uuid in their path are held, so the merchant's name in the head can't
  // come from one of them.
  onCall = (path) => (path.includes(order_uuid) ? held : undefined);
  await openOrder(order_uuid);
  const head = await screen.findByTestId('order-details-header');
  expect(within(head).getByText(merchant_name)).toBeVisible();
  expect(screen.queryByTestId('order-payment')).toBeNull();

  release();
  const payments = await screen.findAllByTestId('order-payment');
  expect(payments).toHaveLength(4);
  // The third one failed, and costs its fee more.
  expect(within(payments[2]).getByText('Failed')).toBeVisible();
  // The figures hang together: $152.00 in four parts is $38.00 each, and the $5.00 fee makes this
  // one $43.00.
  expect(within(payments[2]).getByText(/\$43\.00/)).toBeVisible();
  const total = within(screen.getByTestId('order-total'));
  // getByText throws when nothing matches, so no expect is needed. $152.00 and the $5.00 give
  // $157.00.
  for (const text of ['$5.00', '$157.00']) total.getByText(text);
  const summary = within(screen.getByTestId('order-summary'));
  expect(summary.getAllByText('$152.00')).toHaveLength(2);
  // $76.00 is two parts of $38.00, half of the $152.00.
  expect(summary.getAllByText('$76.00')).toHaveLength(2);
});

test('an order that isn’t the shopper’s says so, and leads to those that are', async () => {
  // A well-formed uuid that belongs to no order, so the request itself goes through and the answer
  // is what's tested.
  await openOrder('00000000-0000-0000-0000-000000000000');
  expect(await screen.findByText('We can’t find this order')).toBeVisible();
  fireEvent.press(screen.getByText('See all your orders'));
  await waitFor(() => expect(screen.queryByText('We can’t find this order')).not.toBeOnTheScreen());
  // The button has to leave the list's status at "all" as well as close the message.
  expect(app.store.getState().orderManagement.status).toBe('all');
});

test('an order that couldn’t be loaded can be asked for again', async () => {
  const { order_uuid } = of('Bluebird Baby');
  onCall = (path) => {
    if (path.includes(order_uuid)) throw new Error('No connection');
  };
  await openOrder(order_uuid);
  expect(await screen.findByText('We couldn’t load this order')).toBeVisible();
  // Must come before the press, or the second attempt would fail like the first.
  onCall = () => {};
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findAllByTestId('order-payment')).toHaveLength(4);
});

test('a partner’s loan opens in its own form, also by a link that doesn’t know it is one', async () => {
  // Opened through the ordinary order route with nothing but a uuid, so the screen has to find out
  // by itself that this is a loan.
  await openOrder(of('Oak & Ember Furniture').order_uuid);
  fireEvent.press(await screen.findByText('Loan details'));
  expect(await screen.findByText('Account Open Date')).toBeVisible();
  expect(screen.getByText('$1,082.50')).toBeVisible();
});

test('the number of a one-time card is shown on demand, and forgotten afterwards', async () => {
  await openOrder(of('Cinder Cycles').order_uuid);
  fireEvent.press(await screen.findByText('Transaction details'));
  // Several elements may carry these words; the last one found is pressed.
  fireEvent.press((await screen.findAllByText('View card')).at(-1)!);
  expect(await screen.findByText('4000 0012 3456 5523')).toBeVisible();
  act(() => NavigationService.goBack());
  // The number must be gone from the store, not just from the screen. Waiting allows for a reset
  // that comes after the navigation.
  await waitFor(() => expect(app.store.getState().orderManagement.virtualCardDetails.pan).toBe(''));
});
