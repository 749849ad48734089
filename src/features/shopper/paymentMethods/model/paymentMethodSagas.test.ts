/*
 * Drives the payment-method sagas through a test store: a test signs in, dispatches request
 * actions, waits for them to settle, and compares state, alerts, callbacks and the requests that
 * went out. The hooks give every test a new `app` and empty `alerts` and `calls`, so counts start
 * at zero. Sagas finish asynchronously, so most expectations follow a wait; those straight after a
 * dispatch check what the reducer does within that dispatch.
 */
import { waitFor } from '@testing-library/react-native';
import { showAlert } from '@/platform/dialogs';
import { AlertHelper, type AlertContent } from '@/core/utils/alertHelper';
import { get, httpClient } from '@/core/http/client';
import { shopperLeft } from '@/core/store/shopperLeft';
import type { Order } from '@/features/paying/orders/model/types';
import { loseAnswers } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import * as actions from './paymentMethodActions';
import type { PaymentMethodAccount } from './types';

// Only `showAlert` becomes a mock and the rest of the module stays real, so a test can read the
// question that was asked and press its buttons itself.
jest.mock('@/platform/dialogs', () => ({
  ...jest.requireActual('@/platform/dialogs'),
  showAlert: jest.fn(),
}));

let app: TestStore;
let alerts: AlertContent[];
let removeHost: () => void;
/** Method and path of each request, in order. */
let calls: string[];
/**
 * Handle of the request interceptor, kept because `eject` needs it to take off that same
 * interceptor.
 */
let watchCalls: number;

const methods = () => app.store.getState().paymentMethodManagement;
/**
 * Reads the state at the moment of the call. Despite the `!`, the result is undefined once the
 * method has gone, and the removal test relies on this with `!ending('9021')`.
 */
const ending = (digits: string): PaymentMethodAccount =>
  [...methods().cards, ...methods().bank_accounts, ...methods().prepaid_cards].find(
    (one) => one.account_short_id === digits,
  )!;
/**
 * Matches any part of "METHOD url", so a caller can pass a method with its path or just a tail
 * such as '/account/pad'.
 */
const callsTo = (path: string) => calls.filter((one) => one.includes(path));
/**
 * `waitFor` polls again whenever its callback throws, so a check that fails on a value not there
 * yet, such as `lastCall[0]` before the first call, simply counts as not reached. The check runs
 * many times and must not change anything.
 */
const until = (isReached: () => boolean) => waitFor(() => expect(isReached()).toBe(true), { timeout: 4000 });

/**
 * Waits for 'done' because `ending` finds nothing until the methods are in the state.
 */
async function startAs(phone: string) {
  await app.signIn(phone);
  app.store.dispatch(actions.getPaymentMethodsRequest());
  await waitForState(app, (state) => state.paymentMethodManagement.paymentMethodsStatus === 'done');
}

beforeEach(async () => {
  app = await startTestStore();
  alerts = [];
  calls = [];
  removeHost = AlertHelper.setHost((alert) => alerts.push(alert));
  // Notes a request as it leaves, whatever becomes of its answer. The config has to be returned,
  // or the request would have nothing to be sent with.
  watchCalls = httpClient.interceptors.request.use((config) => {
    calls.push(`${config.method?.toUpperCase()} ${config.url}`);
    return config;
  });
});

// The HTTP client and the alert host outlive a single test. An interceptor left behind would push
// into the next test's `calls` as well, and one request would count as two.
afterEach(async () => {
  httpClient.interceptors.request.eject(watchCalls);
  removeHost();
  app.store.dispatch(shopperLeft());
  await app.stop();
});

test('two quick presses change the default once, and the last choice wins', async () => {
  await startAs(phones.ava);
  const [cobalt, debit] = [ending('9021'), ending('4417')];
  const onSuccess = jest.fn();
  // Three presses, two changes: the second press repeats the choice still under way and adds no
  // request, alert or callback, while the third names another method and goes out. Hence 2
  // callbacks, 2 PUTs and 2 alerts.
  app.store.dispatch(actions.setDefaultSchedPaymentAccountRequest(cobalt.token, onSuccess));
  app.store.dispatch(actions.setDefaultSchedPaymentAccountRequest(cobalt.token, onSuccess));
  app.store.dispatch(actions.setDefaultSchedPaymentAccountRequest(debit.token, onSuccess));
  await until(() => onSuccess.mock.calls.length === 2);
  await until(() => methods().default_payment_method?.token === debit.token);
  expect(callsTo('PUT /v1/customer/customer-dashboard/profiles/primary-account')).toHaveLength(2);
  expect(alerts.map(({ kind }) => kind)).toEqual(['success', 'success']);
});

