/*
 * Fetches the sample params for three of the routes, taking the store from a directory search
 * through the reader that each function is handed.
 */
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { ReadBackEnd, RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

const readStore = async (read: ReadBackEnd) =>
  (await read<{ results: Store[] }>('/store-directory/v4/stores?search-term=amazon')).results[0];

export const samples: RouteSamples<typeof routes> = {
  AppToApp: async (read) => ({ store: await readStore(read) }),
  PreAuthVirtualCardSpendingScreen: async (read) => ({
    store: await readStore(read),
    // The params type requires this callback, so the sample fills it with one that does nothing.
    onCardSuccessfullyCreated: () => {},
  }),
  OrderTotalSingleUseCard: async (read) => ({
    merchantUUID: (await readStore(read)).merchant_uuid,
    usageType: 'in_store',
  }),
};
