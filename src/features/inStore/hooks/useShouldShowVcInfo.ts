/*
 * Boils several parts of the store down to one boolean, so a component using it is drawn again by
 * this hook only when the verdict flips, not at every change of orders or cards.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/menu/profile/profileSelectors';
import { selectMissedPayments } from '@/features/orderManagementV2/orderSelectors';
import { selectPaymentCards } from '@/features/paymentMethodManagement/paymentMethodSelectors';
import { selectUnderwriting } from '@/features/storeDirectory/storeDirectorySelectors';
import { isUnderwritingBoarded } from '@/features/virtualCardManagement/cardDecisionRules';

/** Help about the card is for those who can use it now. */
export const useShouldShowVcInfo = (): boolean =>
  useAppSelector((state) => {
    const underwriting = selectUnderwriting(state);
    const missed = selectMissedPayments(state);
    // Missing payment data counts as none missed. With an empty list and a total of 2 the result
    // is 0 and the help is shown; without a list the 2 hides it.
    return (
      isUnderwritingBoarded(underwriting) &&
      !!underwriting?.decisioning_status?.is_eligible &&
      selectPaymentCards(state).length > 0 &&
      // An empty list outweighs the count.
      (missed?.payment_details?.length ?? missed?.total_record ?? 0) === 0 &&
      !selectProfile(state)?.has_collections
    );
  });
