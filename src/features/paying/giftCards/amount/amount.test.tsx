/*
 * Tests the rules for gift card amounts and the field that takes them. Pure functions for
 * problems, hints and buyability come first, then a hook run inside a small host, then the
 * rendered field. The field tests go through showField, which loads the details into a fresh Redux
 * store and returns mocks that record what the field reports. Amounts go in as cents, while texts
 * on screen are matched in dollars.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { createStore } from '@/core/store/store';
import { setIsGuestUser } from '@/features/shopper/splash/model/splashSlice';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { getGiftCardMerchantDetailsSuccess } from '../model/giftCardSlice';
import { useCheckSpendingRequest } from '../model/amountHooks';
import type { GiftCardMerchantDetails } from '../model/types';
import { amountHint, amountProblem, isAmountUnbuyable } from '../model/amountRules';
import { DollarInput } from './DollarInput';

/**
 * The store's own range, $5 to $500, is wider than the payment ranges in `details`, so the cases
 * below meet the payment bounds first.
 */
const merchant = { name: 'Juniper', min_value_in_cents: 500, max_value_in_cents: 50000, minor_unit: 100 };
/**
 * The base that tests override field by field: two payments from $10, four from $35, both up to
 * $250, and an order of at most $400.
 */
const details: GiftCardMerchantDetails = {
  max_order: 40000,
  pif_available: false,
  minimum_pay_in_2: 1000,
  maximum_pay_in_2: 25000,
  minimum_pay_in_4: 3500,
  maximum_pay_in_4: 25000,
  terms: [],
  denominations: [],
};
/**
 * Each value gets an id made from itself, such as 'of 2500', so a test can tell which denomination
 * was reported.
 */
const values = (...cents: number[]) => ({
  denominations: cents.map((value_in_cents) => ({ value_in_cents, merchant_uuid: `of ${value_in_cents}` })),
});

// A row holds an amount, the change to `details` and the expected problem, where /^$/ means none.
// Both bounds are tested at the edge: 1000 and 25000 pass, 999 and 25001 miss by a cent. With
// pif_available the upper bound is max_order, $400, instead of $250. 2550 fails because it isn't a
// multiple of the minor_unit of 100.
test.each<[number, Partial<GiftCardMerchantDetails>, RegExp]>([
  [1000, {}, /^$/],
  [25000, {}, /^$/],
  [999, {}, /\$10\.00 or more/],
  [25001, {}, /\$250\.00 or less/],
  [40100, { pif_available: true }, /\$400\.00 or less/],
  [2550, {}, /\$1\.00 increments/],
  [2500, { max_order: 900 }, /spending power/],
  [1, values(2500), /^$/],
  [1, values(0), /or more/],
])('%i cents with %j', (cents, change, problem) => {
  // With a fixed value on sale the range isn't applied, so 1 cent brings no problem. A list that
  // holds just a 0 counts as no fixed values, and the range is back.
  expect(amountProblem(cents, merchant, { ...details, ...change })).toMatch(problem);
});

test('fixed values need a choice, and an amount outside four payments says so', () => {
  const fixed = { ...details, ...values(2500) };
  // The right amount alone isn't enough: the denomination itself has to be given too, as the next
  // case does.
  expect(isAmountUnbuyable({ amount: 2500 }, merchant, fixed)).toBe(true);
  expect(isAmountUnbuyable({ amount: 2500, denomination: fixed.denominations[0] }, merchant, fixed)).toBe(
    false,
  );
  // $20 lies below the $35 at which four payments begin, so it gets the hint. $35 is the bound
  // itself and gets none.
  expect([2000, 3500].map((cents) => amountHint(cents, merchant, details))).toEqual([
    'To pay in 4, choose $35.00 to $250.00.',
    '',
  ]);
  // The store's maximum cuts the range in the hint: 20000 lowers its end from $250 to $200. A
  // maximum of 3000 lies below the $35 start, which leaves no range to advise.
  const upTo = (max_value_in_cents: number) => amountHint(2000, { ...merchant, max_value_in_cents }, details);
  expect([20000, 3000].map(upTo)).toEqual(['To pay in 4, choose $35.00 to $200.00.', '']);
});

test('while the limits are unknown no amount is called too high', () => {
  const setError = jest.fn();
  // Hooks run only inside a component, and the press calls the check from an event, outside
  // render.
  function Host() {
    const check = useCheckSpendingRequest(merchant, setError);
    return <Pressable accessibilityRole="button" onPress={() => check(2500)} />;
  }
  // Nothing has been dispatched to this store, so the check sees the initial details.
  renderWithWrappers(<Host />, { store: createStore() });
  fireEvent.press(screen.getByRole('button'));
  expect(setError).not.toHaveBeenCalled();
});

