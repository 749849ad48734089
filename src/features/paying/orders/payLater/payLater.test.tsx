/*
 * Runs the order screens against a test store and its server, and plays the checkout page by
 * firing the web view's events by hand. Paying is a separate post to the server, so a test can let
 * the page's word and the real state of the order disagree. The tests then check which of the two
 * the shopper is told, whether on the result sheet or later in the snack bar. `openCheckout` has
 * to come before `tell`, which takes its default sender from the checkout in the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { get, httpClient, post } from '@/core/http/client';
import { NavigationService } from '@/navigation/routes/service';
import { answerWith, loseAnswers } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { watchPaymentTime } from '@/testing/silentPage';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { OrderStack } from '../OrderStack';
import type { Order } from '../model/types';

// Real time passes in these tests: one waits 5.5 seconds on purpose, more than Jest's default
// limit of five.
jest.setTimeout(30_000);

// A plain view that keeps its props, so `fireEvent` can reach the page's handlers. `jest.mock` is
// hoisted above the imports, hence the `requireActual` inside.
jest.mock('react-native-webview', () => {
  const { View } = jest.requireActual('react-native');
  const WebView = (props: object) => <View testID="checkout-page" {...props} />;
  return { __esModule: true, default: WebView, WebView };
});

let app: TestStore;
let orders: Order[];
const of = (store: string) => orders.find((order) => order.merchant_name === store)!;
const openOrder = (order: Order) =>
  act(async () =>
    NavigationService.navigate({ routeName: 'OrderDetails', params: { orderUUID: order.order_uuid } }),
  );

// The order counts: the orders are fetched as the signed-in shopper, and the navigator must be
// registered before `openOrder` uses it. Each test starts on an order that offers to be split.
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  orders = (await get<{ orders: Order[] }>('/v2/users/me/orders', { params: { per_page: 100 } })).data.orders;
  const { navigation } = renderWithWrappers(<OrderStack />, app);
  NavigationService.setTopLevelNavigator(navigation.current);
  await screen.findAllByTestId('order-row');
  await openOrder(of('Harvest & Hearth'));
  await screen.findByTestId('pay-later-button');
});
afterEach(() => app.stop());

/** The checkout's own address, as the page has it once the shopper is signed in there. */
const findCheckout = () =>
  decodeURIComponent(
    app.store
      .getState()
      .orderManagementSlice.splitOrderCheckoutResponse!.checkout_url.split('redirect_uri=')[1]
      .split('&isWebView')[0],
  );
/**
 * The address is read after the page has appeared, because it comes from the answer to the
 * request. The returned `uuid` lets a test pay on the server without the page knowing.
 */
async function openCheckout() {
  fireEvent.press(screen.getByTestId('pay-later-button'));
  const page = await screen.findByTestId('checkout-page');
  const url = findCheckout();
  fireEvent(page, 'navigationStateChange', { url });
  return { page, uuid: new URL(url).searchParams.get('checkout')! };
}
/**
 * The default address is worked out at each call. A test that plays another sender passes its own.
 */
const tell = (page: Parameters<typeof fireEvent>[0], data: string, url = findCheckout()) =>
  fireEvent(page, 'message', { nativeEvent: { data, url } });

test('an order that was split shows its payments', async () => {
  const { page, uuid } = await openCheckout();
  tell(page, 'checkout_purchase_in_progress');
  // While the payment runs the shopper can't close the page.
  expect(screen.queryByLabelText('Close')).toBeNull();
  await act(() => post(`/pages/checkout/${uuid}/pay`, {}));
  tell(page, 'checkout_purchase_complete');
  expect(await screen.findByText('Your $216.00 order is split into 4 payments')).toBeVisible();
  expect(await screen.findAllByTestId('order-payment')).toHaveLength(4);
  expect(screen.queryByTestId('pay-later-button')).toBeNull();
});

test.each([
  ['leaves', false, 'Your order wasn’t split'],
  ['loses the page’s word after paying', true, 'Your $216.00 order is split into 4 payments'],
])('a shopper who %s learns how the order stands', async (_, hasPaid, title) => {
  // No message is sent in either case, so the title has to come from looking the order up after
  // the page is closed.
  const { uuid } = await openCheckout();
  if (hasPaid) await act(() => post(`/pages/checkout/${uuid}/pay`, {}));
  fireEvent.press(screen.getByLabelText('Close'));
  expect(await screen.findByText(title)).toBeVisible();
});

test.each<[string, (page: Parameters<typeof fireEvent>[0]) => void]>([
  ['is called a failure', (page) => tell(page, 'checkout_process_failed')],
  ['is lost with its page', (page) => fireEvent(page, 'error', { nativeEvent: {} })],
])('a split that worked and %s is found', async (_, end) => {
  const { page, uuid } = await openCheckout();
  tell(page, 'checkout_purchase_in_progress');
  await act(() => post(`/pages/checkout/${uuid}/pay`, {}));
  end(page);
  // The two endings needn't both leave the page open, so Close is pressed only where it is found.
  const close = screen.queryByLabelText('Close');
  if (close) fireEvent.press(close);
  expect(await screen.findByText('Your $216.00 order is split into 4 payments')).toBeVisible();
});

test('a split that worked and is called a failure is told once', async () => {
  const { page, uuid } = await openCheckout();
  await act(() => post(`/pages/checkout/${uuid}/pay`, {}));
  tell(page, 'checkout_process_failed');
  await screen.findByText('Your $216.00 order is split into 4 payments');
  // The first look for a late order comes after five seconds.
  await act(() => new Promise((resolve) => setTimeout(resolve, 5500)));
  // At 5500 ms the look at 5000 ms is over, so a second telling would have reached the snack bar
  // by now.
  expect(app.store.getState().snackBarGlobalSlice.props.text).toBe('');
});

