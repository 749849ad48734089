import { Events } from '@/analytics/catalogue/events';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import type { Store } from './types';

/** Counts which stores of a row were in sight, and for how long. `row` is what its events say of the row. */
export function useRowImpressions(
  currentPage: string,
  location: string | undefined,
  row: Record<string, string>,
) {
  // The tracker's hook is made anew with each drawing, which the compiler can't follow.
  'use no memo';
  const { useListTracker } = useEventTracker({ currentPage, enabled: !!location });
  return useListTracker<Store>({
    event_name: Events.STORE_IMPRESSION,
    getIdentifier: ({ id }) => ({ id, name: 'store' }),
    visibilityThreshold: 60,
    minimumViewTime: 1000,
    getEventFields: ({ name, merchant_uuid }) => ({
      location,
      store_name: name,
      merchant_uuid,
      ...row,
    }),
    getEventData: ({ has_offers, offers }) => ({ offer_available: has_offers || !!offers?.length }),
  });
}

/** A row of the shop. */
export const useStoreImpressions = (location: string | undefined, title: string) =>
  useRowImpressions('StoreDirectory', location, { carousel_title: title });
