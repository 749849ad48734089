import type { PurchaseGate } from '@/features/paying/storePress/model/planGateRules';
import type { CardSheet } from '../model/panelState';

/** What decides how a shopper pays at a store. */
export type PayFacts = {
  /** The directory has said that this shopper can't shop here. */
  isNotEligible: boolean;
  hasAccount: boolean;
  /** Says at once that paying later is off, and not only at the end of a checkout. */
  hasUnavailableSheets: boolean;
  isPayLaterBlocked: boolean;
  mayVerifyIdentity: boolean;
  /** What is left to spend, and the whole limit. Unknown ones hold nobody back. */
  availableCents: number | undefined;
  limitCents: number | undefined;
  /** Cards and bank accounts, and the cards among them. */
  paymentMethods: number;
  savedCards: number;
  /** Those, or the virtual cards, couldn't be loaded: that there are none isn't known. */
  haveMethodsFailed: boolean;
  haveCardsFailed: boolean;
  /** The shopper has heard so, and presses again: a new amount may be asked for without knowing the old ones. */
  isToldOfFailure: boolean;
  /**
   * A feature flag. A shopper whose limit is 0 is led to add a payment method, which earns them a limit.
   * Others are led to join the plan that this store is only for, if they lack it.
   */
  hasNoSpendingPowerFlow: boolean;
  addsCardInSheet: boolean;
  isFraudOrBlockListed: boolean;

  isPremium: boolean;
  isLumivo: boolean;
  /** The plan that this store is only for, if the shopper lacks it. */
  gate: PurchaseGate;

  /** Each amount gets a card of its own. */
  isSingleUseMode: boolean;
  /** The next amount does, whatever the mode: Canadian cards are like that too. */
  getsSingleUseCard: boolean;
  hasLastingCard: boolean;
  /** On the lasting card. */
  hasAmounts: boolean;
  paysInOne: boolean;
  /** Members of the Lumivo plan see their lasting card first. */
  showsLastingCard: boolean;

  takesCards: boolean;
  sellsGiftCards: boolean;
  /** The shopper has some for this store. */
  hasGiftCards: boolean;
  hasSingleUseCards: boolean;

  /** What is open over the page while the button is pressed. */
  sheet: CardSheet | undefined;
};

export type PayOutcome =
  | 'notEligible'
  | 'signIn'
  | 'verifyId'
  | 'payInFourUnavailable'
  | 'joinPlan'
  /** Over the page. */
  | 'addCard'
  /** On the screen of payment methods, which takes the browser's place or lies over it. */
  | 'setUpMethod'
  | 'setUpMethodAndReturn'
  | 'askForAmount'
  | 'pay'
  /** Between a gift card and the virtual one. */
  | 'chooseMethod'
  | 'noCard'
  /** Nothing can be said of the shopper's cards. */
  | 'notLoaded'
  | 'closeSheet'
  | CardSheet;

/** What a press on "Pay with" opens. A second press, while the shopper's cards are shown, moves on to a new purchase. */
export function payPress(facts: PayFacts): PayOutcome {
  // There is nothing left to ask for: over a card that is shown, such a press ends in the notice below.
  const isSpent = facts.hasUnavailableSheets && facts.availableCents === 0 && facts.paymentMethods > 0;
  if (facts.sheet === 'lastingCard' && facts.showsLastingCard && (facts.paysInOne || !isSpent)) {
    if (facts.takesCards && facts.sellsGiftCards) return 'chooseMethod';
    // Such a card needs no approved amount: there is nothing to ask for.
    return facts.paysInOne ? 'closeSheet' : 'askForAmount';
  }
  if (facts.isNotEligible) return 'notEligible';
  if (!facts.hasAccount) return 'signIn';
  if (facts.hasUnavailableSheets) {
    if (facts.isPayLaterBlocked) return facts.mayVerifyIdentity ? 'verifyId' : 'payInFourUnavailable';
    if (isSpent && !hasMeansToShow(facts)) return 'payInFourUnavailable';
  }

  const { isSingleUseMode, isLumivo, sheet, limitCents } = facts;
  if (facts.hasNoSpendingPowerFlow) {
    if (!isSingleUseMode && limitCents !== 0 && facts.gate) return 'joinPlan';
    if (limitCents === 0) return facts.addsCardInSheet ? 'addCard' : 'setUpMethod';
  }
  if (isSingleUseMode && facts.getsSingleUseCard) return newSingleUseCard(facts);

  const showsLastingCard = facts.showsLastingCard && isLumivo;
  const isCardReady = facts.hasAmounts || facts.paysInOne;
  if (facts.takesCards && facts.sellsGiftCards) {
    if (!showsLastingCard) return payAtGiftCardStore(facts);
    if (sheet === 'giftCards') return 'chooseMethod';
    if (facts.hasGiftCards) return 'giftCards';
    return isCardReady ? 'lastingCard' : 'chooseMethod';
  }
  if (facts.getsSingleUseCard && !facts.gate) return newSingleUseCard(facts);
  if (!facts.takesCards) return 'noCard';
  if (!facts.hasLastingCard) return facts.haveCardsFailed ? 'notLoaded' : 'noCard';
  if (showsLastingCard && isCardReady) return 'lastingCard';
  return !facts.hasAmounts && isUntold(facts) ? 'notLoaded' : 'pay';
}

/** Who has spent or been approved for all of their credit can still pay with what came of it. */
function hasMeansToShow(facts: PayFacts): boolean {
  if (facts.sheet || !facts.takesCards || facts.limitCents === 0) return false;
  return facts.hasGiftCards || (facts.getsSingleUseCard ? facts.hasSingleUseCards : facts.hasAmounts);
}

const isUntold = ({ haveCardsFailed, isToldOfFailure }: PayFacts) => haveCardsFailed && !isToldOfFailure;

/** What the shopper has is shown before another card is made: the browser has no other way back to it. */
function newSingleUseCard(facts: PayFacts): PayOutcome {
  if (facts.sheet) return 'askForAmount';
  if (facts.hasGiftCards) return 'giftCards';
  if (facts.hasSingleUseCards) return 'singleUseCards';
  return isUntold(facts) ? 'notLoaded' : 'askForAmount';
}

function payAtGiftCardStore(facts: PayFacts): PayOutcome {
  const { sheet, hasGiftCards, hasSingleUseCards } = facts;
  if (facts.savedCards === 0 && facts.haveMethodsFailed) return 'notLoaded';
  if (facts.savedCards === 0)
    return !facts.isFraudOrBlockListed && facts.limitCents === 0 ? 'setUpMethod' : 'setUpMethodAndReturn';
  if (facts.isPremium || facts.isLumivo) {
    if (sheet === 'giftCards') return 'chooseMethod';
    return hasGiftCards || hasSingleUseCards ? 'giftCards' : 'chooseMethod';
  }
  if (hasGiftCards) return sheet === 'giftCards' ? 'pay' : 'giftCards';
  return hasSingleUseCards && sheet !== 'singleUseCards' ? 'singleUseCards' : 'pay';
}
