/*
 * Checks how an instalment's status, amount and fees are put into words and figures, and that an
 * order's totals agree with its instalments. Most cases are tables over a small made-up payment
 * that goes through `modifyPayments`, as the loaded orders do in the last test. That one signs in
 * to a test store and checks the sums on its real list of orders.
 */
import { CountryCode } from '@/core/config/countryCode';
import { ConfigMap } from '@/core/config/configMap';
import { get } from '@/core/http/client';
import { phones, startTestStore } from '@/testing/testStore';
import { FeeCodes, FeeDescriptions, PaymentStatusTypeCode as Code } from '../model/orderConstants';
import { modifyPayments } from '../model/paymentMarkHelpers';
import type { Order, PaymentDetail } from '../model/types';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { calculateStatus } from './calculateStatus';
import { type AnyFee, dateOfFee, describeFeeLine } from './feeLine';
import { calculateTotalFeeAmount } from '../model/paying/paymentSelectionCalculators';
import { methodDisclaimer } from './methodDisclaimer';
import { orderTotals } from './orderTotals';
import { amountsOfPayment } from './scheduleAmounts';

/**
 * `change` is spread last, so it overrides the defaults, and `modifyPayments` sees the final
 * values. The cast is needed because only some fields are filled in.
 */
const payment = (change: Partial<PaymentDetail> = {}): PaymentDetail =>
  modifyPayments([
    {
      payment_status_code: Code.Scheduled,
      payment_amount_in_cents: 2500,
      fee_amount_in_cents: 0,
      fees: [],
      ...change,
    } as unknown as PaymentDetail,
  ])[0];

/**
 * Gives the tables readable flags: `bank` is true and `!bank` false.
 */
const bank = true;
// Several rows set two conditions at once to pin which wins: processing at a bank over late, late
// over failed, rescheduled over paid late. Changing the order of checks in calculateStatus should
// break one of them.
test.each<[string, Partial<PaymentDetail>, boolean, string]>([
  [
    'a bank takes its time, even when late',
    { payment_status_code: Code.Processing, is_late: true },
    bank,
    'processing',
  ],
  ['a card doesn’t', { payment_status_code: Code.Processing }, !bank, 'onItsWay'],
  ['too close to its day', { payment_status_code: Code.PaymentScheduledImmutable }, bank, 'processing'],
  ['sure to come', { payment_status_code: 212 }, bank, 'scheduled'],
  ['late before failed', { is_late: true, is_delinquent: true }, bank, 'late'],
  ['moved before paid late', { is_rescheduled: true, is_paid_late: true }, !bank, 'rescheduled'],
  ['paid late', { payment_status_code: 11, is_paid_late: true }, !bank, 'paidLate'],
  ['paid', { payment_status_code: 10 }, !bank, 'paid'],
  ['in collections', { payment_status_code: Code.SentToCollections }, !bank, 'overdue'],
  ['failed', { payment_status_code: Code.Failed }, !bank, 'failed'],
  ['paused', { payment_status_code: 700 }, !bank, 'paused'],
])('status: %s', (_, change, isBank, status) => {
  expect(calculateStatus(payment(change), isBank)).toBe(`paymentStatus.${status}`);
});

test('a status that the app has no word for is left to the back end', () => {
  // An empty string is the signal for "no word", so the caller can tell it from a translation key.
  expect(calculateStatus(payment({ payment_status_code: 213 }), false)).toBe('');
});

const spend = { is_promotion: false, date_created: '' };
// In cents, with 2500 as the base. A waivable fee isn't due yet: 2500 + 700 - 700 = 2500. Credit
// is already off the base, so 500 of it gives 3000 before. Balance is added to what is due, 2500 +
// 1200 = 3700, and a rebate of 200 only to the earlier amount, 3900. A fee and a credit of 500
// each leave no earlier amount to show beside 3000.
test.each<[string, Partial<PaymentDetail>, { due: number; before?: number }]>([
  ['plain', {}, { due: 2500 }],
  ['with a fee', { fee_amount_in_cents: 300 }, { due: 2800 }],
  [
    'with a fee that can be waived',
    { fee_amount_in_cents: 700, waivable_fee_amount_in_cents: 700 },
    { due: 2500 },
  ],
  [
    'with credit',
    { vorpla_spends: [{ ...spend, amount_in_cents: 500, is_refunded: false }] },
    { due: 2500, before: 3000 },
  ],
  [
    'with credit that was given back',
    { vorpla_spends: [{ ...spend, amount_in_cents: 500, is_refunded: true }] },
    { due: 2500 },
  ],
  [
    'with a rebate and balance',
    {
      fee_rebate: [{ amount_in_cents: 200, description: '', created_at: '' }],
      vorpla_balance: [{ amount_in_cents: 1200, date_created: '' }],
    },
    { due: 3700, before: 3900 },
  ],
  [
    'credit and a fee that is as high',
    { fee_amount_in_cents: 500, vorpla_spends: [{ ...spend, amount_in_cents: 500, is_refunded: false }] },
    { due: 3000 },
  ],
])('amount of an instalment: %s', (_, change, amounts) => {
  // toEqual treats a missing `before` and an undefined one alike.
  expect(amountsOfPayment(payment(change))).toEqual(amounts);
});

