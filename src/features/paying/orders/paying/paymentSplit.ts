import { canBeChosen } from '@/features/shopper/paymentMethods/model/chooserRules';
import { isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import type {
  PayNowAmountData,
  PayNowIntent,
  PaymentMethodAccount,
  VorplaBalanceAccount,
} from '@/features/shopper/paymentMethods/model/types';
import { calculateTotalPaidAmountForPayNow } from '../model/paying/paymentSelectionCalculators';

export type PayingMethod = {
  account?: PaymentMethodAccount;
  /** The stored balance pays as much as it can; the account pays the rest. */
  isBalanceApplied: boolean;
};

export type PaymentSplit = {
  /** What is sent to be charged. Missing while the chosen methods can't pay everything. */
  body?: PayNowAmountData;
  isCoveredByBalance: boolean;
  /** Of the account: with the fee for paying by card. */
  accountCents: number;
  balanceCents: number;
  totalCents: number;
};

/** Who pays how much. Everything follows from the choice of now, so that nothing of an earlier one is left over. */
export function splitPayment(
  intent: PayNowIntent,
  { account, isBalanceApplied }: PayingMethod,
  balance: VorplaBalanceAccount | null,
): PaymentSplit {
  const due = calculateTotalPaidAmountForPayNow(intent.summary ?? null) ?? 0;
  const available = Math.max(balance?.available_balance_in_cents ?? 0, 0);
  const balanceCents = isBalanceApplied ? Math.min(available, due) : 0;
  const rest = due - balanceCents;
  const isCoveredByBalance = balanceCents > 0 && rest === 0;
  const payer = !isCoveredByBalance && account && canBeChosen(account) ? account : undefined;
  const cardFee = isDebitOrCreditCard(payer) ? (intent.summary?.preference_fee_amount_in_cents ?? 0) : 0;
  const shares = [
    { payment_method_token: payer?.token, amount_in_cents: rest },
    { payment_method_token: balance?.token, amount_in_cents: balanceCents },
  ].filter((share) => share.amount_in_cents > 0);
  const isComplete = shares.length > 0 && shares.every((share) => share.payment_method_token);
  return {
    body: isComplete ? { payment_methods: shares as PayNowAmountData['payment_methods'] } : undefined,
    isCoveredByBalance,
    accountCents: rest + cardFee,
    balanceCents,
    totalCents: due + cardFee,
  };
}
