/*
 * Keeps the last answer about fees, the lookup of the phone's network address and the step of the
 * intro guide. The profile sagas do the requests and report back through the success and failure
 * actions. Two requests start the lookup and share one status.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/**
 * Every field is optional, so a lookup can succeed without a city.
 */
export type IpDetails = { city?: string; latitude?: number; longitude?: number };

/** What the fees of a payment are computed for. */
export type FddrRequest = {
  context: 'mobile';
  payment_method_override?: string;
  order_uuid?: string;
  bundled_installments?: string[];
};

/**
 * `INITIAL` is 0 and therefore falsy: compare with the member instead of testing for truth.
 */
export enum IntroGuideStep {
  INITIAL = 0,
  ACCOUNT = 1,
  EARN_TAB = 2,
}

export const HEADER_BAR_HEIGHT = 54;

type State = {
  /** The last answer about fees, as it came. */
  fddrs: Record<string, unknown> | null;
  ipDetailsRequestStatus: 'initial' | 'fetching' | 'done' | 'error';
  /** Where the phone's network address is. */
  ipDetails?: IpDetails;
  introGuideStep: IntroGuideStep;
};

const initialState: State = {
  fddrs: null,
  ipDetailsRequestStatus: 'initial',
  introGuideStep: IntroGuideStep.INITIAL,
};

const slice = createSlice({
  name: 'profileManagement',
  initialState,
  reducers: {
    // Leaves the previous answer in `fddrs`, as does the failure, so what is held may belong to an
    // earlier request.
    postFddrsRequest(_state, _action: PayloadAction<{ data: FddrRequest }>) {},
    postFddrsSuccess(state, { payload }: PayloadAction<Record<string, unknown>>) {
      state.fddrs = payload;
    },
    postFddrsFailure() {},
    // Changes the state just as the plain lookup does; its saga goes on to request the cookie
    // consent once the details are there.
    getIpDetailsAndCookieConsentRequest(state) {
      state.ipDetailsRequestStatus = 'fetching';
    },
    getIpDetailsRequest(state) {
      state.ipDetailsRequestStatus = 'fetching';
    },
    getIpDetailsSuccess(state, { payload }: PayloadAction<IpDetails>) {
      state.ipDetails = payload;
      state.ipDetailsRequestStatus = 'done';
    },
    // Details of an earlier lookup stay, so only the status shows that the latest one failed.
    getIpDetailsError(state) {
      state.ipDetailsRequestStatus = 'error';
    },
    clearIpDetails(state) {
      delete state.ipDetails;
      state.ipDetailsRequestStatus = 'initial';
    },
    setIntroGuideStep(state, { payload }: PayloadAction<IntroGuideStep>) {
      state.introGuideStep = payload;
    },
  },
});

export const {
  postFddrsRequest,
  postFddrsSuccess,
  postFddrsFailure,
  getIpDetailsAndCookieConsentRequest,
  getIpDetailsRequest,
  getIpDetailsSuccess,
  getIpDetailsError,
  clearIpDetails,
  setIntroGuideStep,
} = slice.actions;
export const profileManagementSliceReducer = slice.reducer;
