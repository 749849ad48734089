/*
 * Drives the order screens against a test store and checks both the Redux state and what is on the
 * screen. Tests steer the network through `onCall`, which runs before a request leaves, so that a
 * page can fail or an answer come late at a chosen moment. Expected lists are mostly asked of the
 * server with `ask`, not written out here. Since `onCall` is shared by the whole module, it is
 * reset before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { get, httpClient } from '@/core/http/client';
import { i18n } from '@/core/i18n/i18n';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import type { RootState } from '@/core/store/rootReducer';
import { getRemoteConfigSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import * as actions from '../model/orderActions';
import { OrderStack } from '../OrderStack';
import { UPCOMING_PAYMENTS_PER_PAGE } from '../model/orderConstants';
import { selectOrderRows } from '../model/orderSelectors';
import type { Order, PaymentDetail } from '../model/types';

let app: TestStore;
/** Runs before a call leaves: throw to lose it, wait to hold it back. */
let onCall: (path: string, params?: Record<string, unknown>) => Promise<unknown> | void;
let interceptor: number;

beforeEach(async () => {
  app = await startTestStore();
  onCall = () => {};
  // `onCall` is looked up at each request, so a test can swap it midway without registering
  // anything again.
  interceptor = httpClient.interceptors.request.use(async (config) => {
    await onCall(config.url ?? '', config.params);
    return config;
  });
});
afterEach(() => {
  // The client is shared by the tests of this module, so an interceptor left behind would run
  // again in the next one.
  httpClient.interceptors.request.eject(interceptor);
  return app.stop();
});

async function openAs(phone: string) {
  await app.signIn(phone);
  renderWithWrappers(<OrderStack />, app);
}

const until = (isReached: (state: RootState) => boolean) =>
  waitFor(() => expect(isReached(app.store.getState())).toBe(true));
/**
 * State lies in two slices: `orderManagement` has the orders and the chosen filter,
 * `orderManagementSlice` the upcoming payments and the totals.
 */
const list = () => app.store.getState().orderManagement;
const listed = () => selectOrderRows(app.store.getState()).map((order) => order.order_uuid);
/** Asks the server itself. The app goes on meanwhile. */
async function ask<T>(path: string, params?: object): Promise<T> {
  // The value is assigned inside the callback, which TypeScript can't follow, hence the `!`. If
  // the request fails, `act` rejects and nothing is returned.
  let answer!: T;
  await act(async () => {
    answer = (await get<T>(path, { params })).data;
  });
  return answer;
}
/**
 * A page of 100 stands for the whole list, which holds only while a test shopper has no more
 * orders than that.
 */
const ordersOnServer = async (status: string) =>
  (await ask<{ orders: Order[] }>('/v2/users/me/orders', { status, per_page: 100 })).orders;
const uuidsOf = (orders: Order[]) => orders.map((order) => order.order_uuid);
const scrollDown = () => fireEvent(screen.getByTestId('orders-list'), 'endReached');
const pull = () => fireEvent(screen.getByTestId('orders-list'), 'refresh');
const choose = (filter: string) => fireEvent.press(screen.getByTestId(`orders-filter-${filter}`));
/**
 * Both flags count, as a list whose first load is still to come may not be loading yet.
 */
const settled = () =>
  waitFor(() => expect(list()).toMatchObject({ isLoadingOrders: false, firstLoadingDone: true }));

/** Upcoming payments don't come until `release`. Each call for them is in `asked`. */
function holdPayments() {
  // A promise runs its executor at once, so `release` is already the real resolver when it is
  // returned. All held calls share this one promise and go on together.
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  const asked: string[] = [];
  // This replaces whatever `onCall` was set before. The path of a further page matches as well, so
  // `asked` counts first and later pages alike.
  onCall = (path) => {
    if (!path.includes('/upcoming-payments')) return undefined;
    asked.push(path);
    return held;
  };
  return { release, asked };
}

