import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { clearCardDetails, getCardDetailsRequest } from './inStoreSlice';
import type { VirtualCardPurchaseRequest } from './types';

type CardPR = Partial<Pick<VirtualCardPurchaseRequest, 'purchase_request'>> | null | undefined;

/** A card's number and code are in the state for as long as a view shows them, and no longer. */
export function useFetchCardDetails(cardPR: CardPR, shouldFetch = true, shouldClear = true): void {
  const dispatch = useAppDispatch();
  const token = cardPR?.purchase_request?.issuer_token;
  useEffect(() => {
    if (!token) return undefined;
    if (shouldFetch) dispatch(getCardDetailsRequest(token));
    return () => {
      if (shouldClear) dispatch(clearCardDetails(token));
    };
  }, [dispatch, shouldClear, shouldFetch, token]);
}
