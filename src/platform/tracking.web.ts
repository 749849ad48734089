/*
 * Gives browsers fixed answers without asking the visitor: tracking counts as unavailable, and no
 * advertising id is handed out.
 */
import type { TrackingStatus } from './tracking';

export async function getTrackingStatus(): Promise<TrackingStatus> {
  return 'unavailable';
}

export async function iOSFBGetUserPermissionToTrack(): Promise<TrackingStatus> {
  return 'unavailable';
}

export async function getAdvertisingInfo(): Promise<{ id?: string; isLimited: boolean }> {
  return { isLimited: true };
}
