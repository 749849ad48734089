import type { RootState } from '@/core/store/rootReducer';

export const selectFocusedTab = (state: RootState) => state.splashSlice.currentFocusedTab;
export const selectAppVersion = (state: RootState) => state.splashSlice.deviceInfo?.appVersion;
export const selectGuestStartStatus = (state: RootState) => state.splashSlice.fetchingGuestTokenStatus;
export const selectHasSplashPlayed = (state: RootState) => state.splashSlice.lottieFinished;
/** The link that opened the app, until a sign-up is credited to it. */
export const selectLaunchLink = ({ splashSlice }: RootState) =>
  splashSlice.didDeepLinkLaunchApp ? splashSlice.deepLinkLaunchAppUrl : null;
