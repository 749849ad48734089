/*
 * Runs the add-bank form, the debit agreement and the deposit check against a test store that is
 * started anew for each test. An interceptor notes the requests that change something, and the
 * tests compare this list with what the shopper sees and with the accounts the service lists
 * afterwards. Tests empty the list midway when earlier requests would blur the count.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { NavigationService } from '@/navigation/routes/service';
import { loseAnswers } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import type { PadAgreementParams } from '../model/routeTypes';
import { RequirePadContainer } from '../padAgreement/RequirePadContainer';
import { getPaymentMethods } from '../model/paymentMethodsApi';
import { VerifyBankAccountSliceUpView } from '../verifyBank/VerifyBankAccountSliceUpView';
import { AddBankContainer } from './AddBankContainer';

let app: TestStore;
/** Requests that change something, in order. */
let sent: string[];
/**
 * Handle of the interceptor, kept so that afterEach can eject it; the HTTP client is shared, and a
 * leftover one would go on recording in later tests.
 */
let watchCalls: number;

beforeEach(async () => {
  app = await startTestStore();
  sent = [];
  watchCalls = httpClient.interceptors.request.use((config) => {
    // Reads are left out. An entry is the method in lower case, a space and the URL, which is the
    // form CREATE is compared with.
    if (config.method !== 'get') sent.push(`${config.method} ${config.url}`);
    return config;
  });
});

afterEach(async () => {
  // One test registers its own navigator; clearing it here keeps later tests from navigating a
  // tree that is gone.
  NavigationService.setTopLevelNavigator(null);
  httpClient.interceptors.request.eject(watchCalls);
  await app.stop();
});

const waitOptions = { timeout: 4000 };
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
const press = (button: string) => fireEvent.press(screen.getByTestId(button));
/**
 * Rejects when the text doesn't appear within four seconds, so awaiting it is already an
 * assertion.
 */
const untilShown = (text: string | RegExp) => screen.findByText(text, {}, waitOptions);
const CREATE = 'post /v1/shopper/accounts/account/create';

/**
 * Asks the service itself and not the store, so it shows what was really saved.
 */
const banks = async () => (await getPaymentMethods()).bank_accounts;

test('refusals say what to do, and two presses add one account', async () => {
  await app.signIn(phones.dan);
  const onSuccess = jest.fn();
  renderWithWrappers(<AddBankContainer />, app, { params: { onSuccess } });
  await screen.findByTestId('routingNumber', {}, waitOptions);
  type('accountNumber', '1234-5678');

  // Each routing number has a message of its own, so waiting for the text proves that the new
  // answer replaced the one before.
  for (const [routing, answer] of [
    ['12345', /number isn’t right/],
    ['000 000 000', /don’t support this bank/],
    ['111111111', /sign in to your bank instead/],
  ] as const) {
    type('routingNumber', routing);
    press('addBankAccount');
    await untilShown(answer);
  }
  expect(onSuccess).not.toHaveBeenCalled();

  // Forgets what the refused attempts sent, so the count below covers the two presses alone.
  sent = [];
  type('routingNumber', '021-000-021');
  press('addBankAccount');
  // Pressed again before anything is awaited, while the first attempt is still under way.
  press('addBankAccount');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), waitOptions);
  expect(sent.filter((call) => call === CREATE)).toHaveLength(1);
  // Typed as 1234-5678, the account ends up with the short id 5678, and the exact array also shows
  // that none of the refused attempts left an account behind.
  expect(await banks()).toMatchObject([{ account_short_id: '5678', microdeposit_state: 1 }]);
});

test('an account whose answer was lost is not called unsupported, nor added twice', async () => {
  await app.signIn(phones.dan);
  const onSuccess = jest.fn();
  renderWithWrappers(<AddBankContainer />, app, { params: { onSuccess } });
  await screen.findByTestId('routingNumber', {}, waitOptions);
  type('accountNumber', '12345678');
  type('routingNumber', '021000021');
  // Losing both answers matters: the form learns neither the outcome of the create call nor, from
  // the list of methods, whether the account exists.
  const mend = loseAnswers(/account\/create|payment-methods/);
  press('addBankAccount');
  await untilShown(/^We’re not sure yet if your bank account was added/);
  mend();
  // The same values are submitted again once the line works. onSuccess must come, yet the service
  // may hold one account, not two.
  press('addBankAccount');
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), waitOptions);
  expect(await banks()).toHaveLength(1);
});

test('no Canadian account is sent before the debit agreement is accepted', async () => {
  await app.signIn(phones.chloe);
  const { navigation } = renderWithWrappers(<AddBankContainer />, app, {
    params: {},
    routes: ['PadAgreement'],
  });
  // NavigationService works on a registered navigator; without this the goBack further down would
  // not reach the navigation of this test.
  NavigationService.setTopLevelNavigator(navigation);
  await screen.findByTestId('transitNumber', {}, waitOptions);
  type('accountNumber', '12345678');
  type('institutionNumber', '001');
  type('transitNumber', '00012');
  press('addBankAccount');
  expect(sent).not.toContain(CREATE);

  press('padAgreement');
  // Reads the current route at each call, so waitFor sees the change once the agreement opens.
  const agreement = (): { name?: string; params?: PadAgreementParams } => navigation.getCurrentRoute() ?? {};
  await waitFor(() => expect(agreement().name).toBe('PadAgreement'), waitOptions);
  const { sendResponse, countryCode } = agreement().params ?? {};
  expect(countryCode).toBe('CA');
  // The test plays the agreement screen's part: it answers yes through the callback in the route's
  // parameters and then returns to the form.
  act(() => {
    sendResponse?.(true);
    NavigationService.goBack();
  });
  press('addBankAccount');
  await waitFor(() => expect(sent).toContain(CREATE), waitOptions);
});

test('the agreement is read first; a form that asked for it hears of it once, and nothing is sent', async () => {
  await app.signIn(phones.ava);
  const sendResponse = jest.fn();
  renderWithWrappers(<RequirePadContainer />, app, { params: { sendResponse } });
  // The button must be missing until the text of the agreement has come, or a shopper could accept
  // what they haven't read.
  expect(screen.queryByTestId('agree')).toBeNull();
  await untilShown(/I authorize/);
  // Signing in may have sent requests of its own, which don't belong to the agreement.
  sent = [];
  press('agree');
  press('agree');
  // Compares the whole list of calls, so it checks both that two presses gave one answer and that
  // the answer was true.
  expect(sendResponse.mock.calls).toEqual([[true]]);
  expect(sent).toEqual([]);
});

test('an account is verified by the amounts of its two deposits', async () => {
  await app.signIn(phones.ava);
  const account = (await banks()).find(({ account_short_id }) => account_short_id === '7720')!;
  const onBankVerificationSuccess = jest.fn();
  const onRemoveAccountPress = jest.fn();
  renderWithWrappers(
    <VerifyBankAccountSliceUpView
      account={account}
      enableDefaultScheduledPaymentMethodOption
      onBankVerificationSuccess={onBankVerificationSuccess}
      onRemoveAccountPress={onRemoveAccountPress}
    />,
    app,
  );
  // The second amount is still empty at the first attempt, which must be turned down.
  type('deposit1', '$0.0032');
  press('verifyAccount');
  await untilShown(/amounts don’t match/);
  type('deposit2', '$0.0045');
  // Looked for without waiting: typing in a field has to remove the old message at once.
  expect(screen.queryByText(/amounts don’t match/)).toBeNull();
  press('verifyAccount');
  await waitFor(() => expect(onBankVerificationSuccess).toHaveBeenCalledWith(false), waitOptions);
});
