import { useCallback } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { useLoadInFront } from '@/components/hooks/useLoadInFront';
import { vorplaCardDetailsRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import {
  getCardPreferencesRequest,
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
import {
  getbillingAddresses,
  getPaymentMethodsRequest,
} from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { useCardTokens } from '../model/useCardTokens';
import { type CardFacts, hasCardList } from '../model/cardTabHelpers';

/** Loads what the card screen shows whenever it comes to the front. Answers the same for a retry. */
export function useCardRefresh(facts: CardFacts): () => void {
  const dispatch = useAppDispatch();
  const { programToken } = useCardTokens();
  const isList = hasCardList(facts);
  const { isVisitor, isModeKnown } = facts;

  const refresh = useCallback(() => {
    if (isVisitor || !isModeKnown) return;
    // A purchase at a store has changed what is left to spend.
    dispatch(getProfile());
    dispatch(getPaymentMethodsRequest());
    dispatch(getbillingAddresses());
    dispatch(getMissedPaymentsRequest(0, 100));
    // Also where single-use cards are listed: members of the Lumivo plan see their lasting card beside them.
    dispatch(vorplaCardDetailsRequest());
    dispatch(getCardPreferencesRequest({ programToken }));
    if (isList) {
      dispatch(getOnDemandPurchaseRequestsRequest());
      return;
    }
    dispatch(getUnderwriting());
    dispatch(getPurchaseRequestsRequest());
  }, [dispatch, isList, isModeKnown, isVisitor, programToken]);

  useLoadInFront(refresh);
  return refresh;
}
