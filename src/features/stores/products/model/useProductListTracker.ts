/*
 * Sets up the shared list tracker for products: what identifies one, its position, and the fields
 * sent with its events. Cohorts and two feature flags are read here because the flow type depends
 * on them. The tracker's viewability values are passed on as they come, while `getItemProps` is
 * undefined unless presses are to be tracked, so a list has to allow for that.
 */
import { useIsOpenStoreAppEnabled, useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { PRODUCT_EVENTS } from '@/analytics/catalogue/productEventNames';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import { getExternalAppFlowType } from '@/features/stores/storeDirectory/model/appToAppRules';
import type { MarketPlaceProduct, WishlistGroup } from './productTypes';

type Options = {
  currentPage: string;
  location: string;
  tracksPresses?: boolean;
  /** The list whose own screen this is. */
  wishlist?: WishlistGroup;
};

/** Counts which products of a list were seen and, if wanted, pressed. Its answer goes to the list. */
export function useProductListTracker({ currentPage, location, tracksPresses, wishlist }: Options) {
  // The tracker's hook is made anew with each drawing, which the compiler can't follow.
  'use no memo';
  const cohorts = useAppSelector(selectCohorts);
  const isOnDemand = useOnDemandFeature();
  const opensStoreApps = useIsOpenStoreAppEnabled();
  const { useListTracker } = useEventTracker({ currentPage });

  const { getItemProps, ...viewability } = useListTracker<MarketPlaceProduct>({
    event_name: PRODUCT_EVENTS.PRODUCT_IMPRESSION,
    clickEventName: PRODUCT_EVENTS.PRODUCT_PRESSED,
    visibilityThreshold: 60,
    minimumViewTime: 1000,
    getIdentifier: (product) => ({ id: product.id, name: 'product' }),
    // Positions count from 1: the product at index 0 is reported as 1.
    getItemPosition: (_, index) => ({ index: index + 1 }),
    getEventFields(product) {
      const stores = product.product_stores;
      // The store fields are filled only if there is exactly one store. With none or several, id
      // and name are null and the flow type is worked out from an empty name.
      const only = stores.length === 1 ? stores[0] : undefined;
      return {
        location,
        category: product.collections[0]?.slug ?? '',
        storeID: only?.id ?? null,
        storeName: only?.doing_business_as ?? null,
        item: product.title.slice(0, 100),
        flow: getExternalAppFlowType(only?.doing_business_as ?? '', cohorts, isOnDemand, opensStoreApps),
        ...(wishlist && { wishlistName: wishlist.name, wishlistId: wishlist.id }),
      };
    },
    getEventData: (product) => {
      const cashback = product.product_stores.some((store) => !!store.cashback_program);
      // For a wishlist the cashback flag goes by another key, and whether there are offers isn't
      // sent.
      if (wishlist) return { cashback_available: cashback };
      return { cashback, offer_available: product.product_stores.some((store) => store.coupons.length > 0) };
    },
  });
  return { ...viewability, getItemProps: tracksPresses ? getItemProps : undefined };
}
