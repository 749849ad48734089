/*
 * Runs the method sheet against a test store with a signed-in shopper. One test goes through the
 * balance screen and adds a credit card that can't be used there; the others open the sheet
 * directly and compare the heading over the cards.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getRemoteConfigSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { AddVorplaBalanceScreen } from '../balance/AddVorplaBalanceScreen';
import { getPaymentMethods } from '../model/paymentMethodsApi';
import type { PayNowIntent } from '../model/types';
import { SelectPaymentMethodBottomSheet } from './SelectPaymentMethodBottomSheet';

// A single wait below may take 10 seconds. Jest's usual limit of 5 would end the test before the
// wait could tell what was missing.
jest.setTimeout(40_000);
const soon = { timeout: 10_000 };

let app: TestStore;
// A new store for each test, so the card saved in one can't be counted in another.
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => app.stop());

const radio = (name: RegExp) => screen.getByRole('radio', { name });

test('a credit card that is added for the balance is saved once, and the earlier choice stands', async () => {
  renderWithWrappers(<AddVorplaBalanceScreen />, app);
  await screen.findByText(/6789/, {}, soon);
  fireEvent.press(screen.getByTestId('load-method'));
  // This makes the earlier choice that must still stand after the credit card is turned down.
  fireEvent.press(await screen.findByRole('radio', { name: /4417/ }, soon));
  fireEvent.press(screen.getByText('Add a card'));
  await screen.findByText('Add a debit card', {}, soon);
  await waitForState(app, (state) => state.paymentMethodManagement.billingAddresses.length > 0);
  fireEvent.changeText(screen.getByTestId('cardNumber'), '5555555555554444');
  fireEvent.changeText(screen.getByTestId('expiry'), '1230');
  fireEvent.changeText(screen.getByTestId('cvc'), '123');
  fireEvent.press(screen.getByTestId('saveCard'));

  await screen.findByText(/only debit cards can add money/, {}, soon);
  expect(radio(/4417/)).toBeChecked();
  // Asks the API, as the sheet doesn't list the unfit card. A count of exactly one fails both for
  // a card that was lost and for one saved twice.
  const saved = (await getPaymentMethods()).cards.map((card) => card.account_short_id);
  expect(saved.filter((digits) => digits === '4444')).toHaveLength(1);
  fireEvent.press(screen.getByTestId('continue-with-method'));
  // The host learns of the choice after the sheet has closed, hence the wait.
  await waitFor(() => expect(screen.getByTestId('load-method')).toHaveTextContent(/4417/), soon);
});

// The empty intent differs from none: without an intent the profile's fee counts, while an intent
// without a summary gives a fee of 0 and the plain heading.
test.each([
  ['an order’s later payments', {}, 'Cards ($1.50 fee)'],
  ['a payment now that is free of it', { payNowIntentData: {} as PayNowIntent }, 'Cards'],
  ['adding money', { addVorplaBalance: true }, 'Cards (debit only)'],
])('what a card costs is said before it is chosen, for %s', async (_what, props, heading) => {
  // The flag and the loaded profile together bring the $1.50 fee. Without them the fee would be 0
  // throughout, and the last two cases would pass without proving anything.
  app.store.dispatch(getRemoteConfigSuccess({ mobile_691_card_fee: true }));
  app.store.dispatch(getProfile());
  await waitForState(app, (state) => !!state.profileManagement.profile);
  renderWithWrappers(
    <SelectPaymentMethodBottomSheet
      isVisible
      availableScheduledPaymentAccounts={[]}
      changePaymentMethod={jest.fn()}
      onClose={jest.fn()}
      {...props}
    />,
    app,
  );
  expect(await screen.findByText(heading, {}, soon)).toBeTruthy();
});
