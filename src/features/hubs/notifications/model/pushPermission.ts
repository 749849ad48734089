import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { setPushNotificationSubscriptionType } from '@/platform/engagement';
import { getPushAuthorization } from '@/platform/notifications';
import { setNotificationSettingPush } from '@/features/shopper/profile/model/menuSlice';

export async function isPushAllowed(): Promise<boolean> {
  try {
    return ['authorized', 'provisional'].includes(await getPushAuthorization());
  } catch (error) {
    captureException(error);
    return false;
  }
}

/** For a switch that turns pushes on and off. */
export function switchChangeHandler(isOn: boolean, dispatch: Dispatch): void {
  setPushNotificationSubscriptionType(isOn ? 'subscribed' : 'unsubscribed');
  dispatch(setNotificationSettingPush(isOn));
}

/** The marketing service and the settings screen show what the system allows. */
export async function syncPushPermissionWithBrazeAndRedux(dispatch: Dispatch): Promise<void> {
  switchChangeHandler(await isPushAllowed(), dispatch);
}
