/*
 * Walks the management sheet's flows as a shopper would, pressing visible texts, and checks what
 * is shown, what the store holds and which changing requests were sent. A test calls start first,
 * which signs in and begins recording, then mostly openPage, and then presses its way through one
 * flow. The tests share app, changes and undo, which start fills anew and afterEach winds up.
 * Requests are made to fail through loseRequests, to see what the sheet says and keeps when a
 * change doesn't go through.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { shopperLeft } from '@/core/store/shopperLeft';
import { getRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { AddCardFlowInSliceUpModal } from '../addCard/AddCardFlowInSliceUpModal';
import { setDefaultSchedPaymentAccountRequest } from '../model/paymentMethodActions';
import { verifyBankAccount } from '../model/paymentMethodsApi';
import { PaymentMethodsContainer } from '../list/PaymentMethodsContainer';

// Far above jest's usual five seconds, because a single search below may wait up to ten and a test
// makes several of them.
jest.setTimeout(40_000);
const soon = { timeout: 10_000 };

/**
 * Set by start and read by the other helpers when they run, so none of them works before it.
 */
let app: TestStore;
/** Whatever was to change a default or remove a method. */
let changes: string[];
/**
 * What afterEach has to take back. start replaces the array, so a test pushes its own steps after
 * calling start, or they would be lost.
 */
let undo: (() => void)[];
const methods = () => app.store.getState().paymentMethodManagement;
/**
 * Takes the last match, since the same text can stand on the page and again in the sheet drawn
 * after it. The search rejects when nothing turns up in time, so awaiting it is a check in itself.
 */
const see = async (text: string | RegExp) => (await screen.findAllByText(text, {}, soon)).at(-1)!;
const press = async (text: string | RegExp) => fireEvent.press(await see(text));

async function start(flags = {}) {
  app = await startTestStore({ flags });
  await app.signIn(phones.ava);
  app.store.dispatch(getRemoteConfigRequest());
  // Nothing is rendered before the remote config is in the store, so a test doesn't start on a
  // page that still lacks it.
  await waitForState(app, (state) => !!state.storeDirectory.remoteConfig);
  // The interceptor below reads the variable and not this one array, so verifySecondBank can put a
  // new array in its place and recording goes on.
  changes = [];
  const id = httpClient.interceptors.request.use((config) => {
    // Keeps the method and the part that matched: a put to an address containing primary-down is
    // noted as "put primary-down". Other requests pass through unnoted.
    const path = /primary-account|primary-down|dashboard\/accounts/.exec(config.url ?? '');
    if (path) changes.push(`${config.method} ${path[0]}`);
    return config;
  });
  undo = [() => httpClient.interceptors.request.eject(id)];
}
async function openPage(params?: object) {
  renderWithWrappers(<PaymentMethodsContainer />, app, { params });
  // The second design's list draws this button once there is a candidate for a default, so seeing
  // it means the methods have arrived.
  await see('Set new default');
}
/** Answers the token of a second account that can pay. */
async function verifySecondBank() {
  const bank = methods().bank_accounts.find((one) => one.microdeposit_state === 2)!;
  await verifyBankAccount(bank.token, { deposit_1: 32, deposit_2: 45 });
  const previous = methods().default_payment_method!.token;
  // Names the default that the store already held, so the second account starts the test as a mere
  // candidate.
  app.store.dispatch(setDefaultSchedPaymentAccountRequest(previous, undefined, true));
  await waitFor(
    () => expect(methods().bank_accounts.some((one) => one.microdeposit_state === 2)).toBe(false),
    soon,
  );
  // Drops what was sent during this preparation, so that the test compares only the requests of
  // its own presses.
  changes = [];
  return bank;
}
async function saveCard() {
  await see('Save card');
  // Typing begins only after the billing addresses and the methods have loaded.
  await act(() =>
    waitForState(
      app,
      ({ paymentMethodManagement: held }) =>
        held.billingAddresses.length > 0 && held.paymentMethodsStatus === 'done',
    ),
  );
  fireEvent.changeText(screen.getByTestId('cardNumber'), '4242424242424242');
  fireEvent.changeText(screen.getByTestId('expiry'), '1230');
  fireEvent.changeText(screen.getByTestId('cvc'), '123');
  fireEvent.changeText(screen.getByTestId('nameOnCard'), 'Ava Reed');
  // This option isn't on every form, so it is pressed only where it is drawn.
  if (screen.queryByTestId('first_payment'))
    fireEvent.press(screen.getByText('Use this card for first payments'));
  await press('Save card');
}

