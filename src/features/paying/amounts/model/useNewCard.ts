import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectSingleUseCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { getOnDemandPurchaseRequestsRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import type { VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { useReloadSpendingPower } from './useReloadSpendingPower';

/** The single-use card that a checkout has just made, from the moment that the list of cards has it. */
export function useNewCard() {
  const dispatch = useAppDispatch();
  const reloadSpendingPower = useReloadSpendingPower();
  const [token, setToken] = useState<string>();
  const [isVisible, setIsVisible] = useState(false);
  const card = useAppSelector((state) => findCard(selectSingleUseCards(state), token));
  // A card that leaves the list was cancelled or used. One that was never in it is only on its way there.
  const [listedToken, setListedToken] = useState<string>();
  if (card && listedToken !== token) setListedToken(token);
  if (!card && token && listedToken === token) setToken(undefined);
  return {
    isCreated: token !== undefined,
    card,
    isVisible,
    setIsVisible,
    onCreated(cardToken = '') {
      reloadSpendingPower();
      dispatch(getOnDemandPurchaseRequestsRequest());
      setToken(cardToken);
      setIsVisible(true);
    },
  };
}

/** A card has two tokens, ours and its issuer's. */
export const findCard = (cards: VirtualCardPurchaseRequest[], token: string | undefined) =>
  token
    ? cards.find(({ virtual_card: card }) =>
        [card.vorpla_virtual_card_token, card.issuer_card_token].includes(token),
      )
    : undefined;
