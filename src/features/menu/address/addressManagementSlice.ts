/*
 * Keeps two independent settings for the address sheet, the action and the type of address. Each
 * has its own setter, so a caller that needs both dispatches twice.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What the older address sheet is open for. */
type State = { addressAction: '' | 'add' | 'edit'; addressType: '' | 'billing' | 'home' };

const initialState: State = { addressAction: '', addressType: '' };

const slice = createSlice({
  name: 'addressManagement',
  initialState,
  reducers: {
    updateAddressAction(state, { payload }: PayloadAction<State['addressAction']>) {
      state.addressAction = payload;
    },
    updateAddressType(state, { payload }: PayloadAction<State['addressType']>) {
      state.addressType = payload;
    },
    // Returns the initial state instead of changing the draft, which resets both fields in one
    // action.
    resetAddressActionAndType: () => initialState,
  },
});

export const { updateAddressAction, updateAddressType, resetAddressActionAndType } = slice.actions;
export const addressManagementReducer = slice.reducer;
