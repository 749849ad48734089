/*
 * Prepares everything a setup page needs for its "keep my card" answer. On mount it loads the
 * methods and, if needed, the profile, from which the fee comes; the page's state and texts are
 * then derived from the store at each render. `keepCard` saves the method as the scheduled default
 * and then leaves for the card tab.
 */
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnMount } from '@/components/hooks/useOnMount';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isBankAccount } from '../model/accountTypeHelpers';
import {
  getPaymentMethodsRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import { selectPaymentMethodsStatus, selectPendingDefaults } from '../model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '../model/types';
import { backToCardTab } from './SetupChoice';

/** For the answer "my card pays": what that costs, if anything, and making it so. A bank account that pays already stays. */
export function useCardOption(method: PaymentMethodAccount | null | undefined) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  const isGuest = useIsAGuestUser();
  const fee = profile?.preference_fee;
  // Read from the store, so a change of the scheduled default that was begun elsewhere counts too.
  const isBusy = !!useAppSelector(selectPendingDefaults).scheduled;
  const status = useAppSelector(selectPaymentMethodsStatus);
  // Also serves as the retry. The profile is requested only if it's missing and the shopper isn't
  // a guest.
  const load = () => {
    dispatch(getPaymentMethodsRequest());
    if (!profile && !isGuest) dispatch(getProfile());
  };
  useOnMount(load);
  // Leaves out the fee and digits for a bank account, while `keepCard` still works with `method`.
  const card = isBankAccount(method) ? undefined : method;
  return {
    isBusy,
    /** There is nothing to choose between before the methods are known. */
    page: {
      isLoading: !method && status === 'initial',
      hasFailed: !method && status === 'error',
      failedText: i18n.t('paymentMethodsNotLoaded'),
      onRetry: load,
    },
    fee: card && fee && { name: fee.front_end_description, fee: i18n.formatCents(fee.amount_in_cents ?? 0) },
    lastFour: card && { lastFour: card.account_short_id },
    // Does nothing without a method.
    keepCard: () => method && dispatch(setDefaultSchedPaymentAccountRequest(method.token, backToCardTab)),
  };
}
