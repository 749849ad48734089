/*
 * Takes an amount in cents into a checkout and turns each way out of it into a change of panel or
 * sheet. checkOut remembers the cents and starts the creation; the callbacks given to
 * useOpenCheckout then reload what the payment touched and call change. The remembered cents are
 * cleared on success and set again when the shopper is led back to the amount.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getOnDemandPurchaseRequestsRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import { useCreateCheckout } from '@/features/paying/amounts/model/useCreateCheckout';
import { useOpenCheckout } from '@/features/paying/amounts/model/useOpenCheckout';
import { useReloadLastingCard } from '@/features/paying/amounts/model/useReloadLastingCard';
import { useReloadSpendingPower } from '@/features/paying/amounts/model/useReloadSpendingPower';
import { selectCheckoutTotal } from '@/features/paying/checkout/model/checkoutSelectors';
import { NavigationService } from '@/navigation/routes/service';
import type { PanelChange } from '../model/panelState';
import { useOwnCards } from './useOwnCards';

type Options = { change: (change: PanelChange) => void; showsLastingCard: boolean };

/** Opens the checkout of an amount, and shows what came of it over the store's page. */
export function usePayCheckout({ change, showsLastingCard }: Options) {
  const dispatch = useAppDispatch();
  const { giftCards } = useOwnCards();
  const reloadLastingCard = useReloadLastingCard();
  const reloadSpendingPower = useReloadSpendingPower();
  const { createMultiUse } = useCreateCheckout();
  const [requestedCents, setRequestedCents] = useState<number>();
  const amount = useAppSelector(selectCheckoutTotal);

  const leaveCheckout = () => {
    NavigationService.goBack();
    setRequestedCents(undefined);
  };
  // With showsLastingCard false the approval panel opens. Otherwise two gift cards, say, lead to
  // the gift card sheet starting at the lasting card, and none to the lasting card's own sheet.
  const showLastingCard = () => {
    if (!showsLastingCard) change({ start: { name: 'amountApproved' } });
    else if (giftCards.length > 0) change({ sheet: 'giftCards', startsWith: 'lastingCard' });
    else change({ sheet: 'lastingCard' });
  };
  const onLastingCardReady = () => {
    leaveCheckout();
    reloadLastingCard();
    showLastingCard();
  };
  const onSingleUseCardCreated = (newCard: string) => {
    leaveCheckout();
    reloadSpendingPower();
    // The sheet gets the new card's id at once, while the list that holds the card is still being
    // asked for.
    dispatch(getOnDemandPurchaseRequestsRequest());
    const sheet = giftCards.length > 0 ? 'giftCards' : 'singleUseCards';
    change({ sheet, startsWith: 'singleUseCards', newCard });
  };
  // A close without an amount counts as 0, while a failure on the web hands over the checkout
  // total. With 5000, requestedCents becomes 5000 and the pay panel asks for the amount again.
  const backToAmount = (cents = 0) => {
    setRequestedCents(cents);
    change({ start: { name: 'pay', asksForAmount: true } });
  };

  const outcomes = {
    onSuccess: onLastingCardReady,
    onSingleUseCardCreated,
    onJoiningLumivoFromCheckout: onLastingCardReady,
  };
  const opening = {
    from: 'webview',
    native: { ...outcomes, is_from_merchant: true, onClose: backToAmount },
    web: { ...outcomes, onFailure: () => backToAmount(amount) },
  } as const;
  useOpenCheckout('multiUse', opening);
  useOpenCheckout('singleUse', opening);

  return {
    requestedCents,
    setRequestedCents,
    checkOut(cents: number) {
      setRequestedCents(cents);
      createMultiUse(cents);
    },
  };
}
