import type { Store } from '@/features/stores/storeDirectory/model/types';

/** The first store of a merchant among those that are loaded. */
export const findMarketplaceStore = (merchantUuid: string, stores: Record<string, Store>): Store | null =>
  Object.values(stores).find((store) => store.merchant_uuid === merchantUuid) ?? null;