// The interceptors are removed and shopperLeft is dispatched while the store still runs. What stop
// returns goes to jest, which waits for it if it is a promise.
afterEach(() => {
  undo.forEach((step) => step());
  app.store.dispatch(shopperLeft());
  return app.stop();
});

test('a bank account that is chosen after "none" becomes the default, and nothing is deleted', async () => {
  await start();
  await openPage();
  const bank = await verifySecondBank();
  await press(/6789/);
  await press('Use another account');
  await press('Don’t use a bank account');
  await press(`•••• ${bank.account_short_id}`);
  await press('Continue');
  await see('Your default has been updated');
  // One put and nothing else: if the earlier choice of no account still counted, a second change
  // would stand in the list.
  expect(changes).toEqual(['put primary-account']);
  expect(methods().default_payment_method?.token).toBe(bank.token);
});

test('a change that failed isn’t taken for the refusal of a removal that nobody asked for yet', async () => {
  await start();
  await openPage();
  undo.push(loseRequests(/primary-account/, 500));
  await press(/6789/);
  await press('Use another account');
  await press('Don’t use a bank account');
  await press('Continue');
  await see(/couldn’t confirm this change/);
  fireEvent.press(screen.getByLabelText('Back'));
  await press('Remove as default');
  // The failure belonged to the step that was left. Removing has to begin with its own question,
  // not with an answer to the change before it.
  await see('Stop using it for scheduled payments?');
});

test('a default that can’t be removed without a line says so once, and can be tried again', async () => {
  await start();
  await openPage();
  // Kept twice: the test calls it midway to mend the line, and afterEach calls it once more, so a
  // second call must do no harm.
  const mend = loseRequests(/primary-account/);
  undo.push(mend);
  await press(/6789/);
  await press('Remove as default');
  // The first press picks the action from the list, and this one confirms it on the step that
  // asks.
  await press('Remove as default');
  await see('We couldn’t confirm this change. Check your connection and try again.');
  expect(screen.queryByText(/^We couldn’t (remove|update)/)).toBeNull();
  mend();
  await press('Remove as default');
  await see('Your default has been updated');
  expect(methods().default_payment_method).toBeFalsy();
});

test('a choice that was left behind isn’t sent with the next one', async () => {
  await start();
  await openPage();
  await press('Set new default');
  await press('Don’t use a bank account');
  // Closes the sheet with a choice still marked. This and the next search include hidden elements,
  // because the page can be hidden from accessibility while the sheet lies over it.
  fireEvent.press(screen.getByTestId('modal-host-backdrop', { includeHiddenElements: true }));
  fireEvent.press(screen.getByText('Set new default', { includeHiddenElements: true }));
  await press('Cobalt Credit');
  await press('Continue');
  await see('Your default has been updated');
  // The abandoned choice of no bank account would have added "put primary-account" here.
  expect(changes).toEqual(['put primary-down']);
});

test('nobody leaves while a change is sent from a list, which has no button that could say so', async () => {
  await start();
  await openPage();
  await press(/9021/);
  await press('Use for first payments');
  // Released straight after the press, before the success text is awaited. The hold that Step
  // takes while the sheet is busy has to keep it on screen.
  fireEvent(screen.getByTestId('modal-host-backdrop', { includeHiddenElements: true }), 'responderRelease');
  expect(screen.getByTestId('modal-host')).toBeOnTheScreen();
  await see('Your default has been updated');
});

test('when one of two changes fails, the shopper is told which went through', async () => {
  await start();
  await openPage();
  undo.push(loseRequests(/primary-down/, 500));
  await press('Set new default');
  await press('Cobalt Credit');
  await press('Don’t use a bank account');
  await press('Continue');
  expect(await see(/^We couldn’t change your card for first payments/)).toBeTruthy();
  // The two defaults succeed or fail separately: the bank account is gone as default, while the
  // store still holds 4417 for first payments.
  expect(screen.getByText('No bank account')).toBeTruthy();
  expect(methods().default_down_payment_method?.account_short_id).toBe('4417');
});

