import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { askForPushes } from '@/features/notifications/pushPermissionPrompt';
import { selectLinkToFollow } from '../deepLinks/deepLinkSlice';
import { carries } from '../deepLinks/deepLinkURL';
import { followAlone } from './followAlone';
import { askForLocation } from './locationAccess';

export function useHandlePushPermissionDeepLink(): void {
  const dispatch = useAppDispatch();
  const link = useAppSelector(selectLinkToFollow);
  useEffect(() => {
    if (link && carries(link, 'pushPermissions')) followAlone(dispatch, askForPushes);
  }, [dispatch, link]);
}

/** With `isShared` the marketing service may learn where the phone is. */
export function useHandleLocationPermissionDeepLink(isShared: boolean): void {
  const dispatch = useAppDispatch();
  const link = useAppSelector(selectLinkToFollow);
  useEffect(() => {
    if (link && carries(link, 'locationPermissions')) followAlone(dispatch, () => askForLocation(isShared));
  }, [dispatch, isShared, link]);
}
