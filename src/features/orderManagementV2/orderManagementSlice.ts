import { createSlice } from '@reduxjs/toolkit';

/** `showRoktAd`: offers of the advertising partner should be shown after a payment. */
const initialState = { showRoktAd: false };

const slice = createSlice({
  name: 'orderManagement',
  initialState,
  reducers: {
    showRoktAd(state) {
      state.showRoktAd = true;
    },
    hideRoktAd(state) {
      state.showRoktAd = false;
    },
  },
});

export const { showRoktAd, hideRoktAd } = slice.actions;
export const orderManagementSliceReducer = slice.reducer;
