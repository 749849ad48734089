/*
 * Sets up the impression and press tracking for the store list and the two carousels of one
 * comparison. All three use the same counting rules and add a flow worked out from the store's
 * name, the shopper's cohorts and the feature flags. The results are handed out by list, ready to
 * be spread into it.
 */
import { useIsOpenStoreAppEnabled, useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { PRODUCT_EVENTS } from '@/analytics/catalogue/productEventNames';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import type { MarketPlaceProduct, ProductStore } from '@/features/stores/products/model/productTypes';
import { getExternalAppFlowType } from '@/features/stores/storeDirectory/model/appToAppRules';
import { carouselFields, storeRowFields } from './priceEventHelpers';

const counting = {
  clickEventName: PRODUCT_EVENTS.PRODUCT_PRESSED,
  visibilityThreshold: 60,
  minimumViewTime: 1000,
  // Positions in events start at 1: the item at index 0 is reported as 1.
  getItemPosition: (_: unknown, index: number) => ({ index: index + 1 }),
};

/** What was seen and pressed in the three lists of a comparison. */
export function usePriceTrackers(product: MarketPlaceProduct) {
  // The tracker's hook is made anew with each drawing, which the compiler can't follow.
  'use no memo';
  const cohorts = useAppSelector(selectCohorts);
  const isOnDemand = useOnDemandFeature();
  const opensStoreApps = useIsOpenStoreAppEnabled();
  const { useListTracker } = useEventTracker({ currentPage: 'ProductMultiStores' });

  // Adds the flow without losing the type of the other fields. A carousel product with several
  // stores has a null storeName, so its flow is worked out from an empty name.
  const withFlow = <Fields extends { storeName: string | null }>(fields: Fields) => ({
    ...fields,
    flow: getExternalAppFlowType(fields.storeName ?? '', cohorts, isOnDemand, opensStoreApps),
  });
  // The name ends up in the event's location: 'brand' gives price_comparison_brand_carousel.
  const carousel = (name: 'brand' | 'similars') => ({
    ...counting,
    event_name: PRODUCT_EVENTS.PRODUCT_IMPRESSION,
    getIdentifier: ({ id }: MarketPlaceProduct) => ({ id, name: 'product' }),
    getEventFields: (item: MarketPlaceProduct) => withFlow(carouselFields(item, name)),
  });

  return {
    stores: useListTracker<ProductStore>({
      ...counting,
      event_name: PRODUCT_EVENTS.PRODUCT_STORE_IMPRESSION,
      getIdentifier: ({ id }) => ({ id, name: 'store' }),
      // The item here is a store, so the product comes from the hook's argument.
      getEventFields: (store) => withFlow(storeRowFields(product, store)),
    }),
    similar: useListTracker(carousel('similars')),
    brand: useListTracker(carousel('brand')),
  };
}
