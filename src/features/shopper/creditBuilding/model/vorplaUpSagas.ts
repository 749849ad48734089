/*
 * Carries credit-building requests to the API and puts their outcome back into the store. Simple
 * pairs of request and answer are handed to `watchRequest`. Applying and joining have sagas of
 * their own, since further requests follow their success.
 */
import { call, put, select } from 'typed-redux-saga';
import { selectIsOnDemand } from '@/core/flags/featureFlags';
import { sendOnce } from '@/core/http/sendOnce';
import { takeOneRequest, watchRequest } from '@/core/store/watchRequest';
import { describeFailure, reportUnexpected } from '@/core/utils/errors';
import { tell } from '@/core/utils/tell';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { isMemberBy } from './membershipRules';
import * as actions from './vorplaUpActions';
import * as api from './vorplaUpApi';
import * as slice from './vorplaUpSlice';

function* applyVorplaUp({ callback }: ReturnType<typeof actions.applyVorplaUpRequest>) {
  let answer: Awaited<ReturnType<typeof api.applyVorplaUp>>;
  try {
    // Only the call is inside the `try`, so an error in a later step isn't recorded as a failed
    // application.
    answer = yield* call(api.applyVorplaUp);
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.applyVorplaUpFailure(error));
    return;
  }
  tell(callback);
  if (!(yield* select(selectIsOnDemand))) yield* put(getUnderwriting());
  yield* put(getProfile());
  // This ends `isSubmitting`, after the profile has been asked for but without waiting for it to
  // arrive.
  yield* put(actions.applyVorplaUpSuccess(answer));
  // With an empty answer the reducer has just stored null. The load has to come after that, or
  // null could replace the record it brings.
  if (!answer) yield* put(actions.getVorplaUpStatusRequest());
}

function* joinVorplaUp() {
  const sent = yield* call(() =>
    sendOnce({ send: api.joinVorplaUp, lookUp: () => api.getVorplaUpStatus().then(isMemberBy) }),
  );
  // Any kind but 'done' ends as a failure, and the record in the store isn't touched.
  if (sent.kind !== 'done') {
    yield* put(slice.joinVorplaUpFailure(describeFailure(sent.error)));
    return;
  }
  yield* put(slice.joinVorplaUpSuccess());
  // The answer to joining isn't used for the record, so a success is followed by a load of the
  // status.
  yield* put(actions.getVorplaUpStatusRequest());
}

export const vorplaUpSagaWatchers = [
  watchRequest(
    actions.getVorplaUpStatusRequest,
    api.getVorplaUpStatus,
    actions.getVorplaUpStatusSuccess,
    actions.getVorplaUpStatusFailure,
  ),
  takeOneRequest(actions.APPLY_VORPLA_UP_REQUEST, applyVorplaUp),
  watchRequest(
    actions.cancelVorplaUpRequest,
    api.cancelVorplaUp,
    actions.cancelVorplaUpSuccess,
    actions.cancelVorplaUpFailure,
  ),
  takeOneRequest(slice.joinVorplaUpRequest, joinVorplaUp),
  watchRequest(
    slice.vorplaUpMembershipDetailRequest,
    api.vorplaUpMembershipDetail,
    slice.vorplaUpMembershipDetailSuccess,
    () => slice.vorplaUpMembershipDetailFailure(),
  ),
];
