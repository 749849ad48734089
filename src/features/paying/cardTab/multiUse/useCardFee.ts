/*
 * Works out the fee from the default payment method, or from the profile if there is no such
 * method.
 */
import { selectHasCardFee } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isBankAccount } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { selectDefaultMethod } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';

/** What paying the scheduled payments by card costs. `isOwed`: it is this shopper's case. */
export function useCardFee() {
  const isOn = useAppSelector(selectHasCardFee);
  const profileFee = useAppSelector((state) => selectProfile(state)?.preference_fee);
  const method = useAppSelector(selectDefaultMethod);
  // A method without a fee doesn't fall back to the profile's: its fee stays undefined, counts as
  // 0 and isn't charged.
  const fee = method ? method.preference_fee : profileFee;
  const isCharged = isOn && (fee?.amount_in_cents ?? 0) > 0;
  return { isOn, fee, isCharged, isOwed: isCharged && !!method && !isBankAccount(method), method };
}
