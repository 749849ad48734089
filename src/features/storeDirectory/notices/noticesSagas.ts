/*
 * Connects the requests about notices, alerts and feedback to their API calls, and the answers to
 * the slice. Most rows hand `watchRequest` the request, the call and the two outcome actions.
 * Clicking and deleting have sagas of their own, which pass the request's id on to the outcome.
 */
import { call, put } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { takeEveryRequest, watchRequest } from '@/core/store/watchRequest';
import * as api from '../storeDirectoryApi';
import * as slice from '../storeDirectorySlice';

function* clickNotificationSaga({ payload: id }: ReturnType<typeof slice.clickNotificationRequest>) {
  yield* call(api.clickNotification, id);
  // Sent only once the call has resolved; the id tells the slice which notice was clicked.
  yield* put(slice.clickNotificationSuccess(id));
}

function* deleteNotificationSaga({ payload: id }: ReturnType<typeof slice.deleteNotificationRequest>) {
  try {
    yield* call(api.deleteNotification, id);
    yield* put(slice.deleteNotificationSuccess(id));
  } catch (error) {
    captureException(error);
    // Names the id as the success does, so that the failure can be tied to one notice among
    // several being deleted.
    yield* put(slice.deleteNotificationFailure(id));
  }
}

/** Notices, tier alerts and feedback. */
export const noticesSagas = [
  watchRequest(slice.viewNotificationsRequest, api.getNotifications, slice.viewNotificationsSuccess, () =>
    slice.viewNotificationsFailure(),
  ),
  takeEveryRequest(slice.clickNotificationRequest, clickNotificationSaga),
  takeEveryRequest(slice.deleteNotificationRequest, deleteNotificationSaga),
  watchRequest(
    slice.getSubscriptionAlertRequest,
    api.getSubscriptionAlertId,
    slice.getSubscriptionAlertSuccess,
    () => slice.getSubscriptionAlertFailure(),
  ),
  watchRequest(
    slice.postSubscriptionAlertSeenRequest,
    api.postSubscriptionAlertSeen,
    () => slice.postSubscriptionAlertSeenSuccess(),
    () => slice.postSubscriptionAlertSeenFailure(),
  ),
  watchRequest(
    slice.submitFeedbackRequest,
    api.submitFeedback,
    () => slice.submitFeedbackSuccess(),
    () => slice.submitFeedbackFailure(),
  ),
];
