/*
 * Holds where a sign-in or sign-up stands: the step, its flow, and a flag that the step waits to
 * be shown. Full-screen steps set all of it at once through navActivate, while the sheet writes
 * flow and step separately and leaves the flag alone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type State = {
  /** A step waits for the signed-out stack to act on it. */
  navIsActive: boolean;
  goto: string | null;
  flow: string | null;
  pinRequiredForCompletingSignup: boolean;
};

const initialState: State = {
  navIsActive: false,
  goto: null,
  flow: null,
  pinRequiredForCompletingSignup: false,
};

const slice = createSlice({
  name: 'authNavSlice',
  initialState,
  reducers: {
    navActivate(state, { payload }: PayloadAction<{ goto: string; flow?: string | null }>) {
      state.navIsActive = true;
      state.goto = payload.goto;
      // A null, missing or empty flow keeps the one before, so later steps needn't repeat it.
      if (payload.flow) state.flow = payload.flow;
    },
    // Step and flow stay, since later requests still choose their endpoint by the step.
    navDeactivate(state) {
      state.navIsActive = false;
    },
    // Leaves pinRequiredForCompletingSignup alone: it is set just before enterApp, which may end
    // in this reset.
    navReset(state) {
      state.navIsActive = false;
      state.goto = null;
      state.flow = null;
    },
    setFlow(state, { payload }: PayloadAction<{ flow: string | null }>) {
      state.flow = payload.flow;
    },
    setGoto(state, { payload }: PayloadAction<{ goto: string | null }>) {
      state.goto = payload.goto;
    },
    setPinRequiredForCompletingSignup(state, { payload }: PayloadAction<boolean>) {
      state.pinRequiredForCompletingSignup = payload;
    },
  },
});

export const { navActivate, navDeactivate, navReset, setFlow, setGoto, setPinRequiredForCompletingSignup } =
  slice.actions;
export const authNavReducer = slice.reducer;
