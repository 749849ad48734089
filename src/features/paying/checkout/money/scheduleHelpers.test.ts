/*
 * Checks the checkout's arithmetic: how a discount eats into the payments, how credits share an
 * amount, and how money and dates are written. Small builders make the data, and each takes only
 * what a case varies. One test runs getFigures over a grid of sizes and compares it with a sum
 * worked out independently.
 */
import type { CheckoutSpend, LoanTerm } from '../model/types';
import { formatMoney, getFormattedDate } from './formatHelpers';
import { calculatePaymentScheduleWithSpend, combineSpends, getFigures, sumOf } from './scheduleHelpers';

const spend = (cents: number, more: Partial<CheckoutSpend> = {}): CheckoutSpend => ({
  token: `spend ${cents}`,
  currency_code: 'USD',
  remaining_amount_in_cents: cents,
  original_amount_in_cents: cents,
  authorized_amount_in_cents: 0,
  settled_amount_in_cents: 0,
  is_discount: false,
  is_merchant_locked: false,
  deleted: false,
  expires_at: '2030-01-01',
  logo_link: '',
  is_promotion: false,
  promo_code: '',
  ...more,
});
/**
 * The due date carries the position, so a comparison also fails when amounts are right but the
 * payments come back in another order.
 */
const schedule = (...amounts: number[]) =>
  amounts.map((amount_in_cents, i) => ({ amount_in_cents, due_date: `day ${i}` }));
/**
 * The original amount is summed from the payments, so the two can't disagree: 1001 and three times
 * 1000 make 4001.
 */
const term = (...amounts: number[]): LoanTerm => ({
  uuid: 'term',
  code: 'vorpla-4pay-biweekly',
  underwriting_institution: 'Vorpla',
  plan: {
    installments: schedule(...amounts),
    installment_plan: {
      number_of_installments: amounts.length,
      original_amount_in_cents: sumOf(schedule(...amounts)),
    },
  },
});

// In the 3000 row the last payment loses all its 2500 and the one before it the other 500, which
// leaves 2000. A discount above the 10000 owed stops at zero, and a negative one changes nothing.
test.each([
  [0, [2500, 2500, 2500, 2500]],
  [2500, [2500, 2500, 2500, 0]],
  [3000, [2500, 2500, 2000, 0]],
  [12000, [0, 0, 0, 0]],
  [-500, [2500, 2500, 2500, 2500]],
])('a discount of %i comes off the last payments first', (discount, left) => {
  expect(calculatePaymentScheduleWithSpend(schedule(2500, 2500, 2500, 2500), discount)).toEqual(
    schedule(...left),
  );
});

test('promos cover the amount first, then automatic credits, then general ones; a store’s take no share', () => {
  const atStore = { is_merchant_locked: true, linked_merchants: [{ merchant_name: 'Wren' }] };
  // Of the 5000, the promo takes 2000 and the automatic credit 1000, though it is locked to a
  // store. The general ones ask for 2500 and get the 2000 that is left. The deleted credit and the
  // opt-in one take nothing, but the first in the list still gives the currency, CAD.
  const buckets = combineSpends(
    [
      spend(900, { deleted: true, currency_code: 'CAD' }),
      spend(900, { require_user_opt_in: true, is_discount: true }),
      spend(1500),
      spend(1000, { expires_at: '2029-01-01' }),
      spend(1000, { auto_apply: true, ...atStore }),
      spend(2000, { is_discount: true, auto_apply: true }),
      spend(300, atStore),
      spend(400, atStore),
    ],
    5000,
  );
  expect(buckets).toMatchObject({
    promoSpends: { applied_amount: 2000, currency_code: 'CAD' },
    autoAppliedSpends: { applied_amount: 1000 },
    vorplaSpends: { applied_amount: 2000, remaining_amount_in_cents: 2500, expires_at: '2029-01-01' },
    merchantSpecificSpends: [{ applied_amount: 0, remaining_amount_in_cents: 700 }],
  });
});

test('whatever is applied, the payments add up to the total and no figure is negative', () => {
  // Five sizes for four inputs make 625 cases: nothing, one cent, part of a payment, exactly the
  // order of 4001, and far more than it.
  const sizes = [0, 1, 999, 4001, 20000];
  const cases = sizes.flatMap((promo) =>
    sizes.flatMap((credit) =>
      sizes.flatMap((balance) => sizes.map((discount) => ({ promo, credit, balance, discount }))),
    ),
  );
  for (const { promo, credit, balance, discount } of cases) {
    const figures = getFigures(
      {
        selectedLoanTerm: term(1001, 1000, 1000, 1000),
        vorplaSpends: [spend(promo, { is_discount: true }), spend(credit)],
        hasSpendsFromPromo: true,
        availableVorplaBalance: balance,
        availableAddons: [
          { provider: 'seel', amount_in_cents: 199 },
          { provider: 'other', amount_in_cents: 500 },
        ],
        addonSelection: { seel: true },
        serviceFee: { FeeAmountInCents: 150, IsFeeWaived: false },
      },
      { applySpends: true, applyVorplaBalance: true, plan: { discount, price: 700 } },
    );
    // The 1049 that no discount touches is 199 for the chosen add-on, 150 for the fee and 700 for
    // the plan. The other add-on, 500, wasn't selected and must not show up.
    const owed = Math.max(0, 4001 - promo - credit - balance - discount);
    expect([figures.total, figures.today + sumOf(figures.installmentSchedule.slice(1))]).toEqual([
      owed + 1049,
      owed + 1049,
    ]);
    // What the four sources gave must equal what came off the order, so none is counted beyond the
    // share it really took.
    expect(figures.promoUsed + figures.spendsUsed + figures.upsellPromo + figures.balanceUsed).toBe(
      4001 - owed,
    );
    expect(
      Math.min(figures.usableBalance, ...figures.installmentSchedule.map((one) => one.amount_in_cents)),
    ).toBeGreaterThanOrEqual(0);
  }
});

// Without cents the amount is rounded down, not to the nearest: 1999 gives 19, and -150 gives -2.
// A currency that has no symbol is written with its code.
test.each([
  ['USD', 123456, true, '$1234.56'],
  ['CAD', 5000, true, 'C$50.00'],
  ['USD', 1999, false, '$19'],
  ['USD', -150, false, '$-2'],
  ['CHF', 0, true, 'CHF0.00'],
])('%s %i is written as it should be', (currency, cents, withCents, text) => {
  expect(formatMoney(currency, cents, withCents)).toBe(text);
});

// In UTC these moments fall on January 9 and January 11, so a conversion to another zone would
// show up as a wrong day.
test('a payment is due on the day that the back end wrote, not on the phone’s', () => {
  expect(getFormattedDate('2027-01-10T00:00:00+14:00')).toBe('Jan 10');
  expect(getFormattedDate('2027-01-10T23:00:00-11:00')).toBe('Jan 10');
});
