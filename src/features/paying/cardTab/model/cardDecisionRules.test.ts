/*
 * Checks when the card tab is shown and when a refusal counts as a decline. The table runs
 * `shouldShowVirtualCardTab` once per row, and the last test takes the decline helpers by
 * themselves. The config isn't replaced here, so the rows that expect true also rely on
 * `vorplaCardEnabled` being on.
 */
import {
  isVCDeclined,
  shouldShowVirtualCardTab,
  userHasExceedMaxOpenOrdersVCDecline,
} from './cardDecisionRules';

const decision = (is_eligible: boolean, disqualified_reasons = {}) => ({
  decisioning_status: { is_eligible, disqualified_reasons },
});
const us = { country_code: 'US' };
const canada = { country_code: 'CA' };

// After the name come the arguments in their order, then the expected answer. The numbers in the
// lists are fillers, since only the lengths count.
test.each([
  ['an eligible shopper with a programme', decision(true), [1], [], {}, us, true],
  ['nothing to use the card with', decision(true), [], [], {}, us, false],
  ['on-demand amounts', decision(true), [], [], { mobile_2697_od: true }, us, true],
  ['a denied shopper with a card', decision(false, { is_denied: true }), [], [1], {}, us, true],
  [
    'a shopper who needs a payment method',
    decision(false, { need_funding_payment_method: true }),
    [1],
    [],
    {},
    us,
    true,
  ],
  ['another refusal', decision(false), [1], [], {}, us, false],
  ['no decision yet', null, [1], [1], {}, us, false],
  ['no profile yet', decision(true), [1], [1], {}, null, false],
  ['Canada before the card is offered', decision(true), [1], [1], {}, canada, false],
  ['Canada with the card', decision(true), [1], [1], { cadev_465_ca_vc: true }, canada, true],
])('card tab: %s', (_, underwriting, programmes, cards, flags, profile, isShown) => {
  expect(shouldShowVirtualCardTab(underwriting, programmes, cards, flags, profile)).toBe(isShown);
});

test('a reason without a denial declines nothing', () => {
  const reason = { decline_reason_code: 'exceeded_max_open_orders' };
  // The code is the same in each check; `is_denied` alone turns it into a decline.
  expect(isVCDeclined(decision(false, reason))).toBe(false);
  expect(isVCDeclined(decision(false, { ...reason, is_denied: true }))).toBe(true);
  expect(userHasExceedMaxOpenOrdersVCDecline(decision(false, { ...reason, is_denied: true }))).toBe(true);
});
