import type { PayloadAction } from '@reduxjs/toolkit';
import type { FlagName } from '@/core/flags/flagNames';
import type { RemoteConfigFlagRequest, RemoteFlags } from '@/core/flags/flagTypes';
import type { RequestStatus } from '@/core/store/requestStatus';
import { defaultAdminDashRemoteConfig } from '../configuration/adminDashConstants';
import type { AdminDashConfig } from '../configuration/adminDashTypes';
import { requestMarks } from './requestMarks';

/** Flags, texts, cohorts and the minimum version: all by which the service steers the app. */
export type ConfigurationState = {
  remoteConfigsV2: RemoteFlags | null;
  /** By flag name; a flag that was never asked for has no entry. */
  remoteConfigsV2FetchingStatus: Record<string, RequestStatus | undefined>;
  /** The shopper that a flag's value was chosen for, by flag name. Flags with one value for everybody aren't here. */
  remoteConfigsV2Owners: Record<string, string | number | undefined>;
  isFetchingOnDemandFlag: RequestStatus;
  adminDashRemoteConfig: AdminDashConfig;
  adminDashRemoteConfigLoading: RequestStatus;
  shouldForceUpdate: boolean;
  lastTimeForceUpdateChecked: number | null;
  fetchingUserCohortsStatus: RequestStatus;
  userCohorts: string[];
  /** A first answer is there. Some decisions about cards wait for it. */
  fetchedUserCohortsOnce: boolean;
  isLoadingCohortTags: boolean;
  userCohortTags: string[];
};

export const initialConfiguration: ConfigurationState = {
  remoteConfigsV2: null,
  remoteConfigsV2FetchingStatus: {},
  remoteConfigsV2Owners: {},
  isFetchingOnDemandFlag: 'initial',
  adminDashRemoteConfig: defaultAdminDashRemoteConfig,
  adminDashRemoteConfigLoading: 'initial',
  shouldForceUpdate: false,
  lastTimeForceUpdateChecked: null,
  fetchingUserCohortsStatus: 'initial',
  userCohorts: [],
  fetchedUserCohortsOnce: false,
  isLoadingCohortTags: false,
  userCohortTags: [],
};

export const ON_DEMAND_FLAG = 'vc_disclosure_consent_required';

type State = ConfigurationState;

/** An answer that comes after its shopper has left must not decide for the next one. */
const isCurrent = (state: State, flag: RemoteConfigFlagRequest): boolean =>
  flag.type === 'general' || state.remoteConfigsV2Owners[flag.name] === flag.id;

function mark(state: State, flags: RemoteConfigFlagRequest[], status: RequestStatus): void {
  for (const { name } of flags) state.remoteConfigsV2FetchingStatus[name] = status;
}

/** The general flags stay: the sign-in screens ask them too. */
export function forgetShoppersFlags(state: State): void {
  for (const name of Object.keys(state.remoteConfigsV2Owners) as FlagName[]) {
    delete state.remoteConfigsV2?.[name];
    delete state.remoteConfigsV2FetchingStatus[name];
  }
  state.remoteConfigsV2Owners = {};
}

const { begins, fails } = requestMarks<State>();

