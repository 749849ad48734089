import { useAppSelector } from '@/core/store/hooks';
import { useVisit } from '../visitContext';
import { useGetsSingleUseCard } from './useGetsSingleUseCard';

/**
 * Whether the shopper's cards, or what the store says to them, are still on their way. Until then nobody can say that
 * there are none. What failed to come counts as answered.
 */
export function useIsPayDataAwaited(): boolean {
  const { params, merchantUuid } = useVisit();
  const isSingleUse = useGetsSingleUseCard();
  const sellerUuid = params.giftCardMerchant?.merchant_uuid;
  return useAppSelector(
    ({ giftCard, inStore, inStoreSlice, paymentMethodManagement, storeDirectory, storeDirectorySlice }) => {
      const { paymentMethodsStatus, areMethodsRefreshing, cards } = paymentMethodManagement;
      return [
        paymentMethodsStatus === 'initial' || (areMethodsRefreshing && cards.length === 0),
        inStoreSlice.purchaseRequestsStatus === 'initial',
        !isSingleUse &&
          (inStore.loadedCardDataOnce !== 'done' || !storeDirectory.fetchUnderwritingOnceStatus),
        // A card is being made for them.
        inStore.isOnBoarding || (inStore.loadingCardData && inStore.cards.length === 0),
        !!merchantUuid && ['initial', 'inProgress'].includes(storeDirectorySlice.fetchingMerchantData),
        !!sellerUuid && (giftCard.merchantUUID !== sellerUuid || giftCard.merchantGiftCardsLoading),
      ].some(Boolean);
    },
  );
}
