import { useEffect } from 'react';
import { captureException } from '@/platform/crashReporting';
import { logCustomEvent, requestLocationInitialization } from '@/platform/engagement';
import { PlatformIsIOS } from '@/core/utils/general';
import { fetchLocation, isGranted } from './locationAccess';

async function shareLocation(): Promise<void> {
  const permissions = PlatformIsIOS
    ? [isGranted('locationWhenInUse'), isGranted('locationAlways')]
    : [isGranted('locationWhenInUse')];
  if (!(await Promise.all(permissions)).some(Boolean)) return;
  requestLocationInitialization();
  await fetchLocation(true);
}

async function logAccess(): Promise<void> {
  const [isAlways, isInUse] = await Promise.all([
    PlatformIsIOS && isGranted('locationAlways'),
    isGranted('locationWhenInUse'),
  ]);
  logCustomEvent('LOCATION_PERMISSIONS', {
    access_level: isAlways ? 'Always' : isInUse ? 'Sometimes' : 'Never',
  });
}

/** Tells the marketing service once a start where the phone is and how far the shopper allows that. Never asks. */
export function useLocationReports(isShared: boolean): void {
  useEffect(() => {
    if (!isShared) return;
    shareLocation().catch(captureException);
    logAccess().catch(captureException);
  }, [isShared]);
}
