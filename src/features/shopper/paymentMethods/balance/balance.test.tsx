/*
 * Tests loading the balance and paging through its movements, mainly for what happens when the
 * connection breaks at a bad moment. The earlier tests dispatch the actions directly and compare
 * the store with the balance the API reports; the last two go through the screen. The store, the
 * list of repairs and the card are set up anew before each test. The balance starts at 4820 cents,
 * so one load of 2500 makes 7320.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { AlertHelper } from '@/core/utils/alertHelper';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import * as actions from '../model/paymentMethodActions';
import * as api from '../model/paymentMethodsApi';
import { AddVorplaBalanceScreen } from './AddVorplaBalanceScreen';

let app: TestStore;
/**
 * Undoes whatever a test broke or intercepted. Some tests call mend themselves and it runs again
 * afterwards, so each entry has to bear being called twice.
 */
let mends: (() => void)[];
let card: string;
/**
 * Matches the confirmation alone, so preparing a load and reading the balance still work while it
 * is broken.
 */
const CONFIRM = /load\/confirm/;
/**
 * What the app believes, whereas balance below asks the API. Comparing the two shows whether a
 * reported outcome matches the money.
 */
const held = () => app.store.getState().paymentMethodManagement;
const balance = async () => (await api.getVorplaBalance()).available_balance_in_cents;

beforeEach(async () => {
  mends = [];
  app = await startTestStore();
  await app.signIn(phones.ava);
  // Asked for after signing in, since the methods belong to the signed-in shopper.
  card = (await api.getPaymentMethods()).default_down_payment_method!.token;
});
const mend = () => mends.forEach((one) => one());
afterEach(() => {
  mend();
  return app.stop();
});

/**
 * Prepares a load and answers the uuid of its intent, which confirm needs.
 */
async function startLoad(cents: number) {
  app.store.dispatch(actions.createVorplaBalanceLoadIntentRequest(cents));
  await waitForState(app, () => !!held().vorplaBalanceLoadIntentData);
  return held().vorplaBalanceLoadIntentData!.uuid;
}
/** Presses twice. Answers how it ended. */
async function confirm(uuid: string) {
  const request = actions.confirmVorplaBalanceLoadIntentRequest({
    balance_load_intent_uuid: uuid,
    payment_method_token: card,
    fee_amount_in_cents: 0,
  });
  // The same request goes out twice, like a double tap. The balances expected in the tests count
  // the amount once.
  app.store.dispatch(request);
  app.store.dispatch(request);
  await waitForState(app, () => held().vorplaBalanceLoadStatus !== 'sending');
  return held().vorplaBalanceLoadStatus;
}

// With a lost answer the money has been moved, so 4820 + 2500 = 7320 and the load must end as
// 'loaded'. With a lost request the balance stays at 4820, and the status tells silence
// ('unconfirmed') from a plain no ('refused').
test.each([
  ['its answer is lost', () => loseAnswers(CONFIRM), 'loaded', 7320, /^\$25\.00 .* has been added/],
  ['a gateway answers in its place', () => loseAnswers(CONFIRM, 502), 'loaded', 7320, /has been added/],
  ['it never arrives', () => loseRequests(CONFIRM), 'unconfirmed', 4820, /couldn’t confirm/],
  ['it is refused', () => loseRequests(CONFIRM, 400), 'refused', 4820, /^Nothing was charged/],
])('a load of which %s, while its page is gone', async (_case, breakLine, status, cents, told) => {
  // No screen is rendered here, so the outcome has to reach the shopper as an alert, and exactly
  // one is expected in spite of the double tap.
  const alerts: string[] = [];
  mends.push(AlertHelper.setHost(({ message }) => alerts.push(message)));
  mends.push(breakLine());
  expect(await confirm(await startLoad(2500))).toBe(status);
  expect(await balance()).toBe(cents);
  expect(alerts).toEqual([expect.stringMatching(told)]);
});

test('an earlier load of the same amount isn’t taken for a lost one', async () => {
  // This load succeeds and leaves a movement of 2500. The next one is lost, and finding that
  // earlier movement must not pass for proof that it arrived.
  await confirm(await startLoad(2500));
  mends.push(loseRequests(CONFIRM));
  expect(await confirm(await startLoad(2500))).toBe('unconfirmed');
});

