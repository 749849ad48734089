import type { Dispatch } from '@reduxjs/toolkit';
import { isAxiosError } from 'axios';
import { captureException } from '@/platform/crashReporting';
import { helpCenter, messaging } from '@/platform/support';
import { ConfigMap } from '@/core/config/configMap';
import { get } from '@/core/http/client';
import { noteShopper } from '@/core/store/queryClient';
import { reportUnexpected } from '@/core/utils/errors';
import { PlatformIsIOS } from '@/core/utils/general';
import { setZendeskInitilized } from '@/features/stores/storeDirectory/model/storeDirectorySlice';

type ChatToken = { key?: string } | undefined;

/** Never rejects: a refusal is answered like a success, and no answer with nothing. */
export const getZendeskChatToken = () =>
  get<ChatToken>('/v1/shopper/JWTKey').catch((error: unknown) => {
    reportUnexpected(error);
    return isAxiosError<ChatToken>(error) ? error.response : undefined;
  });

export async function performZendeskLogin(): Promise<void> {
  const isStillHere = noteShopper();
  const key = (await getZendeskChatToken())?.data?.key;
  // A token that comes after the sign-out would open this shopper's chat to the next.
  if (key && isStillHere()) await messaging.login(key).catch(captureException);
}

export async function initializeZendesk(dispatch: Dispatch): Promise<void> {
  const { channelKeyIOS, channelKeyAndroid } = ConfigMap.getCurrent().zenDeskConfig;
  try {
    await messaging.initialize({ channelKey: PlatformIsIOS ? channelKeyIOS : channelKeyAndroid });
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
    if (PlatformIsIOS) helpCenter.setNotificationToken(token);
    else messaging.updatePushNotificationToken(token);
  } catch (error) {
    captureException(error);
  }
}
