import { useAppSelector } from '@/core/store/hooks';
import {
  selectHasPurchaseRequests,
  selectIsPayInOne,
  selectPurchaseRequestsStatus,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useDisclosureConsentMode } from '@/features/paying/cardTab/model/useDisclosureConsentMode';

/**
 * Where the shopper must agree to each amount, a store declines the lasting card until one is approved, unless the card
 * pays each purchase in full.
 */
export function useCanLastingCardPay(): boolean {
  const needsAmount = useDisclosureConsentMode();
  return useAppSelector(
    (state) =>
      !needsAmount ||
      selectHasPurchaseRequests(state) ||
      selectIsPayInOne(state) ||
      // Amounts that aren't loaded may well be there.
      selectPurchaseRequestsStatus(state) !== 'success',
  );
}