test('what is owed adds up, to the cent, from the payments that are listed', async () => {
  await openAs(phones.ava);
  await until(({ orderManagementSlice: s }) => !!s.orderTotals && s.upcomingPayments.length > 0);
  // Turns pages until a pass adds nothing. `before` starts at 0 and the list isn't empty, so there
  // is at least one pass; the last one finds the count unchanged.
  for (let before = 0; before !== app.store.getState().orderManagementSlice.upcomingPayments.length;) {
    before = app.store.getState().orderManagementSlice.upcomingPayments.length;
    // Twice at once, as a list does.
    scrollDown();
    scrollDown();
    await until(({ orderManagementSlice: s }) => s.isFetchingUpcomingPaymentsLoadMore !== 'inProgress');
  }
  const { upcomingPayments, orderTotals } = app.store.getState().orderManagementSlice;
  const data = await ask<PaymentDetail[]>('/v2/users/me/next-payments/100');
  // Comparing the IDs in order also catches a page that was added twice, which a check of the sum
  // alone would blame on the totals.
  expect(upcomingPayments.map((one) => one.payment_uuid)).toEqual(data.map((one) => one.payment_uuid));
  const owed = upcomingPayments.reduce(
    (sum, one) => sum + one.payment_amount_in_cents + one.total_fee_amount_in_cents,
    0,
  );
  expect(orderTotals?.total_in_cents).toBe(owed);
  expect(screen.getAllByTestId('total-amount-due-title')[0]).toHaveTextContent(i18n.toCurrency(owed / 100));
});

test('payments whose page failed come with the next try', async () => {
  await openAs(phones.ava);
  const payments = () => app.store.getState().orderManagementSlice.upcomingPayments.length;
  const page = Number(UPCOMING_PAYMENTS_PER_PAGE);
  await waitFor(() => expect(payments()).toBe(page));
  // Payments carry their page in the URL, whereas orders send it in `params`, so the tests match
  // the two differently.
  onCall = (path) => {
    if (/upcoming-payments.*&page=2/.test(path)) throw new Error('No connection');
  };
  scrollDown();
  const tryAgain = await screen.findByText('Try again');
  onCall = () => {};
  fireEvent.press(tryAgain);
  await waitFor(() => expect(payments()).toBeGreaterThan(page));
});

test('the end of a list that is loaded anew is told only once, and brings the next page all the same', async () => {
  await openAs(phones.ava);
  const payments = () => app.store.getState().orderManagementSlice.upcomingPayments.length;
  const page = Number(UPCOMING_PAYMENTS_PER_PAGE);
  await waitFor(() => expect(payments()).toBe(page));
  // Set only once the first page is in, so that it holds the reload and not the opening load.
  const { release, asked } = holdPayments();
  pull();
  scrollDown();
  // The end was reached while the reload was held. Had that asked for page 2 straight away, there
  // could be a second call here.
  await waitFor(() => expect(asked).toHaveLength(1));
  release();
  // No further scroll happens, so the second page can only come from the one that was made during
  // the reload.
  await waitFor(() => expect(payments()).toBe(2 * page));
});

test('totals that did not come are not shown as nothing owed', async () => {
  // Set before the screen opens, because the totals are asked for as it comes up.
  onCall = (path) => {
    if (path.endsWith('/order-totals')) throw new Error('No connection');
  };
  await openAs(phones.ava);
  // A failed request ends as 'done' too, so this flag alone doesn't say that there are totals.
  await until(({ orderManagementSlice: s }) => s.isFetchingOrderTotals === 'done');
  expect(screen.getAllByTestId('total-amount-due-title')[0]).toHaveTextContent('–');
});

