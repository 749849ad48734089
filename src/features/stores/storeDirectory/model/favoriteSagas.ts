import { call, put } from 'typed-redux-saga';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { takeEveryRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import * as actions from './storeDirectoryActions';
import { setFavoriteStore } from './storeDirectoryApi';
import { setAMPFavoriteStore } from './storeDirectorySlice';

/** The newest wish for each store whose heart is being saved. */
const wishes = new Map<number, boolean>();

/**
 * One call at a time for each store, so that the last press wins. Presses that come meanwhile are folded into the next call.
 * It runs here and not in the tile, which may have scrolled away by then.
 */
function* saveFavorite(request: ReturnType<typeof actions.setFavoriteStoreRequest>) {
  const id = Number(request.store_id);
  const isBeingSaved = wishes.has(id);
  wishes.set(id, request.is_favorite);
  if (isBeingSaved) return;

  let saved: boolean = !request.is_favorite;
  try {
    while (wishes.get(id) !== saved) {
      yield* call(setFavoriteStore, id, !saved);
      saved = !saved;
    }
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.setFavoriteStoreFailure(error));
    const text = `${i18n.t('stores.favoriteFailed')} ${adviceFor(causeOf(error))}`;
    yield* put(setGlobalSnackBar({ text, duration: 4000 }));
  } finally {
    wishes.delete(id);
  }
  // After a success too: a list that was loaded meanwhile brought the old heart.
  yield* put(actions.setFavoriteLocally(id, saved));
  yield* put(setAMPFavoriteStore({ id, is_favorite: saved }));
}

export const favoriteSagas = [takeEveryRequest(actions.SET_FAVORITE_STORE_REQUEST, saveFavorite)];
