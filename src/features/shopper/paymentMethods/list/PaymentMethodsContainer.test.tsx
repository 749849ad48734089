/*
 * Drives the payment method pages against a test store, from signing in to the changed state. A
 * test signs a shopper in, renders a container, presses what is on the screen and waits until the
 * store or the screen shows the outcome. Dialogs are mocked and draw nothing, so their buttons are
 * pressed through answer. The helpers share the store in app, which is started anew before each
 * test.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { showAlert } from '@/platform/dialogs';
import { httpClient } from '@/core/http/client';
import { shopperLeft } from '@/core/store/shopperLeft';
import { getRemoteConfigSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { SavedAccountContainer } from '../savedAccount/SavedAccountContainer';
import type { PaymentMethodAccount } from '../model/types';
import { PaymentMethodsContainer } from './PaymentMethodsContainer';

// Replaces showAlert alone and keeps the rest of the module real. A flow that asks something
// stands still until answer calls one of the recorded buttons.
jest.mock('@/platform/dialogs', () => ({
  ...jest.requireActual('@/platform/dialogs'),
  showAlert: jest.fn(),
}));
const dialogs = jest.mocked(showAlert);

let app: TestStore;
const soon = { timeout: 4000 };
/**
 * Reads the state afresh on each call; an object taken before a dispatch would not show what the
 * dispatch changed.
 */
const methods = () => app.store.getState().paymentMethodManagement;
const press = (text: string) => fireEvent.press(screen.getByText(text));

/** Presses a button of the newest dialog. */
async function answer(text: string) {
  await waitFor(() => expect(dialogs).toHaveBeenCalled(), soon);
  const [, , buttons] = dialogs.mock.lastCall!;
  // Has to follow the reading of lastCall, which it wipes. Clearing makes the next answer wait for
  // a new dialog instead of finding this one again.
  dialogs.mockClear();
  // A button without onPress does nothing when pressed, and a text that no button has makes the
  // test fail here.
  act(() => buttons!.find((button) => button.text === text)!.onPress?.());
}

/** Two defaults are what most shoppers have. */
async function signIn(phone = phones.ava, hasTwoDefaults = true) {
  await app.signIn(phone);
  app.store.dispatch(
    getRemoteConfigSuccess({
      require_down_payment_method: hasTwoDefaults,
      checkout_require_down_payment_method: hasTwoDefaults,
    }),
  );
}
const open = () => renderWithWrappers(<PaymentMethodsContainer />, app);

beforeEach(async () => {
  dialogs.mockClear();
  // With this toggle off, PaymentMethodsList gives shoppers with two defaults
  // TwoDefaultsPaymentMethods. For a shopper with one default it isn't read.
  app = await startTestStore({ toggles: { paymentMethodsDesignV2: false } });
});
afterEach(() => {
  // The shop would still be loading for the changed card.
  app.store.dispatch(shopperLeft());
  return app.stop();
});

test('another method takes over the scheduled payments', async () => {
  await signIn();
  open();
  await screen.findByText('Default payment methods', {}, soon);
  fireEvent.press(screen.getAllByText('•••• 6789')[0]);
  // Searches the modal host alone, since getByText throws when the same name also stands on the
  // page behind it.
  fireEvent.press(within(screen.getByTestId('modal-host')).getByText('Cobalt Credit'));
  press('Confirm');
  await waitFor(() => expect(methods().default_payment_method?.account_short_id).toBe('9021'), soon);
  await waitFor(() => expect(screen.queryByText('Choose a payment method')).not.toBeOnTheScreen(), soon);
});

test('a page that could not load says so, and loads when asked again', async () => {
  await signIn();
  // Rejects requests from here on, after signing in, which needs them. It has to be ejected before
  // the second press, or the retry would fail as well.
  const offline = httpClient.interceptors.request.use(() => Promise.reject(new Error('offline')));
  open();
  await screen.findByText('Try again', {}, soon);
  httpClient.interceptors.request.eject(offline);
  press('Try again');
  await screen.findByText('Everyday Debit', {}, soon);
});

test('with one default, removing it asks for the next one at once', async () => {
  // One default leads to SectionedPaymentMethods, which opens the modal for a successor right
  // after the removal is confirmed.
  await signIn(phones.ben, false);
  open();
  const account = await screen.findByText('Checking account', {}, soon);
  fireEvent.press(account);
  press('Remove');
  await answer('Yes');
  await screen.findByText('Choose a new default', {}, soon);
  expect(screen.getByText('continue')).toBeDisabled();
});

describe('a saved method', () => {
  // Opens the page of one method without navigating: the list is rendered to load the methods,
  // then unmounted, and the account found in the store is passed on as a route parameter. The cast
  // hides that digits matching no account give undefined.
  async function openAccount(digits: string) {
    await signIn();
    open();
    await screen.findByText('Everyday Debit', {}, soon);
    const all = [...methods().cards, ...methods().bank_accounts];
    const account = all.find((one) => one.account_short_id === digits) as PaymentMethodAccount;
    screen.unmount();
    return renderWithWrappers(<SavedAccountContainer />, app, { params: { account } });
  }

  test('goes after a confirmation', async () => {
    await openAccount('0002');
    press('Remove card');
    await answer('Remove');
    await waitFor(
      () => expect(methods().cards.map((one) => one.account_short_id)).toEqual(['4417', '9021']),
      soon,
    );
  });

  test('that is a bank account gives way to a card only with word of its fee', async () => {
    await openAccount('6789');
    act(() => void app.store.dispatch(getRemoteConfigSuccess({ mobile_691_card_fee: true })));
    press('Remove bank account');
    expect(screen.getByText(/adds \$1\.50 per payment/)).toBeTruthy();
  });

  test('that is a default is replaced first', async () => {
    await openAccount('4417');
    press('Remove card');
    press('Confirm');
    await answer('Cancel');
    // Cancelling stops the removal but not the change of default made before it: 9021 has taken
    // over, and 4417 is still among the three cards.
    await waitFor(() => expect(methods().default_down_payment_method?.account_short_id).toBe('9021'), soon);
    expect(methods().cards).toHaveLength(3);
  });
});
