import { useEffect, useState } from 'react';
import { useOnDemandFeature, useVCCanadaFeature } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { clearCardDetails, getCardDetailsRequest } from '../inStoreSlice';
import type { VirtualCardPurchaseRequest } from '../types';

/** A card's number and code are in the state for as long as a view shows them, and no longer. */

type CardPR = Partial<Pick<VirtualCardPurchaseRequest, 'purchase_request'>> | null | undefined;

function useDetails(token: string | undefined, shouldFetch: boolean, shouldClear: boolean): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!token) return undefined;
    if (shouldFetch) dispatch(getCardDetailsRequest(token));
    return () => {
      if (shouldClear) dispatch(clearCardDetails(token));
    };
  }, [dispatch, shouldClear, shouldFetch, token]);
}

export function useFetchCardDetails(cardPR: CardPR, shouldFetch = true, shouldClear = true): void {
  useDetails(cardPR?.purchase_request?.issuer_token, shouldFetch, shouldClear);
}

/** Stays with the card that was there when the view came up. */
export function useFetchCardDetailsWithoutDependency({
  cardPR,
  fetchCardDetails = true,
}: {
  cardPR: CardPR;
  fetchCardDetails?: boolean;
}): void {
  const [first] = useState({ token: cardPR?.purchase_request?.issuer_token, fetchCardDetails });
  useDetails(first.token, first.fetchCardDetails, first.fetchCardDetails);
}

/** Only for shoppers whose amounts have cards of their own. */
export function useFetchCardDetailsWithToken(token: string | undefined, shouldFetch = true): void {
  const hasSingleUseCards = [useOnDemandFeature(), useVCCanadaFeature()].some(Boolean);
  const isOn = hasSingleUseCards && shouldFetch;
  useDetails(token, isOn, isOn);
}
