/*
 * Runs the helpers that work out prices, reductions, cancel reasons and perk progress against
 * tables of plain values, with no store or screen. Each row holds an input and its exact result,
 * in cents for plan amounts, so a changed rounding or a changed precedence shows up as one failing
 * row.
 */
import { VORPLA_LUMIVO_CANCEL_REASON_SOMETHING_ELSE_ID as SOMETHING_ELSE } from './planConstants';
import {
  dueToday,
  floorToTwoDecimals,
  perkPercent,
  reductionsOf,
  shuffleLumivoCancelReason,
  toCancelReasonData,
} from './planHelpers';
import type { CancelReason, PlanPromotion, SubscriptionPlan } from './types';

test.each([
  [19.99, 19.99],
  [1.15, 1.15],
  [12.345, 12.34],
  [-1.234, -1.24],
])('%d is floored to %d', (price, floored) => {
  expect(floorToTwoDecimals(price)).toBe(floored);
});

const half: PlanPromotion = { Name: '50%', Amount: 999, Type: 'discount' };
const upgrade: PlanPromotion = { Name: '', Amount: 599, Type: '', Upgrade: { FromProductID: 'pass' } };

// Today's charge comes from the first promotion, even when it is 0. With the upgrade at 599 and
// the discount at 999, 1400 comes off: 1999 - 999 = 1000 is the discount, and the other 400 is
// credit.
test.each<[Partial<SubscriptionPlan>, number, number, number]>([
  [{}, 1999, 0, 0],
  [{ AmountDue: 0 }, 1999, 0, 0],
  [{ Promotions: [{ ...half, Amount: 0, Type: 'trial' }] }, 0, 1999, 0],
  [{ Promotions: [half] }, 999, 1000, 0],
  [{ Promotions: [upgrade] }, 599, 0, 1400],
  [{ Promotions: [upgrade, half] }, 599, 1000, 400],
])(
  'a price of 1999 with %j is %d today, after a discount of %d and a credit of %d',
  (offer, due, discount, credit) => {
    const plan = { Amount: 1999, Promotions: [], ...offer } as SubscriptionPlan;
    expect({ due: dueToday(plan), ...reductionsOf(plan) }).toEqual({ due, discount, credit });
  },
);

const reason = (ID: string): CancelReason => ({ ID, Icon: 'payments', Reason: ID });

test.each([
  [
    ['a', SOMETHING_ELSE, 'b', 'c'],
    ['b', 'c', 'a', SOMETHING_ELSE],
  ],
  [
    ['a', 'b', 'c'],
    ['b', 'a', 'c'],
  ],
  [[], []],
])('the reasons %j are shuffled, with the catch-all last', (given, shuffled) => {
  // With 0 each swap goes to index 0, so the order is fixed: a, b, c turns into c, b, a and then
  // b, c, a.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  const ids = shuffleLumivoCancelReason(given.map(reason))?.map(({ ID }) => ID);
  random.mockRestore();
  expect(ids).toEqual(shuffled);
});

test('a reason without a question is sent without an answer', () => {
  expect(toCancelReasonData(reason('a'), 2, 'typed')).toEqual({ ID: 'a', SelectedIndex: 2, Questions: [] });
});

test.each([
  ['5 days', '20 days', 25],
  ['31 days', '30 days', 100],
  ['0 days', '0 days', 0],
  ['some days', '30 days', 0],
])('%s of %s fill %d per cent', (reached, needed, percent) => {
  expect(perkPercent(reached, needed)).toBe(percent);
});
