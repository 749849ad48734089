/*
 * Reloads the data behind the card screen on focus, and hands the same function back for a manual
 * retry. Payment methods and billing addresses load in both modes; after that, the card list needs
 * only its on-demand requests, while the single-card screen loads the rest.
 */
import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { vorplaCardDetailsRequest } from '@/features/inStore/inStoreActions';
import {
  getCardPreferencesRequest,
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/inStore/inStoreSlice';
import { getMissedPaymentsRequest } from '@/features/orderManagementV2/orderActions';
import {
  getbillingAddresses,
  getPaymentMethodsRequest,
} from '@/features/paymentMethodManagement/paymentMethodActions';
import { getUnderwriting } from '@/features/storeDirectory/storeDirectoryActions';
import { useCardTokens } from '../hooks/useCardTokens';
import { type CardFacts, hasCardList } from './cardTabHelpers';

/** Loads what the card screen shows whenever it comes to the front. Answers the same for a retry. */
export function useCardRefresh(facts: CardFacts): () => void {
  const dispatch = useAppDispatch();
  const { programToken } = useCardTokens();
  const isList = hasCardList(facts);
  const { isVisitor, isModeKnown } = facts;

  const refresh = useCallback(() => {
    // This guard holds for a retry too. Once the mode becomes known, `refresh` gets a new identity
    // and the focus effect runs it again on a focused screen.
    if (isVisitor || !isModeKnown) return;
    dispatch(getPaymentMethodsRequest());
    dispatch(getbillingAddresses());
    if (isList) {
      dispatch(getOnDemandPurchaseRequestsRequest());
      return;
    }
    dispatch(getUnderwriting());
    dispatch(vorplaCardDetailsRequest());
    dispatch(getCardPreferencesRequest({ programToken }));
    dispatch(getPurchaseRequestsRequest());
    dispatch(getMissedPaymentsRequest(0, 100));
  }, [dispatch, isList, isModeKnown, isVisitor, programToken]);

  // `useFocusEffect` needs a memoised callback; an inline function would send these requests again
  // after every render.
  useFocusEffect(refresh);
  return refresh;
}
