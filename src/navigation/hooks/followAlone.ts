import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { closeAllModals, closeAllModalsDone } from '@/features/storeDirectory/storeDirectorySlice';
import { resetDeepLinkUrl } from '../deepLinks/deepLinkSlice';

/** For links that lay something over the app: open sheets go first, and the link is done with. */
export function followAlone(dispatch: Dispatch, show: () => Promise<void>): void {
  dispatch(closeAllModals());
  runAfterInteractions(() => {
    dispatch(closeAllModalsDone());
    show().catch(captureException);
  });
  dispatch(resetDeepLinkUrl());
}
