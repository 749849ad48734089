/*
 * Keeps what joining and the membership page need beside the record itself: the progress of
 * joining, whether the SSN was verified, the membership history and a middle name. The request
 * reducers only set a status; a saga listens for the same action, makes the call and puts the
 * success or failure. Reducers may assign to `state`, because Redux Toolkit runs them on an Immer
 * draft.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { RequestFailure } from '@/core/utils/errors';
import type { VorplaUpMembershipHistory } from './types';

const initialState: {
  joinVorplaUpStatus: RequestStatus;
  /**
   * Read it only while the status is 'error': a new request or a success changes the status and
   * leaves this value in place.
   */
  joinVorplaUpFailure?: RequestFailure;
  /** The shopper's status doesn't tell a number that was verified from one that was never given. */
  isSsnVerified: boolean;
  /**
   * Null until a load succeeds. A later failed load keeps the history that is already here.
   */
  vorplaUpMembershipDetail: VorplaUpMembershipHistory | null;
  vorplaUpMembershipLoadingStatus: RequestStatus;
  /** Typed in one screen and sent by a later one. */
  middleNameCA: string;
} = {
  joinVorplaUpStatus: 'initial',
  isSsnVerified: false,
  vorplaUpMembershipDetail: null,
  vorplaUpMembershipLoadingStatus: 'initial',
  middleNameCA: '',
};

const slice = createSlice({
  name: 'vorplaUpSlice',
  initialState,
  reducers: {
    joinVorplaUpRequest(state) {
      state.joinVorplaUpStatus = 'inProgress';
    },
    joinVorplaUpSuccess(state) {
      state.joinVorplaUpStatus = 'done';
    },
    joinVorplaUpFailure(state, { payload }: PayloadAction<RequestFailure>) {
      state.joinVorplaUpStatus = 'error';
      state.joinVorplaUpFailure = payload;
    },
    // Dispatched by the SSN form once the number is accepted for credit building, not for the
    // account alone.
    ssnVerified(state) {
      state.isSsnVerified = true;
    },
    vorplaUpMembershipDetailRequest(state) {
      state.vorplaUpMembershipLoadingStatus = 'inProgress';
    },
    vorplaUpMembershipDetailSuccess(state, { payload }: PayloadAction<VorplaUpMembershipHistory>) {
      state.vorplaUpMembershipLoadingStatus = 'done';
      state.vorplaUpMembershipDetail = payload;
    },
    // Takes no payload, so the saga's failure callback drops the error and only the status tells
    // of it.
    vorplaUpMembershipDetailFailure(state) {
      state.vorplaUpMembershipLoadingStatus = 'error';
    },
    updateVorplaUpMiddleNameCA(state, { payload }: PayloadAction<string>) {
      state.middleNameCA = payload;
    },
  },
});

export const {
  joinVorplaUpRequest,
  joinVorplaUpSuccess,
  joinVorplaUpFailure,
  ssnVerified,
  vorplaUpMembershipDetailRequest,
  vorplaUpMembershipDetailSuccess,
  vorplaUpMembershipDetailFailure,
  updateVorplaUpMiddleNameCA,
} = slice.actions;
export const vorplaUpSliceReducer = slice.reducer;
