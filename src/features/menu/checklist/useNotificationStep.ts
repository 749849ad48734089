import { use, useEffect, useEffectEvent, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { getApiLevel, phonePlatform } from '@/platform/device';
import { getPushAuthorization } from '@/platform/notifications';
import { openAppSettings } from '@/platform/permissions';
import { registerDevice } from '@/features/notifications/pushDevice';
import { AppStateContext } from '@/navigation/appStateSlice';

/** Before this version Android has no question to put: pushes are on unless its settings say otherwise. */
const FIRST_API_LEVEL_THAT_ASKS = 33;

/** Whether the phone lets pushes through, looked up whenever the shopper comes back, and the way to turn them on. */
export function useNotificationStep(openPermissionScreen?: () => void) {
  const [notificationsOn, setNotificationsOn] = useState<boolean>();
  const isInFront = [use(AppStateContext) === 'active', useIsFocused()].every(Boolean);

  async function probe(isPressed: boolean): Promise<void> {
    const status = await getPushAuthorization();
    const isOn = status === 'authorized' || status === 'provisional';
    setNotificationsOn(isOn);
    if (isOn) return;
    if (isPressed && status === 'denied') openAppSettings();
    const isAndroid = phonePlatform === 'android';
    if (isAndroid && getApiLevel() < FIRST_API_LEVEL_THAT_ASKS) await registerDevice(false);
    else if (isPressed && (isAndroid || status === 'notDetermined')) openPermissionScreen?.();
  }

  // A phone that doesn't answer leaves the step as it was.
  const lookUp = useEffectEvent(() => void probe(false).catch(() => setNotificationsOn((held) => !!held)));
  useEffect(() => {
    if (isInFront) lookUp();
  }, [isInFront]);
  return { notificationsOn, turnOn: () => void probe(true).catch(captureException) };
}