test('a new default and a removal show even when the methods cannot be loaded again', async () => {
  await startAs(phones.ava);
  const mend = loseAnswers(/^GET .*payment-methods/);
  const { token } = ending('9021');
  app.store.dispatch(actions.setDefaultSchedPaymentAccountRequest(token));
  // Checked without a wait: the chosen token is pending as soon as the dispatch returns, before
  // any answer can have come.
  expect(methods().pendingDefaults).toEqual({ scheduled: token });
  app.store.dispatch(actions.removePaymentMethod(ending('0002').token));
  // One alert belongs to the new default and one to the removal. The outdated flag shows that the
  // reload after them got no answer.
  await until(() => alerts.length === 2 && methods().areMethodsOutdated);
  expect(alerts.map(({ kind }) => kind)).toEqual(['success', 'success']);
  expect(methods().pendingDefaults).toEqual({});
  // No reload can have delivered this, so the new default and the removal must have been written
  // to the state from the changes themselves.
  expect(methods().default_payment_method?.token).toBe(token);
  // Searching the serialised slice covers every list and default at once; the quotes make it match
  // the whole short id only.
  expect(JSON.stringify(methods())).not.toContain('"0002"');

  mend();
  app.store.dispatch(actions.getPaymentMethodsRequest());
  // The request itself clears the flag, since no answer can have arrived this early.
  expect(methods().areMethodsOutdated).toBe(false);
});

test('a change whose answer is lost counts as made once the saved methods show it', async () => {
  await startAs(phones.ava);
  const ended = jest.fn();
  // Both PUTs lose their answers, but the methods can still be loaded. That is how the two changes
  // are found to have been made and both success callbacks run.
  const mendChanges = loseAnswers(/^PUT /);
  app.store.dispatch(
    actions.setDefaultSchedPaymentAccountRequest(ending('9021').token, () => ended('later')),
  );
  app.store.dispatch(
    actions.setDefaultFirstPaymentAccountRequest(ending('9021').token, () => ended('first')),
  );
  await until(() => ended.mock.calls.length === 2);

  const remove = () =>
    app.store.dispatch(
      actions.removePaymentMethod(
        ending('3308').token,
        () => ended('removed'),
        false,
        () => ended('kept'),
      ),
    );
  // With the look-ups lost too, the first removal can't be confirmed and ends as 'kept'. The state
  // goes on listing the method, so `ending('3308')` still finds it for the second attempt.
  const mendLookUps = loseAnswers(/^GET .*payment-methods/);
  remove();
  await until(() => ended.mock.lastCall[0] === 'kept' && methods().areMethodsOutdated);
  mendChanges();
  mendLookUps();
  // The back end doesn't know the method any more.
  remove();
  await until(() => ended.mock.lastCall[0] === 'removed');
  // Two successes for the defaults, an error for the unconfirmed removal and a success for the
  // repeated one. Sorting leaves their order out of the check.
  expect(alerts.map(({ kind }) => kind).sort()).toEqual(['error', 'success', 'success', 'success']);
});

test('the method that loads the stored balance is the one that the back end proposes', async () => {
  await startAs(phones.ava);
  app.store.dispatch(actions.getVorplaBalanceConfigurationRequest());
  // The chosen token ends up in the menu slice, not among the payment methods.
  await until(() => app.store.getState().menu.sbPaymentMethodToken === ending('6789').token);
});

test('a changed first-payment card stays a success when its caller or a reload fails', async () => {
  await startAs(phones.ava);
  // The callback throws on purpose. The change has been made by then, so the error must neither
  // add an error alert nor keep the status from reaching 'done'.
  const onSuccess = jest.fn(() => {
    throw new Error('the screen is gone');
  });
  app.store.dispatch(actions.setDefaultFirstPaymentAccountRequest(ending('9021').token, onSuccess));
  await until(() => methods().default_down_payment_method?.account_short_id === '9021');
  expect(alerts.map(({ kind }) => kind)).toEqual(['success']);
  await waitForState(app, (state) => state.paymentMethodManagementSlice.isAddingPaymentMethod === 'done');
});

