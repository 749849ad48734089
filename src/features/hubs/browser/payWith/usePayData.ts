/*
 * Requests the data for paying at the visited store, and requests it again when the account, the
 * kind of card or the program token changes. The effects start the loads and the answers land in
 * the store's state, not here; just the merchant limit is returned. Without an account both uuids
 * are empty, which keeps the store and gift card requests from going out.
 */
import { useEffect, useEffectEvent } from 'react';
import { useGetsSingleUseCard, useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { useOnMount } from '@/components/hooks/useOnMount';
import { getMerchantAvailableGiftCardsRequest } from '@/features/paying/giftCards/model/giftCardActions';
import { vorplaCardDetailsRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import {
  getCardPreferencesRequest,
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { useMerchantLimit } from '@/features/paying/amounts/model/useMerchantLimit';
import { useReloadSpendingPower } from '@/features/paying/amounts/model/useReloadSpendingPower';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getStoreDataByMerchantUUIDRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useCardTokens } from '@/features/paying/cardTab/model/useCardTokens';
import { useVisit } from '../visitContext';

/** Loads what paying at this store depends on. Answers what can be spent there, and a way to ask for the cards anew. */
export function usePayData() {
  const dispatch = useAppDispatch();
  const { merchantUuid, params } = useVisit();
  const hasAccount = useIsStandardUser();
  const isSingleUse = useGetsSingleUseCard();
  const { programToken } = useCardTokens();
  const visitedUuid = hasAccount ? merchantUuid : null;
  const sellerUuid = hasAccount ? params.giftCardMerchant?.merchant_uuid : undefined;
  // The trailing "or undefined" also turns a null uuid or a false flag into undefined, so the
  // limit is asked for with a uuid or with nothing.
  const merchantLimit = useMerchantLimit((params.displayCardButton && visitedUuid) || undefined);
  const reloadSpendingPower = useReloadSpendingPower();

  const loadMethods = () => dispatch(getPaymentMethodsRequest());
  const loadCards = () => {
    dispatch(isSingleUse ? getOnDemandPurchaseRequestsRequest() : getPurchaseRequestsRequest());
    // Who has shown who they are, or paid what was overdue, is no longer refused.
    dispatch(getUnderwriting());
    // What follows is for shoppers who don't get single-use cards.
    if (isSingleUse) return;
    dispatch(vorplaCardDetailsRequest());
    dispatch(getCardPreferencesRequest({ programToken }));
  };
  // The loaders are new functions at each render. As effect events they see the latest values
  // without being dependencies, so a mere render starts no load.
  const onAccount = useEffectEvent(loadMethods);
  const onCards = useEffectEvent(loadCards);

  useOnMount(reloadSpendingPower);
  useEffect(() => {
    if (hasAccount) onAccount();
  }, [hasAccount]);
  // A program token that arrives after the first render runs this again, and the preferences are
  // then requested with it.
  useEffect(() => {
    if (hasAccount) onCards();
  }, [hasAccount, isSingleUse, programToken]);
  useEffect(() => {
    if (!visitedUuid) return;
    dispatch(getStoreDataByMerchantUUIDRequest({ merchant_uuid: visitedUuid, checkUserEligibility: true }));
  }, [dispatch, visitedUuid]);
  useEffect(() => {
    if (sellerUuid) dispatch(getMerchantAvailableGiftCardsRequest(sellerUuid));
  }, [dispatch, sellerUuid]);

  return {
    merchantLimit,
    // For the caller to use after something has changed. It runs both loads without looking at
    // hasAccount, and leaves spending power, store data and gift cards as they are.
    reloadCards() {
      loadMethods();
      loadCards();
    },
  };
}
