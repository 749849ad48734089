/*
 * Decides whether the shopper gets the system's question, an alert that leads to the settings, or
 * nothing. Nothing happens where pushes are allowed already or the system has no such question.
 * After the system's question, the marketing service and the store are brought in line with what
 * the phone now reports, and the question is noted as asked.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { getApiLevel, phonePlatform } from '@/platform/device';
import { showAlert } from '@/platform/dialogs';
import { checkPermission, openAppSettings } from '@/platform/permissions';
import { i18n } from '@/core/i18n/i18n';
import { getPushPermissionPromptShown, setPushPermissionPromptShown } from '@/core/storage/appStorage';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { registerDevice } from './pushDevice';
import { isPushAllowed, switchChangeHandler, syncPushPermissionWithBrazeAndRedux } from './pushPermission';

/** Older Androids allow pushes without a question. */
export const FIRST_ANDROID_THAT_ASKS = 33;

/** Asks for pushes. The system does so once: afterwards only its settings can change the answer. */
export async function askForPushes(dispatch: Dispatch): Promise<void> {
  // Level 32 ends here, while level 33 goes on to the checks below.
  const isNeverAsked = phonePlatform === 'android' && getApiLevel() < FIRST_ANDROID_THAT_ASKS;
  if (isNeverAsked || (await isPushAllowed())) return;
  // The stored note covers a question asked from here, and `blocked` one that was used up
  // elsewhere.
  if ((await getPushPermissionPromptShown()) || (await checkPermission('notifications')) === 'blocked') {
    showPushSettingsAlert(dispatch);
    return;
  }
  const { PushPermissions } = GAEventCatalog.Permissions.Push;
  PushPermissions();
  try {
    // Waits for the shopper's answer but not for the push token, so a slow token doesn't hold up
    // what follows.
    await registerDevice();
    PushPermissions((await isPushAllowed()) ? 'allow' : 'dont_allow');
  } catch (error) {
    PushPermissions('dont_allow');
    captureException(error);
  } finally {
    // Runs after a failure too. The note is written last, once the answer has been passed on.
    await syncPushPermissionWithBrazeAndRedux(dispatch);
    await setPushPermissionPromptShown();
  }
}

function showPushSettingsAlert(dispatch: Dispatch): void {
  const { PushPermissionsCustom } = GAEventCatalog.Permissions.Push;
  PushPermissionsCustom();
  showAlert(i18n.t('pushSettingsPrompt.title'), i18n.t('pushSettingsPrompt.message'), [
    {
      text: i18n.t('pushSettingsPrompt.maybeLater'),
      style: 'cancel',
      onPress: () => PushPermissionsCustom('dont_allow'),
    },
    {
      text: i18n.t('pushSettingsPrompt.buttonText'),
      onPress: () => {
        PushPermissionsCustom('allow');
        // Switches pushes on before the settings open, without waiting for what is chosen there.
        // If the phone still refuses at a start, `followMissingPushPermission` switches them off
        // again.
        switchChangeHandler(true, dispatch);
        openAppSettings();
      },
    },
  ]);
}