test('the default card is only deleted after its replacement stands, and a refusal says what did change', async () => {
  await start();
  await openPage();
  const mend = loseRequests(/primary-down/, 500);
  undo.push(mend);
  await press(/4417/);
  await press('Remove payment method');
  await press('Replace and remove •••• 4417');
  await press('Cobalt Credit');
  await press('Replace and remove •••• 4417');
  await see(/couldn’t confirm this change/);
  // The removal goes out as a put to dashboard/accounts, so its absence shows that it waits for
  // the replacement to succeed.
  expect(changes).not.toContain('put dashboard/accounts');

  mend();
  await press('Replace and remove •••• 4417');
  // Now the replacement goes through but the removal doesn't, so the text has to tell both halves.
  await see('Your default has changed, but •••• 4417 is still saved');
  expect(screen.getByText('Cobalt Credit •••• 9021')).toBeTruthy();
});

test('a sender’s card form opens by itself, and a card that can’t become the default isn’t called one', async () => {
  await start();
  // The card itself can be saved, but making it the default fails, so the heading may say "added"
  // and no more.
  undo.push(loseRequests(/primary-down/, 500));
  const onSuccessAction = jest.fn();
  const params = {
    openSetupDownPayments: true,
    redirectToPreviousScreenOnSuccess: true,
    successButtonText: 'Back to the store',
    onSuccessAction,
  };
  renderWithWrappers(<PaymentMethodsContainer />, app, { params });
  await saveCard();
  await see('Visa •••• 4242 has been added');
  await press('Back to the store');
  await waitFor(() => expect(onSuccessAction).toHaveBeenCalledTimes(1), soon);
});

test('the add-card flow of other screens ends once, also when nothing can be loaded afterwards', async () => {
  await start();
  const onAddCardSuccess = jest.fn();
  renderWithWrappers(
    <AddCardFlowInSliceUpModal
      paymentBottomSheetOpen
      setPaymentBottomSheetOpen={jest.fn()}
      shouldWaitForAddCardSuccess
      onAddCardSuccess={onAddCardSuccess}
    />,
    app,
  );
  await act(() =>
    waitForState(
      app,
      ({ paymentMethodManagement: held }) =>
        !!held.accountCreationToken &&
        held.billingAddresses.length > 0 &&
        held.paymentMethodsStatus === 'done',
    ),
  );
  // Cut only once the token, the addresses and the methods are loaded. The form can still be
  // filled and sent, and what fails is the loading after the save.
  undo.push(loseRequests(/^GET/));
  await saveCard();
  await see('Your card has been added.');
  expect(onAddCardSuccess).toHaveBeenCalledTimes(1);
});

test('the first design names the new default in its heading, and removes a method', async () => {
  // This flag set to false gives the first design; the tests above leave the flags empty.
  await start({ mobile_2474_l_p_f: false });
  await openPage();
  await press('Set new default');
  // Several radios can carry this name, and the first one sets the card for first payments, as the
  // heading below confirms.
  fireEvent.press((await screen.findAllByRole('radio', { name: /Cobalt Credit/ }, soon))[0]);
  await press('Continue');
  await see('Cobalt Credit •••• 9021 is now used for first payments');
  await press('Done');
  await press('•••• 3308');
  await press('Remove');
  await see('Remove this prepaid card?');
  await press('Remove');
  await see(/3308 has been removed/);
  expect(methods().prepaid_cards).toEqual([]);
});

test('in the first design’s set-up, the saved card pays the rest once it is chosen for that', async () => {
  await start({ mobile_2474_l_p_f: false });
  await openPage({ openSetupPaymentMethod: true });
  await saveCard();
  await see('How do you want to pay the rest?');
  // Picks 4417, not the 4242 that was just entered, so the last check shows that the choice
  // counted and not the newest card.
  fireEvent.press(screen.getByRole('radio', { name: /4417/ }));
  await press('Continue');
  await see('You’re ready to shop');
  expect(methods().default_payment_method!.account_short_id).toBe('4417');
});