export const configurationReducers = {
  getRemoteConfigV2Request(
    state: State,
    { payload }: PayloadAction<{ featureFlags: RemoteConfigFlagRequest[] }>,
  ) {
    mark(state, payload.featureFlags, 'inProgress');
    for (const flag of payload.featureFlags) {
      if (flag.type === 'user_id_base') state.remoteConfigsV2Owners[flag.name] = flag.id;
    }
  },
  getRemoteConfigV2Success(
    state: State,
    { payload }: PayloadAction<{ response: RemoteFlags; reqfeatureFlags: RemoteConfigFlagRequest[] }>,
  ) {
    const { response, reqfeatureFlags } = payload;
    const current = reqfeatureFlags.filter((flag) => isCurrent(state, flag));
    const answered =
      current.length === reqfeatureFlags.length
        ? response
        : Object.fromEntries(
            current.filter(({ name }) => name in response).map(({ name }) => [name, response[name]]),
          );
    state.remoteConfigsV2 = { ...state.remoteConfigsV2, ...answered };
    mark(state, current, 'done');
  },
  /** The flags held so far stay: one failed request must not switch features off, or the consent rule. */
  getRemoteConfigV2Failure(
    state: State,
    { payload }: PayloadAction<{ featureFlags: RemoteConfigFlagRequest[] }>,
  ) {
    const current = payload.featureFlags.filter((flag) => isCurrent(state, flag));
    mark(state, current, 'error');
  },

  /** The payload is the shopper's id. */
  getOnDemandRemoteConfigRequest(state: State, { payload }: PayloadAction<string | number>) {
    // Only the first time: the card tab shows its skeleton meanwhile, in place of whatever the shopper is doing there.
    if (state.isFetchingOnDemandFlag === 'initial') state.isFetchingOnDemandFlag = 'inProgress';
    state.remoteConfigsV2Owners[ON_DEMAND_FLAG] = payload;
  },
  getOnDemandRemoteConfigSuccess(state: State, { payload }: PayloadAction<RemoteFlags>) {
    state.isFetchingOnDemandFlag = 'done';
    state.remoteConfigsV2 = { ...state.remoteConfigsV2, ...payload };
  },
  getOnDemandRemoteConfigFailure: fails('isFetchingOnDemandFlag'),

  /** Without keys all topics are asked for. */
  adminDashRemoteConfigRequest: begins<{ include_keys?: string[] } | undefined>(
    'adminDashRemoteConfigLoading',
  ),
  /** A request may have asked for some topics only: the others keep what they hold. */
  adminDashRemoteConfigSuccess(state: State, { payload }: PayloadAction<Partial<AdminDashConfig>>) {
    Object.assign(state.adminDashRemoteConfig, payload);
    state.adminDashRemoteConfigLoading = 'done';
  },
  adminDashRemoteConfigFailure: fails('adminDashRemoteConfigLoading'),

  /** Starts the check whether this version may run. */
  shouldForceUpdateRequest(
    _state: State,
    _action: PayloadAction<{ version: string; platform: 'ios' | 'android' }>,
  ) {},
  shouldForceUpdateSuccess: {
    prepare: (isRequired: boolean) => ({ payload: isRequired, meta: { at: Date.now() } }),
    reducer(state: State, { payload, meta }: PayloadAction<boolean, string, { at: number }>) {
      state.shouldForceUpdate = payload;
      state.lastTimeForceUpdateChecked = meta.at;
    },
  },
  /** The last verdict stands. */
  shouldForceUpdateFailure: {
    prepare: () => ({ payload: undefined, meta: { at: Date.now() } }),
    reducer(state: State, { meta }: PayloadAction<undefined, string, { at: number }>) {
      state.lastTimeForceUpdateChecked = meta.at;
    },
  },

  getCohortGroupsRequest: begins('fetchingUserCohortsStatus'),
  getCohortGroupsSuccess(state: State, { payload }: PayloadAction<string[]>) {
    state.fetchingUserCohortsStatus = 'done';
    state.fetchedUserCohortsOnce = true;
    state.userCohorts = payload;
  },
  /** The cohorts held so far stand, and whoever waits for a first answer goes on. */
  getCohortGroupsFailure(state: State) {
    state.fetchingUserCohortsStatus = 'error';
    state.fetchedUserCohortsOnce = true;
  },
  getCohortGroupTagsRequest(state: State) {
    state.isLoadingCohortTags = true;
  },
  getCohortGroupTagsSuccess(state: State, { payload }: PayloadAction<string[]>) {
    state.isLoadingCohortTags = false;
    state.userCohortTags = payload;
  },
  getCohortGroupTagsFailure(state: State) {
    state.isLoadingCohortTags = false;
  },
  resetUserCohortsOnLogout(state: State) {
    const { fetchingUserCohortsStatus, userCohorts, fetchedUserCohortsOnce } = initialConfiguration;
    const { isLoadingCohortTags, userCohortTags } = initialConfiguration;
    Object.assign(state, {
      fetchingUserCohortsStatus,
      userCohorts,
      fetchedUserCohortsOnce,
      isLoadingCohortTags,
      userCohortTags,
    });
  },
};
