/*
 * Keeps what the older address sheet is open for, and which billing addresses are being removed.
 * The two parts change independently: screens set and reset the sheet, while the deletion actions
 * add a uuid on request and take it out on success or failure.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { DELETE_ADDRESS_FAILURE, DELETE_ADDRESS_REQUEST, DELETE_ADDRESS_SUCCESS } from './addressActions';

type State = {
  /** What the older address sheet is open for. */
  addressAction: '' | 'add' | 'edit';
  addressType: '' | 'billing' | 'home';
  /** Ids of the addresses whose deletion the back end hasn't answered yet. */
  beingDeleted: string[];
};
/**
 * The uuid stands beside `type`, not in a `payload`, so the reducers below read it from the action
 * itself.
 */
type Deletion = { type: string; addressUUID: string };

const initialState: State = { addressAction: '', addressType: '', beingDeleted: [] };

/**
 * Success and failure both end here; the filter drops every entry of the uuid, even if it was
 * requested twice.
 */
function endDeletion(state: State, { addressUUID }: Deletion): void {
  state.beingDeleted = state.beingDeleted.filter((uuid) => uuid !== addressUUID);
}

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
    // Closing the sheet doesn't end deletions under way, so their uuids outlive the reset.
    resetAddressActionAndType: ({ beingDeleted }) => ({ ...initialState, beingDeleted }),
  },
  extraReducers: (builder) =>
    builder
      .addCase(DELETE_ADDRESS_REQUEST as string, (state, { addressUUID }: Deletion) => {
        state.beingDeleted.push(addressUUID);
      })
      .addCase(DELETE_ADDRESS_SUCCESS as string, endDeletion)
      .addCase(DELETE_ADDRESS_FAILURE as string, endDeletion),
});

export const { updateAddressAction, updateAddressType, resetAddressActionAndType } = slice.actions;
export const addressManagementReducer = slice.reducer;
