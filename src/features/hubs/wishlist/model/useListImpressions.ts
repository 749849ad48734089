/*
 * Sends an impression event for the wishlists a screen passes in, whether or not they are scrolled
 * into view. A set of ids in a ref outlives the drawings, so a list that is loaded again or
 * renamed isn't reported twice while the screen keeps its focus.
 */
import { useEffect, useRef } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { WISHLIST_EVENTS } from '@/analytics/catalogue/constants';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';

/** Reports each list once a visit. */
export function useListImpressions(lists: WishlistGroup[], fields: { location: string; category?: string }) {
  // The tracker's hook is made anew with each drawing, which the compiler can't follow.
  'use no memo';
  const { currentPage } = useCurrentTabAndPage();
  const { useCustomEventTracker } = useEventTracker({ currentPage });
  const { trackEvent } = useCustomEventTracker({
    event_name: WISHLIST_EVENTS.WISHLIST_IMPRESSION,
    getEventFields: () => fields,
  });
  const isFocused = useIsFocused();
  const reported = useRef(new Set<WishlistGroup['id']>());
  useEffect(() => {
    // Losing focus empties the set, so coming back reports every list again. `clear` returns
    // undefined, so the effect leaves no cleanup behind.
    if (!isFocused) return reported.current.clear();
    for (const { id, name, product_count } of lists) {
      if (reported.current.has(id)) continue;
      // Noted before sending: `trackEvent` may change and run the effect again.
      reported.current.add(id);
      const data = { wishlistName: name, wishlistProductCount: product_count };
      trackEvent(WISHLIST_EVENTS.WISHLIST_IMPRESSION, id, 'wishlist', {}, data);
    }
  }, [isFocused, lists, trackEvent]);
}
