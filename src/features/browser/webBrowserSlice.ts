import { createSlice } from '@reduxjs/toolkit';

/** What the in-app browser is to show over the store's page, once it is in front again. */
const slice = createSlice({
  name: 'webBrowserSlice',
  initialState: { displayCreatePurchaseRequestModal: false, displayVCPurchaseAmountApprovedModal: false },
  reducers: {
    setShowCreatePurchaseRequestWebViewModal(state) {
      state.displayCreatePurchaseRequestModal = true;
    },
    clearShowCreatePurchaseRequestWebViewModal(state) {
      state.displayCreatePurchaseRequestModal = false;
    },
    setShowVCPurchaseAmountApprovedWebViewModal(state) {
      state.displayVCPurchaseAmountApprovedModal = true;
    },
  },
});

export const {
  setShowCreatePurchaseRequestWebViewModal,
  clearShowCreatePurchaseRequestWebViewModal,
  setShowVCPurchaseAmountApprovedWebViewModal,
} = slice.actions;
export const webBrowserReducer = slice.reducer;