test('a press on the note of overdue payments waits for a list that is on its way', async () => {
  // The opening load has to be held from the start, or it could be over before the note is
  // pressed.
  const { release, asked } = holdPayments();
  app.store.dispatch(getRemoteConfigSuccess({ mobile_2474_l_p_f: true }));
  await openAs(phones.ava);
  app.store.dispatch(getProfile());
  const note = await screen.findByRole('button', { name: /^Overdue payments/ });
  fireEvent.press(note);
  fireEvent.press(note);
  release();
  await until(({ orderManagementSlice: s }) => s.upcomingPayments.length > 0);
  // Neither of the two presses sent a call of its own; the load already under way served them.
  expect(asked).toHaveLength(1);
});

test('no order is skipped or doubled: not by a page that fails, nor by a refresh', async () => {
  await openAs(phones.ava);
  const all = uuidsOf(await ordersOnServer('all'));
  choose('all');
  await settled();
  expect(listed()).toEqual(all.slice(0, 10));

  onCall = (_, params) => {
    if (params?.page === 2) throw new Error('No connection');
  };
  scrollDown();
  const tryAgain = await screen.findByText('Try again');
  // After a failure, reaching the end must not ask again. `loadMore` stops at
  // `hasLoadingOrdersFailed`, and only the button gets past it.
  scrollDown();
  await settled();
  expect(listed()).toEqual(all.slice(0, 10));

  onCall = () => {};
  fireEvent.press(tryAgain);
  // Rows 11 to 20 prove that the failed page was not counted. Had it been, the retry would fetch
  // page 3 and leave a gap after row 10.
  await waitFor(() => expect(listed()).toEqual(all.slice(0, 20)));
  scrollDown();
  scrollDown();
  await waitFor(() => expect(listed()).toEqual(all));

  pull();
  await settled();
  expect(listed()).toEqual(all.slice(0, 10));
  // The refresh must have set the page back to 1 as well, or this scroll would bring a later page
  // than the second.
  scrollDown();
  await waitFor(() => expect(listed()).toEqual(all.slice(0, 20)));
});

test('a late answer never lands in another list', async () => {
  await openAs(phones.ava);
  const active = uuidsOf(await ordersOnServer('active'));
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Only the request for 'all' is held; the one for 'active' goes through and overtakes it.
  onCall = (_, params) => (params?.status === 'all' ? held : undefined);
  choose('all');
  // The filter may change only once the first request is under way, or there would be no late
  // answer to test.
  await until(({ orderManagement }) => orderManagement.isLoadingOrders);
  choose('active');
  await settled();
  release();
  // That something does not happen can't be polled for, so a fixed pause gives the late answer
  // time to arrive.
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  expect(listed()).toEqual(active.slice(0, 10));
});

test('an order that was paid off leaves the active ones, and the next page skips none', async () => {
  await openAs(phones.ava);
  choose('active');
  await settled();
  // Takes the second row, so that the order leaves from inside the first page.
  const [, { order_uuid }] = selectOrderRows(app.store.getState());
  const order = await ask<Order>(`/v2/users/me/orders/${order_uuid}`);
  const owed = order.payment_details.filter((payment) => payment.can_be_paid_off_early);
  const paid: string[] = [];
  // Returns nothing, so payments are counted but still reach the server.
  onCall = (path) => {
    if (path.endsWith('/payment')) paid.push(path);
  };
  const payment = {
    order_id: order_uuid,
    user_id: app.store.getState().profileManagement.profile!.id!,
    installment_uuids: owed.map((one) => one.payment_uuid),
    payment_method_token: owed[0].payment_method_token,
  };
  // The second press comes while the first one's money is on its way.
  act(() => {
    app.store.dispatch(actions.makeBundledPaymentRequest(payment));
    app.store.dispatch(actions.makeBundledPaymentRequest(payment));
  });
  await until(({ orderManagement }) => orderManagement.isBundledPaymentSuccess);
  expect(paid).toHaveLength(1);

  const active = uuidsOf(await ordersOnServer('active'));
  expect(active).not.toContain(order_uuid);
  // With one order gone, the later ones move up: the 11th is now the 10th. Page 2 would then start
  // at the former 12th, so the first page has to be brought up to date before the scroll.
  await waitFor(() => expect(listed()).toEqual(active.slice(0, 10)));
  scrollDown();
  await waitFor(() => expect(listed()).toEqual(active.slice(0, 20)));
});

