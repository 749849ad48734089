/*
 * Builds a dial link for the platform and opens it, or shows an alert when the phone can't.
 * `callNumber` doesn't wait for `dial`, so a returned number means only that one was given.
 */
import { captureException } from '@/platform/crashReporting';
import { showAlert } from '@/platform/dialogs';
import { phonePlatform } from '@/platform/device';
import { canOpenURL, dialDirectly, openURL } from '@/platform/linking';
import { i18n } from '@/core/i18n/i18n';
import { AppLogger } from './appLogger';

/** Opens the dialler and answers at once. */
export function callNumber(number: string): string | undefined {
  if (!number) {
    AppLogger({
      message: 'support phone number missing',
      filePath: 'src/utils/phoneUtils',
      functionName: 'callNumber()',
    });
    return undefined;
  }
  dial(number).catch(captureException);
  return number;
}

async function dial(number: string): Promise<void> {
  const link = phonePlatform === 'ios' ? `telprompt:${number}` : `tel://${number}`;
  // On iOS a refused link leads straight to the alert; elsewhere `dialDirectly` is tried first.
  if (await canOpenURL(link)) {
    await openURL(link);
  } else if (phonePlatform === 'ios' || !(await dialDirectly(number))) {
    showAlert(i18n.t('helpView.phoneNotAvailable'));
  }
}
