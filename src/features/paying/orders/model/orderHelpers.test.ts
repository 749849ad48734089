/*
 * Checks the arithmetic and the rules behind orders: marks on instalments, sums of fees, card and
 * loan amounts, dates and badges. Three small builders make an instalment, a fee and an order, and
 * each test overrides just the fields it is about. Amounts are in cents unless a test says
 * dollars. Where a rule compares with the current time, the dates are built relative to now; the
 * others are fixed strings, often with an offset that matters.
 */
import { makeEmptyOrder } from './emptyOrderConstants';
import * as fees from './feeHelpers';
import { getTimezoneNameByDateString } from '../feeWaiveNote';
import { amountInList, orderTotal } from '../list/orderAmounts';
import { abbreviateName, badgesOf, mainStatusOf } from '../list/orderBadges';
import { FeeCodes, FeeDescriptions, PaymentStatusTypeCode } from './orderConstants';
import * as helpers from './orderHelpers';
import { markNextPaymentForPayNow, modifyPayments } from './paymentMarkHelpers';
import type { Order, PaymentDetail, PaymentFee } from './types';
import { virtualCardAmounts } from '../list/virtualCardAmounts';

const DAY = 86_400_000;
/**
 * Negative numbers give a day in the past. Counting from now keeps "can still be waived" true or
 * false no matter when the tests run.
 */
const inDays = (days: number) => new Date(Date.now() + days * DAY).toISOString();

/**
 * Scheduled, 2500 cents and no fees unless `change` says otherwise; it is spread last, so it wins.
 * The cast is there because only part of the type is filled in.
 */
const payment = (change: Partial<PaymentDetail> = {}) =>
  ({
    payment_uuid: 'p',
    order_uuid: 'o',
    installment_number: 1,
    due_date: '2026-03-05T18:00:00Z',
    original_due_date: '2026-03-05T18:00:00Z',
    payment_status_code: PaymentStatusTypeCode.Scheduled,
    payment_amount_in_cents: 2500,
    fee_amount_in_cents: 0,
    fees: [],
    ...change,
  }) as unknown as PaymentDetail;

const fee = (code: number, cents = 100, change: Partial<PaymentFee> = {}): PaymentFee => ({
  code,
  description: 'A fee',
  amount_in_cents: cents,
  created_at: '',
  ...change,
});

const order = (payments: PaymentDetail[], change: Partial<Order> = {}): Order => ({
  ...makeEmptyOrder(),
  order_uuid: 'o',
  current_order_status_code: 100,
  payment_details: payments,
  ...change,
});

