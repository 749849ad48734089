import { useEffect } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useDisableEventsForCA } from '@/core/flags/featureFlags';
import { selectSharesLocation } from '@/core/flags/questions';
import { getPushPermissionPromptShown } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { followMissingPushPermission } from '@/features/hubs/notifications/model/pushPermission';
import { useSupportServices } from '@/features/shopper/support/model/useSupportServices';
import { useAppsFlyerAppOpenLogger } from './useAppsFlyerAppOpenLogger';
import { useLocationReports } from './useLocationReports';
import { useHandleThanksDeepLink } from './useHandleThanksDeepLink';
import { useHandleLocationPermissionDeepLink, useHandlePushPermissionDeepLink } from './usePermissionLinks';
import { useSignedInLinks } from './useSignedInLinks';
import { useStoreOfMessage } from './useStoreOfMessage';
import { useVWOCohortSegment } from './useVWOCohortSegment';

/** What acts on the whole app while somebody is signed in. Mounted once, beside the tabs. */
export function useSignedInHooks(showVorplaCard: boolean): void {
  const mayTellPartners = !useDisableEventsForCA();
  const isLocationShared = useAppSelector(selectSharesLocation);
  const mayShareLocation = mayTellPartners && isLocationShared;

  useSignedInLinks(showVorplaCard);
  useStoreOfMessage();
  useHandleThanksDeepLink();
  useHandlePushPermissionDeepLink();
  useHandleLocationPermissionDeepLink(mayShareLocation);
  useLocationReports(mayShareLocation);
  useAppsFlyerAppOpenLogger(mayTellPartners);
  useSyncPushPermissionWithBraze();
  useVWOCohortSegment();
  useSupportServices();
}

function useSyncPushPermissionWithBraze(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    getPushPermissionPromptShown()
      .then((wasAsked) => (wasAsked ? followMissingPushPermission(dispatch) : undefined))
      .catch(captureException);
  }, [dispatch]);
}
