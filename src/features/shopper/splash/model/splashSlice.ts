/*
 * Holds what the start of the app learns: the phone's data, the opening link, the state of the
 * line, the splash animation and the guest token's progress. The reducers just record values and
 * do no work of their own, so reading the phone or fetching a token has to happen elsewhere in
 * answer to the actions. The splash view and its hooks read these fields to decide when to go on.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The phone, as every request describes it. Read once at start-up; what can't be read keeps its default. */
export type DeviceInfo = {
  brand: string;
  uniqueDeviceId: string;
  buildNumber: string;
  deviceID: string;
  readableAppVersion: string;
  systemVersion: string;
  appVersion: string;
  carrier: string;
  fontScale: number;
  freeDiskStorage: number;
  firstTimeInstall: number;
  lastTimeUpdate: number;
};

type SplashSliceState = {
  /**
   * Null until the phone's data has been read, so readers have to allow for its absence.
   */
  deviceInfo: DeviceInfo | null;
  currentFocusedTab?: string;
  /**
   * Changes together with `deepLinkLaunchAppUrl`: both are set by one action and cleared by
   * another.
   */
  didDeepLinkLaunchApp: boolean;
  deepLinkLaunchAppUrl: string | null;
  isFirebaseRemoteConfigFetched: boolean;
  requireSSN: boolean;
  lottieFinished: boolean;
  isPoorConnection: boolean;
  /** The line is fine, but the back end broke down when it was asked who is here. */
  isServiceDown: boolean;
  /**
   * Separate from `isPoorConnection`: "done" says that the waiting is over, not how it ended.
   */
  isFetchingPoorConnectionStatus: 'initial' | 'done';
  appCheckToken: string | null;
  isGuestUser: boolean;
  isSimpleSignupUser: boolean;
  fetchingGuestTokenStatus: 'initial' | 'inprogress' | 'success' | 'failed';
};

const initialState: SplashSliceState = {
  deviceInfo: null,
  currentFocusedTab: undefined,
  didDeepLinkLaunchApp: false,
  deepLinkLaunchAppUrl: null,
  isFirebaseRemoteConfigFetched: false,
  requireSSN: false,
  lottieFinished: false,
  isPoorConnection: false,
  isServiceDown: false,
  isFetchingPoorConnectionStatus: 'initial',
  appCheckToken: null,
  isGuestUser: false,
  isSimpleSignupUser: false,
  fetchingGuestTokenStatus: 'initial',
};

const slice = createSlice({
  name: 'splashSlice',
  initialState,
  reducers: {
    /** Starts the reading of the phone's data. */
    getDeviceInfo() {},
    // Replaces the whole record, so the payload has to be complete.
    setDeviceInfo(state, { payload }: PayloadAction<DeviceInfo>) {
      state.deviceInfo = payload;
    },
    setCurrentFocusedTab(state, { payload }: PayloadAction<string>) {
      state.currentFocusedTab = payload;
    },
    setDeepLinkLaunchedApp(state, { payload }: PayloadAction<string>) {
      state.didDeepLinkLaunchApp = true;
      state.deepLinkLaunchAppUrl = payload;
    },
    resetDeepLinkLaunchedApp(state) {
      state.didDeepLinkLaunchApp = false;
      state.deepLinkLaunchAppUrl = null;
    },
    fetchedFBRemoteConfigs(state) {
      state.isFirebaseRemoteConfigFetched = true;
    },
    updateRequireSSN(state, { payload }: PayloadAction<boolean>) {
      state.requireSSN = payload;
    },
    setLottieFinished(state) {
      state.lottieFinished = true;
    },
    // Clears `isServiceDown` with either payload. After `setServiceDown`, a
    // `setPoorConnection(true)` therefore leaves a plain poor line, and `false` clears both flags.
    setPoorConnection(state, { payload }: PayloadAction<boolean>) {
      state.isPoorConnection = payload;
      state.isServiceDown = false;
    },
    // Sets both flags, because the splash tests `isPoorConnection` before it looks at the cause.
    // With these two reducers, `isServiceDown` is never true while `isPoorConnection` is false.
    setServiceDown(state) {
      state.isPoorConnection = true;
      state.isServiceDown = true;
    },
    setIsFetchingPoorConnectionStatus(state, { payload }: PayloadAction<'initial' | 'done'>) {
      state.isFetchingPoorConnectionStatus = payload;
    },
    // Marks the request as running, also when an earlier one has failed or succeeded.
    getGuestTokenFromBackend(state) {
      state.fetchingGuestTokenStatus = 'inprogress';
    },
    getGuestTokenFromBackendSuccess(state) {
      state.fetchingGuestTokenStatus = 'success';
    },
    getGuestTokenFromBackendFailed(state) {
      state.fetchingGuestTokenStatus = 'failed';
    },
    setIsGuestUser(state, { payload }: PayloadAction<boolean>) {
      state.isGuestUser = payload;
    },
    setIsSimpleSignupUser(state, { payload }: PayloadAction<boolean>) {
      state.isSimpleSignupUser = payload;
    },
  },
});

export const {
  getDeviceInfo,
  setDeviceInfo,
  setCurrentFocusedTab,
  setDeepLinkLaunchedApp,
  resetDeepLinkLaunchedApp,
  fetchedFBRemoteConfigs,
  updateRequireSSN,
  setLottieFinished,
  setPoorConnection,
  setServiceDown,
  setIsFetchingPoorConnectionStatus,
  getGuestTokenFromBackend,
  getGuestTokenFromBackendSuccess,
  getGuestTokenFromBackendFailed,
  setIsGuestUser,
  setIsSimpleSignupUser,
} = slice.actions;
export const splashSliceReducer = slice.reducer;
