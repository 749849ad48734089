/*
 * Turns a send request and its answer in the store into one outcome per send. `send` starts the
 * request and marks it as running; the answer arrives under the card's uuid, is cleared, logged,
 * and ends in either `onSent` or the failure page.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { resetShareGCStatus } from '../model/giftCardActions';
import { useSendGiftCard } from '../common/purchaseHooks';
import type { GiftCard, SendGiftCardValues } from '../model/types';

type Options = { currentPage?: string; onSent: (card: GiftCard) => void };

/** Sends a card, one send at a time; a failure opens the page that says so. */
export function useSending(giftCard: GiftCard | undefined, { currentPage, onSent }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const request = useSendGiftCard(giftCard);
  // Undefined means no answer yet, a truthy value success, and any other value failure.
  const wasSent = useAppSelector((state) => giftCard && state.giftCard.sharedGCStatus[giftCard.uuid]);
  const [isSending, setSending] = useState(false);

  useWhenTrue(isSending && wasSent !== undefined, () => {
    if (!giftCard) return;
    setSending(false);
    // Puts the status back for the next send of this card; a leftover answer would settle that
    // send before its own came in.
    dispatch(resetShareGCStatus(giftCard.uuid));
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
      // The request's return value becomes the flag, so a request that returns false leaves the
      // hook ready for another try.
      if (!isSending) setSending(request(values));
    },
  };
}
