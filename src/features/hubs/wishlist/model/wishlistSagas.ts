import { call, delay, put, select } from 'typed-redux-saga';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { inBackground, takeChanges, takeEveryRequest, watchRequest } from '@/core/store/watchRequest';
import { isUnanswered, reportUnexpected } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import * as api from '@/features/stores/products/model/productsApi';
import {
  selectIsProductChanging,
  selectSavedItemWish,
} from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import * as slice from '@/features/stores/storeDirectory/model/storeDirectorySlice';

type Change = ReturnType<typeof slice.updateSavedItemsRequest>;

/** In its turn it sends what the heart shows by then, so that the last of quick presses holds. */
function* updateSavedItemsRequestSaga({ payload: { product_id, delayStateUpdateByMS } }: Change) {
  const wish = yield* select(selectSavedItemWish, product_id);
  if (wish === undefined) return;
  const params = { product_id, is_delete: !wish };
  let response: unknown;
  try {
    response = yield* call(api.updateSavedItems, params);
  } catch (error) {
    reportUnexpected(error);
    yield* put(slice.updateSavedItemsFailure(params));
    const text = `${i18n.t(wish ? 'wishlist.saveFailed' : 'wishlist.removeFailed')} ${adviceFor(causeOf(error))}`;
    yield* put(setGlobalSnackBar({ text, duration: 4000 }));
    // It may have arrived all the same.
    if (isUnanswered(error)) yield* put(slice.getSavedItemIdsRequest());
    return;
  }
  yield* put(slice.updateSavedItemsSuccess({ response, params }));
  yield* inBackground(function* () {
    if (delayStateUpdateByMS) yield* delay(delayStateUpdateByMS);
    // If the heart was pressed again meanwhile, the saved products are reloaded only after that later change.
    // Else the card would vanish in between.
    if (!(yield* select(selectIsProductChanging, product_id))) yield* put(slice.getSavedItemsRequest());
    yield* put(slice.getSavedItemIdsRequest());
    // What is no longer saved has left the lists, too.
    if (params.is_delete) yield* put(slice.getWishlistsRequest());
  });
}

/** A newer load drops the one that runs: its answer may be from before a change. */
export const wishlistSagas = [
  watchRequest(
    slice.getSavedItemsRequest,
    api.getPaginatedSavedItems,
    slice.getSavedItemsSuccess,
    slice.getSavedItemsFailure,
  ),
  takeEveryRequest(slice.getSavedItemsSuccess, function* () {
    yield* put(slice.getSavedItemIdsRequest());
  }),
  watchRequest(
    slice.getSavedItemIdsRequest,
    api.getSavedItemIds,
    slice.getSavedItemIdsSuccess,
    slice.getSavedItemIdsFailure,
  ),
  takeChanges(
    slice.updateSavedItemsRequest,
    ({ payload }: Change) => `${payload.product_id} ${payload.is_delete}`,
    updateSavedItemsRequestSaga,
  ),
  watchRequest(
    slice.getWishlistsRequest,
    api.getPaginatedWishlists,
    slice.getWishlistsSuccess,
    slice.getWishlistsFailure,
  ),
];
