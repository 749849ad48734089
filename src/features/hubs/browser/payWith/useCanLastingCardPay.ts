import { useAppSelector } from '@/core/store/hooks';
import {
  selectHasPurchaseRequests,
  selectIsPayInOne,
  selectPurchaseRequestsStatus,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useDisclosureConsentMode } from '@/features/paying/cardTab/model/useDisclosureConsentMode';

/** A store declines the lasting card as long as no amount is approved for it, unless it pays each purchase in full. */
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