test('a payment isn’t listed as due by an answer from before it was paid', async () => {
  await app.signIn(phones.ben);
  const { navigation } = renderWithWrappers(<OrderStack />, app);
  const payments = () => app.store.getState().orderManagementSlice.upcomingPayments;
  await waitFor(() => expect(payments()).not.toEqual([]));
  const [{ order_uuid, payment_uuid, payment_method_token }] = payments();

  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  const hold = jest.fn(() => held);
  // Holds the answer, not the request as `onCall` does. The server has replied before the payment,
  // so the held list still has it as due.
  const holder = httpClient.interceptors.response.use(async (answer) => {
    if (answer.config.url?.includes('upcoming-payments')) await hold();
    return answer;
  });
  pull();
  await waitFor(() => expect(hold).toHaveBeenCalled());
  // Later answers pass freely, while the one already waiting in `hold` stays there until
  // `release`.
  httpClient.interceptors.response.eject(holder);

  act(() => navigation.navigate('OrderDetails', { orderUUID: order_uuid }));
  await until(({ orderManagement }) => orderManagement.orderDetails.order_uuid === order_uuid);
  const installment_uuids = [payment_uuid];
  const payment = { order_id: order_uuid, user_id: 'me', installment_uuids, payment_method_token };
  act(() => void app.store.dispatch(actions.makeBundledPaymentRequest(payment)));
  await until(({ orderManagement }) => orderManagement.isBundledPaymentSuccess);
  act(() => navigation.goBack());
  release();
  await waitFor(() => expect(payments().map((one) => one.payment_uuid)).not.toContain(payment_uuid));
});

test('a warning goes once the service has nothing to warn of', async () => {
  await app.signIn(phones.ava);
  app.store.dispatch(getProfile());
  renderWithWrappers(<OrderStack />, app);
  await screen.findByText(/^You have failed/);
  const profile = await ask<object>('/v2/shopper/profile');
  // Only these marks change; the rest of the profile is sent back as it came, so nothing else can
  // make the warning go.
  const settledMarks = {
    is_delinquent: false,
    has_active_late_payments: false,
    has_active_rescheduled_payments: false,
  };
  const mend = answerWith(/GET .*shopper.profile/, { ...profile, ...settledMarks });
  // A refresh asks for the profile too while a warning is up, which is how the new marks arrive.
  pull();
  await waitFor(() => expect(screen.queryByText(/^You have failed/)).not.toBeOnTheScreen());
  mend();
});

test('a shopper without orders is told so; one without a connection can try again', async () => {
  await openAs(phones.dan);
  expect(await screen.findByText('You have no orders yet.')).toBeVisible();
  onCall = () => {
    throw new Error('No connection');
  };
  choose('upcoming-payments');
  const tryAgain = await screen.findByText('Try again');
  onCall = () => {};
  fireEvent.press(tryAgain);
  expect(await screen.findByText('You’re all caught up. No payments are coming up.')).toBeVisible();
});

test('a card’s number that arrives after its screen has gone is dropped', async () => {
  await app.signIn(phones.ava);
  const card = (await ordersOnServer('all')).find((order) => order.one_time_virtual_card_tokens)!;
  const [token] = card.one_time_virtual_card_tokens!;
  // This first round shows that a number does arrive, so the empty one at the end can't be due to
  // a request that never works.
  app.store.dispatch(actions.getVirtualCardDetails('program', token));
  await until(({ orderManagement }) => orderManagement.virtualCardDetails.pan !== '');
  app.store.dispatch(actions.getVirtualCardDetails('program', token));
  app.store.dispatch(actions.clearVirtualCardDetails());
  // Asks the same path after the app did, which gives the app's own answer time to come in before
  // the check.
  await ask(`/v3/card/user/programs/program/token/${token}`);
  expect(list().virtualCardDetails.pan).toBe('');
});
