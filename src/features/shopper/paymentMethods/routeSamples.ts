/*
 * Supplies sample params for four of the routes, taking accounts from the payment methods answer
 * where a page shows them.
 */
import type { ReadBackEnd, RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';
import type { PaymentMethodsResponse } from './model/types';

const methods = (read: ReadBackEnd) =>
  read<PaymentMethodsResponse>('/v3/users/payment-methods?dashboard_settings=true');

export const samples: RouteSamples<typeof routes> = {
  // If the answer has no cards the account is undefined, and the page then draws nothing.
  SavedAccountPage: async (read) => ({ account: (await methods(read)).cards[0] }),
  SelectBank: async (read) => ({
    accountList: (await methods(read)).bank_accounts,
    onSelect: () => undefined,
  }),
  MakePrimaryBank: async () => ({
    publicToken: 'expired',
    accountIDs: [],
    requirePad: false,
    institution: 'Harborview Bank',
  }),
  BankAccountVerify: async (read) => ({ account: (await methods(read)).bank_accounts[0] }),
};
