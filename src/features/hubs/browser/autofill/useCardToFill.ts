import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { CardEntry, VirtualCard } from '@/features/paying/virtualCards/model/types';
import { formatExpirationDate } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import type { CardValues } from '../scripts/autofillScripts';
import { useOwnCards } from '../payWith/useOwnCards';
import { useShownDetails } from './useShownDetails';

/** What a card's events are filed under. It follows the shopper's kind of cards, not the card that is filled in. */
export const useCardCategory = () => (useOnDemandFeature() ? 'SUC' : 'MUC');

/** A locked card gives nothing away. */
function valuesOf(card: VirtualCard | undefined): Partial<CardValues> {
  const data = card?.state === 'ACTIVE' ? card.card_holder_data : undefined;
  return {
    cardNumber: data?.pan,
    expiry: data?.expiration_date && formatExpirationDate(data.expiration_date),
    cvv: data?.cvv,
  };
}

export const isWholeCard = (card: Partial<CardValues>): card is CardValues =>
  !!(card.cardNumber && card.expiry && card.cvv);

/** The shopper's cards that a store's form could take. The single-use card's details are fetched while this is shown. */
export function useCardsToFill() {
  const isOnDemand = useOnDemandFeature();
  const { singleUseCards } = useOwnCards();
  const isMember = useAppSelector((state) => checkIfUserIsInVorplaLumivo(selectCohorts(state))[0]);
  const lasting: CardEntry | undefined = useAppSelector(selectCards)?.[0];
  const first = isOnDemand ? singleUseCards[0] : undefined;
  const details = useShownDetails(first);
  return {
    isMember,
    hasSingleUseCard: !!first,
    singleUse: valuesOf(details?.virtual_card),
    lasting: isMember ? valuesOf(lasting?.virtual_card) : {},
  };
}
