/*
 * Narrows the gift cards and single-use cards held in state to those that fit the store being
 * visited. The visit's merchantUuid decides both: gift cards pass as a whole list or not at all,
 * single-use cards are sifted one by one.
 */
import { useAppSelector } from '@/core/store/hooks';
import {
  selectAvailableGiftCardsForMerchant,
  selectMerchantOfGiftCards,
} from '@/features/paying/giftCards/model/giftCardSelectors';
import type { GiftCard } from '@/features/paying/giftCards/model/types';
import { selectSingleUseCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { getSingleUseCardUsableForMerchant } from '@/features/paying/cardTab/model/manageCardHelpers';
import { useVisit } from '../visitContext';

/**
 * One shared array, so a store without gift cards gets the same reference at each render.
 */
const none: GiftCard[] = [];

/** What the shopper can already pay with at this store, beside the lasting card. */
export function useOwnCards(): { giftCards: GiftCard[]; singleUseCards: VirtualCardPurchaseRequest[] } {
  const { merchantUuid } = useVisit();
  const available = useAppSelector(selectAvailableGiftCardsForMerchant);
  // The gift cards in state belong to one merchant, which may still be that of an earlier visit.
  const areOfStore = useAppSelector((state) => selectMerchantOfGiftCards(state) === merchantUuid);
  const cards = useAppSelector(selectSingleUseCards);
  return {
    giftCards: areOfStore ? available : none,
    singleUseCards: getSingleUseCardUsableForMerchant(cards, merchantUuid ?? undefined).filter(
      ({ virtual_card }) => virtual_card.state === 'ACTIVE',
    ),
  };
}
