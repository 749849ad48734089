import { useGetsSingleUseCard } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectMerchantCardsStatus } from '@/features/paying/giftCards/model/giftCardSelectors';
import {
  selectCards,
  selectIsCardKnown,
  selectIsOnBoarding,
  selectLoadingCardData,
  selectPurchaseRequestsStatus,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  selectAreMethodsRefreshing,
  selectPaymentCards,
  selectPaymentMethodsStatus,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import {
  selectLookedUpStoreStatus,
  selectUnderwritingStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useVisit } from '../visitContext';

/**
 * Whether the shopper's cards, or what the store says to them, are still on their way. Until then nobody can say that
 * there are none. What failed to come counts as answered.
 */
export function useIsPayDataAwaited(): boolean {
  const { params, merchantUuid } = useVisit();
  const isSingleUse = useGetsSingleUseCard();
  const sellerUuid = params.giftCardMerchant?.merchant_uuid;
  return useAppSelector((state) => {
    return [
      selectPaymentMethodsStatus(state) === 'initial' ||
        (selectAreMethodsRefreshing(state) && selectPaymentCards(state).length === 0),
      selectPurchaseRequestsStatus(state) === 'initial',
      !isSingleUse && (!selectIsCardKnown(state) || !selectUnderwritingStatus(state)),
      // A card is being made for them.
      selectIsOnBoarding(state) || (selectLoadingCardData(state) && selectCards(state).length === 0),
      !!merchantUuid && ['initial', 'inProgress'].includes(selectLookedUpStoreStatus(state)),
      !!sellerUuid && selectMerchantCardsStatus(state, sellerUuid) === 'inProgress',
    ].some(Boolean);
  });
}
