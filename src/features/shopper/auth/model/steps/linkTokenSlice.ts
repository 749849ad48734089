/*
 * Tracks how far the request for a link token has come, without holding the token itself. A new
 * request sets the status back to 'inProgress' from wherever it was, so a failed one can be
 * repeated.
 */
import { createSlice } from '@reduxjs/toolkit';

type State = { getLinkTokenStatus: 'initial' | 'inProgress' | 'done' | 'failed' };

const initialState: State = { getLinkTokenStatus: 'initial' };

const slice = createSlice({
  name: 'linkTokenSlice',
  initialState,
  reducers: {
    linkTokenRequest(state) {
      state.getLinkTokenStatus = 'inProgress';
    },
    linkTokenRequestSuccess(state) {
      state.getLinkTokenStatus = 'done';
    },
    linkTokenRequestFailure(state) {
      state.getLinkTokenStatus = 'failed';
    },
  },
});

export const { linkTokenRequest, linkTokenRequestSuccess, linkTokenRequestFailure } = slice.actions;
export const linkTokenReducer = slice.reducer;
