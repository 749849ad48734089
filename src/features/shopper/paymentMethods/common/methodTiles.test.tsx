/*
 * Checks the payment method sections and sheets as a shopper meets them, by visible text and by
 * role. One test store is started and signed in for the whole suite, and its methods and profile
 * are loaded before the first test. The tests render against that store with mock callbacks, then
 * assert which callback ran and which did not. They only read the loaded methods, so they don't
 * depend on each other's order.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getRemoteConfigSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { getPaymentMethodsRequest } from '../model/paymentMethodActions';
import { DefaultPaymentMethodSection } from '../list/v2/DefaultPaymentMethodSection';
import { OtherPaymentMethodSection } from '../list/v2/OtherPaymentMethodSection';
import { AddPaymentMethodSliceUpView } from './AddPaymentMethodSliceUpView';
import { PaymentMethodSuccessBottomSheetView } from './PaymentMethodSuccessBottomSheetView';

let app: TestStore;
/**
 * A function rather than a constant, because the store doesn't exist until `beforeAll` has run.
 * Each call reads the current state.
 */
const methods = () => app.store.getState().paymentMethodManagement;
/**
 * `getByText` throws unless exactly one element matches, so a press also asserts that the text is
 * on screen once.
 */
const press = (text: string | RegExp) => fireEvent.press(screen.getByText(text));

beforeAll(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  // Turns on the card fee, which the test of the first set-up needs in order to see a fee text.
  app.store.dispatch(getRemoteConfigSuccess({ mobile_691_card_fee: true }));
  app.store.dispatch(getPaymentMethodsRequest());
  app.store.dispatch(getProfile());
  // Both requests have to be answered: the profile carries the fee of a new card, and the cards
  // supply the defaults and lists.
  await waitForState(app, (state) => !!state.profileManagement.profile && methods().cards.length > 0);
});
afterAll(() => app.stop());

test('a default opens its method, and a missing one offers to add its kind', () => {
  const handlers = {
    onAddDefaultPaymentMethod: jest.fn(),
    onDownPaymentMethodPress: jest.fn(),
    onScheduledPaymentMethodPress: jest.fn(),
  };
  // Only the down payment default is passed. The scheduled one is left out on purpose, so its row
  // has to offer adding a method.
  const first = methods().default_down_payment_method;
  renderWithWrappers(<DefaultPaymentMethodSection defaultFirstPaymentAccount={first} {...handlers} />, app);
  press(/^Debit card •••• 4417, expires/);
  press('Scheduled payments');
  expect(handlers.onDownPaymentMethodPress).toHaveBeenCalledTimes(1);
  // Comparing all calls checks the argument and the number of calls at once: one call, with
  // 'bank'.
  expect(handlers.onAddDefaultPaymentMethod.mock.calls).toEqual([['bank']]);
  expect(handlers.onScheduledPaymentMethodPress).not.toHaveBeenCalled();
});

test('the other bank accounts leave out the default, and each leads to its next step', () => {
  const [onPending, onVerify] = [jest.fn(), jest.fn()];
  renderWithWrappers(
    <OtherPaymentMethodSection
      isBankList
      title="Bank accounts"
      accounts={methods().bank_accounts}
      defaultScheduledPaymentAccount={methods().default_payment_method}
      onAddPaymentPress={jest.fn()}
      onPendingAccountPress={onPending}
      onOpenBankVerificationModal={onVerify}
    />,
    app,
  );
  // The default account is in the list passed as `accounts`, so the section itself has to filter
  // it out.
  expect(screen.queryByText(/6789/)).toBeNull();
  press('Deposits on their way');
  press('Verify your account');
  // `toMatchObject` compares just the named field of the account, but the outer arrays must match
  // in length, so each handler ran exactly once. The account in state 1 goes to `onPending`, the
  // one in state 2 to `onVerify`.
  expect(onPending.mock.calls).toMatchObject([[{ microdeposit_state: 1 }]]);
  expect(onVerify.mock.calls).toMatchObject([[{ microdeposit_state: 2 }]]);
  // A press on the title folds the list, and its rows leave the tree.
  press('Bank accounts');
  expect(screen.queryByText('Verify your account')).toBeNull();
});

// Each row gives the name of the boolean prop to set, the visible text, and the name a screen
// reader hears. The last two differ, which is the point of the test.
test.each([
  ['isCardList', 'Card', 'Add a card'],
  ['isBankList', 'Bank account', 'Add a bank account'],
])('the place of a missing method (%s) is heard as what it does', (kind, text, name) => {
  const onAdd = jest.fn();
  renderWithWrappers(
    <OtherPaymentMethodSection
      {...{ [kind]: true }}
      title="Others"
      accounts={[]}
      onAddPaymentPress={onAdd}
      onPendingAccountPress={jest.fn()}
      onOpenBankVerificationModal={jest.fn()}
    />,
    app,
  );
  expect(screen.getByText(text)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name }));
  expect(onAdd).toHaveBeenCalledTimes(1);
});

test('in the first set-up a card shows its fee before the shopper goes on with it', () => {
  // `onOther` stands for all three remaining callbacks, so one assertion at the end covers them.
  const [onCard, onOther] = [jest.fn(), jest.fn()];
  renderWithWrappers(
    <AddPaymentMethodSliceUpView
      isInitialFlow
      onAddCardPress={onCard}
      onAddBankPress={onOther}
      onAddPrepaidCardPress={onOther}
      onCardSelectForSchedulePayment={onOther}
    />,
    app,
  );
  expect(screen.getByText('Continue')).toBeDisabled();
  press('Credit or debit card');
  expect(screen.getByText(/\$1\.50 per payment/)).toBeTruthy();
  // Choosing the row must show the fee without moving on. Only the press on the continue button
  // may call `onCard`.
  expect(onCard).not.toHaveBeenCalled();
  press('Continue');
  expect(onCard).toHaveBeenCalledTimes(1);
  expect(onOther).not.toHaveBeenCalled();
});

test('a success that offers a new default has no other way out than its two answers', () => {
  const [onSetDefault, onDismiss] = [jest.fn(), jest.fn()];
  renderWithWrappers(
    <PaymentMethodSuccessBottomSheetView
      buttonText="Done"
      onDonePress={jest.fn()}
      onSetDefaultScheduledPayment={onSetDefault}
      onDismiss={onDismiss}
    />,
    app,
  );
  // `buttonText` is passed all the same, to prove that the two answers replace the done button
  // rather than join it.
  expect(screen.queryByText('Done')).toBeNull();
  press('Not now');
  expect(onDismiss).toHaveBeenCalledTimes(1);
  expect(onSetDefault).not.toHaveBeenCalled();
});