describe('what an instalment is marked with', () => {
  // The rows sit on the edges of the ranges: 99 is still paid and 100 is processing, 212 still
  // counts as processing and 213 doesn't. A status with no mark of its own, such as 201 or 550,
  // must leave all the flags off.
  test.each([
    [1, 'is_paid'],
    [99, 'is_paid'],
    [100, 'is_processing'],
    [199, 'is_processing'],
    [201, undefined],
    [210, 'is_processing'],
    [212, 'is_processing'],
    [213, undefined],
    [300, 'is_cancelled'],
    [400, 'is_failed'],
    [500, 'is_sent_to_collections'],
    [550, undefined],
    [600, 'is_pending'],
    [700, 'is_paused'],
  ])('status code %i: %s', (payment_status_code, expected) => {
    const [marked] = modifyPayments([payment({ payment_status_code })]);
    const states = [
      'is_paid',
      'is_processing',
      'is_failed',
      'is_sent_to_collections',
      'is_cancelled',
    ] as const;
    const all = [...states, 'is_pending', 'is_paused'] as const;
    // Comparing the whole list of flags, and not just the expected one, also catches an instalment
    // that gets two marks.
    expect(all.filter((state) => marked[state])).toEqual(expected ? [expected] : []);
  });

  test('one that is about to be taken needs nobody', () => {
    const marksOf = (payment_status_code: number) =>
      modifyPayments([payment({ payment_status_code, requires_attention: true })])[0].requires_attention;
    // 211 is scheduled but can't be changed any more, so the flag is taken away; a failed one
    // (400) keeps it.
    expect([marksOf(211), marksOf(400)]).toEqual([false, true]);
  });

  test('the earliest day on which a late fee can be waived, across time zones', () => {
    // In UTC the three dated late fees end on May 1 at 02:00, 04:00 and 01:00, so the last one
    // wins. The convenience fee has an earlier date but is no late fee, and the late fee without a
    // date has nothing to compare.
    const [marked] = modifyPayments([
      payment({
        fees: [
          fee(FeeCodes.PreferenceFee, 150, { fee_waive_date: '2026-03-01T00:00:00Z' }),
          fee(FeeCodes.LatePaymentFee, 700),
          fee(FeeCodes.LatePaymentFee, 700, { fee_waive_date: '2026-05-01T02:00:00Z' }),
          fee(FeeCodes.LatePaymentFee, 700, { fee_waive_date: '2026-04-30T22:00:00-06:00' }),
          fee(FeeCodes.LatePaymentFee, 700, { fee_waive_date: '2026-04-30T20:00:00-05:00' }),
        ],
      }),
    ]);
    expect(marked.earliest_fee_waive_date).toBe('2026-04-30T20:00:00-05:00');
  });

  test('a payment that is on its way speaks for no other that is owed', () => {
    const [first, sent, later] = modifyPayments([
      payment({ payment_uuid: 'paid', payment_status_code: 10 }),
      payment({ payment_uuid: 'sent', payment_status_code: PaymentStatusTypeCode.Processing }),
      payment({ payment_uuid: 'later' }),
    ]);
    // The instalment in processing comes earlier in the list, yet the scheduled one is chosen. It
    // is returned only when nothing else is owed, as the next line shows.
    expect(helpers.nextPaymentOf([first, sent, later])?.payment_uuid).toBe('later');
    expect(helpers.nextPaymentOf([first, sent])?.payment_uuid).toBe('sent');
  });

  test('"pay now" begins with what is due first, also after a move', () => {
    // Number 1 is due first but lacks `can_be_paid_off_early`, so it is passed over. Of the other
    // two, number 3 is due in February and number 2 in March: the date decides, not the number.
    const marked = markNextPaymentForPayNow([
      payment({ installment_number: 1, due_date: '2026-01-01T00:00:00Z' }),
      payment({ installment_number: 2, due_date: '2026-03-01T00:00:00Z', can_be_paid_off_early: true }),
      payment({ installment_number: 3, due_date: '2026-02-01T00:00:00Z', can_be_paid_off_early: true }),
    ]);
    expect(marked.map((one) => [one.installment_number, one.is_next_for_pay_now])).toEqual([
      [1, undefined],
      [2, undefined],
      [3, true],
    ]);
  });
});

