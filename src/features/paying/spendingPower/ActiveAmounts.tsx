/*
 * Loads the approved amounts and lists them, with a retry note above when loading has failed. The
 * card facts choose which request to send, the answer arrives through the store, and the same load
 * function serves both the first fetch and the retry.
 */
import { useCallback } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { useLoadInFront } from '@/components/hooks/useLoadInFront';
import { RetryNote } from '@/components/messages/RetryNote';
import {
  selectHavePurchaseRequestsFailed,
  selectPurchaseRequests,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { useShopWithCard } from '@/features/paying/cardTab/model/useShopWithCard';
import { PreApprovedAmountView } from '@/features/paying/cardTab/multiUse/PreApprovedAmountView';
import { hasCardList } from '@/features/paying/cardTab/model/cardTabHelpers';
import { useCardFacts } from '@/features/paying/cardTab/model/useCardFacts';

/** Approved amounts hold spending power until they are used or cancelled. */
export function ActiveAmounts() {
  const dispatch = useAppDispatch();
  const facts = useCardFacts();
  const shop = useShopWithCard();
  const amounts = useAppSelector(selectPurchaseRequests);
  const hasFailed = useAppSelector(selectHavePurchaseRequestsFailed);
  const advice = useFailureAdvice();
  const { isModeKnown } = facts;
  const hasCards = hasCardList(facts);
  // Memoised so that its identity changes only with the mode or the kind of cards, not on every
  // render.
  const load = useCallback(() => {
    // Sends nothing until the mode is known, since hasCards couldn't yet be relied on to pick the
    // right request.
    if (isModeKnown) dispatch(hasCards ? getOnDemandPurchaseRequestsRequest() : getPurchaseRequestsRequest());
  }, [dispatch, hasCards, isModeKnown]);
  useLoadInFront(load);
  // The note doesn't replace the list: amounts already in the store stay visible after a failure.
  return (
    <>
      {hasFailed && <RetryNote text={`${i18n.t('cardScreen.amountsNotLoaded')} ${advice}`} onRetry={load} />}
      <PreApprovedAmountView purchaseRequests={amounts} openedFrom="VcScreen" onShopPress={shop} />
    </>
  );
}
