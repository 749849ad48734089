/*
 * Keeps one status for the adding of a payment method, set by one action and put back by the
 * other.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** How far the adding of a payment method from the card tab has come. */
type AddingStatus = 'initial' | 'loading' | 'done' | 'error';

const initialState: { isAddingPaymentMethod: AddingStatus } = { isAddingPaymentMethod: 'initial' };

const slice = createSlice({
  name: 'paymentMethodManagement',
  initialState,
  reducers: {
    // Takes one of the four status words, not a boolean, despite its name.
    isAddingPaymentMethod(state, { payload }: PayloadAction<AddingStatus>) {
      state.isAddingPaymentMethod = payload;
    },
    resetIsAddingPaymentMethod(state) {
      state.isAddingPaymentMethod = 'initial';
    },
  },
});

export const { isAddingPaymentMethod, resetIsAddingPaymentMethod } = slice.actions;
export const paymentMethodManagementSliceReducer = slice.reducer;
