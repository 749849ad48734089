/*
 * Keeps a single preset amount in the store. Dispatching `setPresetAmountForPR` with undefined
 * takes it back to the initial state, in which nothing is preset.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The amount that the next purchase request starts with. */
const initialState: { prPresetAmount: number | undefined } = { prPresetAmount: undefined };

const slice = createSlice({
  name: 'vcManagementSlice',
  initialState,
  reducers: {
    setPresetAmountForPR(state, { payload }: PayloadAction<number | undefined>) {
      state.prPresetAmount = payload;
    },
  },
});

export const { setPresetAmountForPR } = slice.actions;
export const vcManagementReducer = slice.reducer;
