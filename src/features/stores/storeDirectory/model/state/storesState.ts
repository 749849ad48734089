/*
 * Keeps what the shop knows of gift-card and cashback stores, one looked-up merchant, subscription
 * alerts and the sending of feedback. Each of these has its own request status, so one can fail
 * without marking the others. A success replaces the held data as a whole, while a failure touches
 * the status and, for the merchant, the reason. The reducers write into the state itself and
 * therefore need an Immer draft.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { Feedback, Store, SubscriptionAlert } from '../types';
import { requestMarks } from './requestMarks';

/** Gift-card and cashback stores, the look-up of one merchant, tier alerts and feedback. */
export type StoresState = {
  giftCardStores: Store[];
  giftCardStoresStatus: RequestStatus;
  cashbackStores: Store[];
  cashbackStoresFetchingStatus: RequestStatus;
  fetchingMerchantData: RequestStatus;
  merchantDataByUuid: Store | null;
  /** The last look-up answered that the shopper may not shop there. */
  userNotEligibleForThisStore: boolean;
  /**
   * Null until alerts have come, and again after they are cleared. An empty array means that the
   * answer held none.
   */
  subscriptionAlerts: SubscriptionAlert[] | null;
  isLoadingSubscriptionAlert: RequestStatus;
  isFeedbackSubmitting: RequestStatus;
};

export const initialStores: StoresState = {
  giftCardStores: [],
  giftCardStoresStatus: 'initial',
  cashbackStores: [],
  cashbackStoresFetchingStatus: 'initial',
  fetchingMerchantData: 'initial',
  merchantDataByUuid: null,
  userNotEligibleForThisStore: false,
  subscriptionAlerts: null,
  isLoadingSubscriptionAlert: 'initial',
  isFeedbackSubmitting: 'initial',
};

type State = StoresState;

/** Flips the heart of the first store with that id. */
export function markFavorite(stores: Store[], id: number, isFavorite: boolean): void {
  // Writes into the found store itself, so a store from the state must be part of a draft. An
  // unknown id changes nothing, and other lists that hold the same store need their own call.
  const store = stores.find((one) => one.id === id);
  if (store) store.is_favorite = isFavorite;
}

const { begins, fails } = requestMarks<State>();

export const storesReducers = {
  getGiftCardStoresRequest(state: State) {
    state.giftCardStoresStatus = 'inProgress';
  },
  getGiftCardStoresSuccess(state: State, { payload }: PayloadAction<Store[]>) {
    state.giftCardStores = payload;
    state.giftCardStoresStatus = 'done';
  },
  /** The stores held so far stay. */
  getGiftCardStoresFailure(state: State, _action: PayloadAction<unknown>) {
    state.giftCardStoresStatus = 'error';
  },
  getCashbackStoresSuccess(state: State, { payload }: PayloadAction<Store[]>) {
    state.cashbackStores = payload;
    state.cashbackStoresFetchingStatus = 'done';
  },

  getStoreDataByMerchantUUIDRequest(
    state: State,
    _action: PayloadAction<{ merchant_uuid: string; checkUserEligibility?: boolean }>,
  ) {
    state.fetchingMerchantData = 'inProgress';
    // Forgets the previous merchant at once, so that its data and its refusal can't be taken for
    // those of the one now looked up.
    state.merchantDataByUuid = null;
    state.userNotEligibleForThisStore = false;
  },
  getStoreDataByMerchantUUIDSuccess(state: State, { payload }: PayloadAction<Store>) {
    state.fetchingMerchantData = 'done';
    state.merchantDataByUuid = payload;
  },
  getStoreDataByMerchantUUIDFailure(state: State, { payload }: PayloadAction<'UserNotEligible' | undefined>) {
    state.fetchingMerchantData = 'error';
    // Any other payload, undefined too, counts as an ordinary failure. The merchant stays null,
    // since the request has cleared it.
    state.userNotEligibleForThisStore = payload === 'UserNotEligible';
  },

  getSubscriptionAlertRequest: begins('isLoadingSubscriptionAlert'),
  getSubscriptionAlertSuccess(state: State, { payload }: PayloadAction<SubscriptionAlert[]>) {
    state.isLoadingSubscriptionAlert = 'done';
    state.subscriptionAlerts = payload;
  },
  getSubscriptionAlertFailure: fails('isLoadingSubscriptionAlert'),
  /** The payload is the alert's `shopper_alert_id`. */
  postSubscriptionAlertSeenRequest(_state: State, _action: PayloadAction<string>) {},
  // Neither outcome changes the state: a seen alert stays held until `clearSubscriptionAlert`.
  postSubscriptionAlertSeenSuccess() {},
  postSubscriptionAlertSeenFailure() {},
  clearSubscriptionAlert(state: State) {
    // The status stays as it was, so done together with null means loaded and then cleared.
    state.subscriptionAlerts = null;
  },

  submitFeedbackRequest: begins<Feedback[]>('isFeedbackSubmitting'),
  submitFeedbackSuccess(state: State) {
    state.isFeedbackSubmitting = 'done';
  },
  submitFeedbackFailure: fails('isFeedbackSubmitting'),
  // Without this a finished or failed submission would still show its outcome when the form is
  // used again.
  resetFeedbackState(state: State) {
    state.isFeedbackSubmitting = 'initial';
  },
};
