/*
 * Runs `WhenConnectAccount` against a started test store with a signed-in shopper, and checks both
 * what the page says and what is saved.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { getPaymentMethods, removeDefaultScheduledPaymentMethod } from '../model/paymentMethodsApi';
import { WhenConnectAccount } from './WhenConnectAccount';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => app.stop());

const soon = { timeout: 8000 };
/**
 * Asks the API, not the store, so that the test sees what was really saved.
 */
const paying = async () => (await getPaymentMethods()).default_payment_method?.account_short_id;

test('until a bank account is linked, the card for first payments pays the rest, for a fee that is named', async () => {
  // With no scheduled default the page falls back to the card for first payments.
  await removeDefaultScheduledPaymentMethod();
  renderWithWrappers(<WhenConnectAccount />, app);
  await screen.findByText(/\$.* per payment$/, {}, soon);
  fireEvent.press(await screen.findByText('Until then, we’ll use your card ending in 4417.', {}, soon));
  fireEvent.press(screen.getByText('Continue'));
  await waitFor(async () => expect(await paying()).toBe('4417'), soon);
});

test('a bank account that pays already isn’t called a card', async () => {
  renderWithWrappers(<WhenConnectAccount />, app);
  await waitFor(
    () => expect(app.store.getState().paymentMethodManagement.paymentMethodsStatus).toBe('done'),
    soon,
  );
  // The text is also absent before loading, so this proves something only after the status is
  // `done`.
  expect(screen.queryByText(/your card ending in/)).toBeNull();
});
