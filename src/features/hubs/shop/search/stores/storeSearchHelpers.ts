import type { Store } from '@/features/stores/storeDirectory/model/types';

export const ALL_STORES = '1';

export const storeKey = ({ name, website, id }: Store): string => `${name}${website}${id}`;

/** Where in a search something was pressed or seen, as analytics name it. */
export const searchPlace = (term: string, category: string) => ({
  location: `search=${term}-${category}`,
  category,
});

/** Whether this kind of list shows the store because of an ad. */
export function carriesAdOf(store: Store, category: string): boolean {
  if (category === 'amp_featured_searches')
    return !!(store.ad_marketplace_tile_v2?.adv_id || store.ad_marketplace_tile?.id);
  if (category === 'amp_suggested_textAds_searches')
    return !!(
      store.ad_marketplace_paid_suggestion_v2?.adv_id || store.ad_marketplace_paid_suggestion?.adv_id
    );
  return false;
}