test('a refused first-payment card says so, and whoever waits for it hears of it', async () => {
  await startAs(phones.ava);
  const onSuccess = jest.fn();
  app.store.dispatch(actions.setDefaultFirstPaymentAccountRequest(ending('3308').token, onSuccess, true));
  // No failure callback is passed here, so the slice's status is what tells a waiting screen about
  // the refusal.
  await waitForState(app, (state) => state.paymentMethodManagementSlice.isAddingPaymentMethod === 'error');
  expect(alerts.map(({ kind }) => kind)).toEqual(['error']);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a removal ends in one outcome, with the reason of a refusal', async () => {
  await startAs(phones.ava);
  const removed = jest.fn();
  const refused = jest.fn();
  // Both callbacks go along with each removal, so their counts show that just one of them ran.
  const remove = (digits: string, isHidden?: boolean) =>
    app.store.dispatch(actions.removePaymentMethod(ending(digits).token, removed, isHidden, refused));

  // 4417 is the default for first payments, and the back end refuses to remove it. The callback
  // gets the reason code, while the state and the alert share the same readable text.
  remove('4417');
  await until(() => refused.mock.calls.length === 1);
  expect(refused).toHaveBeenLastCalledWith('card_as_downpayment_error');
  expect(methods().removeAccountFailureErrorMessage).toBe(alerts[0].message);

  // A hidden removal shows no alert, so the count stays at the 1 left by the refusal above.
  remove('9021', true);
  await until(() => removed.mock.calls.length === 1);
  // The callback and the updated list are awaited separately, which assumes nothing about which
  // comes first.
  await until(() => !ending('9021'));
  expect(alerts).toHaveLength(1);
  expect(refused).toHaveBeenCalledTimes(1);
});

test('a bank that was linked before is added like a new one; an unsupported one is told apart', async () => {
  await startAs(phones.ava);
  const added = jest.fn();
  const failed = jest.fn();
  const link = (token: string, requirePad = false) =>
    app.store.dispatch(
      actions.postBankItem(
        { uuid: token, token, provider: 1, account_ids: ['harbor-7001'], requirePad },
        added,
        failed,
      ),
    );
  // Only this link asks for the debit agreement, so one agreement request is expected even after
  // the account is linked again.
  link('first', true);
  await until(() => added.mock.calls.length === 1);
  await until(() => !!ending('7001'));
  expect(callsTo('POST /v1/accounts/account/pad')).toHaveLength(1);
  link('again');
  await until(() => added.mock.calls.length === 2);
  expect(methods().vorplaAccounts[0].account_short_id).toBe('7001');
  link('bank-refused');
  await until(() => failed.mock.calls.length === 1);
  expect(failed).toHaveBeenCalledWith('bank_not_supported');
  expect(methods().newBankAcctError).toBe('bank_not_supported');
});

test('a bank link whose answer is lost is found among the saved accounts, once they can be asked', async () => {
  await startAs(phones.ava);
  // This one is never mended, so the second link gets no answer either and can succeed only
  // through the look-up of saved accounts.
  loseAnswers(/^POST .*provider.item/, 502);
  const mendLookUps = loseAnswers(/^GET .*payment-methods/);
  const [added, failed] = [jest.fn(), jest.fn()];
  const item = { uuid: 'one', token: 'public', provider: 1 as const, account_ids: ['harbor-7001'] };
  const link = actions.postBankItem({ ...item, requirePad: false }, added, failed);
  app.store.dispatch(link);
  await until(() => failed.mock.calls.length === 1);
  // With the look-up lost as well, nobody can tell whether the account was added, so the failure
  // is 'unconfirmed' and not a refusal.
  expect(failed).toHaveBeenCalledWith('unconfirmed');
  mendLookUps();
  app.store.dispatch(link);
  await until(() => added.mock.calls.length === 1);
  expect(added.mock.lastCall[0]).toMatchObject([{ account_short_id: '7001' }]);
});

test('a debit agreement that fails is told and sent again, and the account is added once', async () => {
  await startAs(phones.chloe);
  // `mockClear` puts a new `mock.calls` in place, so the array has to be taken after it. It then
  // grows with each question, and `questions.length` is always current.
  const questions = jest.mocked(showAlert).mockClear().mock.calls;
  // Presses the second button of the latest question, so the same helper serves every round.
  const tryAgain = () => questions.at(-1)![2]![1].onPress!();
  const mend = loseAnswers(/account\/pad$/);
  const [added, failed] = [jest.fn(), jest.fn()];
  const item = {
    uuid: 'u',
    token: 't',
    provider: 1 as const,
    account_ids: ['harbor-7001'],
    requirePad: true,
  };
  app.store.dispatch(actions.postBankItem(item, added, failed));
  // The account is already listed although its agreement failed: only the agreement is still open.
  await until(() => questions.length === 1 && !!ending('7001'));
  expect(questions.at(-1)![1]).toMatch(/7001/);

  tryAgain();
  await until(() => questions.length === 2);
  mend();
  tryAgain();
  await until(() => alerts.length === 1);
  expect(alerts[0].kind).toBe('success');
  // The first attempt, a retry that fails again and a retry after mending make 3 requests, yet
  // `added` runs once.
  expect(callsTo('/account/pad')).toHaveLength(3);
  expect(added).toHaveBeenCalledTimes(1);
  expect(failed).not.toHaveBeenCalled();
});

