/*
 * Connects the app with the support chat: it sets up messaging, logs the shopper in, opens the
 * chat and passes on the push token. Failures are reported and not thrown, so callers carry on but
 * aren't told.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { helpCenter, messaging } from '@/platform/support';
import { ConfigMap } from '@/core/config/configMap';
import { answerOf, inField, text } from '@/core/http/answer';
import { get } from '@/core/http/client';
import { noteShopper } from '@/core/store/queryClient';
import { reportUnexpected } from '@/core/utils/errors';
import { PlatformIsIOS } from '@/core/utils/general';
import { setZendeskInitilized } from '@/features/stores/storeDirectory/model/storeDirectorySlice';

export async function performZendeskLogin(): Promise<void> {
  // Must be noted before the request goes out, as the check after the answer refers to this
  // moment.
  const isStillHere = noteShopper();
  try {
    const key = await answerOf(get('/v1/shopper/JWTKey'), inField('key', text));
    // A token that comes after the sign-out would open this shopper's chat to the next.
    if (key && isStillHere()) await messaging.login(key);
  } catch (error) {
    reportUnexpected(error);
  }
}

export async function initializeZendesk(dispatch: Dispatch): Promise<void> {
  const { channelKeyIOS, channelKeyAndroid } = ConfigMap.getCurrent().zenDeskConfig;
  try {
    await messaging.initialize({ channelKey: PlatformIsIOS ? channelKeyIOS : channelKeyAndroid });
    // Comes only after the setup has succeeded; after a failure the store isn't told that the chat
    // was set up.
    dispatch(setZendeskInitilized());
  } catch (error) {
    captureException(error);
  }
}

export function startChat(): void {
  try {
    messaging.openMessagingView();
  } catch (error) {
    captureException(error);
  }
}

/** Answers of the support team arrive as push messages too. */
export function setZendeskNotificationToken(token: string): void {
  try {
    // The token is registered with helpCenter on iOS and with messaging elsewhere.
    if (PlatformIsIOS) helpCenter.setNotificationToken(token);
    else messaging.updatePushNotificationToken(token);
  } catch (error) {
    captureException(error);
  }
}
