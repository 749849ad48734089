/*
 * Runs the requests of the credit-building programme: status, applying, cancelling, joining and
 * membership details. A watcher hands the request to its saga, which calls the API and puts a
 * success or failure. Applying and joining also set off further requests, so that other data
 * catches up with the membership.
 */
import { call, put, select } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { onDemandFeatureEnabled } from '@/core/flags/featureFlags';
import { http } from '@/core/http/status';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest, takeOneRequest, watchRequest, whileSignedIn } from '@/core/store/watchRequest';
import { getProfile } from '@/features/menu/profile/profileActions';
import { getUnderwriting } from '@/features/storeDirectory/storeDirectoryActions';
import * as actions from './vorplaUpActions';
import * as api from './vorplaUpApi';
import * as slice from './vorplaUpSlice';

/**
 * The try block only chooses the outcome. It is put outside, so an error raised while it is
 * handled isn't mistaken for a failed request.
 */
function* getVorplaUpStatus() {
  let outcome: actions.VorplaUpAction;
  try {
    outcome = actions.getVorplaUpStatusSuccess(yield* call(api.getVorplaUpStatus));
  } catch (error) {
    outcome = actions.getVorplaUpStatusFailure(error);
  }
  yield* put(outcome);
}

const isOnDemand = ({ storeDirectory, storeDirectorySlice }: RootState) =>
  onDemandFeatureEnabled(storeDirectorySlice.userCohorts, storeDirectory.remoteConfig);

/**
 * After a refusal nothing but the failure is put, and the callback stays uncalled. After an
 * acceptance the callback runs before the refreshes and the success.
 */
function* applyVorplaUp({ callback }: ReturnType<typeof actions.applyVorplaUpRequest>) {
  let answer: Awaited<ReturnType<typeof api.applyVorplaUp>>;
  try {
    answer = yield* call(api.applyVorplaUp);
  } catch (error) {
    yield* put(actions.applyVorplaUpFailure(error));
    return;
  }
  try {
    callback();
  } catch (error) {
    // The shopper is a member all the same.
    captureException(error);
  }
  // Underwriting is fetched again unless the on-demand feature is on for the shopper's cohorts.
  // The profile is fetched in both cases.
  if (!(yield* select(isOnDemand))) yield* put(getUnderwriting());
  yield* put(getProfile());
  yield* put(actions.applyVorplaUpSuccess(answer.data));
  // With a 204 there is no status in the answer, so it is requested separately, after the success
  // has been put.
  if (answer.status === http.StatusNoContent) yield* put(actions.getVorplaUpStatusRequest());
}

function* cancelVorplaUp() {
  let outcome: actions.VorplaUpAction;
  try {
    outcome = actions.cancelVorplaUpSuccess(yield* call(api.cancelVorplaUp));
  } catch (error) {
    outcome = actions.cancelVorplaUpFailure(error);
  }
  yield* put(outcome);
}

/**
 * The error is dropped, as the failure action takes no details. A success carries no status
 * either, hence the request that follows it.
 */
function* joinVorplaUp() {
  try {
    yield* call(api.joinVorplaUp);
  } catch {
    yield* put(slice.joinVorplaUpFailure());
    return;
  }
  yield* put(slice.joinVorplaUpSuccess());
  yield* put(actions.getVorplaUpStatusRequest());
}

/**
 * The first four run only under `whileSignedIn`. The last is built from an API call and action
 * creators, and its failure is wrapped so that the error isn't passed on.
 */
export const vorplaUpSagaWatchers = [
  takeLatestRequest(actions.GET_VORPLA_UP_STATUS_REQUEST, whileSignedIn(getVorplaUpStatus)),
  takeOneRequest(actions.APPLY_VORPLA_UP_REQUEST, whileSignedIn(applyVorplaUp)),
  takeLatestRequest(actions.CANCEL_VORPLA_UP_REQUEST, whileSignedIn(cancelVorplaUp)),
  takeOneRequest(slice.joinVorplaUpRequest, whileSignedIn(joinVorplaUp)),
  watchRequest(
    slice.vorplaUpMembershipDetailRequest,
    api.vorplaUpMembershipDetail,
    slice.vorplaUpMembershipDetailSuccess,
    () => slice.vorplaUpMembershipDetailFailure(),
  ),
];
