/*
 * Requests the payment data for the store being visited and leaves the results in the Redux store;
 * only the merchant limit and reloadCards are handed back. Separate effects load payment methods,
 * cards, store data and gift cards, so that a change repeats just the requests that depend on it.
 * Without a standard account these effects request nothing.
 */
import { useEffect, useEffectEvent } from 'react';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { getMerchantAvailableGiftCardsRequest } from '@/features/giftCards/giftCardActions';
import { vorplaCardDetailsRequest } from '@/features/inStore/inStoreActions';
import {
  getCardPreferencesRequest,
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/inStore/inStoreSlice';
import { useMerchantLimit } from '@/features/onDemand/hooks/useMerchantLimit';
import { useReloadSpendingPower } from '@/features/onDemand/amountEntry/useReloadSpendingPower';
import { getPaymentMethodsRequest } from '@/features/paymentMethodManagement/paymentMethodActions';
import { getUnderwriting } from '@/features/storeDirectory/storeDirectoryActions';
import { getStoreDataByMerchantUUIDRequest } from '@/features/storeDirectory/storeDirectorySlice';
import { useCardTokens } from '@/features/virtualCardManagement/hooks/useCardTokens';
import { useOnMount } from '@/features/vorplaPremium/hooks/useOnMount';
import { useVisit } from '../visitContext';
import { useGetsSingleUseCard } from './useGetsSingleUseCard';

/** Loads what paying at this store depends on. Answers what can be spent there, and a way to ask for the cards anew. */
export function usePayData() {
  const dispatch = useAppDispatch();
  const { merchantUuid, params } = useVisit();
  const hasAccount = useIsStandardUser();
  const isSingleUse = useGetsSingleUseCard();
  const { programToken } = useCardTokens();
  const visitedUuid = hasAccount ? merchantUuid : null;
  const sellerUuid = hasAccount ? params.giftCardMerchant?.merchant_uuid : undefined;
  // The limit is asked for only if the visit shows the card button and the shopper has an account.
  // False and null both become undefined here.
  const merchantLimit = useMerchantLimit((params.displayCardButton && visitedUuid) || undefined);
  const reloadSpendingPower = useReloadSpendingPower();

  const loadMethods = () => dispatch(getPaymentMethodsRequest());
  const loadCards = () => {
    // Single-use cards need just their own list. Otherwise four requests go out: purchase
    // requests, underwriting, card details and preferences.
    dispatch(isSingleUse ? getOnDemandPurchaseRequestsRequest() : getPurchaseRequestsRequest());
    if (isSingleUse) return;
    dispatch(getUnderwriting());
    dispatch(vorplaCardDetailsRequest());
    dispatch(getCardPreferencesRequest({ programToken }));
  };
  // Both loaders are made anew on each render. As effect events they can be left out of the
  // dependencies, which would otherwise set off requests on every render, and they still see the
  // current isSingleUse and programToken.
  const onAccount = useEffectEvent(loadMethods);
  const onCards = useEffectEvent(loadCards);

  useOnMount(reloadSpendingPower);
  useEffect(() => {
    if (hasAccount) onAccount();
  }, [hasAccount]);
  // programToken is listed because the card preferences are requested with it; when it changes,
  // the other card requests are repeated too.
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
    // Repeats payment methods and cards, not the limit or the spending power, and doesn't check
    // hasAccount as the effects do.
    reloadCards() {
      loadMethods();
      loadCards();
    },
  };
}
