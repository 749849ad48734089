/*
 * Asks the system whether pushes may be shown and passes the answer on to the marketing service
 * and the store.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { setPushNotificationSubscriptionType } from '@/platform/engagement';
import { getPushAuthorization } from '@/platform/notifications';
import { setNotificationSettingPush } from '@/features/menu/menuSlice';

export async function isPushAllowed(): Promise<boolean> {
  try {
    // The `await` sits inside the `try`, so a failed lookup is reported and counts as not allowed,
    // which the sync below then passes on.
    return ['authorized', 'provisional'].includes(await getPushAuthorization());
  } catch (error) {
    captureException(error);
    return false;
  }
}

/** The marketing service and the settings screen show what the system allows. */
export async function syncPushPermissionWithBrazeAndRedux(dispatch: Dispatch): Promise<void> {
  const isAllowed = await isPushAllowed();
  setPushNotificationSubscriptionType(isAllowed ? 'subscribed' : 'unsubscribed');
  dispatch(setNotificationSettingPush(isAllowed));
}
