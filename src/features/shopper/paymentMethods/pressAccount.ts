/*
 * Sends a pressed account to one of three optional handlers, chosen by its microdeposit state.
 */
import { isBankAccount } from './model/accountTypeHelpers';
import { MicrodepositState } from './model/paymentMethodEnums';
import type { PaymentMethodAccount } from './model/types';

export type AccountPresses = {
  onAccountPress?: (account: PaymentMethodAccount) => void;
  onOpenBankVerificationModal?: (account: PaymentMethodAccount) => void;
  onPendingAccountPress?: (account: PaymentMethodAccount) => void;
};

/** A bank account that isn't verified yet leads to its deposits. */
export function pressAccount(account: PaymentMethodAccount, presses: AccountPresses): void {
  const state = isBankAccount(account) ? account.microdeposit_state : undefined;
  // Without a verification handler the account falls through to the ordinary press.
  if (state === MicrodepositState.UserAllowedToVerify && presses.onOpenBankVerificationModal) {
    presses.onOpenBankVerificationModal(account);
  } else if (state === MicrodepositState.PendingUserNotAllowedToDoAnything) {
    // Without a handler for it, pressing a pending account does nothing; it doesn't fall back to
    // the ordinary press.
    presses.onPendingAccountPress?.(account);
  } else {
    presses.onAccountPress?.(account);
  }
}
