import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The toast: one translated text, drawn by whichever sheet or screen hosts it. Empty means none. */
const initialState = { toastMessage: '' };

export const snackBarSlice = createSlice({
  name: 'modal',
  initialState,
  reducers: {
    setToastMessage(state, { payload }: PayloadAction<string>) {
      state.toastMessage = payload;
    },
    resetToastMessage(state) {
      state.toastMessage = '';
    },
  },
});

export const { setToastMessage, resetToastMessage } = snackBarSlice.actions;
