/*
 * Holds the answers to two requests, what can be spent at one store and an example of a counter
 * offer, each with its own status. A request action only marks the request as running; the sagas
 * make the call, and the success or failure action then stores or drops the answer.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CounterOffer, MerchantSpendingPower } from './types';

type Status = 'initial' | 'inProgress' | 'success' | 'failure';

type SpendingPowerState = {
  /**
   * The record doesn't say which store it belongs to, so its reader has to know which one was
   * asked for.
   */
  merchantSpendingPowerLimit: MerchantSpendingPower | null;
  error: boolean;
  merchantSpendingPowerLimitStatus: Status;
  /**
   * Absent, not null, until an offer arrives and again after a failure.
   */
  counterOffer?: CounterOffer;
  counterOfferStatus: Status;
};

export const initialState: SpendingPowerState = {
  merchantSpendingPowerLimit: null,
  error: false,
  merchantSpendingPowerLimitStatus: 'initial',
  counterOfferStatus: 'initial',
};

export const spendingPowerSlice = createSlice({
  name: 'spendingPower',
  initialState,
  reducers: {
    /** The payload is the store's merchant UUID. Whoever changes the store clears the old one's record first. */
    getMerchantSpendingPowerLimitRequest(state, _action: PayloadAction<string>) {
      state.error = false;
      // A record that is already there stays while the next one loads, so 'inProgress' doesn't
      // mean that the limit is null.
      state.merchantSpendingPowerLimitStatus = 'inProgress';
    },
    getMerchantSpendingPowerLimitSuccess(state, { payload }: PayloadAction<MerchantSpendingPower>) {
      state.merchantSpendingPowerLimit = payload;
      state.error = false;
      state.merchantSpendingPowerLimitStatus = 'success';
    },
    getMerchantSpendingPowerLimitFailure(state) {
      // Without this a failed reload would leave the old amount in place.
      state.merchantSpendingPowerLimit = null;
      state.error = true;
      state.merchantSpendingPowerLimitStatus = 'failure';
    },
    clearMerchantSpendingPowerLimit(state) {
      state.merchantSpendingPowerLimit = null;
      state.error = false;
      state.merchantSpendingPowerLimitStatus = 'initial';
    },
    getCounterOfferRequest(state) {
      state.counterOfferStatus = 'inProgress';
    },
    getCounterOfferSuccess(state, { payload }: PayloadAction<CounterOffer>) {
      state.counterOffer = payload;
      state.counterOfferStatus = 'success';
    },
    getCounterOfferFailure(state) {
      // State here is an Immer draft, so `delete` is allowed and leaves the key out, as in
      // `initialState`.
      delete state.counterOffer;
      state.counterOfferStatus = 'failure';
    },
  },
});

export const {
  getMerchantSpendingPowerLimitRequest,
  getMerchantSpendingPowerLimitSuccess,
  getMerchantSpendingPowerLimitFailure,
  clearMerchantSpendingPowerLimit,
  getCounterOfferRequest,
  getCounterOfferSuccess,
  getCounterOfferFailure,
} = spendingPowerSlice.actions;
