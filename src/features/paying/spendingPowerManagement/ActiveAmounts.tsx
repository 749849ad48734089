/*
 * Shows the shopper's approved amounts and asks for them again whenever the screen gains focus.
 * The card facts decide which of two requests is sent, while the view reads the same list from the
 * store either way.
 */
import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/paying/inStore/model/inStoreSlice';
import { useShopWithCard } from '@/features/paying/virtualCardManagement/model/useShopWithCard';
import { PreApprovedAmountView } from '@/features/paying/virtualCardManagement/multiUse/PreApprovedAmountView';
import { hasCardList } from '@/features/paying/virtualCardManagement/model/cardTabHelpers';
import { useCardFacts } from '@/features/paying/virtualCardManagement/model/useCardFacts';

/** Approved amounts hold spending power until they are used or cancelled. */
export function ActiveAmounts() {
  const dispatch = useAppDispatch();
  const facts = useCardFacts();
  const shop = useShopWithCard();
  const amounts = useAppSelector((state) => state.inStoreSlice.purchaseRequests);
  const { isModeKnown } = facts;
  const hasCards = hasCardList(facts);
  // The callback is memoized because a new one on each render would send the request again while
  // the screen is focused.
  useFocusEffect(
    useCallback(() => {
      // Until the mode is known, hasCards can't be relied on to pick the request, so nothing is
      // sent.
      if (isModeKnown)
        dispatch(hasCards ? getOnDemandPurchaseRequestsRequest() : getPurchaseRequestsRequest());
    }, [dispatch, hasCards, isModeKnown]),
  );
  return <PreApprovedAmountView purchaseRequests={amounts} openedFrom="VcScreen" onShopPress={shop} />;
}