/**
 * The dates are plain words, so that a test can see which of the two fields dateOfFee chose.
 */
const fee = (code: number | undefined, description: string): AnyFee => ({
  code,
  description,
  amount_in_cents: 100,
  created_at: 'created',
  fee_waive_date: 'waived',
});
const { PAYMENT_LATE, CONVENIENCE_FEE, SERVICE_FEE_REBATE, LATE_SAVER_FEE } = FeeDescriptions;
// Columns are the fee, the country, the label, the tooltip and the date. The three late fees show
// that Canada renames only the standard description, and that late fees take the waive date.
test.each<[AnyFee, CountryCode, string, RegExp | '', string]>([
  [fee(FeeCodes.LatePaymentFee, PAYMENT_LATE), CountryCode.US, 'Late payment fee', /due date/, 'waived'],
  [fee(FeeCodes.LatePaymentFee, PAYMENT_LATE), CountryCode.CA, 'Late payment charge', /due date/, 'waived'],
  [fee(FeeCodes.LatePaymentFee, 'March fee'), CountryCode.CA, 'March fee', /due date/, 'waived'],
  [
    fee(FeeCodes.PreferenceFee, CONVENIENCE_FEE),
    CountryCode.US,
    'Convenience fee*',
    /convenience fee is/,
    'created',
  ],
  [fee(FeeCodes.LateSaverFee, LATE_SAVER_FEE), CountryCode.US, LATE_SAVER_FEE, '', 'created'],
  [fee(undefined, 'Something'), CountryCode.US, 'Something', '', 'created'],
])('a fee in words: %j in %s', (one, country, label, tooltip, date) => {
  // describeFeeLine asks ConfigMap for the country, so this stands in for a Canadian or an
  // American shopper.
  const inCanada = jest.spyOn(ConfigMap, 'isUserCA').mockReturnValue(country === CountryCode.CA);
  // The late saver switch is off here, which is why that row expects the bare description and no
  // tooltip.
  const line = describeFeeLine(one, false, false);
  expect(line.label).toBe(label);
  // An empty expectation needs its own check, because toMatch with an empty string would accept
  // any tooltip.
  if (tooltip) expect(line.tooltip).toMatch(tooltip);
  else expect(line.tooltip).toBe('');
  expect(dateOfFee(one, false)).toBe(date);
  inCanada.mockRestore();
});

test('what a card costs is named in the shopper’s words before the order has such a fee', () => {
  // This order has no fees, so the name can only come from the card's own fee.
  const order = { payment_details: [payment()] } as Order;
  // The sentence appears only if isDebitOrCreditCard accepts this account type.
  const card = {
    account_type: { code: 5, name: '' },
    preference_fee: { amount_in_cents: 150, front_end_description: CONVENIENCE_FEE },
  } as PaymentMethodAccount;
  expect(methodDisclaimer(order, card, { isLateSaverFeeOn: false, isCardFeeOn: true })).toBe(
    'Paying with a card adds $1.50 (Convenience fee).',
  );
});

test('a fee that came back has its own words', () => {
  // Has no code; the second argument alone makes describeFeeLine treat it as a rebate.
  const rebate = fee(undefined, SERVICE_FEE_REBATE);
  expect(describeFeeLine(rebate, true, true)).toEqual({ label: 'Service fee rebate', tooltip: '' });
});

test('the rows of every order lead from the purchase to what its instalments add up to', async () => {
  const app = await startTestStore();
  try {
    await app.signIn(phones.ava);
    const { data } = await get<{ orders: Order[] }>('/v2/users/me/orders', { params: { per_page: 100 } });
    // An order without instalments would add up to 0 and never match its purchase. The rest go
    // through `modifyPayments` first, like the made-up payment above.
    const orders = data.orders
      .filter((order) => order.payment_details.length > 0 && order.status !== 'Cancelled')
      .map((order) => ({ ...order, payment_details: modifyPayments(order.payment_details) }));
    // Without this, an empty list would skip the loop and the test would pass without comparing
    // anything.
    expect(orders.length).toBeGreaterThan(15);
    for (const order of orders) {
      const totals = orderTotals(order);
      const fees = totals.feeGroups.reduce((sum, group) => sum + calculateTotalFeeAmount(group), 0);
      // `spends` already excludes promotions, so adding both doesn't count them twice.
      const takenOff = totals.rebates + totals.promotions + totals.spends;
      // For example, a purchase of 15200 with 500 in fees and nothing taken off has to total
      // 15700.
      expect(order.total_amount_in_cents + fees - takenOff).toBe(totals.total);
    }
  } finally {
    // In `finally`, so the store stops even when a comparison fails.
    await app.stop();
  }
});
