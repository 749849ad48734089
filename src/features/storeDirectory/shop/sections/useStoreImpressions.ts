import { Events } from '@/analytics/catalogue/events';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import type { Store } from '../../types';

/** Counts which stores of a row of the shop were in sight, and for how long. */
export function useStoreImpressions(location: string | undefined, title: string) {
  // The tracker's hook is made anew with each drawing, which the compiler can't follow.
  'use no memo';
  const { useListTracker } = useEventTracker({ currentPage: 'StoreDirectory', enabled: !!location });
  return useListTracker<Store>({
    event_name: Events.STORE_IMPRESSION,
    getIdentifier: ({ id }) => ({ id, name: 'store' }),
    visibilityThreshold: 60,
    minimumViewTime: 1000,
    getEventFields: ({ name, merchant_uuid }) => ({
      location,
      store_name: name,
      merchant_uuid,
      carousel_title: title,
    }),
    getEventData: ({ has_offers, offers }) => ({ offer_available: has_offers || !!offers?.length }),
  });
}
