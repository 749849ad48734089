/*
 * Gives its caller the fee, the last digits of the card and a callback that makes the card the
 * default for later instalments. The methods are requested on mount without an order, so the
 * general defaults are loaded; the fee comes from the profile, not from the card.
 */
import { useEffect } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/menu/profile/profileSelectors';
import type { PaymentMethodAccount } from '../types';
import { getPaymentMethodsRequest, setDefaultSchedPaymentAccountRequest } from '../paymentMethodActions';
import { backToCardTab } from './SetupChoice';

/** For the answer "my card pays": what that costs, if anything, and making it so. */
export function useCardOption(card: PaymentMethodAccount | null | undefined) {
  const dispatch = useAppDispatch();
  const fee = useAppSelector((state) => selectProfile(state)?.preference_fee);
  useEffect(() => {
    dispatch(getPaymentMethodsRequest());
  }, [dispatch]);
  return {
    fee: fee && { name: fee.front_end_description, fee: i18n.formatCents(fee.amount_in_cents ?? 0) },
    lastFour: card && { lastFour: card.account_short_id },
    // Does nothing without a card. `backToCardTab` is passed as `onSuccess`, so a failed change
    // doesn't call it.
    keepCard: () => card && dispatch(setDefaultSchedPaymentAccountRequest(card.token, backToCardTab)),
  };
}