test('a load that arrived late isn’t charged again when the shopper starts over', async () => {
  const uuid = await startLoad(2500);
  mends.push(loseRequests(CONFIRM));
  await confirm(uuid);
  mend();
  // Confirms the same intent directly at the API, as if the lost request had got through late. The
  // money is there now, while the app still holds the load as unconfirmed.
  await api.confirmVorplaBalanceLoadIntent(uuid, card, 0);

  // Starting over with the same amount reports the late load as done and leaves the balance at
  // 7320. The load after that is a new one and is charged: 7320 + 2500 = 9820.
  expect(await confirm(await startLoad(2500))).toBe('loaded');
  expect(await balance()).toBe(7320);
  expect(await confirm(await startLoad(2500))).toBe('loaded');
  expect(await balance()).toBe(9820);
});

test('an older intent is never charged', async () => {
  // The second intent takes the place of the first, so confirming the one of 5000 is refused and
  // nothing is added to the balance.
  const older = await startLoad(5000);
  await startLoad(2500);
  expect(await confirm(older)).toBe('refused');
  expect(await balance()).toBe(4820);
});

test('movements come page by page, and the first page starts the list anew', async () => {
  // Answers how many movements are held after the page has come, and which page follows.
  const load = async (page: number) => {
    app.store.dispatch(actions.getVorplaBalanceTransactionsRequest(page));
    await waitForState(app, () => held().vorplaBalancePaging.status === 'success');
    return [held().vorplaBalanceTransactions?.updates?.length, held().vorplaBalancePaging.nextPage];
  };
  // The calls are awaited one after another, in order. The pages bring 10, 10 and 3 movements,
  // which add up to 23 with no page after them; asking for page 0 again cuts the list back to 10.
  expect([await load(0), await load(1), await load(2), await load(0)]).toEqual([
    [10, 1],
    [20, 2],
    [23, null],
    [10, 1],
  ]);
});

test('without an amount, or without an intent for it, there is nothing to confirm', async () => {
  const soon = { timeout: 10_000 };
  // Leaves an intent of 5000 in the store. As later starts are lost, it is the only one at hand
  // when the shopper asks for $25.00, and it must not be offered for that.
  await startLoad(5000);
  mends.push(loseRequests(/load\/start/));
  renderWithWrappers(<AddVorplaBalanceScreen />, app);
  await screen.findByText(/6789/, {}, soon);
  fireEvent.press(screen.getByText('Continue'));
  expect(screen.getByText(/^Enter at least/)).toBeTruthy();

  fireEvent.press(screen.getByText('$25.00'));
  fireEvent.press(screen.getByText('Continue'));
  await screen.findByText(/^We couldn’t prepare your payment/, {}, soon);
  expect(screen.queryByTestId('confirm-load')).toBeNull();
  // With the line repaired, trying again creates the intent for 2500, and the button to pay
  // appears.
  mend();
  fireEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(screen.getByText('Pay $25.00')).toBeTruthy(), soon);
}, 30_000);

test('a shopper whose SSN isn’t verified confirms nothing before it is', async () => {
  const soon = { timeout: 10_000 };
  // Rewrites the profile answers so that the SSN counts as not collected, and passes other answers
  // on unchanged. The client is shared between tests, which is why the interceptor is removed
  // through mends.
  const id = httpClient.interceptors.response.use((answer) =>
    answer.config.url?.includes('shopper/profile')
      ? { ...answer, data: { ...answer.data, ssn_collection_status: 'not_collected' } }
      : answer,
  );
  mends.push(() => httpClient.interceptors.response.eject(id));
  const { navigation } = renderWithWrappers(<AddVorplaBalanceScreen />, app, { routes: ['VerifySSN'] });
  await screen.findByText(/6789/, {}, soon);
  await screen.findByText(/verify your Social Security number/, {}, soon);
  fireEvent.press(screen.getByText('$25.00'));
  fireEvent.press(screen.getByText('Continue'));
  fireEvent.press(await screen.findByTestId('continue-with-method', {}, soon));
  await waitFor(
    () =>
      expect(navigation.getCurrentRoute()).toMatchObject({ name: 'VerifySSN', params: { isRequired: true } }),
    soon,
  );
  // The SSN page comes before the intent, so nothing has been prepared yet.
  expect(held().vorplaBalanceLoadIntentData).toBeNull();

  // Plays the part of the SSN page, which reports success through its route parameter and then
  // closes. Going back matters too, as the confirmation is shown only while the loading screen has
  // focus.
  act(() => {
    (navigation.getCurrentRoute()!.params as { onSuccess: () => void }).onSuccess();
    navigation.goBack();
  });
  expect(await screen.findByText('Pay $25.00', {}, soon)).toBeTruthy();
}, 30_000);
