/*
 * Keeps the list of notices through loading, clicking and deleting. Loading replaces the list
 * whole, while a click or a deletion changes it only when the success action arrives with the
 * AskID. Deletions are tracked by id, so several can run at once, and a finished one raises a mark
 * that displayedNotificationDeleted lowers again.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { UserAsk } from '../types';

/** The notification centre. */
export type NoticesState = {
  isFetchingNotifications: boolean;
  notifications: UserAsk[];
  /** How the last load ended; null until one has. */
  notificationsOutcome: 'done' | 'error' | null;
  /** Deletions under way, by `AskID`. */
  isBeingDeletedNotifications: Record<number, boolean | undefined>;
  /** The note about the last deletion still has to be shown. */
  displayNotificationDeleted: boolean;
};

export const initialNotices: NoticesState = {
  isFetchingNotifications: false,
  notifications: [],
  notificationsOutcome: null,
  isBeingDeletedNotifications: {},
  displayNotificationDeleted: false,
};

type State = NoticesState;

export const noticesReducers = {
  viewNotificationsRequest(state: State) {
    state.isFetchingNotifications = true;
  },
  viewNotificationsSuccess(state: State, { payload }: PayloadAction<UserAsk[]>) {
    state.isFetchingNotifications = false;
    state.notifications = payload;
    state.notificationsOutcome = 'done';
  },
  // The notices held so far stay, so a failed reload leaves the old list beside the outcome
  // 'error'.
  viewNotificationsFailure(state: State) {
    state.notificationsOutcome = 'error';
    state.isFetchingNotifications = false;
  },
  // Changes nothing yet: the notice counts as unread until the success arrives.
  clickNotificationRequest(_state: State, _action: PayloadAction<number>) {},
  clickNotificationSuccess(state: State, { payload }: PayloadAction<number>) {
    // The list may have been replaced since the click; an id that is no longer in it is passed
    // over.
    const notice = state.notifications.find(({ AskID }) => AskID === payload);
    if (notice) notice.is_clicked = true;
  },
  deleteNotificationRequest(state: State, { payload }: PayloadAction<number>) {
    state.isBeingDeletedNotifications[payload] = true;
  },
  deleteNotificationSuccess(state: State, { payload }: PayloadAction<number>) {
    // The entry is removed, not set to false, so the record holds only deletions still under way.
    delete state.isBeingDeletedNotifications[payload];
    state.notifications = state.notifications.filter(({ AskID }) => AskID !== payload);
    state.displayNotificationDeleted = true;
  },
  deleteNotificationFailure(state: State, { payload }: PayloadAction<number>) {
    delete state.isBeingDeletedNotifications[payload];
  },
  displayedNotificationDeleted(state: State) {
    state.displayNotificationDeleted = false;
  },
};
