import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type State = {
  /** The phone number was handed to the bank-link partner, which hasn't answered yet. */
  isPlaidLayerLoading: boolean;
  /** Whether the sign-up still waits for the partner. */
  shouldPlaidLayerTrigger: boolean;
};

const initialState: State = { isPlaidLayerLoading: false, shouldPlaidLayerTrigger: true };

const slice = createSlice({
  name: 'plaidIdentitySlice',
  initialState,
  reducers: {
    plaidLayerSubmitted(state, { payload }: PayloadAction<boolean>) {
      state.isPlaidLayerLoading = payload;
    },
    triggerPlaidLayer(state, { payload }: PayloadAction<boolean>) {
      state.shouldPlaidLayerTrigger = payload;
    },
  },
});

export const { plaidLayerSubmitted, triggerPlaidLayer } = slice.actions;
export const plaidIdentityReducer = slice.reducer;
