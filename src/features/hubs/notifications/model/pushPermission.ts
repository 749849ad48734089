import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { setPushNotificationSubscriptionType } from '@/platform/engagement';
import { getPushAuthorization } from '@/platform/notifications';
import { setNotificationSettingPush } from '@/features/shopper/profile/model/menuSlice';

const readPermission = async () => ['authorized', 'provisional'].includes(await getPushAuthorization());

export async function isPushAllowed(): Promise<boolean> {
  try {
    return await readPermission();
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

/** After the shopper was asked: the marketing service and the settings screen follow the answer. */
export async function syncPushPermissionWithBrazeAndRedux(dispatch: Dispatch): Promise<void> {
  switchChangeHandler(await isPushAllowed(), dispatch);
}

/** At a start. Pushes that the shopper has switched off stay off, whatever the phone allows. */
export async function followMissingPushPermission(dispatch: Dispatch): Promise<void> {
  if (!(await readPermission())) switchChangeHandler(false, dispatch);
}