describe('amounts, in cents', () => {
  const waivable = { fee_waive_date: inDays(3) };
  // One order for the whole table below: a paid instalment with a 700 fee, a scheduled one with
  // 850 in fees, of which 700 can still be waived, and one in processing with a fee of 5. Changing
  // a number here shifts several of the expected sums.
  const mixed = order(
    [
      payment({ payment_status_code: 10, fee_amount_in_cents: 700, fees: [fee(200, 700)] }),
      payment({
        can_be_paid_off_early: true,
        fee_amount_in_cents: 850,
        fees: [fee(200, 700, waivable), fee(FeeCodes.PreferenceFee, 150)],
        vorpla_spends: [
          { amount_in_cents: 300, is_refunded: false, is_promotion: false, date_created: '' },
          { amount_in_cents: 450, is_refunded: true, is_promotion: false, date_created: '' },
        ],
        fee_rebate: [{ amount_in_cents: 200, description: '', created_at: '' }],
      }),
      payment({ payment_status_code: 100, fee_amount_in_cents: 5, fees: [fee(400, 5)] }),
    ],
    { total_amount_in_cents: 7500, unpaid_amount_in_cents: 5000 },
  );

  // All fees are 700 + 850 + 5 = 1555. Those not paid yet are 850 + 5 = 855, because code 10 is
  // paid while 100 is not. The refunded spend of 450 is left out, so 300 remains. The whole order
  // loses the waivable 700 and the spend of 300 either way; the card fee of 150 makes the
  // difference between 7905 and 8055.
  test.each<[string, (of: Order) => number, number]>([
    ['all fees', fees.calculateFee, 1555],
    ['fees of what can be paid now', (of) => fees.calculateFee(of, true), 850],
    ['fees not paid yet', fees.calculateUnpaidFeeForOrder, 855],
    ['convenience fees', fees.calculatePreferenceFeeFromOrder, 150],
    ['rebates', fees.calculateFeeRebateFromOrder, 200],
    ['spends, but no refunded ones', fees.calculateVorplaSpend, 300],
    ['fees that can still be waived', fees.calculateWaivableFeesPerOrder, 700],
    ['left to pay, in the list', amountInList, 5850],
    ['a paid order in the list', (of) => amountInList({ ...of, is_paid: true }), 9055],
    ['the whole order', (of) => orderTotal(of, false), 7500 + 1555 - 150 - 700 - 300],
    ['the whole order with the card fee', (of) => orderTotal(of, true), 7500 + 1555 - 700 - 300],
  ])('%s', (_, compute, cents) => {
    expect(compute(mixed)).toBe(cents);
  });

  test('a fee whose last day is past is owed', () => {
    // The same fee counts as waivable in `mixed`, where its date is three days ahead. A date one
    // day back is enough to take it out of both the sum and the yes-or-no check.
    const missed = order([payment({ fees: [fee(200, 700, { fee_waive_date: inDays(-1) })] })]);
    expect(fees.calculateWaivableFeesPerOrder(missed)).toBe(0);
    expect(fees.doesOrderHaveWaivableFee(missed)).toBe(false);
  });

  test('what the stored balance paid of a one-time card’s order counts as paid', () => {
    // The first instalment shows only 500 as its amount because the balance covered 2000. Both
    // together are the 2500 paid, and with the open 2500 they make up the total of 5000.
    const vorpla_balance = [{ amount_in_cents: 2000, date_created: '' }];
    const shared = payment({ is_paid: true, payment_amount_in_cents: 500, vorpla_balance });
    const bought = order([shared, payment({ is_paid: false })], { total_amount_in_cents: 5000 });
    expect(virtualCardAmounts(bought)).toEqual({ total: 5000, paid: 2500, unpaid: 2500 });
  });

  test('what credit paid of it counts in no amount', () => {
    // Each instalment was lowered from 2500 to 2000 by a credit of 500. The total drops by both
    // credits, from 5000 to 4000, so that paid and unpaid still add up to it.
    const spend = { amount_in_cents: 500, is_refunded: false, is_promotion: false, date_created: '' };
    const less = { payment_amount_in_cents: 2000, vorpla_spends: [spend] };
    const payments = [payment({ is_paid: true, ...less }), payment({ is_paid: false, ...less })];
    const bought = order(payments, { total_amount_in_cents: 5000 });
    expect(virtualCardAmounts(bought)).toEqual({ total: 4000, paid: 2000, unpaid: 2000 });
  });

  test('what is due within some days, in dollars', () => {
    // Each instalment is 2500 plus a fee of 5, so 25.05 dollars. Within 14 days two of them are
    // due, which gives 50.1.
    const due = [1, 10, 20].map((days) => payment({ due_date: inDays(days), fee_amount_in_cents: 5 }));
    expect(helpers.calculateAmountBefore(null, due, 14)).toBe(50.1);
    // The order's own instalments are added to those of the list. The one due tomorrow is passed
    // in both, so it counts twice even though only 5 days are asked for.
    expect(helpers.calculateAmountBefore(order([due[0]]), due, 5)).toBe(50.1);
    expect(helpers.calculateAmountBetween(null, due, 5, 14)).toBe(25.05);
  });

  // Without a loan the fee of 100 joins both the total and the paid part: 5100 = 2600 + 2500. A
  // loan that isn't open has nothing paid and owes the 8000 from checkout. Once it is open the
  // balance is what is owed, and a balance of 0 must count as known instead of falling back to
  // another amount.
  test.each([
    ['paid and not', {}, [5100, 2600, 2500]],
    ['a loan that isn’t open yet', { account_open_date: undefined }, [9000, 0, 8000]],
    ['an open loan', { current_balance_in_cents: 6000 }, [9000, 3000, 6000]],
    ['a loan that is repaid', { current_balance_in_cents: 0 }, [9000, 3000, 0]],
  ])('an order that a one-time card paid: %s', (name, terms, [total, paid, unpaid]) => {
    const loan = {
      account_open_date: '2026-01-01T00:00:00Z',
      total_amount_in_cents: 9000,
      paid_amount_in_cents: 3000,
      payment_amount_in_checkout: 8000,
      ...terms,
    } as Order['long_term_lending_details'];
    // The row's name decides whether the order gets loan terms, so a renamed row can change what
    // is tested.
    const isLoan = name.includes('loan');
    const bought = order(
      modifyPayments([payment({ payment_status_code: 10, fee_amount_in_cents: 100 }), payment()]),
      {
        total_amount_in_cents: 5000,
        ...(isLoan && { installment_plan_id: 11, long_term_lending_details: loan }),
      },
    );
    expect(virtualCardAmounts(bought)).toEqual({ total, paid, unpaid });
  });
});

