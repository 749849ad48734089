/*
 * Checks what the payment methods' state and screens make of answers that are null, incomplete or
 * lost. Each test starts a store of its own and signs in, then loads data or renders a screen and
 * waits for the outcome. `app` and `undo` are shared with the helpers, so `startAs` has to come
 * before anything that reads the state or renders.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { answerWith, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { AddBankContainer } from '../addBank/AddBankContainer';
import { VorplaBalanceScreen } from '../balance/VorplaBalanceScreen';
import { SelectPaymentMethodBottomSheet } from '../methodSheet/SelectPaymentMethodBottomSheet';
import { checkLoadAmount } from './balanceHelpers';
import * as actions from './paymentMethodActions';
import * as api from './paymentMethodsApi';

jest.setTimeout(40_000);

const soon = { timeout: 10_000 };
let app: TestStore;
/**
 * A test that tampers with requests puts the function that ends it here, so it is called even if
 * the test fails halfway.
 */
let undo: (() => void)[] = [];
/**
 * Reads the store anew at each call, which the waiting conditions rely on; a kept copy would never
 * change.
 */
const held = () => app.store.getState().paymentMethodManagement;

async function startAs(phone: string, options?: Parameters<typeof startTestStore>[0]) {
  app = await startTestStore(options);
  await app.signIn(phone);
}
// Requests are mended before the store stops, and the list is emptied so that the next test
// doesn't mend them again. The result of `stop` is returned so that Jest can wait for it.
afterEach(() => {
  undo.forEach((mend) => mend());
  undo = [];
  return app.stop();
});

test('who has neither cards nor addresses, and is told so by null, can add the first ones', async () => {
  await startAs(phones.dan, { isMean: true });
  app.store.dispatch(actions.getInitialPaymentData());
  await waitForState(app, () => held().initialPaymentDataLoaded);
  const { paymentMethodsStatus, cards, bank_accounts, billingAddresses } = held();
  expect([paymentMethodsStatus, cards, bank_accounts, billingAddresses]).toEqual(['done', [], [], []]);
});

test('a method without a name of its own goes by its card’s', async () => {
  await startAs(phones.ava, { isMean: true });
  const names = (await api.getPaymentMethods()).cards.map(({ display_name }) => display_name);
  // An empty list would pass the next check without proving anything.
  expect(names.length).toBeGreaterThan(0);
  expect(names).not.toContain('');
});

test('a default that was removed elsewhere pays no more', async () => {
  await startAs(phones.ava);
  // At the second load the status may still be `done` from the first, so the wait also needs the
  // refreshing to be over.
  const load = async () => {
    app.store.dispatch(actions.getPaymentMethodsRequest());
    await waitForState(app, () => held().paymentMethodsStatus === 'done' && !held().areMethodsRefreshing);
  };
  await load();
  expect(held().default_payment_method).toBeTruthy();
  // Goes straight to the API, past the store, which can only learn of the removal by loading
  // again.
  await api.removeDefaultScheduledPaymentMethod();
  await load();
  expect(held().default_payment_method).toBeUndefined();
});

test('a stored balance without movements or an upper limit shows, and can be loaded', async () => {
  await startAs(phones.ava, { isMean: true });
  renderWithWrappers(<VorplaBalanceScreen />, app);
  await screen.findByText('$48.20', {}, soon);
  // Undefined means that there is no objection to the amount.
  expect(checkLoadAmount(500_000, await api.getVorplaBalanceConfiguration())).toBeUndefined();
});

test('a bank account can still be linked where no numbers are asked for', async () => {
  await startAs(phones.ava);
  undo.push(answerWith(/login-form/, { fields: null, account_types: null, currencies: null }));
  renderWithWrappers(<AddBankContainer />, app);
  await screen.findByTestId('bankSignIn', {}, soon);
  // Checked only once the sign-in is on screen; before that the form would be absent anyway.
  expect(screen.queryByTestId('addBankAccount')).toBeNull();
});

test('a sheet whose methods and balance couldn’t be loaded doesn’t say that there are none', async () => {
  await startAs(phones.ava);
  undo.push(loseRequests(/payment-methods|vorpla-balance/, 500));
  app.store.dispatch(actions.getPaymentMethodsRequest());
  app.store.dispatch(actions.getVorplaBalanceRequest());
  await waitForState(
    app,
    () => held().paymentMethodsStatus === 'error' && held().vorplaBalanceStatus === 'error',
  );
  renderWithWrappers(
    <SelectPaymentMethodBottomSheet
      isVisible
      vorplaBalanceEnabled
      availableScheduledPaymentAccounts={[]}
      changePaymentMethod={jest.fn()}
      onClose={jest.fn()}
    />,
    app,
  );
  await screen.findByText(/couldn’t load your payment methods/, {}, soon);
  // A zero here would pass off a balance that couldn't be loaded as an empty one.
  expect(screen.queryByText(/\$0\.00/)).toBeNull();
  // The list isn't emptied here, so `afterEach` calls the same functions a second time.
  undo.forEach((mend) => mend());
  // `void` keeps the dispatched action from becoming the callback's return value, where `act`
  // expects nothing or a promise.
  act(() => void app.store.dispatch(actions.getVorplaBalanceRequest()));
  await waitFor(() => expect(screen.getByText(/\$48\.20/)).toBeOnTheScreen(), soon);
});
