/*
 * Loads what decides how the app behaves for this shopper and this version: flags, cohorts, staff
 * settings, the update verdict and the card decision. Workers written out here do more than pass
 * an answer on, such as storing a flag or trying again; the plain requests go straight through
 * `watchRequest`. Errors are caught within each worker and end in a failure action, so that
 * readers waiting for an outcome get one. Two watchers outlive a sign-out, as their state concerns
 * more than one shopper's visit.
 */
import { isAxiosError } from 'axios';
import type { PayloadAction } from '@reduxjs/toolkit';
import { call, delay, put } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import { setSimpleSignupFlagCachedValue } from '@/core/storage/appStorage';
import {
  outlivesSignOut,
  takeEveryRequest,
  takeLatestRequest,
  watchRequest,
} from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import type { RemoteFlags } from '@/core/flags/flagTypes';
import { ON_DEMAND_FLAG } from '../state/configurationState';
import * as actions from '../storeDirectoryActions';
import * as api from '../storeDirectoryApi';
import * as slice from '../storeDirectorySlice';

const SIMPLE_SIGNUP_FLAG = 'mobile_4723_sim_sig_g_v3';

/** The headers of the first requests of the next start depend on this flag, before it can be asked for. */
function keepForNextStart(flags: RemoteFlags): void {
  const value = flags[SIMPLE_SIGNUP_FLAG];
  // An answer without this flag leaves the stored value alone. The flag is stored as the text
  // "true" or "false", and nobody waits for the write; a failed one is only reported.
  if (typeof value === 'boolean') setSimpleSignupFlagCachedValue(String(value)).catch(captureException);
}

/**
 * Both endings carry the flags that were asked for, so that each can be settled, even one that the
 * answer leaves out.
 */
function* getRemoteConfigsV2Saga({ payload }: ReturnType<typeof slice.getRemoteConfigV2Request>) {
  const { featureFlags } = payload;
  try {
    const response = yield* call(api.getRemoteConfigV2, { feature_flags: featureFlags });
    keepForNextStart(response);
    yield* put(slice.getRemoteConfigV2Success({ response, reqfeatureFlags: featureFlags }));
  } catch (error) {
    captureException(error);
    yield* put(slice.getRemoteConfigV2Failure({ featureFlags }));
  }
}

function* getOnDemandRemoteConfigsSaga({ payload: id }: PayloadAction<string | number>) {
  try {
    const flag = { type: 'user_id_base', name: ON_DEMAND_FLAG, id } as const;
    const flags = yield* call(api.getRemoteConfigV2, { feature_flags: [flag] });
    yield* put(slice.getOnDemandRemoteConfigSuccess(flags));
  } catch (error) {
    captureException(error);
    yield* put(slice.getOnDemandRemoteConfigFailure());
  }
}

function* shouldForceUpdateAppSaga({ payload }: ReturnType<typeof slice.shouldForceUpdateRequest>) {
  try {
    const { version, platform } = payload;
    const { status } = yield* call(api.postForceUpdate, { version, user_mobile_os: platform });
    // True means that an update is forced. Only "allowed" gives false; any other status, or none,
    // gives true. A failed request takes the other path and gives no verdict.
    yield* put(slice.shouldForceUpdateSuccess(status !== 'allowed'));
  } catch (error) {
    reportUnexpected(error);
    yield* put(slice.shouldForceUpdateFailure());
  }
}

/**
 * A 400, 403 or 404 would be the same on the next try. Without a response the status counts as 0,
 * so a lost connection is tried again.
 */
const isFinalRefusal = (error: unknown): boolean =>
  isAxiosError(error) &&
  [http.StatusBadRequest, http.StatusForbidden, http.StatusNotFound].includes(error.response?.status ?? 0);

const UNDERWRITING_TRIES = 3;
const UNDERWRITING_PAUSE_MS = 2000;

/** The card tab hangs on this decision, so a bad moment of the network mustn't settle it. */
export function* loadUnderwriting(mostTries: number) {
  // With `mostTries` 3, the pauses are 2000 ms after the first failure and 4000 ms after the
  // second; the third failure is final. A 404 on the first try ends at once. `mostTries` must be a
  // whole number from 1 up, or the count would never meet it.
  for (let tries = 1; ; tries += 1) {
    try {
      yield* put(actions.getUnderwritingSuccess(yield* call(api.fetchUnderwriting)));
      return;
    } catch (error) {
      // Each failed try is reported, also when a later one succeeds.
      reportUnexpected(error);
      if (isFinalRefusal(error) || tries === mostTries) {
        yield* put(actions.getUnderwritingFailure(error));
        return;
      }
      yield* delay(UNDERWRITING_PAUSE_MS * tries);
    }
  }
}

export const configurationSagas = [
  // Every one: a request that a newer one cancelled would leave its flags "inProgress", and their readers waiting.
  outlivesSignOut(takeEveryRequest(slice.getRemoteConfigV2Request, getRemoteConfigsV2Saga)),
  takeLatestRequest(slice.getOnDemandRemoteConfigRequest, getOnDemandRemoteConfigsSaga),
  watchRequest(
    slice.adminDashRemoteConfigRequest,
    (payload) => api.getRemoteConfigFromAdminDash(payload?.include_keys ?? []),
    slice.adminDashRemoteConfigSuccess,
    () => slice.adminDashRemoteConfigFailure(),
  ),
  // The verdict is about the app, not the shopper: a sign-out must not drop it, since later checks count from this one.
  outlivesSignOut(takeLatestRequest(slice.shouldForceUpdateRequest, shouldForceUpdateAppSaga)),
  watchRequest(slice.getCohortGroupsRequest, api.getCohortGroups, slice.getCohortGroupsSuccess, () =>
    slice.getCohortGroupsFailure(),
  ),
  watchRequest(slice.getCohortGroupTagsRequest, api.getCohortGroupTags, slice.getCohortGroupTagsSuccess, () =>
    slice.getCohortGroupTagsFailure(),
  ),
  watchRequest(
    actions.getRemoteConfigRequest,
    api.getRemoteConfig,
    actions.getRemoteConfigSuccess,
    actions.getRemoteConfigFailure,
  ),
  takeLatestRequest(actions.getUnderwriting, () => loadUnderwriting(UNDERWRITING_TRIES)),
];
