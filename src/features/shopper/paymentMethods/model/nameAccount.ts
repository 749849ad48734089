import { isBankAccount } from './accountTypeHelpers';
import { formattedHiddenShortCardNumber } from './paymentMethodHelpers';
import type { PaymentMethodAccount } from './types';

/** "Harborline Bank •••• 6789". */
export const nameAccount = (account: PaymentMethodAccount): string =>
  [
    isBankAccount(account) ? account.institution_name : account.display_name,
    formattedHiddenShortCardNumber(account.account_short_id),
  ].join(' ');
