/*
 * Runs the orders screens against a test service that answers with nulls and missing fields, and
 * checks that they still show sensible texts. Each test gets its own store, started before it and
 * stopped after it. The tests of whole screens sign in and render the order stack first, while
 * those of the loan amounts render one component alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/routes/service';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { LoanAmounts } from './loans/LoanAmounts';
import { getuserOrders } from './model/ordersApi';
import type { LongTermLendingDetails } from './model/types';
import { openOrder } from './openOrder';
import { OrderStack } from './OrderStack';

/** A service that writes null for whatever is empty, and leaves fields out. */
let app: TestStore;
beforeEach(async () => {
  app = await startTestStore({ isMean: true });
});
afterEach(() => app.stop());

/**
 * Signing in comes before rendering, so the stack comes up for a known shopper. The navigator is
 * handed to NavigationService because the test below goes back through it, not through a
 * component.
 */
async function openAs(phone: string) {
  await app.signIn(phone);
  const { navigation } = renderWithWrappers(<OrderStack />, app);
  NavigationService.setTopLevelNavigator(navigation.current);
}

test('whoever has bought nothing yet is told so, under every filter', async () => {
  await openAs(phones.dan);
  expect(await screen.findByText('You have no orders yet.')).toBeVisible();
  fireEvent.press(screen.getByTestId('orders-filter-active'));
  expect(await screen.findByText('You have no active orders.')).toBeVisible();
  fireEvent.press(screen.getByTestId('orders-filter-upcoming-payments'));
  expect(await screen.findByText('You’re all caught up. No payments are coming up.')).toBeVisible();
});

test('every order opens, whatever it lacks', async () => {
  await openAs(phones.ava);
  await screen.findAllByTestId('order-row');
  const orders = await getuserOrders({ page: 1, per_page: 100, status: 'all' });
  // Without this, a short or empty answer would let the loop pass having checked next to nothing.
  expect(orders.length).toBeGreaterThan(20);
  for (const order of orders) {
    await act(async () => openOrder(order));
    await screen.findByTestId('order-details-header');
    // The last of it.
    await screen.findByText(order.long_term_lending_details ? /loan agreement/ : 'Get help with this order');
    // A missing field that slips into a text or a sum shows up as one of these words.
    expect(screen.queryByText(/undefined|NaN|Invalid date/)).toBeNull();
    // Leaves the order before the next is opened, so that the searches above don't find the texts
    // of the last one.
    await act(async () => NavigationService.goBack());
  }
});

const loan: LongTermLendingDetails = {
  lender_id: 'ally',
  account_open_date: '2026-01-05T00:00:00Z',
  total_amount_in_cents: 90000,
  payment_amount_in_checkout: 90000,
};

// A missing balance and a balance of 0 are different cases. Without one, the total stands alone.
// With 60000 of 90000 cents still owed, $300.00 is paid and $600.00 is left; with 0 owed, all
// $900.00 is paid and $0.00 must still be written.
test.each([
  ['no balance', undefined, ['$900.00']],
  ['a balance', 60000, ['$900.00', '$300.00', '$600.00']],
  ['a balance of nothing', 0, ['$900.00', '$900.00', '$0.00']],
])('a loan with %s', (_, current_balance_in_cents, amounts) => {
  renderWithWrappers(<LoanAmounts loan={{ ...loan, current_balance_in_cents }} />, app);
  expect(screen.getAllByText(/\$/).map(({ props }) => props.children)).toEqual(amounts);
});
