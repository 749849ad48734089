import { captureException } from '@/platform/crashReporting';
import { helpCenter, messaging } from '@/platform/support';
import { PlatformIsIOS } from '@/core/utils/general';

/** Answers of the support team arrive as push messages too. */
export function setZendeskNotificationToken(token: string): void {
  try {
    if (PlatformIsIOS) helpCenter.setNotificationToken(token);
    else messaging.updatePushNotificationToken(token);
  } catch (error) {
    captureException(error);
  }
}
