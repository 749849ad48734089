/*
 * Runs the pure helpers on a few small fixtures: the two filters, the choice of a first filter,
 * the order of the history, the check of an offer and the highlight of a title. The spends differ
 * mainly in merchants, which is what the filters go by: null for anywhere, a filled list for
 * certain stores, an empty list for neither.
 */
import { highlightOf } from './earn/dealHighlightHelpers';
import {
  filterEarnings,
  filterEarningsV2,
  filterReducer,
  isValidOffer,
  sortSpendsByPendingStatus,
} from './earningsFilterHelpers';
import type { Spend, SpendTransaction } from './model/types';

const store = { uuid: 's', name: 'Store', logo: '' };
/**
 * The filters tell spends apart by merchants alone, so the dates and the source can be the same
 * for all.
 */
const spend = (token: string, cents: number, merchants: Spend['merchants']): Spend => ({
  token,
  remaining_amount_in_cents: cents,
  merchants,
  expires_at: '2027-01-01T18:00:00Z',
  created_at: '2026-12-01T18:00:00Z',
  source_type_id: 1,
  source_display_string: 'Cashback',
});
/**
 * 300 and 700 add up to the 1000 that the joined entry must show.
 */
const anywhere = [spend('a', 300, null), spend('b', 700, null)];
const atStore = spend('c', 500, [store]);
/**
 * An empty list is neither kind, so these 900 cents must not turn up under any filter.
 */
const lost = spend('d', 900, []);

test('spends are listed one by one, or those that count anywhere as one', () => {
  const amounts = (filter: string) =>
    filterEarningsV2([...anywhere, atStore, lost], filter).map((group) => [
      group.type,
      group.remaining_amount_in_cents,
      group.associatedSpends.length,
      group.source_display_string,
    ]);
  // A joined entry has no source of its own, hence undefined, while an entry for a single spend
  // keeps it.
  expect(amounts('none')).toEqual([
    ['spendAnywhere', 1000, 2, undefined],
    ['merchantSpecific', 500, 1, 'Cashback'],
  ]);
  expect(amounts('all-stores')).toEqual([
    ['spendAnywhere', 300, 1, 'Cashback'],
    ['spendAnywhere', 700, 1, 'Cashback'],
  ]);
  expect(amounts('specific-stores')).toEqual([['merchantSpecific', 500, 1, 'Cashback']]);
  expect(filterEarningsV2(undefined, 'none')).toEqual([]);
});

// The older filter knows the name with a space. The one with a hyphen falls through to everything,
// which joins 300 and 700 into 1000 and puts it before the 500.
test.each([
  ['specific stores', [500]],
  ['specific-stores', [1000, 500]],
])('the older filter "%s" gives entries without their sources', (filter, amounts) => {
  const groups = filterEarnings([atStore, ...anywhere, lost], filter);
  expect(groups.map((group) => group.remaining_amount_in_cents)).toEqual(amounts);
  // Looks for the key, not its value: the newer filter sets metadata_info even where it is
  // undefined.
  expect(groups.filter((group) => 'metadata_info' in group)).toEqual([]);
  expect(filterEarnings(undefined, filter)).toEqual([]);
});

test.each([
  ['nothing', [], 'none'],
  ['only store credit', [atStore], 'specific-stores'],
  ['both kinds', [atStore, ...anywhere], 'all-stores'],
  ['credit that names no store', [lost], 'all-stores'],
])('the list begins with what there is: %s', (_, earnings, filter) => {
  const start = { filter: 'none', isInitialized: false } as const;
  expect(filterReducer(start, { type: 'INITIALIZE_FILTER', earnings })).toEqual({
    filter,
    isInitialized: true,
  });
});

test('what is held for a purchase comes first', () => {
  const entry = (merchant_name: string, is_pending_for_purchase_request: boolean) =>
    ({ merchant_name, is_pending_for_purchase_request }) as SpendTransaction;
  const spends = [entry('A', false), entry('B', true), entry('C', false), entry('D', true)];
  // B stays before D and A before C, because the sort is stable.
  expect(sortSpendsByPendingStatus(spends).map((one) => one.merchant_name)).toEqual(['B', 'D', 'A', 'C']);
});

/**
 * Dates are counted from now, in days of 86,400,000 ms, so the cases don't expire with the
 * calendar.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
const offer = { is_show_offer: true, started_at: inDays(-1), ended_at: inDays(1) };

test.each([
  ['a running one', offer, true],
  ['for everybody', { ...offer, cohorts: [] }, true],
  ['for others', { ...offer, cohorts: ['other'] }, false],
  ['over', { ...offer, ended_at: inDays(-1) }, false],
  ['hidden', { ...offer, is_show_offer: false }, false],
  ['none', undefined, false],
])('an offer is shown: %s', (_, shown, isShown) => {
  // The shopper is in the cohort "mine", and the cases that expect true need the current locale to
  // be "en".
  expect(isValidOffer(shown, ['mine'], ['en'])).toBe(isShown);
});

// The earlier match wins, so "10% or $5" gives "10%". Cents need two digits and a thousands group
// three, so "$5.5" stops at "$5" and "$1,00" at "$1". The French titles have no-break spaces,
// which \s matches too.
test.each([
  ['Earn $1,000.50 in spend', '$1,000.50'],
  ['5.5% back', '5.5%'],
  ['10% or $5', '10%'],
  ['$5.5 off', '$5'],
  ['$1,00 off', '$1'],
  ['5\u00a0% de remise', '5\u00a0%'],
  ['Gagnez 1\u00a0000,50\u00a0$', '1\u00a0000,50\u00a0$'],
  ['Free delivery', ''],
  [undefined, ''],
])('the highlight of "%s" is "%s"', (title, highlight) => {
  expect(highlightOf(title)).toBe(highlight);
});
