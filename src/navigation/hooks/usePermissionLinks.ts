import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { askForPushes } from '@/features/hubs/notifications/model/pushPermissionPrompt';
import { selectLinkToFollow } from '../routes/deepLinkSlice';
import { carries } from '../routes/deepLinkURL';
import { followAlone } from './followAlone';
import { askForLocation } from './locationAccess';

export function useHandlePushPermissionDeepLink(): void {
  const dispatch = useAppDispatch();
  const link = useAppSelector(selectLinkToFollow);
  useEffect(() => {
    if (link && carries(link, 'pushPermissions')) followAlone(dispatch, () => askForPushes(dispatch));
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