test('the page opens with methods, addresses and the token of the bank link', async () => {
  // `startAs` is left out because the initial load has to bring the methods by itself.
  await app.signIn(phones.ava);
  app.store.dispatch(actions.getInitialPaymentData());
  await waitForState(app, (state) => state.paymentMethodManagement.initialPaymentDataLoaded);
  expect(methods().cards.length).toBeGreaterThan(0);
  expect(methods().billingAddresses.length).toBeGreaterThan(0);
  expect(methods().bankProviderConfig?.token).toBeTruthy();
});

test('nothing is known after a failed load, and nothing is lost by a later one', async () => {
  // Nobody is signed in.
  app.store.dispatch(actions.getPaymentMethodsRequest());
  await waitForState(app, (state) => state.paymentMethodManagement.paymentMethodsStatus === 'error');
  await startAs(phones.ava);
  // An order that doesn't exist makes this load fail, but the methods loaded before it and their
  // 'done' status must stay.
  app.store.dispatch(actions.getPaymentMethodsRequest('no-such-order'));
  await until(() => callsTo('order_uuid=no-such-order').length === 1);
  expect(methods().cards.length).toBeGreaterThan(0);
  expect(methods().paymentMethodsStatus).toBe('done');
});

// The two starts take the two branches of `loadMethodsSaga`: defaults read from the state, or
// fetched by a second request without the order.
test.each([
  ['while they are known', () => startAs(phones.ava)],
  ['before they were asked for', () => app.signIn(phones.ava)],
])('a look at an order leaves the shopper’s defaults alone, %s', async (_, start) => {
  await start();
  const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders?per_page=50');
  // A card pays the rest of this one.
  const { order_uuid } = data.orders.find((one) => one.merchant_name === 'Harvest & Hearth')!;
  app.store.dispatch(actions.getPaymentMethodsRequest(order_uuid));
  // In the first case the status is 'done' from the start, so the refreshing flag must show that
  // the order's load has ended.
  await until(() => methods().paymentMethodsStatus === 'done' && !methods().areMethodsRefreshing);
  expect(methods().default_payment_method?.account_short_id).toBe('6789');
  expect(methods().default_down_payment_method?.account_short_id).toBe('4417');
});

test('an instalment is charged once, however often it is pressed, and a refusal is no success', async () => {
  await startAs(phones.ava);
  type Payment = { payment_uuid: string; order_uuid: string; can_be_paid_off_early: boolean };
  const { data } = await get<{ orders: { payment_details: Payment[] }[] }>(
    '/v2/users/me/orders?page=1&per_page=20',
  );
  const payments = data.orders.flatMap((order) => order.payment_details);
  const payment = payments.find((one) => one.can_be_paid_off_early)!;
  app.store.dispatch(actions.createPayNowIntentRequest([payment.payment_uuid], payment.order_uuid));
  await waitForState(app, (state) => !!state.paymentMethodManagement.payNowIntentData);
  const { uuid, summary } = methods().payNowIntentData!;
  const payWith = (digits: string) => {
    // The fee comes on top: an amount of 2500 with a fee of 100 would be charged as 2600, all to
    // one method.
    const amount_in_cents = summary.amount_in_cents + summary.fee_amount_in_cents;
    const payment_methods = [{ payment_method_token: ending(digits).token, amount_in_cents }];
    app.store.dispatch(actions.capturePayNowIntentRequest(uuid, { payment_methods }));
  };

  payWith('0002');
  await waitForState(app, (state) => !!state.paymentMethodManagement.payNowCaptureError);
  // A refusal sets the error but leaves the status null, so the same intent can be charged again
  // with another card.
  expect(methods().payNowPaymentStatus).toBeNull();
  payWith('6789');
  payWith('6789');
  await waitForState(app, (state) => state.paymentMethodManagement.payNowPaymentStatus === 'success');
  // One charge for the refused card and one for the two presses of 6789 make 2, not 3.
  expect(callsTo(`${uuid}/charge`)).toHaveLength(2);
});
