/*
 * Holds the progress of joining, the membership history with its own progress, and a middle name
 * carried between screens. Request, success and failure actions move a status to 'inProgress',
 * 'done' or 'error'; the calls themselves aren't made here. The two statuses are independent, so a
 * failed join leaves a loaded history as it was.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { VorplaUpMembershipHistory } from './types';

const initialState: {
  joinVorplaUpStatus: RequestStatus;
  vorplaUpMembershipDetail: VorplaUpMembershipHistory | null;
  vorplaUpMembershipLoadingStatus: RequestStatus;
  /** Typed in one screen and sent by a later one. */
  middleNameCA: string;
} = {
  joinVorplaUpStatus: 'initial',
  vorplaUpMembershipDetail: null,
  vorplaUpMembershipLoadingStatus: 'initial',
  middleNameCA: '',
};

/**
 * Redux Toolkit hands the reducers a draft, so assigning to `state` yields a new state and leaves
 * the old one unchanged.
 */
const slice = createSlice({
  name: 'vorplaUpSlice',
  initialState,
  reducers: {
    // A new attempt overwrites an earlier 'error' or 'done'.
    joinVorplaUpRequest(state) {
      state.joinVorplaUpStatus = 'inProgress';
    },
    joinVorplaUpSuccess(state) {
      state.joinVorplaUpStatus = 'done';
    },
    joinVorplaUpFailure(state) {
      state.joinVorplaUpStatus = 'error';
    },
    // Leaves the detail in place, so an earlier history stays readable during a reload.
    vorplaUpMembershipDetailRequest(state) {
      state.vorplaUpMembershipLoadingStatus = 'inProgress';
    },
    vorplaUpMembershipDetailSuccess(state, { payload }: PayloadAction<VorplaUpMembershipHistory>) {
      state.vorplaUpMembershipLoadingStatus = 'done';
      state.vorplaUpMembershipDetail = payload;
    },
    // Keeps the detail too: null after a failed first load, the earlier history after a failed
    // reload. The status alone doesn't tell which.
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
  vorplaUpMembershipDetailRequest,
  vorplaUpMembershipDetailSuccess,
  vorplaUpMembershipDetailFailure,
  updateVorplaUpMiddleNameCA,
} = slice.actions;
export const vorplaUpSliceReducer = slice.reducer;
