import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { MerchantSpendingPower } from './types';

export type NamedStore = Pick<Store, 'name' | 'ad_marketplace_tile' | 'ad_marketplace_tile_v2'>;

/** A store that was reached through an ad keeps the name that the ad gave it. */
export const storeDisplayName = (store: NamedStore): string =>
  store.ad_marketplace_tile_v2?.term || store.ad_marketplace_tile?.name || store.name;

/** An empty decline code is an approval; a missing one counts as declined. */
export const canSpendAtMerchant = (power: MerchantSpendingPower): boolean =>
  power.decline_code === '' && power.available_merchant_spending_power > 0;
