import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
import { normalizeStoreCode } from './enrolment/storeCodeHelpers';
import {
  countDownTimeLeft,
  getSubscriptionStatusFromStore,
  getUserSubscriptionPreviewStatus,
} from './model/manageCardHelpers';
import { reportOf } from './report/reportHelpers';
import { type CardContent, cardContentOf, type CardFacts, isSingleCardMode } from './model/cardTabHelpers';

const decision = (token: string, decline = '') =>
  ({
    decisioning_status: {
      is_eligible: !decline,
      disqualified_reasons: { is_denied: !!decline, decline_reason_code: decline },
    },
    program_statuses: [{ program_token: 'visa', virtual_card_token: token }],
  }) as Underwriting;

const cardHolder: CardFacts = {
  isOnDemand: false,
  isServiceFeeOn: false,
  isServiceFeeMember: false,
  isCanadian: false,
  isVisitor: false,
  isSignInOpen: false,
  hasNoPaymentCard: false,
  isModeKnown: true,
  underwriting: decision('card'),
  hasUnderwritingFailed: false,
  hasCard: true,
  isCardLoading: false,
  hasCardFailed: false,
  areMethodsLoading: false,
  canPayInFull: false,
  failedPaymentsStatus: 'done',
  failedPayments: 0,
  isInCollections: false,
};
const newcomer = { underwriting: decision(''), hasCard: false };
const overLimit = decision('card', 'exceeded_max_open_orders');
const locked = decision('card', 'locked_virtual_card');

test.each<[string, Partial<CardFacts>, CardContent, boolean]>([
  ['a card holder', {}, 'card', false],
  ['a card that is being loaded again', { isCardLoading: true }, 'card', false],
  ['a card and a failed payment', { failedPayments: 1 }, 'card', false],
  ['unknown flags', { isModeKnown: false }, 'loading', false],
  ['no decision yet', { underwriting: null }, 'loading', false],
  ['no decision to be had', { underwriting: null, hasUnderwritingFailed: true }, 'failed', false],
  ['a card that did not load', { hasCard: false, hasCardFailed: true }, 'failed', false],
  ['a card that has ended', { hasCard: false }, 'activation', false],
  ['no card yet', newcomer, 'activation', false],
  [
    'no card yet, and payments on their way',
    { ...newcomer, failedPaymentsStatus: 'inProgress' },
    'loading',
    false,
  ],
  [
    'no card yet, and payments that did not load',
    { ...newcomer, failedPaymentsStatus: 'error' },
    'failed',
    false,
  ],
  ['no card yet and a failed payment', { ...newcomer, failedPayments: 2 }, 'introduction', false],
  ['too many orders', { underwriting: overLimit }, 'introduction', false],
  ['too many orders, paid in full', { underwriting: overLimit, canPayInFull: true }, 'card', false],
  ['a card that its holder has locked', { underwriting: locked }, 'card', false],
  [
    'the same while it loads',
    { underwriting: locked, hasCard: false, isCardLoading: true },
    'loading',
    false,
  ],
  ['a lock without a card', { underwriting: locked, hasCard: false }, 'introduction', false],
  ['another decline', { underwriting: decision('card', 'voip'), canPayInFull: true }, 'introduction', false],
  ['collections', { isInCollections: true }, 'introduction', false],
  ['a guest', { isVisitor: true, isModeKnown: false }, 'introduction', true],
  ['nothing to pay with', { hasNoPaymentCard: true }, 'introduction', true],
  ['the service fee without its plan', { isServiceFeeOn: true }, 'card', true],
  ['the service fee with its plan', { isServiceFeeOn: true, isServiceFeeMember: true }, 'cardList', true],
  ['single-use cards', { isOnDemand: true, underwriting: null }, 'cardList', true],
  ['Canada', { isCanadian: true }, 'cardList', true],
])('the card screen with %s', (_name, facts, content, isAlone) => {
  expect(cardContentOf({ ...cardHolder, ...facts })).toBe(content);
  expect(isSingleCardMode({ ...cardHolder, ...facts })).toBe(isAlone);
});

test.each([
  [7199, 1, 59],
  [10_800, 3, 0],
  [20, 0, 1],
  [-5400, 0, 0],
])('%i seconds before its expiry a card has %i h %i min', (seconds, hoursCount, minutesCount) => {
  const now = Date.UTC(2030, 0, 1);
  expect(countDownTimeLeft(now + seconds * 1000, now)).toEqual({ hoursCount, minutesCount });
});

test('a store of both plans offers one of them only by the cohorts, and none to a member', () => {
  const store = { is_lumivo: true, is_premium: true, is_premium_preview: true };
  expect(getSubscriptionStatusFromStore(store)).toBe('');
  expect(getUserSubscriptionPreviewStatus(['vorpla_premium_preview'], store)).toBe('premium');
  expect(getUserSubscriptionPreviewStatus(['vorpla_premium_member', 'vorpla_lumivo_preview'], store)).toBe(
    '',
  );
});

test('a report of something else leaves out the answers to an earlier choice', () => {
  const answers = { problem: 'reportOther', description: 'Odd', ques1: 'yes', ques2: 'yes', ques3: 'yes' };
  expect(Object.values(reportOf(answers, 'visa', 'card'))).toEqual([
    'reportOther',
    'Odd',
    false,
    false,
    false,
    'visa',
    'card',
  ]);
});

test.each([
  [' Ab-12 (cd) ', 'ab12cd'],
  ['A.B,C/D', 'abcd'],
  ['X+Y', 'x+y'],
])('the store code "%s" is sent as "%s"', (typed, sent) => {
  expect(normalizeStoreCode(typed)).toBe(sent);
});
