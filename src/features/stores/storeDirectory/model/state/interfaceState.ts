import type { PayloadAction } from '@reduxjs/toolkit';
import type { ContentCardInput } from '@/platform/engagement';
import type { Store } from '../types';

/** How the app as a whole is drawn, and what links and partners left for the shop to act on. */
export type InterfaceState = {
  /** What the focused screen wants behind the status bar; the theme's colour if unset. */
  statusBarColor?: string;
  isSafeAreaEnabled: boolean;
  /** Every open sheet closes itself while this is true. */
  forceCloseModals: boolean;
  navigateGoBackFromWebView: boolean;
  clearStoreSearch: boolean;
  refetchProductCarouselData: boolean;
  merchantSpendingPowerSeen: boolean;
  /** As the engagement partner sends them. */
  contentCards: ContentCardInput[];
  selectedStore: Store | null;
  /** Where the running session replay can be watched. */
  fullStoryLink: string | null;
  isZendeskInitilized: boolean;
  deeplinkStoreRedirect: string | number | null;
  deeplinkStoreRedirectIsGCFlow: boolean | null;
  redirectToProductMarketplace: boolean;
  deeplinkCollectionSlug: string | null;
};

export const initialInterface: InterfaceState = {
  statusBarColor: undefined,
  isSafeAreaEnabled: true,
  forceCloseModals: false,
  navigateGoBackFromWebView: false,
  clearStoreSearch: false,
  refetchProductCarouselData: false,
  merchantSpendingPowerSeen: false,
  contentCards: [],
  selectedStore: null,
  fullStoryLink: null,
  isZendeskInitilized: false,
  deeplinkStoreRedirect: null,
  deeplinkStoreRedirectIsGCFlow: null,
  redirectToProductMarketplace: false,
  deeplinkCollectionSlug: null,
};

type State = InterfaceState;

export const interfaceReducers = {
  closeAllModals(state: State) {
    state.forceCloseModals = true;
  },
  closeAllModalsDone(state: State) {
    state.forceCloseModals = false;
  },
  setNavigateGoBackFromWebView(state: State) {
    state.navigateGoBackFromWebView = true;
  },
  unsetNavigateGoBackFromWebView(state: State) {
    state.navigateGoBackFromWebView = false;
  },
  /** The store search lowers the mark again with `false` once it has emptied itself. */
  clearStoreSearch(state: State, { payload = true }: PayloadAction<boolean | undefined>) {
    state.clearStoreSearch = payload;
  },
  forceRefetchProductCarouselData(state: State) {
    state.refetchProductCarouselData = true;
  },
  resetForceRefetchProductCarouselData(state: State) {
    state.refetchProductCarouselData = false;
  },
  setMerchantSpendingPowerSeen(state: State, { payload }: PayloadAction<boolean>) {
    state.merchantSpendingPowerSeen = payload;
  },
  setContentCards(state: State, { payload }: PayloadAction<ContentCardInput[]>) {
    // They come several times in a start, and mostly the same.
    if (JSON.stringify(state.contentCards) !== JSON.stringify(payload)) state.contentCards = payload;
  },
  setFullStoryUrl(state: State, { payload }: PayloadAction<string | null>) {
    state.fullStoryLink = payload;
  },
  /** The shop's first screen opens the store, and clears this. */
  setDeeplinkStoreRedirect(state: State, { payload }: PayloadAction<{ store: string; isGCFlow: boolean }>) {
    state.deeplinkStoreRedirect = payload.store;
    state.deeplinkStoreRedirectIsGCFlow = payload.isGCFlow;
  },
  clearDeeplinkStoreRedirect(state: State) {
    state.deeplinkStoreRedirect = null;
    state.deeplinkStoreRedirectIsGCFlow = null;
  },
  setZendeskInitilized(state: State) {
    state.isZendeskInitilized = true;
  },
};
