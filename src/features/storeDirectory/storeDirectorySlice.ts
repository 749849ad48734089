/*
 * Keeps the remote flags with the progress of their requests, and a few settings for the frame of
 * the app: status bar colour, safe area and the closing of modals. Each step of a flag request
 * carries the flags it is about, so progress is kept per flag name and requests for different
 * flags don't disturb each other.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RemoteConfigFlagRequest, RemoteFlags, RequestStatus } from './flagTypes';

export type StoreDirectorySliceState = {
  remoteConfigsV2: RemoteFlags | null;
  /** By flag name; a flag that was never asked for has no entry. */
  remoteConfigsV2FetchingStatus: Record<string, RequestStatus | undefined>;
  /** What the service's staff set for everybody, by topic. */
  adminDashRemoteConfig: { searchBoxPlaceholders?: Record<string, string[] | undefined> } | null;
  statusBarColor?: string;
  isSafeAreaEnabled: boolean;
  forceCloseModals: boolean;
};

const initialState: StoreDirectorySliceState = {
  remoteConfigsV2: null,
  remoteConfigsV2FetchingStatus: {},
  adminDashRemoteConfig: null,
  statusBarColor: undefined,
  isSafeAreaEnabled: true,
  forceCloseModals: false,
};

function mark(
  state: StoreDirectorySliceState,
  flags: RemoteConfigFlagRequest[],
  status: RequestStatus,
): void {
  for (const { name } of flags) state.remoteConfigsV2FetchingStatus[name] = status;
}

const slice = createSlice({
  name: 'storeDirectorySlice',
  initialState,
  reducers: {
    getRemoteConfigV2Request(state, { payload }: PayloadAction<{ featureFlags: RemoteConfigFlagRequest[] }>) {
      mark(state, payload.featureFlags, 'inProgress');
    },
    getRemoteConfigV2Success(
      state,
      { payload }: PayloadAction<{ response: RemoteFlags; reqfeatureFlags: RemoteConfigFlagRequest[] }>,
    ) {
      // Merged, not replaced: with { a: true, b: true } held, a response of { b: false } leaves {
      // a: true, b: false }. Spreading null adds nothing, so the first response needs no case of
      // its own.
      state.remoteConfigsV2 = { ...state.remoteConfigsV2, ...payload.response };
      // Goes by what was asked, not by what came: a flag that the response leaves out is 'done'
      // too.
      mark(state, payload.reqfeatureFlags, 'done');
    },
    /** The flags held so far stay: one failed request must not switch features off, or the consent rule. */
    getRemoteConfigV2Failure(state, { payload }: PayloadAction<{ featureFlags: RemoteConfigFlagRequest[] }>) {
      mark(state, payload.featureFlags, 'error');
    },
    setStatusBarColor(state, { payload }: PayloadAction<{ color?: string }>) {
      state.statusBarColor = payload.color;
    },
    setSafeAreaEnabled(state, { payload }: PayloadAction<{ enabled: boolean }>) {
      state.isSafeAreaEnabled = payload.enabled;
    },
    // The signal stays up until `closeAllModalsDone` takes it back; until then a second call
    // changes nothing.
    closeAllModals(state) {
      state.forceCloseModals = true;
    },
    closeAllModalsDone(state) {
      state.forceCloseModals = false;
    },
  },
});

export const {
  getRemoteConfigV2Request,
  getRemoteConfigV2Success,
  getRemoteConfigV2Failure,
  setStatusBarColor,
  setSafeAreaEnabled,
  closeAllModals,
  closeAllModalsDone,
} = slice.actions;
export const storeDirectorySliceReducer = slice.reducer;
