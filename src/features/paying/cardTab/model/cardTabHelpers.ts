import type { RequestStatus } from '@/core/store/requestStatus';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
import { isUnderwritingBoarded, userHasLockedVCDecline } from './cardDecisionRules';
import { isOrderLimitDecline } from './introductionHelpers';

/** What decides which cards a shopper has. */
type CardMode = {
  isOnDemand: boolean;
  isServiceFeeOn: boolean;
  isServiceFeeMember: boolean;
  isCanadian: boolean;
  /** A guest, or a shopper who has only begun to sign up. */
  isVisitor: boolean;
  isSignInOpen: boolean;
  /** Known to have none. */
  hasNoPaymentCard: boolean;
};

/** Whose card screen lists single-use cards. */
export const hasCardList = (mode: CardMode): boolean =>
  mode.isOnDemand || (mode.isServiceFeeOn && mode.isServiceFeeMember) || mode.isCanadian;

/** The card screen stands alone, without the map beside it. The service fee's flag does that for everybody. */
export const isSingleCardMode = (mode: CardMode): boolean =>
  hasCardList(mode) || mode.isServiceFeeOn || mode.isVisitor || mode.isSignInOpen || mode.hasNoPaymentCard;

export type CardFacts = CardMode & {
  /** Flags and cohorts have answered, one way or the other. */
  isModeKnown: boolean;
  underwriting: Underwriting | null;
  hasUnderwritingFailed: boolean;
  hasCard: boolean;
  isCardLoading: boolean;
  hasCardFailed: boolean;
  areMethodsLoading: boolean;
  /** By pay in one or approval assist. */
  canPayInFull: boolean;
  /** Whether the number below is an answer. */
  failedPaymentsStatus: RequestStatus;
  failedPayments: number;
  isInCollections: boolean;
};

export type CardContent = 'loading' | 'failed' | 'introduction' | 'activation' | 'card' | 'cardList';

/** What the card screen shows. */
export function cardContentOf(facts: CardFacts): CardContent {
  const { underwriting } = facts;
  if (facts.isVisitor) return 'introduction';
  if (!facts.isModeKnown || facts.areMethodsLoading) return 'loading';
  if (facts.isInCollections) return 'introduction';
  if (hasCardList(facts)) return facts.hasNoPaymentCard ? 'introduction' : 'cardList';
  if (!underwriting) return facts.hasUnderwritingFailed ? 'failed' : 'loading';

  const mayUseCard =
    !!underwriting.decisioning_status?.is_eligible ||
    (isOrderLimitDecline(underwriting) && facts.canPayInFull) ||
    // Only the card's own view can unlock the card.
    (userHasLockedVCDecline(underwriting) && (facts.hasCard || facts.isCardLoading));
  if (!mayUseCard || facts.hasNoPaymentCard) return 'introduction';
  // A card that the back end still takes stays in view despite a failed payment: it may have to be locked.
  if (facts.hasCard) return 'card';
  if (facts.isCardLoading) return 'loading';
  // The back end can name a card that has ended: then the shopper gets a new one.
  if (facts.hasCardFailed && isUnderwritingBoarded(underwriting)) return 'failed';
  if (facts.failedPaymentsStatus !== 'done')
    return facts.failedPaymentsStatus === 'error' ? 'failed' : 'loading';
  return facts.failedPayments > 0 ? 'introduction' : 'activation';
}
