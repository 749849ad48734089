/*
 * Sends three product requests one after another and waits for none of them: their answers reach
 * the screen through the store. `useSignedInSteps.ts` calls this at the start and again for each
 * reload, so it keeps no state of its own.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { PRODUCT_COLLECTION_LIST_CONFIG } from '@/features/stores/storeDirectory/model/storeDirectoryConstants';
import {
  getMarketPlaceProductCollectionsRequest,
  getMarketPlaceProductsByIDRequest,
  getMarketPlaceProductsByIDRequestForMiddleCarousel,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';

/** The product carousels of the shop's home. */
export function fetchProducts(dispatch: Dispatch): void {
  dispatch(
    getMarketPlaceProductsByIDRequest({
      remoteConfigCollectionKey: 'SINGLE_PRODUCT_COLLECTION_ROW_ONE_INFO',
      page: 1,
    }),
  );
  // The payload has the same shape as the one above, so only the action's type tells the middle
  // row from the first.
  dispatch(
    getMarketPlaceProductsByIDRequestForMiddleCarousel({
      remoteConfigCollectionKey: 'SINGLE_PRODUCT_COLLECTION_ROW_TWO_INFO',
      page: 1,
    }),
  );
  dispatch(
    getMarketPlaceProductCollectionsRequest({
      remoteConfigCollectionKey: PRODUCT_COLLECTION_LIST_CONFIG,
      productLimit: 5,
    }),
  );
}
