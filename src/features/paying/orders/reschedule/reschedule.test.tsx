/*
 * Drives the reschedule screens inside the whole order stack, against a test store and with the
 * line broken at chosen moments. `open` installs two interceptors, which record each PUT in
 * `moves` and let `onCall` and `onAnswer` fail or delay a call. From an order, `choose` walks to
 * the summary and `submit` presses its button. Moves made with `moveOnServer` before `open` aren't
 * recorded, so the tests that count `moves` count what the app sent.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as dialogs from '@/platform/dialogs';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { get, httpClient, put } from '@/core/http/client';
import { queryClient } from '@/core/store/queryClient';
import type { Destination, RouteName } from '@/navigation/routes/types';
import { NavigationService } from '@/navigation/routes/service';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { OrderStack } from '../OrderStack';
import type { Order, RescheduleStatus } from '../model/types';
import { toDayKey } from './rescheduleFigures';

jest.setTimeout(30_000);

type Call = { path: string; method?: string; data?: unknown };

let app: TestStore;
let order: Order;
/** Run before a call leaves and after its answer has come: throw to lose it, wait to hold it back. */
let onCall: (call: Call) => unknown;
let onAnswer: (call: Call) => unknown;
let moves: Call[];
let interceptors: [number, number];

/**
 * Read once before each test, so these due dates stay the original ones even after a payment has
 * moved.
 */
const payments = () => order.payment_details;
const readOrder = async () => (await get<Order>(`/v2/users/me/orders/${order.order_uuid}`)).data;
/**
 * `payment` counts from 1, as the rows of the picker do: 4 means `payments()[3]`.
 */
const moveOnServer = (payment: number, new_due_date: string) =>
  put(`/v2/users/me/payments/${payments()[payment - 1].payment_uuid}/reschedule`, {
    new_due_date,
    reschedule_other_payments: false,
  });
/**
 * Counts in UTC and gives a day key: 2027-01-14T18:00:00Z with 2 gives 2027-01-16. Negative days
 * go back.
 */
const dayAfter = (date: string, days: number) => DateTimeLib.utc(date).add(days, 'days').format('YYYY-MM-DD');

beforeEach(async () => {
  app = await startTestStore();
  onCall = onAnswer = () => undefined;
  moves = [];
  await app.signIn(phones.ava);
  const { orders } = (await get<{ orders: Order[] }>('/v2/users/me/orders', { params: { per_page: 100 } }))
    .data;
  order = orders.find((one) => one.merchant_name === 'Northfold Outfitters' && !one.is_paid)!;
});
afterEach(() => {
  // The client outlives a test: left in place, these would record the moves of the next one a
  // second time.
  httpClient.interceptors.request.eject(interceptors[0]);
  httpClient.interceptors.response.eject(interceptors[1]);
  queryClient.clear(); // Else its timers outlive the tests.
  return app.stop();
});

async function open(routeName: RouteName, params: object) {
  const toCall = (config: { url?: string; method?: string; data?: unknown }) => ({
    path: config.url ?? '',
    method: config.method,
    data: config.data,
  });
  interceptors = [
    httpClient.interceptors.request.use(async (config) => {
      const call = toCall(config);
      // Recorded before `onCall` can throw, so a request that gets lost counts too.
      if (call.method === 'put') moves.push(call);
      await onCall(call);
      return config;
    }),
    httpClient.interceptors.response.use(async (answer) => {
      // The store has acted by now, so throwing here loses the answer and not the move.
      await onAnswer(toCall(answer.config));
      return answer;
    }),
  ];
  const { navigation } = renderWithWrappers(<OrderStack />, app);
  // `goTo` navigates through this service, which has to know the rendered navigator first.
  NavigationService.setTopLevelNavigator(navigation.current);
  await screen.findAllByTestId('order-row');
  await goTo(routeName, params);
}
const goTo = (routeName: RouteName, params: object) =>
  act(async () => NavigationService.navigate({ routeName, params } as Destination));

