/*
 * Checks the wording and the button of the receipt for a bank account, a card and a method that
 * can't be found. Each case fills the store through the same actions the app uses, picks the
 * source by its token and only then renders the sheet.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { setSbPaymentMethodToken } from '@/features/shopper/profile/model/menuSlice';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import {
  createVorplaBalanceLoadIntentRequest,
  getPaymentMethodsRequest,
} from '../model/paymentMethodActions';
import { TransactionSuccessBottomSheet } from './TransactionSuccessBottomSheet';

let app: TestStore;
// A new store for each case, so that no intent or token is carried over from the one before.
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

// Each case gives the last digits, the message and the button. No account ends in 'none', which
// leads to the general wording.
test.each([
  ['6789', /^\$25\.00 from .* •••• 6789 will reach/, 'Got it'],
  ['3308', /^\$25\.00 from .* •••• 3308 has been added/, 'Done'],
  ['none', /^\$25\.00 from your payment method has been added/, 'Done'],
])('money that was loaded with the method ending in %s', async (digits, message, button) => {
  await app.signIn(phones.ava);
  app.store.dispatch(getPaymentMethodsRequest());
  app.store.dispatch(createVorplaBalanceLoadIntentRequest(2500));
  // Both requests run at the same time, and the receipt needs the methods as well as the intent's
  // amount. Cards being there is the sign that the methods have arrived.
  await waitForState(
    app,
    ({ paymentMethodManagement: held }) => held.cards.length > 0 && !!held.vorplaBalanceLoadIntentData,
  );
  const { bank_accounts, prepaid_cards } = app.store.getState().paymentMethodManagement;
  const method = [...bank_accounts, ...prepaid_cards].find((one) => one.account_short_id === digits);
  // The token 'gone' belongs to no account, so the sheet has to cope without a method.
  app.store.dispatch(setSbPaymentMethodToken(method?.token ?? 'gone'));

  const onClose = jest.fn();
  renderWithWrappers(<TransactionSuccessBottomSheet isVisible onClose={onClose} />, app);
  expect(screen.getByText(message)).toBeTruthy();
  fireEvent.press(screen.getByText(button));
  expect(onClose).toHaveBeenCalledTimes(1);
});
