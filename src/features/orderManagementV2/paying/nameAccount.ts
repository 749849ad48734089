import { isBankAccount } from '@/features/paymentMethodManagement/accountTypeHelpers';
import { formattedHiddenShortCardNumber } from '@/features/paymentMethodManagement/paymentMethodHelpers';
import type { PaymentMethodAccount } from '@/features/paymentMethodManagement/types';

/** "Harborline Bank •••• 6789". */
export const nameAccount = (account: PaymentMethodAccount): string =>
  [
    isBankAccount(account) ? account.institution_name : account.display_name,
    formattedHiddenShortCardNumber(account.account_short_id),
  ].join(' ');
