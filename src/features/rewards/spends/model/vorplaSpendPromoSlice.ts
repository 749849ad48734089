/*
 * Keeps the course of one promo code, from request to answer, next to three loads of their own:
 * store offers, a total and the latest rewarded action. The sheet and the page for codes clear the
 * old outcome when they open, send a request that a saga answers with success or failure, and mark
 * the code as left when they close. A success with `isLeft` set is what `PromoCodeOutcome` waits
 * for; a failure with it set becomes a snack bar.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { RecentAction, SpendDeal } from './types';

type State = {
  /** The code that is being applied. */
  promoCode: string;
  /**
   * True from the request until its success or failure. `clearPromoCode` and `leavePromoCode` read
   * it but don't change it, since neither stops the request.
   */
  isFetching: boolean;
  /** The end of a "redeemCodeView.states." key. */
  errorMessage: string;
  /**
   * Stays true until a clear, a new request or a failure, so a screen that mounts late can still
   * see it.
   */
  success: boolean;
  /** The shopper went elsewhere while the code was on its way. */
  isLeft: boolean;
  /** "MM/DD/YY". */
  expirationDate: string;
  /** What the code gave, in cents. */
  amount: number;
  frontendMessaging?: string;
  vorplaSpendDealStores: (SpendDeal & Store)[];
  isFetchingStores: boolean;
  /** The last load did. */
  hasStoresFailed: boolean;
  totalSpend: number;
  isFetchingTotalSpend: boolean;
  isFetchingActionEvidence: RequestStatus;
  showActionEvidenceModal: boolean;
  recentActionWithEvidence?: RecentAction;
};

export type PromoCodeRequest = { promoCode: string; trackingID: string };

export const initialState: State = {
  promoCode: '',
  isFetching: false,
  errorMessage: '',
  success: false,
  isLeft: false,
  expirationDate: '',
  amount: 0,
  vorplaSpendDealStores: [],
  isFetchingStores: false,
  hasStoresFailed: false,
  totalSpend: 0,
  isFetchingTotalSpend: false,
  isFetchingActionEvidence: 'initial',
  showActionEvidenceModal: false,
};

const SpendPromoSlice = createSlice({
  name: 'spendPromo',
  initialState,
  reducers: {
    applyPromoCodeRequest(state, { payload }: PayloadAction<PromoCodeRequest>) {
      state.isFetching = true;
      state.errorMessage = '';
      state.promoCode = payload.promoCode;
      // Back to false first, so that a second success is again a change from false to true.
      // Effects that depend on `success` would otherwise not run for it.
      state.success = false;
      state.isLeft = false;
    },
    applyPromoCodeSuccess(
      state,
      { payload }: PayloadAction<{ amount: number; expirationDate: string; frontend_messaging?: string }>,
    ) {
      state.isFetching = false;
      state.errorMessage = '';
      state.promoCode = '';
      state.success = true;
      state.expirationDate = payload.expirationDate;
      state.amount = payload.amount;
      state.frontendMessaging = payload.frontend_messaging;
    },
    // Leaves `isLeft` as it is, because the saga reads it right after this to decide on a snack
    // bar. `RedeemCodeView` also dispatches this without any request, for an empty code.
    applyPromoCodeFailure(state, { payload: status }: PayloadAction<string>) {
      state.isFetching = false;
      state.errorMessage = status;
      state.success = false;
      state.expirationDate = '';
      state.amount = 0;
    },
    /** Whoever opens a place for codes begins without the outcome of the last one. A request that runs goes on. */
    clearPromoCode(state) {
      state.errorMessage = '';
      state.success = false;
      // Left with the request still running: true && true keeps the mark, and the outcome is told
      // by `PromoCodeOutcome`. Once the answer is there, `isFetching` is false and the mark goes,
      // which also hides that sheet.
      state.isLeft = state.isLeft && state.isFetching;
      state.expirationDate = '';
      state.amount = 0;
      delete state.frontendMessaging;
    },
    /** That place is closed. What becomes of a code on its way is told wherever the shopper is by then. */
    leavePromoCode(state) {
      // False when the answer came before the place closed: the shopper has seen that outcome
      // there and isn't told twice.
      state.isLeft = state.isFetching;
    },
    resetSlice: () => initialState,
    getVorplaSpendOffersRequest(state) {
      state.isFetchingStores = true;
      state.hasStoresFailed = false;
    },
    getVorplaSpendOffersSuccess(state, { payload }: PayloadAction<(SpendDeal & Store)[]>) {
      state.isFetchingStores = false;
      state.vorplaSpendDealStores = payload;
    },
    getVorplaSpendOffersFailure(state) {
      state.isFetchingStores = false;
      // The stores of an earlier load stay in the list; only the flag tells that the newest load
      // failed.
      state.hasStoresFailed = true;
    },
    getTotalVorplaSpendRequest(state) {
      state.isFetchingTotalSpend = true;
    },
    getTotalVorplaSpendSuccess(state, { payload }: PayloadAction<number>) {
      state.isFetchingTotalSpend = false;
      state.totalSpend = payload;
    },
    getTotalVorplaSpendFailure(state) {
      state.isFetchingTotalSpend = false;
    },
    getRecentActionWithEvidenceRequest(state) {
      state.isFetchingActionEvidence = 'inProgress';
    },
    getRecentActionWithEvidenceSuccess(state, { payload }: PayloadAction<RecentAction | undefined>) {
      state.isFetchingActionEvidence = 'done';
      // Undefined when there is nothing new to tell. The modal flag below is set all the same, so
      // it doesn't prove by itself that there is an action.
      state.recentActionWithEvidence = payload;
      state.showActionEvidenceModal = true;
    },
    getRecentActionWithEvidenceFailure(state) {
      state.isFetchingActionEvidence = 'error';
    },
    hideActionEvidenceModal(state) {
      // The action itself stays in the state: `noteToldAction` runs on this same action and reads
      // it to remember what was told.
      state.showActionEvidenceModal = false;
    },
  },
});

export const {
  applyPromoCodeRequest,
  applyPromoCodeSuccess,
  applyPromoCodeFailure,
  clearPromoCode,
  leavePromoCode,
  resetSlice,
  getVorplaSpendOffersRequest,
  getVorplaSpendOffersSuccess,
  getVorplaSpendOffersFailure,
  getTotalVorplaSpendRequest,
  getTotalVorplaSpendSuccess,
  getTotalVorplaSpendFailure,
  getRecentActionWithEvidenceRequest,
  getRecentActionWithEvidenceSuccess,
  getRecentActionWithEvidenceFailure,
  hideActionEvidenceModal,
} = SpendPromoSlice.actions;

export const vorplaSpendPromoReducer = SpendPromoSlice.reducer;
