/*
 * Carries the requests about notices to the server and puts the results back into the store.
 * Loading is left to `watchRequest`, while marking as read and deleting have sagas of their own
 * that take the notice's id as payload. Only a deletion tells the shopper of its failure here,
 * with a snack bar.
 */
import { call, put } from 'typed-redux-saga';
import { causeOf } from '@/core/http/failureCause';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { takeEveryRequest, watchRequest } from '@/core/store/watchRequest';
import { reportUnexpected, statusOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import * as api from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import * as slice from '@/features/stores/storeDirectory/model/storeDirectorySlice';

/**
 * The success comes after the server's answer, so a failed call leaves the saga before the store
 * hears of a click.
 */
function* clickNotificationSaga({ payload: id }: ReturnType<typeof slice.clickNotificationRequest>) {
  yield* call(api.clickNotification, id);
  yield* put(slice.clickNotificationSuccess(id));
}

function* deleteNotificationSaga({ payload: id }: ReturnType<typeof slice.deleteNotificationRequest>) {
  try {
    yield* call(api.deleteNotification, id);
    yield* put(slice.deleteNotificationSuccess(id));
  } catch (error) {
    // Comes before the check for 404, so that case is passed on as well.
    reportUnexpected(error);
    // An earlier try got through, and only its answer was lost.
    if (statusOf(error) === http.StatusNotFound) {
      yield* put(slice.deleteNotificationSuccess(id));
      return;
    }
    // The failure carries the id, so that it can be matched to one notice while others are still
    // being deleted.
    yield* put(slice.deleteNotificationFailure(id));
    const text = `${i18n.t('notificationsView.notDeleted')} ${adviceFor(causeOf(error))}`;
    yield* put(setGlobalSnackBar({ text }));
  }
}

export const noticesSagas = [
  watchRequest(slice.viewNotificationsRequest, api.getNotifications, slice.viewNotificationsSuccess, () =>
    slice.viewNotificationsFailure(),
  ),
  takeEveryRequest(slice.clickNotificationRequest, clickNotificationSaga),
  takeEveryRequest(slice.deleteNotificationRequest, deleteNotificationSaga),
];
