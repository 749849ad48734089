/*
 * Checks the arithmetic of paying on plain objects, without a store or a screen: how a sum is
 * split between an account and the stored balance, which rows a press selects, what they cost, how
 * fees are grouped and what a bundle totals. Most cases are rows of a table that run through one
 * shared body. The card and the bank account at the top differ in their type code, and that
 * decides whether a card fee is added.
 */
import type {
  PaymentMethodAccount,
  PayNowIntent,
  VorplaBalanceAccount,
} from '@/features/shopper/paymentMethods/model/types';
import type { PaymentFee } from '../model/types';
import { calculateBundle } from './bundledFigures';
import { groupItemsByCodeWithoutPreferenceFee } from '../model/paying/paymentSelectionCalculators';
import { splitPayment } from './paymentSplit';
import { amountsOf, selectUpTo, type SelectablePayment, totalOf } from './selectablePayments';

const account = (code: number, token: string) =>
  ({ token, account_type: { code, name: '' }, status: 'payable' }) as PaymentMethodAccount;
const card = account(12, 'card');
const bank = account(2, 'bank');

describe('who pays how much', () => {
  // 4500 and 500 make the 5000 that is due; the 150 appears only in the totals that a card pays.
  const intent = {
    summary: { amount_in_cents: 4500, fee_amount_in_cents: 500, preference_fee_amount_in_cents: 150 },
  } as PayNowIntent;
  const balance = (cents: number): VorplaBalanceAccount => ({
    token: 'balance',
    available_balance_in_cents: cents,
  });
  const pending = { ...bank, status: 'verification_pending' };

  // In the mixed case the balance gives min(2000, 5000) and the card is sent the other 3000. The
  // total is still 5150, because the 150 is counted in it but not sent.
  test.each([
    ['a bank account pays without the card fee', { account: bank }, 0, [['bank', 5000]], 5000],
    ['the back end adds the card fee by itself', { account: card }, 0, [['card', 5000]], 5150],
    [
      'the card comes first, the balance second',
      { account: card, isBalanceApplied: true },
      2000,
      [
        ['card', 3000],
        ['balance', 2000],
      ],
      5150,
    ],
    [
      'a large balance pays alone',
      { account: card, isBalanceApplied: true },
      5000,
      [['balance', 5000]],
      5000,
    ],
    ['a balance that is not applied pays nothing', { account: bank }, 9000, [['bank', 5000]], 5000],
    ['a small balance alone is not enough', { isBalanceApplied: true }, 2000, undefined, 5000],
    ['a debt is not paid along', { account: bank, isBalanceApplied: true }, -2000, [['bank', 5000]], 5000],
    ['nobody pays', {}, 0, undefined, 5000],
    ['an account that is not verified can not pay', { account: pending }, 0, undefined, 5000],
  ])('%s', (_, method, balanceCents, shares, total) => {
    // The row's method is spread last, so a row names isBalanceApplied only where it is true.
    const split = splitPayment(intent, { isBalanceApplied: false, ...method }, balance(balanceCents));
    const sent = split.body?.payment_methods.map((share) => [
      share.payment_method_token,
      share.amount_in_cents,
    ]);
    expect(sent).toEqual(shares);
    expect(split.totalCents).toBe(total);
    // Unlike the shares that are sent, accountCents includes the card fee: 3150 + 2000 = 5150 in
    // the mixed case.
    if (shares) expect(split.accountCents + split.balanceCents).toBe(total);
  });
});

describe('choosing instalments', () => {
  const isLocked = (row: number) => row === 0;
  const free = () => false;

  // Pressing 2 while it is the last selected row releases that row alone. Pressing 0 while 0 and 1
  // are selected keeps row 0 and drops row 1. A locked row keeps its value, whatever is pressed.
  test.each([
    [[false, false, false, false], 2, free, [true, true, true, false]],
    [[true, true, true, false], 2, free, [true, true, false, false]],
    [[true, true, false, false], 0, free, [true, false, false, false]],
    [[false, false, false], 2, isLocked, [false, true, true]],
  ])('%j, pressed %i', (selected, pressed, locked, expected) => {
    expect(selectUpTo(selected, pressed, locked)).toEqual(expected);
  });

  const row = { amount: 1000, preferenceFee: 100 } as SelectablePayment;
  // The last row's 1700 contains 700 that is waived, so it comes down to 1000 like the others.
  const rows = [row, row, row, { ...row, amount: 1700, waivableFeeAmountInCents: 700 }];

  // Each selected row but the last gives up its 100, wherever the gaps are: 900 + 900 + 1000 =
  // 2800. An unselected row still shows 1000 but adds nothing.
  test.each([
    ['once for all', [true, true, true, false], [900, 900, 1000, 1000], 2800],
    ['once for all, over a gap', [true, false, false, true], [900, 1000, 1000, 1000], 1900],
    ['once for two runs', [true, true, false, true], [900, 900, 1000, 1000], 2800],
  ])('the card fee is charged %s', (_, selected, amounts, total) => {
    expect(amountsOf(rows, selected)).toEqual(amounts);
    expect(totalOf(amounts, selected)).toBe(total);
  });
});

const fee = (code: number, amount_in_cents: number, more = {}) =>
  ({ code, amount_in_cents, description: `fee ${code}`, ...more }) as PaymentFee;

test('fees are grouped by their code, without the preference fee', () => {
  const fees = [fee(200, 1), fee(102, 2), fee(150, 3), undefined, fee(0, 4), fee(200, 5)];
  const groups = groupItemsByCodeWithoutPreferenceFee(fees);
  // Object.entries lists integer-like keys in ascending order, so 150 precedes 200 although a fee
  // of 200 comes first in the input.
  expect(Object.entries(groups)).toEqual([
    ['150', [fees[2]]],
    ['200', [fees[0], fees[5]]],
  ]);
});

test('a bundle takes off the fees that are waived, and adds that of the card once', () => {
  // A date counted from now keeps the waiver ahead of the clock on whatever day the test runs.
  const tomorrow = new Date(Date.now() + 86_400_000).toISOString();
  const payment = (fees: PaymentFee[]) => ({ payment_amount_in_cents: 1500, fees }) as never;
  const payments = [payment([fee(200, 500, { fee_waive_date: tomorrow })]), payment([])];
  const payer = { ...card, preference_fee: { amount_in_cents: 100, front_end_description: 'Card fee' } };
  // The 500 is added and taken off again, and the card's 100 counts once for two payments: 3000 +
  // 500 - 500 + 100 = 3100.
  expect(calculateBundle(payments, payer)).toMatchObject({
    subTotal: 3000,
    otherFeesTotal: 500,
    convenienceFee: 100,
    waivableFees: 500,
    total: 3100,
  });
  expect(calculateBundle(payments, bank).total).toBe(3000);
});
