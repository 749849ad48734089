import { useEffect } from 'react';
import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { askForPushes } from '@/features/notifications/pushPermissionPrompt';
import { closeAllModals, closeAllModalsDone } from '@/features/storeDirectory/storeDirectorySlice';
import { resetDeepLinkUrl } from '../deepLinks/deepLinkSlice';
import { carries } from '../deepLinks/deepLinkURL';
import { askForLocation } from './locationAccess';

/** The system's question needs the screen for itself: open sheets go first. */
function askAlone(dispatch: Dispatch, ask: () => Promise<void>): void {
  dispatch(closeAllModals());
  runAfterInteractions(() => {
    dispatch(closeAllModalsDone());
    ask().catch(captureException);
  });
  dispatch(resetDeepLinkUrl());
}

export function useHandlePushPermissionDeepLink(): void {
  const dispatch = useAppDispatch();
  const link = useAppSelector((state) => state.deepLinkSlice.deepLinkUrl);
  useEffect(() => {
    if (link && carries(link, 'pushPermissions')) askAlone(dispatch, askForPushes);
  }, [dispatch, link]);
}

/** With `isShared` the marketing service may learn where the phone is. */
export function useHandleLocationPermissionDeepLink(isShared: boolean): void {
  const dispatch = useAppDispatch();
  const link = useAppSelector((state) => state.deepLinkSlice.deepLinkUrl);
  useEffect(() => {
    if (link && carries(link, 'locationPermissions')) askAlone(dispatch, () => askForLocation(isShared));
  }, [dispatch, isShared, link]);
}
