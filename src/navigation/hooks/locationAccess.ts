import { captureException } from '@/platform/crashReporting';
import { showAlert } from '@/platform/dialogs';
import { setLastKnownLocation } from '@/platform/engagement';
import { getCurrentPosition } from '@/platform/location';
import { checkPermission, openAppSettings, requestPermission } from '@/platform/permissions';
import { i18n } from '@/core/i18n/i18n';
import { getLocationStep1Done, setLocationStep1Done } from '@/core/storage/appStorage';
import { PlatformIsIOS } from '@/core/utils/general';

export const isGranted = async (kind: 'locationWhenInUse' | 'locationAlways') =>
  (await checkPermission(kind)) === 'granted';

/** One look at where the phone is. The marketing service learns of it only if it may. */
export async function fetchLocation(isShared: boolean): Promise<void> {
  try {
    const { latitude, longitude } = await getCurrentPosition({
      highAccuracy: true,
      timeout: 10_000,
      maximumAge: 0,
    });
    if (isShared) setLastKnownLocation(latitude, longitude);
  } catch (error) {
    captureException(error);
  }
}

function showLocationSettingsAlert(): void {
  showAlert(i18n.t('locationSettingsPrompt.title'), i18n.t('locationSettingsPrompt.message'), [
    { text: i18n.t('locationSettingsPrompt.maybeLater'), style: 'cancel' },
    { text: i18n.t('locationSettingsPrompt.buttonText'), onPress: openAppSettings },
  ]);
}

/** Asks for access while the app is in use and, once that is granted, on iOS also for access at all times. */
export async function askForLocation(isShared: boolean): Promise<void> {
  const isFirstStepDone = !!(await getLocationStep1Done());
  if (isFirstStepDone) {
    const answer = await requestPermission(PlatformIsIOS ? 'locationAlways' : 'locationWhenInUse');
    if (PlatformIsIOS && answer !== 'granted') showLocationSettingsAlert();
    return;
  }
  if ((await requestPermission('locationWhenInUse')) !== 'granted') return;
  await setLocationStep1Done();
  if (PlatformIsIOS) await fetchLocation(isShared);
  else if ((await requestPermission('locationWhenInUse')) !== 'granted') showLocationSettingsAlert();
}