/** From the order to the summary of a move. */
async function choose(payment: number, day: string) {
  fireEvent.press(await screen.findByTestId(`reschedule-payment-${payment}-button`));
  await screen.findByTestId('reschedule-date-continue');
  // Days are found by their full label, such as "Friday, January 15, 2027".
  const label = DateTimeLib(day).format('dddd, LL');
  // When the day isn't on show, its month is pressed first.
  if (!screen.queryByLabelText(label))
    fireEvent.press(screen.getByLabelText(DateTimeLib(day).format('MMMM YYYY')));
  fireEvent.press(screen.getByLabelText(label));
  fireEvent.press(screen.getByTestId('reschedule-date-continue'));
  await screen.findByTestId('reschedule-submit');
}
const submit = () => fireEvent.press(screen.getByTestId('reschedule-submit'));

test('a fee is shown before it is agreed to, and two quick presses pay it once', async () => {
  await moveOnServer(4, dayAfter(payments()[3].due_date, 1)); // The free move is used up.
  await open('OrderDetails', { orderUUID: order.order_uuid });
  const day = dayAfter(payments()[1].due_date, 2);
  await choose(2, day);
  // The payment, the fee and their sum: 4615 + 500 = 5115 cents.
  expect(screen.getByTestId('move-amounts')).toHaveTextContent(/\$46\.15.*\$5\.00.*\$51\.15/);

  // What comes after the move is lost: it stays a success.
  onCall = ({ method }) => {
    // Only reads fail, so the move itself still gets through.
    if (method === 'get') throw new Error('No connection');
  };
  submit();
  // Nothing is awaited between the two presses, so the second comes before the first move has
  // ended.
  submit();
  expect(
    await screen.findByText(`Your payment is now due on ${DateTimeLib(day).format('ll')}`),
  ).toBeVisible();
  expect(screen.queryByRole('alert')).toBeNull();
  expect(moves).toHaveLength(1);

  // `readOrder` is a read as well and would fail with the line still down.
  onCall = () => undefined;
  const [, moved] = (await readOrder()).payment_details;
  expect(toDayKey(moved.due_date)).toBe(day);
  expect(moved.fee_amount_in_cents).toBe(500);
});

test('a refused move says so, and the next try begins afresh', async () => {
  await open('OrderDetails', { orderUUID: order.order_uuid });
  const day = dayAfter(payments()[1].due_date, 3);
  await choose(2, day);
  // Meanwhile both moves are used up elsewhere: later days aren't offered any more.
  for (const days of [1, 2]) await act(() => moveOnServer(4, dayAfter(payments()[3].due_date, days)));
  // The day was on offer when it was chosen, so the form lets it through and the refusal comes
  // from the store.
  submit();
  expect(await screen.findByText(/We couldn’t reschedule this payment/)).toBeVisible();
  expect(screen.queryByText(/Your payment is now due/)).toBeNull();

  act(() => NavigationService.goBack());
  // An earlier day can still be chosen when the moves to a later one are used up.
  await choose(2, dayAfter(payments()[1].due_date, -1));
  // Going back dropped the old summary, and its error with it; this is a new one.
  expect(screen.queryByText(/We couldn’t reschedule this payment/)).toBeNull();
  submit();
  expect(await screen.findByText(/Your payment is now due/)).toBeVisible();
});

test.each([
  ['arrived', true, /Your payment is now due/],
  ['never left', false, /We couldn’t reschedule this payment/],
])('without an answer the order tells: the move %s', async (_, hasArrived, text) => {
  await open('OrderDetails', { orderUUID: order.order_uuid });
  await choose(2, dayAfter(payments()[1].due_date, 1));
  // Reads are spared, because the look-up of the order has to tell what happened.
  const lose = ({ method }: Call) => {
    if (method === 'put') throw new Error('No connection');
  };
  // Lost on the way back, the move has been made; lost on the way out, it hasn't.
  if (hasArrived) onAnswer = lose;
  else onCall = lose;
  submit();
  expect(await screen.findByText(text)).toBeVisible();
});

