/*
 * Checks how a bank account is chosen from a list and how a freshly linked one becomes the
 * default. Each test starts a new store signed in as the same shopper, whose saved accounts supply
 * the list. The link tests mount the container with route parameters and follow it to its end, a
 * refusal or a changed default.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { MakePrimaryBankContainer } from '../bankLink/MakePrimaryBankContainer';
import { getPaymentMethods } from '../model/paymentMethodsApi';
import { ListBankAccountContainer } from './ListBankAccountContainer';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => app.stop());

test('only verified accounts are offered, and two with the same digits are told apart', async () => {
  const banks = (await getPaymentMethods()).bank_accounts;
  // A copy of an account that has no microdeposit_state, differing in its token alone, so digits
  // and bank name can't tell the two apart.
  const twin = { ...banks.find((bank) => !bank.microdeposit_state)!, token: 'twin' };
  const onSelect = jest.fn();
  renderWithWrappers(<ListBankAccountContainer />, app, {
    params: { accountList: [...banks, twin], onSelect },
  });
  // The two radios are the account and its twin; accounts still waiting for their deposits are
  // left out.
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  // The twin was put last in the list, so it is the second radio.
  fireEvent.press(screen.getAllByRole('radio')[1]);
  // If the choice were kept by digits, both radios would be checked here.
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(1);
  fireEvent.press(screen.getByText('Continue'));
  expect(onSelect).toHaveBeenCalledWith(twin);
});

test('a bank link that is refused offers no default', async () => {
  const params = { publicToken: '', accountIDs: [], requirePad: false, institution: 'Harborview Bank' };
  renderWithWrappers(<MakePrimaryBankContainer />, app, { params });
  // The refusal must be on screen first; looked for earlier, the button could be missing merely
  // because the link was still running.
  await screen.findByText(/^We couldn’t add your bank account/, {}, { timeout: 8000 });
  expect(screen.queryByText('Continue')).toBeNull();
});

test('the account of a bank link becomes the default when the shopper goes on with it', async () => {
  const onSuccess = jest.fn();
  const link = { publicToken: 'public', accountIDs: ['harbor-7001'], requirePad: false };
  renderWithWrappers(<MakePrimaryBankContainer />, app, {
    params: { ...link, institution: 'Harborview Bank', onSuccess },
  });
  fireEvent.press(await screen.findByText('Continue', {}, { timeout: 8000 }));
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1), { timeout: 8000 });
  // Read from the service after onSuccess, so the default has been saved and not just shown; 7001
  // is the end of the linked id harbor-7001.
  expect((await getPaymentMethods()).default_payment_method!.account_short_id).toBe('7001');
});
