import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import {
  closeAllModals,
  closeAllModalsDone,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { resetDeepLinkUrl } from '../routes/deepLinkSlice';

/** An open sheet would lie over whatever a link or message shows. */
export function afterSheets(dispatch: Dispatch, task: () => void): void {
  dispatch(closeAllModals());
  runAfterInteractions(() => {
    dispatch(closeAllModalsDone());
    task();
  });
}

/** For links that lay something over the app, and are done with then. */
export function followAlone(dispatch: Dispatch, show: () => Promise<void>): void {
  afterSheets(dispatch, () => {
    show().catch(captureException);
  });
  dispatch(resetDeepLinkUrl());
}
