import { use, useEffect, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { getApiLevel, phonePlatform } from '@/platform/device';
import { getPushAuthorization } from '@/platform/notifications';
import { openAppSettings } from '@/platform/permissions';
import { AppStateContext } from '@/core/store/appStateSlice';
import { registerDevice } from '@/features/hubs/notifications/model/pushDevice';

/** Before this version Android has no question to put: pushes are on unless its settings say otherwise. */
const FIRST_API_LEVEL_THAT_ASKS = 33;

/** Whether pushes are on. If they aren't and the shopper asked for them, the way to turn them on opens. */
async function probeNotificationPermission(openPermissionScreen?: () => void): Promise<boolean> {
  const status = await getPushAuthorization();
  if (status === 'authorized' || status === 'provisional') return true;
  if (openPermissionScreen && status === 'denied') openAppSettings();
  const isAndroid = phonePlatform === 'android';
  if (isAndroid && getApiLevel() < FIRST_API_LEVEL_THAT_ASKS) await registerDevice(false);
  else if (isAndroid || status === 'notDetermined') openPermissionScreen?.();
  return false;
}

/** Whether the phone lets pushes through, looked up whenever the shopper comes back, and the way to turn them on. */
export function useNotificationStep(openPermissionScreen: () => void) {
  const [notificationsOn, setNotificationsOn] = useState<boolean>();
  const isInFront = [use(AppStateContext) === 'active', useIsFocused()].every(Boolean);
  useEffect(() => {
    if (!isInFront) return;
    // A phone that doesn't answer leaves the step as it was.
    probeNotificationPermission().then(setNotificationsOn, () => setNotificationsOn((held) => !!held));
  }, [isInFront]);
  const turnOn = () =>
    void probeNotificationPermission(openPermissionScreen).then(setNotificationsOn, captureException);
  return { notificationsOn, turnOn };
}
