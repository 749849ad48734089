/*
 * Reads the whole decision from the store in one selector, and every condition has to hold for a
 * yes. Missing underwriting or an empty list of payment cards already gives false.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { selectMissedPayments } from '@/features/paying/orders/model/orderSelectors';
import { selectPaymentCards } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { isUnderwritingBoarded } from '@/features/paying/cardTab/model/cardDecisionRules';

/** Help about the card is for those who can use it now. */
export const useShouldShowVcInfo = (): boolean =>
  useAppSelector((state) => {
    const underwriting = selectUnderwriting(state);
    // Here missing data counts in the shopper's favour: without missed payments the chain ends in
    // 0, and without a profile there are no collections.
    const missed = selectMissedPayments(state);
    return (
      isUnderwritingBoarded(underwriting) &&
      !!underwriting?.decisioning_status?.is_eligible &&
      selectPaymentCards(state).length > 0 &&
      // An empty list outweighs the count.
      (missed?.payment_details?.length ?? missed?.total_record ?? 0) === 0 &&
      !selectProfile(state)?.has_collections
    );
  });
