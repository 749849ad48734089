/*
 * Combines the remote switch, the fee in the shopper's profile and the default payment method into
 * flags for the card fee.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/menu/profile/profileSelectors';
import { isBankAccount } from '@/features/paymentMethodManagement/accountTypeHelpers';
import { selectDefaultMethod } from '@/features/paymentMethodManagement/paymentMethodSelectors';

/** What paying the scheduled payments by card costs. `isOwed`: it is this shopper's case. */
export function useCardFee() {
  const isOn = useAppSelector((state) => !!state.storeDirectory.remoteConfig?.mobile_691_card_fee);
  const fee = useAppSelector((state) => selectProfile(state)?.preference_fee);
  const method = useAppSelector(selectDefaultMethod);
  // A missing profile, a missing fee and a fee of 0 cents all count as not charged.
  const isCharged = isOn && (fee?.amount_in_cents ?? 0) > 0;
  // Without a default method nothing is owed yet, even where the fee applies.
  return { isOn, fee, isCharged, isOwed: isCharged && !!method && !isBankAccount(method), method };
}
