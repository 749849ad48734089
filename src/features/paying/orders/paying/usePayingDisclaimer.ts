/*
 * Gathers what the disclaimer depends on from the store and the caller, then hands it to one of
 * two text builders: the cash one when cash is chosen, otherwise the one for the account.
 */
import { selectHasCardFee } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { cashDisclaimer } from '../cashPay/cashDisclaimer';
import type { CashChoice } from '../cashPay/useCashChoice';
import type { CashPay } from '../cashPay/useCashPay';
import type { PaymentDetail } from '../model/types';
import { payingDisclaimer } from './payingDisclaimer';

type Payment = {
  payments: PaymentDetail[];
  account?: PaymentMethodAccount;
  hasIntent: boolean;
  cash: CashPay;
  cashChoice: CashChoice;
};

/** The line under the method that pays. */
export function usePayingDisclaimer({ payments, account, hasIntent, cash, cashChoice }: Payment) {
  // Both selectors run before the early return for cash, since hooks must be called in the same
  // order on every render.
  const isCardFeeOn = useAppSelector(selectHasCardFee);
  const lateSaverFee = useAppSelector((state) => selectProfile(state)?.late_saver_fee);
  if (cashChoice.isChosen) return cashDisclaimer(cash.data);
  // One failed instalment is enough to mark the whole set.
  const isPaymentFailed = payments.some((payment) => payment.is_failed);
  return payingDisclaimer(account, { hasIntent, isPaymentFailed, isCardFeeOn, lateSaverFee });
}
