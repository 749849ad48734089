/*
 * Checks which outcome payPress gives for a set of facts, one table row to a case. Each row lays
 * its few changed facts over a full set of defaults, so it names only what differs from the usual
 * shopper. Many neighbouring rows differ in a single fact, often the open sheet, which shows what
 * turns the outcome from showing cards to asking for more. The function is given a plain object
 * and its result is compared directly, so nothing has to be rendered or mocked.
 */
import { type PayFacts, type PayOutcome, payPress } from './payPress';

/** On the virtual card, with a limit, at a store that takes the card and sells no gift cards. */
const usual: PayFacts = {
  isNotEligible: false,
  hasAccount: true,
  hasUnavailableSheets: true,
  isPayLaterBlocked: false,
  mayVerifyIdentity: false,
  availableCents: 50000,
  limitCents: 100000,
  paymentMethods: 1,
  savedCards: 1,
  haveMethodsFailed: false,
  haveCardsFailed: false,
  isToldOfFailure: false,
  hasNoSpendingPowerFlow: true,
  addsCardInSheet: true,
  isFraudOrBlockListed: false,
  isPremium: false,
  isLumivo: false,
  gate: '',
  isSingleUseMode: false,
  getsSingleUseCard: false,
  hasLastingCard: true,
  hasAmounts: false,
  paysInOne: false,
  showsLastingCard: true,
  takesCards: true,
  sellsGiftCards: false,
  hasGiftCards: false,
  hasSingleUseCards: false,
  sheet: undefined,
};
/**
 * These three facts go together for a shopper in single-use mode. hasLastingCard has to be turned
 * off here because the defaults turn it on. The Canadian row sets only the last two, and so checks
 * that the outcome doesn't need the mode itself.
 */
const singleUse = { isSingleUseMode: true, getsSingleUseCard: true, hasLastingCard: false };
/**
 * By itself this still ends in 'pay', as the usual shopper has no cards for the store. Rows add a
 * gift card, a single-use card or a membership to move away from that.
 */
const sells = { sellsGiftCards: true };
/**
 * Together with showsLastingCard from the defaults, this is enough for 'lastingCard'. It holds
 * even with availableCents at 0, since the amount is already approved; with the 'lastingCard'
 * sheet open as well, the same press asks for more and gives 'payInFourUnavailable'.
 */
const member = { isLumivo: true, hasAmounts: true };