test('who tries again after a move that arrived unheard is told that it has, and pays one fee', async () => {
  await moveOnServer(4, dayAfter(payments()[3].due_date, 1)); // The free move is used up.
  await open('OrderDetails', { orderUUID: order.order_uuid });
  await choose(2, dayAfter(payments()[1].due_date, 1));
  // Reads lose their answers here too, so the order can't settle the matter.
  onAnswer = () => {
    throw new Error('No connection');
  };
  submit();
  expect(await screen.findByText(/we can’t tell if your payment was rescheduled/)).toBeVisible();

  onAnswer = () => undefined;
  // A press during a move sends nothing, so the first try has to be over before the second.
  await waitFor(() => expect(screen.getByTestId('reschedule-submit')).not.toBeBusy());
  submit();
  expect(await screen.findByText(/Your payment is now due/)).toBeVisible();
  // 500 and not 1000: the second try added no fee of its own.
  expect((await readOrder()).payment_details[1].fee_amount_in_cents).toBe(500);
});

test('a link’s form sends a date that was offered for its own payment', async () => {
  const [, second, third] = payments();
  const params = { orderUUID: order.order_uuid };
  // It is due tomorrow, so its own first choice is the day after.
  await moveOnServer(2, dayAfter(new Date().toISOString(), 1));
  // Read before any form opens, as the yardstick for the date that the form sends later.
  const { data: status } = await get<RescheduleStatus>(
    `/v2/users/me/payments/${third.payment_uuid}/reschedule-status`,
  );
  await open('PaymentReschedule', { ...params, paymentUUID: second.payment_uuid });
  await screen.findByTestId('reschedule-submit');

  let release = () => {};
  // Stays pending until `release` is called, which keeps the request for the status from leaving.
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  onCall = ({ path }) => (path.endsWith('reschedule-status') ? held : undefined);
  await goTo('PaymentReschedule', { ...params, paymentUUID: third.payment_uuid });
  // The route is the same but the payment has changed: until its own dates are known there must be
  // nothing to submit, or a date of the second payment could go out for the third.
  expect(screen.queryByTestId('reschedule-submit')).toBeNull();
  release();
  await screen.findByTestId('reschedule-submit');
  submit();
  expect(await screen.findByTestId('order-details-header')).toBeVisible();
  // Matching a list fixes its length as well: one move, of the third payment, to the first day it
  // was offered.
  expect(moves).toMatchObject([
    {
      path: expect.stringContaining(third.payment_uuid),
      data: { new_due_date: status.possible_reschedule_dates[0] },
    },
  ]);
});

test('the form asks before it takes a fee', async () => {
  const ask = jest.spyOn(dialogs, 'showAlert').mockImplementation(() => {});
  // Presses a button of the latest dialog by its text; the buttons are the third argument of
  // `showAlert`.
  const answer = (text: string) =>
    act(async () => {
      const buttons = ask.mock.lastCall![2]!;
      buttons.find((button) => button.text === text)!.onPress!();
    });
  await moveOnServer(4, dayAfter(payments()[3].due_date, 1)); // The free move is used up.
  await moveOnServer(2, dayAfter(new Date().toISOString(), 1)); // Every other day is a later one.
  const { payment_uuid: paymentUUID } = payments()[1];
  await open('PaymentReschedule', { orderUUID: order.order_uuid, paymentUUID });
  await screen.findByTestId('reschedule-submit');
  submit();
  expect(ask.mock.lastCall![0]).toBe('Rescheduling this payment costs $5.00');
  await answer('Cancel');
  // Cancelling sent nothing. The two moves above were made before `open`, so they don't count.
  expect(moves).toHaveLength(0);
  submit();
  await answer('Accept');
  expect(await screen.findByTestId('order-details-header')).toBeVisible();
  expect(moves).toHaveLength(1);
  // Puts the real dialog back for the tests that follow.
  ask.mockRestore();
});

test('a payment that can’t be moved has no form', async () => {
  const { payment_uuid: paymentUUID } = payments()[0];
  await open('PaymentReschedule', { orderUUID: order.order_uuid, paymentUUID });
  expect(screen.queryByTestId('reschedule-submit')).toBeNull();
  // The shopper ends up at the list of orders instead.
  expect((await screen.findAllByTestId('order-row')).length).toBeGreaterThan(0);
});
