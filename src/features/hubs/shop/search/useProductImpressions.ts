import { useProductPriceComparisionEnabled } from '@/core/flags/featureFlags';
import { PRODUCT_EVENTS } from '@/analytics/catalogue/productEventNames';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import type { MarketPlaceProduct } from '@/features/stores/products/model/productTypes';
import { EventHelpers } from './productEventHelpers';

type Place = Parameters<typeof EventHelpers.Products.getEventFields>[1];

/** Counts which products of a list were in sight. Its answer goes to the list. */
export function useProductImpressions(currentPage: string, place: Place) {
  // The tracker's hook is made anew with each drawing, which the compiler can't follow.
  'use no memo';
  const comparesPrices = useProductPriceComparisionEnabled();
  const { useListTracker } = useEventTracker({ currentPage });
  const { viewabilityConfig, onViewableItemsChanged } = useListTracker<MarketPlaceProduct>({
    event_name: PRODUCT_EVENTS.PRODUCT_IMPRESSION,
    getIdentifier: ({ id }) => ({ id, name: 'product' }),
    visibilityThreshold: 60,
    minimumViewTime: 1000,
    getEventFields: (product) => {
      // A product whose prices are compared belongs to no single store.
      const hasOneStore = !comparesPrices || product.product_stores.length === 1;
      return EventHelpers.Products.getEventFields(product, {
        collectionSlug: product.collections?.[0]?.slug,
        ...place,
        sendStoreId: hasOneStore,
        sendStoreName: hasOneStore,
      });
    },
  });
  return { viewabilityConfig, onViewableItemsChanged };
}