// The empty list is a case of its own: `every` is true for it, so only the check of the length
// makes the answer false.
test.each([
  [[102, 102], true],
  [[102, 200], false],
  [[], false],
])('fees %j are convenience fees only: %s', (codes, expected) => {
  expect(
    fees.checkIfOnlyPreferenceFeeApplied(order(codes.map((code) => payment({ fees: [fee(code)] })))),
  ).toBe(expected);
  // One fee of nothing and one with a waive date are added to each row. They must not change the
  // answer, neither turning true into false nor making an empty list count.
  const ignored = [fee(200, 0), fee(200, 700, { fee_waive_date: inDays(1) })];
  expect(fees.hasOnlyConvFees([...codes.map((code) => fee(code)), ...ignored])).toBe(expected);
});

// A capital letter tells the sources apart: "Late payment fee" is the translation, while "Service
// Fee" is the description handed through, because that code has no entry among the standard texts.
// A late fee with its own wording keeps it.
test.each([
  [FeeCodes.LatePaymentFee, FeeDescriptions.PAYMENT_LATE, 'Late payment fee'],
  [FeeCodes.LatePaymentFee, 'Second late fee', 'Second late fee'],
  [FeeCodes.FreeRescheduledFee, FeeDescriptions.PAYMENT_RESCHEDULED, 'Reschedule fee'],
  [FeeCodes.ServiceFee, FeeDescriptions.SERVICE_FEE, 'Service Fee'],
])('fee %i "%s" is called "%s"', (code, description, text) => {
  expect(fees.getFeeDescriptionHelper(fee(code, 1, { description }))).toBe(text);
});

// Without a count the text states the rule instead of a number; 1 and 2 cover singular and plural.
test.each([
  [undefined, 'You can only move payments to an earlier date'],
  [1, '1 reschedule left'],
  [2, '2 reschedules left'],
])('%s moves left: %s', (count, text) => {
  expect(helpers.computeReschedulesRemainingText(count)).toBe(text);
});

test('days are counted in the offset that they are written in', () => {
  // Just one hour lies between these two, but midnight does too, so they are one day apart.
  expect(helpers.dateDiffInDays('2026-03-05T00:30:00-06:00', '2026-03-04T23:30:00-06:00')).toBe(1);
  // These are 47 hours apart as moments, yet both say March 5 where they were written, and that
  // makes them equal.
  expect(helpers.dateEqual('2026-03-05T00:30:00+14:00', '2026-03-05T23:30:00-10:00')).toBe(true);
  // In UTC this moment is still March 4. The label keeps the written day, and the value stays the
  // string that came in.
  expect(helpers.customizePossibleRescheduleDates(['2026-03-05T00:30:00+14:00'])).toEqual([
    { label: 'Mar 5, 2026', value: '2026-03-05T00:30:00+14:00' },
  ]);
});

// The offset alone isn't enough: -05:00 is Central in July, with daylight saving time, but Eastern
// in January. A date without time or offset is taken as Central.
test.each([
  ['2026-01-01T00:00:00Z', 'UTC'],
  ['2026-01-01T00:00:00-06:00', 'CT'],
  ['2026-07-01T13:00:00-05:00', 'CT'],
  ['2026-01-01T13:00:00-05:00', 'ET'],
  ['2026-01-01T10:00:00-08:00', 'PT'],
  ['2026-07-01T11:00:00-07:00', 'PT'],
  ['2026-01-01', 'CT'],
])('a deadline of %s is in %s', (date, zone) => {
  expect(getTimezoneNameByDateString(date)).toBe(zone);
});

test('the badges of an order, and the one that stands for all', () => {
  const late = order([], {
    total_amount_in_cents: 100,
    has_late_unpaid_payment: true,
    dispute_status_code: 1,
  });
  const refunded = order([], {
    total_amount_in_cents: 100,
    paid_amount_in_cents: 100,
    total_refund_in_cents: 100,
    is_paid: true,
    vorpla_back_award: { amount_awarded_in_cents: 2, processed_at: '' },
  });
  // The status comes first and the others follow it. The second argument affects only the award's
  // badge here: with false it is gone, and the rest stays as it was.
  expect(badgesOf(late, true)).toEqual(['Late', 'disputed']);
  expect(badgesOf(refunded, true)).toEqual(['Paid', 'refunded', 'includes_vorpla_back_award']);
  expect(badgesOf(refunded, false)).toEqual(['Paid', 'refunded']);
  expect([mainStatusOf(late), mainStatusOf(refunded)]).toEqual(['Late', 'Paid']);
  // Two words give their initials, a single word its first two letters, and a single letter just
  // itself. The "&" is no word, so "rock & roll" becomes RR, and an empty name stays empty.
  expect(['acme outlet', 'acme', 'a', 'rock & roll', ''].map(abbreviateName)).toEqual([
    'AO',
    'AC',
    'A',
    'RR',
    '',
  ]);
});
