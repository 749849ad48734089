import type { PermissionResponse } from 'expo';
import { Platform } from 'react-native';

export type TrackingStatus = 'authorized' | 'denied' | 'not-determined' | 'unavailable';

const load = () => import('expo-tracking-transparency');

function toStatus({ granted, status }: PermissionResponse): TrackingStatus {
  // Only Apple's system knows this question; elsewhere the package says yes to everything.
  if (Platform.OS !== 'ios') return 'unavailable';
  if (granted) return 'authorized';
  return status === 'undetermined' ? 'not-determined' : 'denied';
}

export async function getTrackingStatus(): Promise<TrackingStatus> {
  const { getTrackingPermissionsAsync } = await load();
  return toStatus(await getTrackingPermissionsAsync());
}

/** Asks where the system can; otherwise answers what holds. */
export async function iOSFBGetUserPermissionToTrack(): Promise<TrackingStatus> {
  const { requestTrackingPermissionsAsync } = await load();
  return toStatus(await requestTrackingPermissionsAsync());
}

/** Without an id, tracking is limited. */
export async function getAdvertisingInfo(): Promise<{ id?: string; isLimited: boolean }> {
  const { getAdvertisingId } = await load();
  const id = getAdvertisingId();
  return id ? { id, isLimited: false } : { isLimited: true };
}
