/*
 * Checks the card helpers with tables of inputs and expected results, from payment plans and split
 * amounts to written numbers and messages of the checkout page. The helpers are called directly
 * with plain values; only the language comes from elsewhere, from i18n.
 */
import { i18n } from '@/core/i18n/i18n';
import * as helpers from './virtualCardHelpers';
import type { CardPreference } from './types';

/**
 * Priority 1 marks the plan that is tried first.
 */
const four = (priority: number): CardPreference => ({ priority, product_type: 'vorpla-payinfour' });
const full = (priority: number): CardPreference => ({ priority, product_type: 'vorpla-payinfull' });

// The expected flags stand for pay in four, pay in one and approval assist, in that order.
// Priorities count and positions don't: [full(2), four(1)] still has approval assist, and swapped
// priorities don't.
test.each([
  ['nothing chosen', [], [false, false, false]],
  ['in four', [four(1)], [true, false, false]],
  ['in one', [full(1)], [false, true, false]],
  ['in four, else in one', [full(2), four(1)], [true, false, true]],
  ['in one, else in four', [full(1), four(2)], [false, true, false]],
])('a card that pays %s', (_, preferences, expected) => {
  expect([
    helpers.isPayInFourVCPaymentPlan(preferences),
    helpers.isPayInOneVCPaymentPlan(preferences),
    helpers.isApprovalAssistEnabled(preferences),
  ]).toEqual(expected);
});

// 1001 / 4 is rounded down to 250, and the last part is 1001 - 3 * 250 = 251. Counts other than 1
// and 5 fall back to four parts, which is why 6 gives four zeros.
test.each([
  [1001, 4, [250, 250, 250, 251]],
  [1003, 5, [200, 200, 200, 200, 203]],
  [1003, 1, [1003]],
  [3, 4, [0, 0, 0, 3]],
  [10001, undefined, [2500, 2500, 2500, 2501]],
  [0, 6, [0, 0, 0, 0]],
])('%i cents in %s payments', (cents, payments, expected) => {
  expect(helpers.getEstimatedPaymentPlanValues(cents, payments)).toEqual(expected);
});

test('approved amounts add up, those without a rest too', () => {
  expect(helpers.calculatePurchaseRequestsTotal([{ available_amount_in_cents: 250 }, {}])).toBe(250);
});

// Fifteen digits end in a group of three, with no space after it. "12/30" has five characters, so
// it isn't taken for an expiry.
test.each([
  [helpers.formatCardNumber, '4000-0012 3456 2048', '4000 0012 3456 2048'],
  [helpers.formatCardNumber, '378282246310005', '3782 8224 6310 005'],
  [helpers.formatCardNumber, '', ''],
  [helpers.formatGiftCardCardNumber, 'AB12CD34E', 'AB12 CD34 E'],
  [helpers.formatExpirationDate, '1230', '12/30'],
  [helpers.formatExpirationDate, '12/30', 'Invalid date'],
])('%p writes %s as %s', (format, text, expected) => {
  expect(format(text)).toBe(expected);
});

test('a missing expiry is no date', () => {
  expect(helpers.formatExpirationDate(undefined)).toBe('Invalid date');
});

// A programme without a card gives the same empty text as no programme; the cast gets that
// incomplete entry past the type check.
test.each([
  [undefined, ''],
  [{ program_statuses: [{ program_token: 'other', virtual_card_token: 'x' }] }, ''],
  [{ program_statuses: [{ program_token: 'mine' } as never] }, ''],
  [{ program_statuses: [{ program_token: 'mine', virtual_card_token: 'card' }] }, 'card'],
])('the card of programme "mine" in %j is "%s"', (underwriting, token) => {
  expect(helpers.findVirtualCardToken(underwriting, 'mine')).toBe(token);
});

// `in` throws on null and on 7, so these rows need isRecord to turn them away first.
test.each([
  [null, false, false],
  [7, false, false],
  [[], false, false],
  [{ productName: 'lumivo', status: 'success' }, true, false],
  [{ productName: 'lumivo', status: 'failed' }, false, false],
  [{ event: 'purchase_request_success', cardToken: 'x', cardType: 'single-use' }, false, true],
])('a checkout page that says %j', (message, isJoin, isCard) => {
  expect(helpers.checkIfCheckoutJSONDataIsSubscriptionJoin(message)).toBe(isJoin);
  expect(helpers.checkIfCheckoutJSONDataIsOnDemand(message)).toBe(isCard);
});

test('the checkout page learns the language', () => {
  // The address has a query already, so the language follows an ampersand. The expectation reads
  // the current locale and fits any language that is set.
  expect(helpers.localizeCheckoutUrl('https://pay.example/?checkout=1')).toBe(
    `https://pay.example/?checkout=1&locale=${i18n.locale}`,
  );
});
