import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import type { WebBrowserParams } from '@/features/hubs/browser/routes';
import { selectIsAppLocked } from '@/features/shopper/auth/model/biometrics/biometricsSelectors';

/** One slot a kind of link: a link waits here until the screen or rule that serves it can act. */
type State = {
  deepLinkUrl?: string;
  faqLinkUrl?: string;
  appCampaign?: string;
  /** A store's site that a push message leads to. */
  storeVisit?: WebBrowserParams;
};

const initialState: State = {};

export const deepLinkingSlice = createSlice({
  name: 'deepLinking',
  initialState,
  reducers: {
    setDeepLinkUrl(state, { payload }: PayloadAction<string>) {
      state.deepLinkUrl = payload;
    },
    resetDeepLinkUrl(state) {
      state.deepLinkUrl = undefined;
    },
    setFAQLinkUrl(state, { payload }: PayloadAction<string>) {
      state.faqLinkUrl = payload;
    },
    resetFAQLinkUrl(state) {
      state.faqLinkUrl = undefined;
    },
    setAppCampaign(state, { payload }: PayloadAction<string>) {
      state.appCampaign = payload;
    },
    resetAppCampaign(state) {
      state.appCampaign = undefined;
    },
    setStoreVisit(state, { payload }: PayloadAction<WebBrowserParams | undefined>) {
      state.storeVisit = payload;
    },
  },
});

export const {
  setDeepLinkUrl,
  resetDeepLinkUrl,
  setFAQLinkUrl,
  resetFAQLinkUrl,
  setAppCampaign,
  resetAppCampaign,
  setStoreVisit,
} = deepLinkingSlice.actions;

/** The link that may be followed now. While the app is locked it waits: what it opens could lie over the lock. */
export const selectLinkToFollow = (state: RootState) =>
  selectIsAppLocked(state) ? undefined : state.deepLinkSlice.deepLinkUrl;
export const selectStoreToVisit = (state: RootState) =>
  selectIsAppLocked(state) ? undefined : state.deepLinkSlice.storeVisit;

export const selectArticleToOpen = (state: RootState) =>
  selectIsAppLocked(state) ? undefined : state.deepLinkSlice.faqLinkUrl;

export const selectDeepLink = (state: RootState) => state.deepLinkSlice.deepLinkUrl;
export const selectFaqLink = (state: Pick<RootState, 'deepLinkSlice'>) => state.deepLinkSlice.faqLinkUrl;
export const selectAppCampaign = (state: RootState) => state.deepLinkSlice.appCampaign;
