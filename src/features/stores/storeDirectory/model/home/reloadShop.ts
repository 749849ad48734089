import { put } from 'typed-redux-saga';
import { clearAllStoreData, loadInitialDataRequest } from '../storeDirectoryActions';
import { clearAllProductData, forceRefetchProductCarouselData } from '../storeDirectorySlice';

type Circumstances = {
  /** Runs while the shop is empty: what the back end has to decide before it knows which stores to show. */
  decide?: () => Generator;
  isAddingMethod?: boolean;
};

/** Another account, plan or limit gets other stores, offers and products. What is emptied here is all asked for again. */
export function* reloadShop({ decide, isAddingMethod }: Circumstances = {}) {
  yield* put(clearAllStoreData());
  yield* put(clearAllProductData());
  if (decide) yield* decide();
  yield* put(loadInitialDataRequest(undefined, undefined, isAddingMethod));
  yield* put(forceRefetchProductCarouselData());
}
