/*
 * Pins down how accounts are sorted into kinds, when a card counts as running out or expired,
 * which orders explain a late-saver fee, and how the first card is recognised. Most cases are
 * tables of input and expected result; the last test depends on what its earlier calls have
 * stored.
 */
import { clearSensitiveUserData } from '@/core/storage/appStorage';
import * as types from './accountTypeHelpers';
import * as helpers from './paymentMethodHelpers';
import { checkIsFirstTimeAddingCard, hasLateSaverFeeDisclaimer } from './paymentMethodUtils';
import type { PaymentMethodAccount } from './types';

/**
 * Fills in only the two fields that the kinds are told by; the cast covers for the rest.
 */
const account = (code: number, isPrepaid = false) =>
  ({ account_type: { code, name: '' }, is_card_prepaid: isPrepaid }) as PaymentMethodAccount;

// Code 7 belongs to neither group, and a prepaid card is a card without being an "own" one.
test.each([
  ['savings', account(1), { bank: true, card: false, own: false }],
  ['SEPA debit', account(13), { bank: true, card: false, own: false }],
  ['loan', account(7), { bank: false, card: false, own: false }],
  ['credit card', account(5), { bank: false, card: true, own: true }],
  ['prepaid debit card', account(12, true), { bank: false, card: true, own: false }],
  ['nothing', undefined, { bank: false, card: false, own: false }],
])('%s is told from the other kinds', (_name, method, kind) => {
  expect({
    bank: types.isBankAccount(method),
    card: types.isDebitOrCreditCard(method),
    own: helpers.isCreditOrDebitPMAccount(method),
  }).toEqual(kind);
});

// Code 13 is a bank account in the table above, yet no ACH payment.
test('a SEPA debit is no US bank transfer', () => {
  expect([1, 2, 13, 5].map((code) => types.isPaymentByACH({ account: { account_type_code: code } }))).toEqual(
    [true, true, false, false],
  );
});

describe('the expiry of a card', () => {
  // Without it the faked clock would leak into later tests.
  afterEach(() => jest.useRealTimers());

  // The seconds around each limit are tested. For 05/2026 the notice starts on 1 March and the
  // expiry on 1 May, UTC. For 01/2027 the notice starts in November of the year before. Month 13
  // can't be read and counts as valid.
  test.each([
    ['2026-02-28T23:59:59Z', '5', '2026', 'valid'],
    ['2026-03-01T00:00:00Z', '05', 2026, 'aboutToExpire'],
    ['2026-04-30T23:59:59Z', 5, 26, 'aboutToExpire'],
    ['2026-05-01T00:00:00Z', 5, 2026, 'expired'],
    ['2026-10-31T23:59:59Z', 1, 2027, 'valid'],
    ['2026-11-01T00:00:00Z', 1, 2027, 'aboutToExpire'],
    ['2027-01-01T00:00:00Z', 13, 2020, 'valid'],
    ['2027-01-01T00:00:00Z', undefined, undefined, 'valid'],
  ])('at %s, %s/%s is %s', (now, month, year, status) => {
    jest.useFakeTimers({ now: new Date(now) });
    const card = { expiration_month: month, expiration_year: year };
    expect(helpers.checkCardExpirationStatus(card)).toBe(status);
  });

  test('is written with two digits for the month', () => {
    expect(helpers.formattedCardExpirationDate('5', '2026')).toBe('05/2026');
    expect(helpers.formattedCardExpirationDate(11, 27)).toBe('11/27');
  });
});

// A fee of 0 cents is explained for one lender and not for the other.
test.each([
  [undefined, false],
  [{ lender: 'webbank' }, false],
  [{ lender: 'webbank', late_saver_fee: { amount_in_cents: 0 } }, true],
  [{ lender: 'vorpla', late_saver_fee: { amount_in_cents: 0 } }, false],
  [{ lender: 'vorpla', late_saver_fee: { amount_in_cents: 250 } }, true],
])('order %j explains its late-saver fee: %s', (order, isExplained) => {
  expect(hasLateSaverFeeDisclaimer(order)).toBe(isExplained);
});

// The order counts: two empty lists leave it a first card, one card is remembered, and the empty
// list after it no longer passes as new.
test('a first card is only the first one until the shopper has had a card', async () => {
  await clearSensitiveUserData();
  expect(await checkIsFirstTimeAddingCard([])).toBe(true);
  expect(await checkIsFirstTimeAddingCard([])).toBe(true);
  expect(await checkIsFirstTimeAddingCard(['a card'])).toBe(false);
  expect(await checkIsFirstTimeAddingCard([])).toBe(false);
});
