/*
 * Checks small pure helpers without rendering: order dates, the figures of a loan, the address of
 * a claim and the search for a merchant's store. The dates carry offsets far from one another, to
 * prove that the written day is kept.
 */
import { setMomentLocale } from '@/core/i18n/dateTime';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { findMarketplaceStore } from '@/features/stores/products/model/findMarketplaceStore';
import { loanFigures } from '../loans/loanFigures';
import { formatOrderDate } from './orderDate';
import { claimUrl } from './sheets/SeelDeliveryGuaranteeInfo';

// The locale is global, so it is put back for the tests that follow.
afterEach(() => setMomentLocale('en-US'));

test.each([
  ['en-US', 'Dec 5, 2026', 'Dec 5'],
  ['es-US', '5 dic. 2026', '5 dic.'],
  ['fr-CA', '5 déc. 2026', '5 déc.'],
])('a day in %s, as it was written far from here', (locale, long, short) => {
  setMomentLocale(locale);
  // In UTC these are December 6, 10:30 and December 4, 11:30. No single time zone turns both into
  // December 5, so converting to the phone's zone would fail for at least one.
  for (const date of ['2026-12-05T23:30:00-11:00', '2026-12-05T00:30:00+13:00']) {
    expect(formatOrderDate(date)).toBe(long);
    expect(formatOrderDate(date, 'short')).toBe(short);
  }
  expect(formatOrderDate('')).toBe('');
});

/**
 * Both dates sit near midnight, so the days expected below, 03/05 and 01/02, hold only if they
 * aren't converted.
 */
const loan = {
  total_amount_in_cents: 120000,
  monthly_payment_in_cents: 10000,
  payment_due_date: '2026-03-05T23:30:00-06:00',
  account_open_date: '2026-01-02T00:10:00+09:00',
};
// Paid is the total less the balance: 120000 - 45000 = 75000 cents, or $750.00. A balance of 0
// means all is paid, while a missing one leaves both figures blank.
test.each([
  [45000, '$750.00', '$450.00'],
  [0, '$1,200.00', '$0.00'],
  [undefined, '', ''],
])('a loan with %s cents left', (current_balance_in_cents, paid, unpaid) => {
  // Labels are dropped and only values compared, so the order of the rows matters here.
  expect(loanFigures({ ...loan, current_balance_in_cents }).map(([, value]) => value)).toEqual([
    '$1,200.00',
    '$100.00',
    '03/05/2026',
    paid,
    unpaid,
    '01/02/2026',
  ]);
});

test('a claim names the shopper and the end of the order’s uuid', () => {
  // The second argument matters only if the address is relative, which URL can't parse alone.
  const { pathname, searchParams } = new URL(claimUrl('a+b@example.com', 'f00d-12345'), 'https://app');
  expect(pathname).toMatch(/\/vorpla$/);
  // The plus sign must arrive encoded: searchParams would read a bare one as a space.
  expect(Object.fromEntries(searchParams)).toEqual({ email: 'a+b@example.com', order_number: '12345' });
});

test('a merchant’s first store is found', () => {
  const stores = {
    a: { id: 1, merchant_uuid: 'x' },
    b: { id: 2, merchant_uuid: 'm' },
    c: { id: 3, merchant_uuid: 'm' },
  };
  const find = (uuid: string) => findMarketplaceStore(uuid, stores as unknown as Record<string, Store>)?.id;
  // "m" belongs to stores 2 and 3, and the earlier one wins; an unknown uuid gives undefined.
  expect([find('m'), find('x'), find('none')]).toEqual([2, 1, undefined]);
});