// A row holds the outcome, a description and the changed facts; the first two fill the test's
// name. The types reject an unknown outcome or a misspelt fact. Many descriptions read on from the
// row above, such as "and a second press", so rows should be moved in groups. Some rows set two
// competing facts to pin down which one wins: a guest at a closed store gets 'notEligible', and a
// guest with a block gets 'signIn', so the closed store comes before the sign-in, and the sign-in
// before the block.
test.each<[PayOutcome, string, Partial<PayFacts>]>([
  // At the door
  [
    'notEligible',
    'a store that is closed to the shopper, even to a guest',
    { isNotEligible: true, hasAccount: false },
  ],
  ['signIn', 'a guest, whatever else is true', { hasAccount: false, isPayLaterBlocked: true }],
  [
    'verifyId',
    'a block that an identity check may end',
    { isPayLaterBlocked: true, mayVerifyIdentity: true },
  ],
  ['payInFourUnavailable', 'any other block', { isPayLaterBlocked: true }],
  ['payInFourUnavailable', 'nothing left to spend', { availableCents: 0 }],
  ['lastingCard', 'nothing left, but all of it approved', { ...member, availableCents: 0 }],
  [
    'payInFourUnavailable',
    'and a second press, for more than that',
    { ...singleUse, hasSingleUseCards: true, availableCents: 0, sheet: 'singleUseCards' },
  ],
  [
    'payInFourUnavailable',
    'the same over the lasting card',
    { ...member, availableCents: 0, sheet: 'lastingCard' },
  ],
  ['pay', 'nothing left, but no way to pay yet either', { availableCents: 0, paymentMethods: 0 }],
  ['pay', 'nothing left, with the notices off', { availableCents: 0, hasUnavailableSheets: false }],
  ['pay', 'a limit that isn’t known', { availableCents: undefined, limitCents: undefined }],

  // Before there is anything to spend
  ['joinPlan', 'a store of a plan that the shopper lacks', { gate: 'premium' }],
  ['joinPlan', 'the waitlist of one', { gate: 'waitlist' }],
  ['pay', 'the same with the flow off', { gate: 'premium', hasNoSpendingPowerFlow: false }],
  ['addCard', 'a limit that the first card brings', { limitCents: 0 }],
  ['setUpMethod', 'the same without the sheet', { limitCents: 0, addsCardInSheet: false }],

  // Cards for one amount each
  ['askForAmount', 'a shopper of single-use cards', singleUse],
  ['notLoaded', 'whose cards didn’t come', { ...singleUse, haveCardsFailed: true }],
  ['singleUseCards', 'who has one for this store', { ...singleUse, hasSingleUseCards: true }],
  ['askForAmount', 'and presses again', { ...singleUse, hasSingleUseCards: true, sheet: 'singleUseCards' }],
  [
    'giftCards',
    'who has a gift card too',
    { ...singleUse, ...sells, hasSingleUseCards: true, hasGiftCards: true },
  ],
  [
    'askForAmount',
    'a Lumivo member with a service fee, at a store with gift cards too',
    { ...singleUse, ...sells, isLumivo: true },
  ],
  ['askForAmount', 'a Canadian card', { getsSingleUseCard: true, hasLastingCard: false }],
  ['askForAmount', 'a store of a plan: the panel invites', { ...singleUse, gate: 'premium' }],

  // The lasting card
  ['noCard', 'a page that takes no card of ours', { takesCards: false }],
  ['noCard', 'a shopper without the card', { hasLastingCard: false }],
  ['notLoaded', 'one whose cards didn’t come', { hasLastingCard: false, haveCardsFailed: true }],
  ['notLoaded', 'amounts that didn’t come', { haveCardsFailed: true }],
  ['pay', 'and a second press', { haveCardsFailed: true, isToldOfFailure: true }],
  ['lastingCard', 'a Lumivo member with an amount', member],
  ['lastingCard', 'or who pays in one', { isLumivo: true, paysInOne: true }],
  ['pay', 'a Lumivo member without an amount', { isLumivo: true }],
  ['pay', 'the older flow', { ...member, showsLastingCard: false }],
  ['askForAmount', 'a second press asks for more', { ...member, sheet: 'lastingCard' }],
  ['closeSheet', 'which who pays in one needn’t', { isLumivo: true, paysInOne: true, sheet: 'lastingCard' }],

  // Stores that sell gift cards
  [
    'setUpMethod',
    'no card and no limit',
    { ...sells, savedCards: 0, limitCents: 0, hasNoSpendingPowerFlow: false },
  ],
  ['setUpMethodAndReturn', 'no card', { ...sells, savedCards: 0 }],
  ['notLoaded', 'cards that didn’t come', { ...sells, savedCards: 0, haveMethodsFailed: true }],
  [
    'setUpMethodAndReturn',
    'no limit, but a bank’s shopper',
    { ...sells, savedCards: 0, limitCents: 0, hasNoSpendingPowerFlow: false, isFraudOrBlockListed: true },
  ],
  ['pay', 'nothing of the store yet', sells],
  ['giftCards', 'a gift card of the store', { ...sells, hasGiftCards: true }],
  ['pay', 'and a second press', { ...sells, hasGiftCards: true, sheet: 'giftCards' }],
  ['singleUseCards', 'a single-use card', { ...sells, hasSingleUseCards: true }],
  ['pay', 'and a second press', { ...sells, hasSingleUseCards: true, sheet: 'singleUseCards' }],
  ['chooseMethod', 'a premium member', { ...sells, isPremium: true }],
  ['giftCards', 'who has a card for the store', { ...sells, isPremium: true, hasSingleUseCards: true }],
  [
    'chooseMethod',
    'and presses again',
    { ...sells, isPremium: true, hasGiftCards: true, sheet: 'giftCards' },
  ],
  ['chooseMethod', 'a Lumivo member', { ...sells, isLumivo: true }],
  ['lastingCard', 'who has an amount', { ...sells, ...member }],
  ['giftCards', 'or a gift card', { ...sells, ...member, hasGiftCards: true }],
  ['chooseMethod', 'and presses again over either', { ...sells, ...member, sheet: 'lastingCard' }],
])('%s: %s', (outcome, _who, facts) => {
  // The later spread wins, so a row replaces just the facts it names. A fact that is named with
  // the value undefined replaces its default too: that is how the row with an unknown limit gets
  // rid of 50000 and 100000, where leaving the facts out would keep them.
  expect(payPress({ ...usual, ...facts })).toBe(outcome);
});
