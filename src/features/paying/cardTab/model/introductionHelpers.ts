/*
 * Narrows a decision to one of three states, and holds both halves of the pay-in-full exception:
 * which declines it covers and whether the shopper has it. Neither half looks at the other, so
 * callers have to combine them.
 */
import type { RootState } from '@/core/store/rootReducer';
import {
  selectIsApprovalAssistOn,
  selectIsPayInOne,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
import { userHasExceedMaxOpenOrdersVCDecline, userHasUnpaidRescheduleVCDecline } from './cardDecisionRules';

type Decision = Underwriting | null | undefined;

export type UnderwritingState = 'checking' | 'add-payment-method' | 'denied';

export function underwritingStateOf(underwriting: Decision, hasNoPaymentCard: boolean): UnderwritingState {
  if (!underwriting) return 'checking';
  const status = underwriting.decisioning_status;
  // Comes before the payment method: a denial that also has `need_funding_payment_method` gives
  // 'denied'.
  if (status?.disqualified_reasons?.is_denied) return 'denied';
  const needsFunding = !status?.is_eligible && status?.disqualified_reasons?.need_funding_payment_method;
  // 'checking' is also what remains, for instance for an eligible shopper with a payment card.
  return hasNoPaymentCard || needsFunding ? 'add-payment-method' : 'checking';
}

/** Declines that only hold for paying in four: a shopper who can pay in full keeps the card. */
export const isOrderLimitDecline = (underwriting: Decision): boolean =>
  userHasUnpaidRescheduleVCDecline(underwriting) || userHasExceedMaxOpenOrdersVCDecline(underwriting);

export const selectCanPayInFull = (state: RootState): boolean =>
  selectIsApprovalAssistOn(state) || selectIsPayInOne(state);
