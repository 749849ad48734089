import { setString } from '@/platform/clipboard';
import { captureException } from '@/platform/crashReporting';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { setToastMessage } from '@/components/snackBar/snackBarSlice';
import type { CardEntry, VirtualCard } from '@/features/paying/virtualCards/model/types';

type Cards = CardEntry[] | null | undefined;

/** Only the first card counts. Without a list nothing is known; an empty one is a card that was never issued. */
export function useCheckVirtualCardLocked(cards: Cards): boolean | undefined {
  return cards ? cards[0]?.virtual_card?.state !== 'ACTIVE' : undefined;
}

/** The value as it is stored, without the blanks and slashes of the card's face. A locked card gives nothing away. */
function useCopy(
  cards: Cards,
  field: keyof NonNullable<VirtualCard['card_holder_data']>,
  message: TextKey,
): () => void {
  const dispatch = useAppDispatch();
  const isLocked = useCheckVirtualCardLocked(cards);
  return () => {
    const value = cards?.[0]?.virtual_card.card_holder_data?.[field];
    if (!value || isLocked) return;
    setString(value)
      .then(() => dispatch(setToastMessage(i18n.t(message))))
      .catch(captureException);
  };
}

export const useCopyVirtualCardNumberOnPress = (cards: Cards) =>
  useCopy(cards, 'pan', 'vorplaVirtualCard.copiedCardNumber');
export const useCopyVirtualCardSecurityCodeOnPress = (cards: Cards) =>
  useCopy(cards, 'cvv', 'vorplaVirtualCard.copiedSecurityCode');
export const useCopyVirtualCardValidThruOnPress = (cards: Cards) =>
  useCopy(cards, 'expiration_date', 'vorplaVirtualCard.copiedValidThough');
