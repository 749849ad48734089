import { updateServerUninstallToken } from '@/platform/attribution';
import { captureException } from '@/platform/crashReporting';
import { getPushToken } from '@/platform/notifications';
import { checkPermission, requestPermission, type PermissionStatus } from '@/platform/permissions';
import { sendUserPushnotificationToken } from '@/core/http/client';

const isAllowed = (status: PermissionStatus) => status === 'granted' || status === 'limited';

/** Where pushes for this shopper go. */
export function sendTokenToVorpla(token: string): void {
  updateServerUninstallToken(token);
  sendUserPushnotificationToken(token).catch(captureException);
}

/**
 * Registers this phone for pushes. The shopper is asked first, where the system still lets us. Only that is waited for:
 * without a line to its maker's service an iPhone never gets its token.
 */
export async function registerDevice(askIfDenied = true): Promise<void> {
  const status = await checkPermission('notifications');
  const mayPush =
    isAllowed(status) ||
    (askIfDenied && status === 'denied' && isAllowed(await requestPermission('notifications')));
  if (mayPush) getPushToken().then(sendTokenToVorpla).catch(captureException);
}
