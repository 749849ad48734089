/*
 * Gathers everything the lasting card's face takes into one object: tokens, formatted texts, the
 * lock and the copy handlers. `cardFaceOf` works on a plain list without the store, and the hook
 * adds the rest from the selected cards.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { CardEntry } from '@/features/paying/virtualCards/model/types';
import {
  formatCardNumber,
  formatExpirationDate,
} from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { useCardTokens } from './useCardTokens';
import {
  useCheckVirtualCardLocked,
  useCopyVirtualCardNumberOnPress,
  useCopyVirtualCardSecurityCodeOnPress,
  useCopyVirtualCardValidThruOnPress,
} from './useCopyVirtualCard';

export type MultiUseCardFace = ReturnType<typeof useMultiUseCardFace>;

/** What a card's face shows of the shopper's first card. */
export function cardFaceOf(cards: CardEntry[]) {
  // An empty list gives undefined here, so the texts below become empty strings.
  const card = cards.at(0)?.virtual_card;
  const data = card?.card_holder_data;
  return {
    cards,
    cardNumber: data ? formatCardNumber(data.pan) : '',
    securityCode: data?.cvv ?? '',
    validThru: data ? formatExpirationDate(data.expiration_date) : '',
    issuingBank: card?.issuer_details?.issuing_bank,
    isVirtualCardReported: card?.state_reason === 'fraud_reported',
  };
}

/** The shopper's lasting card, as its face takes it. */
export function useMultiUseCardFace() {
  const cards = useAppSelector(selectCards);
  // With an empty list the card counts as locked, since a missing state isn't 'ACTIVE'. The
  // handlers copy the stored values, not the formatted ones.
  return {
    ...useCardTokens(),
    ...cardFaceOf(cards),
    isVirtualCardLocked: !!useCheckVirtualCardLocked(cards),
    onCopiedCardNumber: useCopyVirtualCardNumberOnPress(cards),
    onCopiedSecurityCode: useCopyVirtualCardSecurityCodeOnPress(cards),
    onCopiedValidThrough: useCopyVirtualCardValidThruOnPress(cards),
  };
}
