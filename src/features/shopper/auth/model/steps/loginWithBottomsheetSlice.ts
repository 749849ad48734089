import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { LoginWithBottomSheetViews } from '../steps';

type State = {
  currentBottomsheetLoginView: LoginWithBottomSheetViews;
  isBottomsheetLoginViewOpenOnVcTab: boolean;
};

const initialState: State = {
  currentBottomsheetLoginView: LoginWithBottomSheetViews.LOGIN_INFO,
  isBottomsheetLoginViewOpenOnVcTab: false,
};

const slice = createSlice({
  name: 'loginWithBottomsheetSlice',
  initialState,
  reducers: {
    setCurrentBottomsheetLoginView(state, { payload }: PayloadAction<LoginWithBottomSheetViews>) {
      state.currentBottomsheetLoginView = payload;
    },
    setIsBottomsheetLoginViewOpenOnVcTab(state, { payload }: PayloadAction<boolean>) {
      state.isBottomsheetLoginViewOpenOnVcTab = payload;
    },
  },
});

export const { setCurrentBottomsheetLoginView, setIsBottomsheetLoginViewOpenOnVcTab } = slice.actions;
export const loginWithBottomsheetReducer = slice.reducer;