test('a split that is booked after its page gave up is told then', async () => {
  const { page, uuid } = await openCheckout();
  tell(page, 'checkout_process_failed');
  await screen.findByText('Your order wasn’t split');
  // Paid only after the failure was shown, so the split can't have been found by the lookup before
  // it.
  await act(() => post(`/pages/checkout/${uuid}/pay`, {}));
  // The whole slice is searched as text. This message speaks of smaller payments, where the sheet
  // names their number.
  await waitForState(app, ({ snackBarGlobalSlice }) =>
    JSON.stringify(snackBarGlobalSlice).includes('Your $216.00 order is split into smaller payments'),
  );
});

test('a split whose page never answers isn’t called a failure, and is told once it is there', async () => {
  const { page, uuid } = await openCheckout();
  const passTime = watchPaymentTime();
  tell(page, 'checkout_purchase_in_progress');
  // Nothing more comes from the page after this: the passing of time alone brings the title, and
  // Close with it.
  passTime();
  await screen.findByText('We couldn’t confirm your order');
  fireEvent.press(screen.getByLabelText('Close'));
  await screen.findByTestId('pay-later-button');
  await act(() => post(`/pages/checkout/${uuid}/pay`, {}));
  await waitForState(app, ({ snackBarGlobalSlice }) =>
    JSON.stringify(snackBarGlobalSlice).includes('Your $216.00 order is split into smaller payments'),
  );
  await waitFor(() => expect(screen.getAllByTestId('order-payment').length).toBe(4));
  expect(screen.queryByText('Your order wasn’t split')).toBeNull();
});

test('who tries again after a split that nobody could look up learns that it had worked', async () => {
  const { page, uuid } = await openCheckout();
  await act(() => post(`/pages/checkout/${uuid}/pay`, {}));
  // Only the reading of orders is cut off. The payment before it has gone through.
  const mend = loseAnswers(/GET .*orders/);
  tell(page, 'checkout_process_failed');
  await screen.findByText('We can’t tell yet if your order was split');
  // Mended before the second press, so that the order can be looked up again. No second payment is
  // posted, so the title must stem from the first.
  mend();
  fireEvent.press(screen.getByText('Done'));
  fireEvent.press(screen.getByTestId('pay-later-button'));
  expect(await screen.findByText('Your $216.00 order is split into 4 payments')).toBeVisible();
});

test('a split that nobody can look up is not called a failure', async () => {
  const { page, uuid } = await openCheckout();
  await act(() => post(`/pages/checkout/${uuid}/pay`, {}));
  // Throws before a request is sent, so every call through the client fails, not just those for
  // orders.
  const interceptor = httpClient.interceptors.request.use(() => {
    throw new Error('No connection');
  });
  tell(page, 'checkout_process_failed');
  // The pattern fits the failure title as well as the uncertain one. The exact check waits until
  // the interceptor is gone, so a mismatch can't leave it behind for the next test.
  const title = await screen.findByText(/your order was/i);
  httpClient.interceptors.request.eject(interceptor);
  expect(title).toHaveTextContent('We can’t tell yet if your order was split');
});

test('a checkout without an address opens no page', async () => {
  // The answer calls the order eligible but has no `checkout_url`.
  const mend = answerWith(/POST .*split-order/, { is_eligible: true, ineligible_reason: '' });
  fireEvent.press(screen.getByTestId('pay-later-button'));
  expect(await screen.findByText('Your order wasn’t split')).toBeVisible();
  expect(screen.queryByTestId('checkout-page')).toBeNull();
  mend();
});

test('another page in the same view can’t say that the order was split', async () => {
  const { page } = await openCheckout();
  // The message below still names the checkout as its sender, so it is the view's changed address
  // that makes it count for nothing.
  fireEvent(page, 'navigationStateChange', { url: 'https://elsewhere.example/' });
  tell(page, 'checkout_purchase_complete');
  expect(screen.getByTestId('checkout-page')).toBeVisible();
});

test('nor can a frame within the checkout', async () => {
  const { page } = await openCheckout();
  // Here the view is still at the checkout and only the sender differs. Close staying in place
  // shows that the message was ignored.
  tell(page, 'checkout_purchase_in_progress', 'https://ads.example');
  expect(screen.getByLabelText('Close')).toBeVisible();
  // Android names a sender by its origin alone.
  tell(page, 'checkout_purchase_in_progress', new URL(findCheckout()).origin);
  expect(screen.queryByLabelText('Close')).toBeNull();
});

test('a checkout that comes after the shopper has left opens nothing', async () => {
  // A promise runs its function at once, so `release` is the real one before anything calls it.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Holds back the answer to the split request alone. The other order must still load while it
  // waits.
  const interceptor = httpClient.interceptors.response.use(async (answer) => {
    if (answer.config.url?.endsWith('split-order')) await held;
    return answer;
  });
  fireEvent.press(screen.getByTestId('pay-later-button'));
  act(() => NavigationService.goBack());
  await openOrder(of('Northfold Outfitters'));
  release();
  await waitFor(() => expect(screen.getAllByTestId('order-payment').length).toBe(4));
  // That something doesn't appear can't be awaited, so a late page gets 300 ms to show itself.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.queryByTestId('checkout-page')).toBeNull();
  // `PayLaterView` shows its button as loading while this is "inProgress", so a status left over
  // would carry on to the next offer.
  expect(app.store.getState().orderManagementSlice.splitOrderCheckoutUrlStatus).toBe('initial');
  httpClient.interceptors.response.eject(interceptor);
});
