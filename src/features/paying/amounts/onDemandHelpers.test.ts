/*
 * Checks the calculations and decisions behind the amount screens with plain values, without a
 * store or a drawing. The tables sit close to the limits, where one cent or one minute changes the
 * answer. Where several answers would fit, the rows also fix which one wins.
 */
import { pressOrigin } from '@/features/hubs/shop/search/cardStores/storeSearchHelpers';
import {
  type AmountBounds,
  handleErrorMessage,
  orderTotalError,
  readOrderTotal,
} from './amountEntry/amountHelpers';
import { dueLabelOf, hoursLeft } from './approvedAmounts/approvedAmountHelpers';
import { type RequestFacts, answerToRequest } from './openStoreApp/appToAppHelpers';
import { payInFourBlocks, payInOneBlocks } from './paymentPlans/planContentHelpers';
import { formatMiles, milesBetween, validateZipCode } from './storeMap/storeMapHelpers';

/**
 * All in cents: at least $35.00, $1,200.00 left to spend, and at most $1,000.00 on one card.
 */
const bounds = { minimum: 3500, available: 120000, cardMaximum: 100000 };

// The rows fix the order of the checks. 3499 with nothing available still gets the message about
// the minimum, and 120001, which breaks both upper limits, the one about what is available. A
// cardMaximum of 0 means no such limit, whereas an available of 0 refuses everything, and a bound
// that is left out isn't checked.
test.each<[number, AmountBounds, string]>([
  [3499, bounds, 'Enter $35.00 or more.'],
  [3499, { ...bounds, isSingleUse: true, available: 0 }, 'Single-use cards start at $35.00.'],
  [3500, bounds, ''],
  [100000, bounds, ''],
  [100001, bounds, 'A single-use card holds up to $1,000.00.'],
  [120000, { ...bounds, cardMaximum: 0 }, ''],
  [120001, bounds, 'That’s more than you have available.'],
  [3500, { ...bounds, available: 0 }, 'That’s more than you have available.'],
  [999999, {}, ''],
])('an amount of %i cents within %j', (cents, given, error) => {
  expect(handleErrorMessage(cents, given)).toBe(error);
});

// Text without digits counts as zero, and the currency sign may stand on either side.
test.each([
  ['', 0],
  ['abc', 0],
  ['$0.051', 51],
  ['$1,234.567', 123456],
  ['12,50 $', 1250],
])('the total "%s" is %i cents', (text, cents) => {
  expect(readOrderTotal(text)).toBe(cents);
});

// Zero stands for "not known" here, unlike `available` above: 900000 passes, while 50001 is one
// cent over a known 50000.
test('an order’s total has no maximum while the spending amount isn’t known', () => {
  expect(orderTotalError(900000, 3500, 0)).toBe('');
  expect(orderTotalError(50001, 3500, 50000)).toMatch(/more than/);
  expect(orderTotalError(3499, 3500, 50000)).toMatch(/\$35\.00/);
});

// Hours are rounded down, but the last one counts until it is over: 119 minutes are 1 hour, and so
// are 59. From the moment of expiry it is 0, never less.
test.each([
  [59, 1],
  [119, 1],
  [120, 2],
  [0, 0],
  [-300, 0],
])('an amount that expires in %i minutes has %i hours', (minutes, hours) => {
  // The clock is handed in, so the result doesn't depend on when the test runs.
  const now = Date.parse('2030-01-01T12:00:00Z');
  expect(hoursLeft(new Date(now + minutes * 60_000).toISOString(), now)).toBe(hours);
});

// The index starts at 0. Of five instalments, index 3 is the fourth and index 5 lies past the end;
// of four, index 3 is the last.
test('only the last instalment is called the last', () => {
  expect([3, 4, 5].map((index) => dueLabelOf(index, 5))).toEqual([
    'dueSixWeeksNotFinal',
    'dueEightWeeks',
    undefined,
  ]);
  expect(dueLabelOf(3, 4)).toBe('dueSixWeeks');
});

/**
 * With these facts nothing stands in the way. Each row below changes only what it is about.
 */
const ready: RequestFacts = {
  hasAccount: true,
  isStoreUnavailable: false,
  isDeclined: false,
  mayVerifyIdentity: false,
  spendingPower: 5000,
  paymentMethods: 1,
  mayUseStoreApp: true,
  mayJoinPlan: true,
};

// Rows with two obstacles show which comes first: signing in before the store, the store before a
// decline, a missing payment method before an empty spending power. Facts that are still undefined
// don't hold the shopper up.
test.each<[Partial<RequestFacts>, string | undefined]>([
  [{}, 'amount'],
  [{ hasAccount: false, isStoreUnavailable: true }, 'signIn'],
  [{ isStoreUnavailable: true, isDeclined: true }, 'not_avaible_at_store'],
  [{ isDeclined: true, mayVerifyIdentity: true }, 'verify_your_id'],
  [{ isDeclined: true }, 'pay_later_unavailable'],
  [{ spendingPower: 0 }, 'pay_later_unavailable'],
  [{ spendingPower: 0, paymentMethods: 0 }, 'addMethod'],
  [{ spendingPower: undefined, paymentMethods: undefined }, 'amount'],
  [{ mayUseStoreApp: false }, 'plans'],
  [{ mayUseStoreApp: false, mayJoinPlan: false }, undefined],
])('asking for an amount for a store’s app with %j leads to %s', (facts, answer) => {
  expect(answerToRequest({ ...ready, ...facts })).toBe(answer);
});

// The null must be skipped, not crash the page. Steps to agree to replace the body but keep the
// title, and content that isn't a list gives no blocks.
test('the explainer shows the agreed steps where consent is needed, and survives odd content', () => {
  const content = [
    { type: 'paragraph', title: 'How', body: 'Text' },
    { type: 'list', title: 'Why', items: ['Easy'] },
    null,
  ];
  expect(payInFourBlocks(content)).toEqual([{ title: 'How', body: 'Text' }]);
  expect(payInFourBlocks(content, { steps: [{ step: 'One' }] })).toEqual([{ title: 'How', steps: ['One'] }]);
  expect(payInOneBlocks(content)).toEqual([
    { title: 'How', body: 'Text' },
    { title: 'Why', benefits: ['Easy'] },
  ]);
  expect(payInOneBlocks({ type: 'paragraph' })).toEqual([]);
});

test.each([
  ['94110', true],
  ['94110-1234', true],
  ['9411', false],
  ['941100', false],
  ['94110 1234', false],
  ['', false],
])('is "%s" a zip code: %s', (text, isZip) => {
  expect(validateZipCode(text)).toBe(isZip);
});

// With 0 digits, toBeCloseTo accepts a difference of less than half a mile.
test('distances are miles along the earth, shown with one decimal', () => {
  expect(
    milesBetween({ latitude: 37.7749, longitude: -122.4194 }, { latitude: 34.0522, longitude: -118.2437 }),
  ).toBeCloseTo(347.6, 0);
  expect([2.25, 2.24, 0].map(formatMiles)).toEqual(['2.3mi', '2.2mi', '0.0mi']);
});

// The hyphen of a pill becomes an underscore, and an empty search or a missing pill leaves its
// place empty.
test('a store’s press names the search and the pill', () => {
  expect(pressOrigin('')).toEqual({ location: 'search=-vc_', category: 'vc_' });
  expect(pressOrigin('tea', 'vorpla-partner').location).toBe('search=tea-vc_vorpla_partner');
});