/**
 * `props` is spread last, so a test can replace the merchant, the maximum or even the mocks.
 */
function showField(
  change: Partial<GiftCardMerchantDetails>,
  props: Partial<Parameters<typeof DollarInput>[0]> = {},
) {
  // The details go in before the render, so the field has the store's values from its first pass.
  const store = createStore();
  store.dispatch(getGiftCardMerchantDetailsSuccess({ ...details, ...change }));
  const heard = { setAmount: jest.fn(), onSelectDenomination: jest.fn() };
  renderWithWrappers(
    <DollarInput label="Total" merchant={merchant} maxAmount={999999} {...heard} {...props} />,
    { store },
  );
  return { ...heard, store };
}

test('what can be spent there is told only to whom it may be told', () => {
  const merchantLimit = { merchant_spending_power: 20000, available_merchant_spending_power: 12000 };
  const { store } = showField({}, { merchantLimit, isShowSpendingPower: true });
  // Whether an account's payments are overdue isn't known yet. A guest has none.
  expect(screen.queryByText('$120.00')).toBeNull();
  // `act` lets the render caused by the dispatch finish before the next query. `void` keeps the
  // dispatched action from being returned to it.
  act(() => void store.dispatch(setIsGuestUser(true)));
  expect(screen.getByText('$120.00')).toBeTruthy();
});

// The same '25' is 25 cents in the older form and 2500 in the newer. Both stop at 999999, the
// maximum that showField sets: the digits of '$99,999.99' make 9999999 and are cut to it.
test.each([
  [false, '$25.003', '$250.03', 25003],
  [false, '25', '$0.25', 25],
  [false, '$99,999.99', '$9,999.99', 999999],
  [false, 'abc', '', 0],
  [true, '25', '$25', 2500],
  [true, '$123456', '$9,999.99', 999999],
])(
  'newer form %s: the edit “%s” shows “%s” and reports just that',
  (enableNewFormatting, edit, shown, cents) => {
    const { setAmount } = showField({}, { enableNewFormatting, startingValue: 2500 });
    // The pattern matches only the start, so it finds the field whether or not the cents are
    // written out.
    fireEvent.changeText(screen.getByDisplayValue(/^\$25/), edit);
    expect(screen.getByDisplayValue(shown)).toBeTruthy();
    expect(setAmount).toHaveBeenLastCalledWith(cents);
  },
);

// The locale belongs to a shared object. Left at 'fr-CA', also by a test that failed halfway, it
// would change the dollar texts that other tests look for.
afterEach(() => {
  i18n.locale = 'en-US';
});

test('in French the sign stands behind the amount, whatever form the field has', () => {
  i18n.locale = 'fr-CA';
  const shown = [false, true].map((enableNewFormatting) => {
    showField({}, { enableNewFormatting, startingValue: 2550 });
    const { value } = screen.getByLabelText('Total').props;
    expect(screen.getByText('$')).toBeVisible();
    // Each form is taken down before the next is drawn, or the label would be found twice.
    screen.unmount();
    return value;
  });
  // The older form writes two decimals in any case; the newer one leaves out the last zero of 2550
  // cents.
  expect(shown).toEqual(['25,50', '25,5']);
});

test('a store’s only value is shown, and counts as chosen', () => {
  // Nothing is typed or pressed in this test, so both reports come from the field's own effect.
  const { setAmount, onSelectDenomination } = showField(values(2500));
  expect(screen.getByDisplayValue('$25.00')).toBeTruthy();
  expect(setAmount).toHaveBeenLastCalledWith(2500);
  expect(onSelectDenomination).toHaveBeenLastCalledWith({ value_in_cents: 2500, merchant_uuid: 'of 2500' });
});

test('of several values the picked one is reported with its own id', () => {
  const { setAmount, onSelectDenomination } = showField(values(5000, 0, 2000));
  fireEvent.press(screen.getByText(/Select an amount/));
  fireEvent.press(screen.getByText('$50.00'));
  // All calls are compared, not just the last, which shows that drawing the list reports nothing
  // before a value is picked.
  expect(setAmount.mock.calls).toEqual([[5000]]);
  expect(onSelectDenomination.mock.calls).toEqual([[{ value_in_cents: 5000, merchant_uuid: 'of 5000' }]]);
});

test('without a store it is a plain field, which can be cleared', () => {
  // The values are in the store, yet no list appears, because denominations are read only when a
  // merchant is given.
  const { setAmount } = showField(values(5000, 2000), {
    merchant: undefined,
    startingValue: 1200,
    showClearAmountButton: true,
  });
  fireEvent.press(screen.getByLabelText('Clear Total'));
  expect(setAmount).toHaveBeenLastCalledWith(0);
  expect(screen.queryByDisplayValue('$12.00')).toBeNull();
});
