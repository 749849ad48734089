/*
 * Holds three flags for panels over the store's page and the id of a store pressed among the top
 * brands. The flags are independent: setting one leaves the others as they are, and each stays set
 * until its own clearing action is dispatched.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Store } from '@/features/stores/storeDirectory/model/types';

/** What the in-app browser is to show over the store's page, once it is in front again. */
type WebBrowserState = {
  /** The pay panel. */
  shouldShowSliceUpModal: boolean;
  displayVCPurchaseAmountApprovedModal: boolean;
  displayCreatePurchaseRequestModal: boolean;
  /** Set while the store that is being opened was pressed among the top brands. */
  topBrandStoreId: Store['id'] | null;
};

const initialState: WebBrowserState = {
  shouldShowSliceUpModal: false,
  displayVCPurchaseAmountApprovedModal: false,
  displayCreatePurchaseRequestModal: false,
  topBrandStoreId: null,
};

/**
 * Makes a reducer that sets one flag to a fixed value, so the actions built from it need no
 * payload. The store's id is excluded from the names because it isn't a boolean.
 */
const show =
  (panel: Exclude<keyof WebBrowserState, 'topBrandStoreId'>, isShown: boolean) =>
  (state: WebBrowserState) => {
    // Assigning is fine here, since createSlice passes the reducer an Immer draft and not the
    // state itself.
    state[panel] = isShown;
  };

const slice = createSlice({
  name: 'webBrowser',
  initialState,
  reducers: {
    showSliceUpModal: show('shouldShowSliceUpModal', true),
    hideSliceUpModal: show('shouldShowSliceUpModal', false),
    setShowVCPurchaseAmountApprovedWebViewModal: show('displayVCPurchaseAmountApprovedModal', true),
    clearShowVCPurchaseAmountApprovedWebViewModal: show('displayVCPurchaseAmountApprovedModal', false),
    setShowCreatePurchaseRequestWebViewModal: show('displayCreatePurchaseRequestModal', true),
    clearShowCreatePurchaseRequestWebViewModal: show('displayCreatePurchaseRequestModal', false),
    // A payload of null has the same effect as clearTopBrandStoreId.
    setTopBrandStoreId(state, { payload }: PayloadAction<Store['id'] | null>) {
      state.topBrandStoreId = payload;
    },
    clearTopBrandStoreId(state) {
      state.topBrandStoreId = null;
    },
  },
});

export const {
  showSliceUpModal,
  hideSliceUpModal,
  setShowVCPurchaseAmountApprovedWebViewModal,
  clearShowVCPurchaseAmountApprovedWebViewModal,
  setShowCreatePurchaseRequestWebViewModal,
  clearShowCreatePurchaseRequestWebViewModal,
  setTopBrandStoreId,
  clearTopBrandStoreId,
} = slice.actions;
export const webBrowserReducer = slice.reducer;
