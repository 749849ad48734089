import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LoginWithBottomSheetViews } from '../steps';

type State = {
  /** The key of the route that shows the sheet. It stays the same when another language draws the screens anew. */
  openOn: string | null;
  currentBottomsheetLoginView: LoginWithBottomSheetViews;
  isBottomsheetLoginViewOpenOnVcTab: boolean;
};

const initialState: State = {
  openOn: null,
  currentBottomsheetLoginView: LoginWithBottomSheetViews.LOGIN_INFO,
  isBottomsheetLoginViewOpenOnVcTab: false,
};

const slice = createSlice({
  name: 'loginWithBottomsheetSlice',
  initialState,
  reducers: {
    openSignInSheet(state, { payload }: PayloadAction<{ on: string; view: LoginWithBottomSheetViews }>) {
      state.openOn = payload.on;
      state.currentBottomsheetLoginView = payload.view;
    },
    /** Goes back to the first view, because the view decides whether requests carry the guest's token (see client.ts). */
    closeSignInSheet(state, { payload }: PayloadAction<{ on: string }>) {
      if (state.openOn !== payload.on) return;
      state.openOn = null;
      state.currentBottomsheetLoginView = LoginWithBottomSheetViews.LOGIN_INFO;
    },
    setCurrentBottomsheetLoginView(state, { payload }: PayloadAction<LoginWithBottomSheetViews>) {
      state.currentBottomsheetLoginView = payload;
    },
    setIsBottomsheetLoginViewOpenOnVcTab(state, { payload }: PayloadAction<boolean>) {
      state.isBottomsheetLoginViewOpenOnVcTab = payload;
    },
  },
});

export const {
  openSignInSheet,
  closeSignInSheet,
  setCurrentBottomsheetLoginView,
  setIsBottomsheetLoginViewOpenOnVcTab,
} = slice.actions;
export const loginWithBottomsheetReducer = slice.reducer;
