import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  selectCardDetails,
  selectCardDetailsStatus,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { clearCardDetails, getCardDetailsRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import type { CardEntry, VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';

/**
 * A single-use card with its number and code, which are in the state while somebody shows them. Over a store's page
 * several may: whoever asked for them forgets them, and who still needs them asks again.
 */
export function useShownDetails(card: VirtualCardPurchaseRequest | undefined): CardEntry | undefined {
  const dispatch = useAppDispatch();
  const token = card?.purchase_request.issuer_token;
  const details = useAppSelector((state) => (token ? selectCardDetails(state, token) : undefined));
  const isAsked = useAppSelector((state) => !!token && !!selectCardDetailsStatus(state, token));
  const asked = useRef('');
  useEffect(() => {
    if (!token || isAsked) return;
    asked.current = token;
    dispatch(getCardDetailsRequest(token));
  }, [dispatch, isAsked, token]);
  useEffect(
    () => () => {
      if (token && asked.current === token) dispatch(clearCardDetails(token));
    },
    [dispatch, token],
  );
  return details;
}
