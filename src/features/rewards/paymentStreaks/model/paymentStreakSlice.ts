/*
 * Holds the streak summary, the pending payments, the progress of the login and two activity lists
 * with their loading and failure flags. The sagas answer each request action with its success or
 * failure action. The two lists load separately and meet in settle, which marks the first load as
 * complete once neither is loading. Completed activities grow page by page, but after
 * setRefreshing the next page replaces them. clearActivity empties both lists.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type {
  PaymentStreakActivity,
  PaymentStreakActivityPage,
  PaymentStreakPendings,
  PaymentStreakSummary,
} from './types';

/**
 * Both loading flags start as true, before any request is sent. Otherwise the first list to answer
 * would find the other one idle and complete the first load alone.
 */
const initialState = {
  paymentStreakSummary: null as PaymentStreakSummary | null,
  summaryStatus: 'initial' as RequestStatus,
  paymentStreakPendings: undefined as PaymentStreakPendings | undefined,
  paymentStreakLoginStatus: 'initial' as 'initial' | 'inProgress' | 'done',
  pendingActivities: [] as PaymentStreakActivity[],
  completedActivities: [] as PaymentStreakActivity[],
  /** Empty when there is no further page. */
  activitycursor: '',
  pendingActivitesLoading: true,
  completedActivitesLoading: true,
  havePendingActivitiesFailed: false,
  haveCompletedActivitiesFailed: false,
  firstLoadCompleted: false,
  refreshing: false,
};

/**
 * Taken from the initial value, so the casts there matter: without them a status would be a plain
 * string and the summary could only be null.
 */
type State = typeof initialState;

/**
 * Clears one flag, then looks at both. If the pending list ends first, completed is still loading
 * and firstLoadCompleted stays false; when completed ends too, it turns true. Failures settle as
 * well, so one failed list doesn't hold up the other. Loading a further page doesn't turn it back.
 */
function settle(state: State, list: 'pendingActivitesLoading' | 'completedActivitesLoading') {
  state[list] = false;
  if (!state.pendingActivitesLoading && !state.completedActivitesLoading) state.firstLoadCompleted = true;
}

/**
 * Shared by success and failure: 'done' means that the login was tried, not that it worked.
 */
function endLogin(state: State) {
  state.paymentStreakLoginStatus = 'done';
}

const slice = createSlice({
  name: 'paymentStreak',
  initialState,
  reducers: {
    getPaymentStreakSummaryRequest(state) {
      state.summaryStatus = 'inProgress';
    },
    getPaymentStreakSummarySuccess(state, { payload }: PayloadAction<PaymentStreakSummary>) {
      state.paymentStreakSummary = payload;
      state.summaryStatus = 'done';
    },
    // The summary that was there before stays beside the 'error' status.
    getPaymentStreakSummaryFailure(state) {
      state.summaryStatus = 'error';
    },

    // Changes no state; the action is there for the saga to wait for.
    getPaymentStreakPendingsRequest() {},
    getPaymentStreakPendingsSuccess(state, { payload }: PayloadAction<PaymentStreakPendings | undefined>) {
      state.paymentStreakPendings = payload;
    },
    // The last known pending payments stay.
    getPaymentStreakPendingsFailure() {},

    getPaymentStreakLoginRequest(state) {
      state.paymentStreakLoginStatus = 'inProgress';
    },
    getPaymentStreakLoginSuccess: endLogin,
    getPaymentStreakLoginFailure: endLogin,

    getPaymentStreakPendingActivityRequest(state) {
      state.pendingActivitesLoading = true;
      state.havePendingActivitiesFailed = false;
    },
    // This list comes whole and without a cursor, so it replaces the old one.
    getPaymentStreakPendingActivitySuccess(state, { payload }: PayloadAction<PaymentStreakActivity[]>) {
      state.pendingActivities = payload;
      settle(state, 'pendingActivitesLoading');
    },
    getPaymentStreakPendingActivityFailure(state) {
      state.havePendingActivitiesFailed = true;
      settle(state, 'pendingActivitesLoading');
    },

    // The reducer doesn't read the action, but its type gives the creator its payload, and the
    // saga takes limit and cursor from there.
    getPaymentStreakCompletedActivityRequest(
      state,
      _action: PayloadAction<{ limit: number; cursor: string }>,
    ) {
      state.completedActivitesLoading = true;
      state.haveCompletedActivitiesFailed = false;
    },
    getPaymentStreakCompletedActivitySuccess(state, { payload }: PayloadAction<PaymentStreakActivityPage>) {
      // Must be read before refreshing is reset below. With 20 rows held, a page of 10 makes 30;
      // during a refresh it makes 10, and the old rows stay up to this moment.
      const before = state.refreshing ? [] : state.completedActivities;
      state.completedActivities = [...before, ...payload.activities];
      state.refreshing = false;
      state.activitycursor = payload.next_cursor;
      settle(state, 'completedActivitesLoading');
    },
    // Rows and cursor stay, so the same page can be asked for again. The refresh has to end here
    // too: if it stayed on, the next further page would replace the rows instead of following
    // them.
    getPaymentStreakCompletedActivityFailure(state) {
      state.haveCompletedActivitiesFailed = true;
      state.refreshing = false;
      settle(state, 'completedActivitesLoading');
    },

    // The sagas' takeWhileShown waits for this same action, so emptying the lists and dropping
    // their open requests go together.
    clearActivity(state) {
      state.pendingActivities = [];
      state.completedActivities = [];
      state.firstLoadCompleted = false;
      state.refreshing = false;
    },
    // Touches no rows. It has to come before the answer that is to replace them.
    setRefreshing(state) {
      state.refreshing = true;
    },
  },
});

export const paymentStreakReducer = slice.reducer;
export const {
  getPaymentStreakSummaryRequest,
  getPaymentStreakSummarySuccess,
  getPaymentStreakSummaryFailure,
  getPaymentStreakPendingsRequest,
  getPaymentStreakPendingsSuccess,
  getPaymentStreakPendingsFailure,
  getPaymentStreakLoginRequest,
  getPaymentStreakLoginSuccess,
  getPaymentStreakLoginFailure,
  getPaymentStreakPendingActivityRequest,
  getPaymentStreakPendingActivitySuccess,
  getPaymentStreakPendingActivityFailure,
  getPaymentStreakCompletedActivityRequest,
  getPaymentStreakCompletedActivitySuccess,
  getPaymentStreakCompletedActivityFailure,
  clearActivity,
  setRefreshing,
} = slice.actions;
