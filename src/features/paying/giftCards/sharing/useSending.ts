import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { resetShareGCStatus } from '../model/giftCardActions';
import { useSendGiftCard } from '../common/purchaseHooks';
import type { GiftCard, SendGiftCardValues } from '../model/types';

type Options = { currentPage?: string; onSent: (card: GiftCard) => void };

/** Sends a card, one send at a time. Only the outcome of its own send counts; a failure opens the page that says so. */
export function useSending(giftCard: GiftCard | undefined, { currentPage, onSent }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const request = useSendGiftCard(giftCard);
  const wasSent = useAppSelector((state) => state.giftCard.sharedGCStatus);
  const [isSending, setSending] = useState(false);

  useWhenTrue(isSending && wasSent !== undefined, () => {
    setSending(false);
    dispatch(resetShareGCStatus());
    if (!giftCard) return;
    const about = {
      merchantName: giftCard.merchant_doing_business_as,
      giftCardId: giftCard.uuid,
      current_page: currentPage,
    };
    if (wasSent) {
      GAEventCatalog.GiftCards.ShareGiftCardSuccess(about);
      onSent(giftCard);
    } else {
      GAEventCatalog.GiftCards.ShareGiftCardFailure(about);
      navigation.navigate('SharingGiftCardStack', { screen: 'SharedGiftCardFailure' });
    }
  });

  return {
    isSending,
    send(values: SendGiftCardValues) {
      if (!isSending) setSending(request(values));
    },
  };
}
