import { createContext } from 'react';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { getAppState } from '@/platform/app';
import type { RootState } from './rootReducer';

/** When the app was opened and put away, in epoch milliseconds, and the visit's id for analytics. */
type State = {
  lastTimeAppClosed: number | null;
  lastTimeAppOpened: number | null;
  appBackgroundTimeSessionSpecific: number | null;
  shortTermSessionId: string | null;
};

/** A visit goes on unless the app stays in the background for longer than this. */
export const LONGEST_BREAK_MS = 30 * 60 * 1000;

const initialState: State = {
  lastTimeAppClosed: null,
  lastTimeAppOpened: null,
  appBackgroundTimeSessionSpecific: null,
  shortTermSessionId: null,
};

const slice = createSlice({
  name: 'appStateSlice',
  initialState,
  reducers: {
    setLastTimeAppClosed(state, { payload }: PayloadAction<number>) {
      state.lastTimeAppClosed = payload;
    },
    setLastTimeAppOpened(state, { payload }: PayloadAction<number>) {
      state.lastTimeAppOpened = payload;
      // A short break is over, and mustn't grow while the app is used. A long one waits for the next event to end the visit.
      const awaySince = state.appBackgroundTimeSessionSpecific;
      if (awaySince && payload - awaySince <= LONGEST_BREAK_MS) state.appBackgroundTimeSessionSpecific = null;
    },
    setAppBackgroundTimeForSessionSpecific(state, { payload }: PayloadAction<number | null>) {
      state.appBackgroundTimeSessionSpecific = payload;
    },
    setShortTermSessionIDCookie(state, { payload }: PayloadAction<string | null>) {
      state.shortTermSessionId = payload;
    },
  },
});

export const {
  setLastTimeAppClosed,
  setLastTimeAppOpened,
  setAppBackgroundTimeForSessionSpecific,
  setShortTermSessionIDCookie,
} = slice.actions;
export const appStateSliceReducer = slice.reducer;

/** "active", "background" or "inactive", for what reacts while it is on screen. */
export const AppStateContext = createContext<string>(getAppState());

export const selectLastOpenedAt = (state: RootState) => state.appStateSlice.lastTimeAppOpened;
export const selectVisitId = (state: RootState) => state.appStateSlice.shortTermSessionId;
