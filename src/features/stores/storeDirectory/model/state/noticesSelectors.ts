/*
 * Reads the notices, and the marks for their loading and deletion, from the store directory slice.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectNumberOfUnreadNotices = (state: RootState) =>
  state.storeDirectorySlice.notifications.filter(({ is_clicked }) => !is_clicked).length;
export const selectNotices = (state: RootState) => state.storeDirectorySlice.notifications;
export const selectNoticesOutcome = (state: RootState) => state.storeDirectorySlice.notificationsOutcome;
export const selectAreNoticesLoading = (state: RootState) =>
  state.storeDirectorySlice.isFetchingNotifications;
export const selectIsDeletionToBeTold = (state: RootState) =>
  state.storeDirectorySlice.displayNotificationDeleted;
/**
 * Takes the AskID as a second argument. An id without an entry reads as undefined, which the
 * double negation turns into false.
 */
export const selectIsNoticeBeingDeleted = (state: RootState, id: number): boolean =>
  !!state.storeDirectorySlice.isBeingDeletedNotifications[id];
