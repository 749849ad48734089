import type { Dispatch } from '@reduxjs/toolkit';
import { getApiLevel, phonePlatform } from '@/platform/device';
import { getPushAuthorization } from '@/platform/notifications';
import {
  getAppTourReminderTime,
  getAppTourShown,
  getCachedIsShowEarnTabEnabled,
  getIntroGuideShown,
  getNotificationModalShown,
  getSeenBackfillSSNModal,
} from '@/core/storage/appStorage';
import { registerDevice } from '@/features/hubs/notifications/model/pushDevice';
import { followMissingPushPermission } from '@/features/hubs/notifications/model/pushPermission';
import { FIRST_ANDROID_THAT_ASKS } from '@/features/hubs/notifications/model/pushPermissionPrompt';
import type { VorplaUpStatus } from '@/features/shopper/creditBuilding/model/types';

/** Answers whether the shopper is to be asked about pushes. Where there is nothing to ask, it settles them. */
export async function checkNotificationPermission(dispatch: Dispatch): Promise<boolean> {
  try {
    if ((await getNotificationModalShown()) === 'yes') return false;
    const authorization = await getPushAuthorization();
    const isAndroid = phonePlatform === 'android';
    if (isAndroid ? getApiLevel() >= FIRST_ANDROID_THAT_ASKS : authorization === 'notDetermined') return true;
    if (isAndroid) await registerDevice(false);
    await followMissingPushPermission(dispatch);
  } catch {
    // The next start checks again.
  }
  return false;
}

const REMIND_AFTER_MS = 24 * 60 * 60 * 1000;

/** The shopper put the tour off, a day or more ago. */
export async function isTourReminderDue(): Promise<boolean> {
  const [shown, putOffAt] = await Promise.all([getAppTourShown(), getAppTourReminderTime()]);
  return shown === 'no' && !!putOffAt && Date.now() - Date.parse(putOffAt) >= REMIND_AFTER_MS;
}

/** Its second step explains the earn tab, so it waits for the start after that tab was first there. */
export async function isGuideDue(): Promise<boolean> {
  const [shown, hasEarnTab] = await Promise.all([getIntroGuideShown(), getCachedIsShowEarnTabEnabled()]);
  return shown !== 'yes' && hasEarnTab === 'true';
}

export const needsSsn = (status: VorplaUpStatus['verification_status']): boolean =>
  !!status?.need_to_verify && !status.failed_daily_limit && !status.failed_life_limit;

/** It is asked for once on a phone. */
export const wasSsnNeverAsked = async (): Promise<boolean> =>
  ['', 'no'].includes((await getSeenBackfillSSNModal()) ?? '');

const LAST_TIER_ALERT = 24;
/** Each of the six tiers has four alerts: down, up, reset, and reset with a step down. */
const tierPrompts = ['tierDowngrade', 'tierUpgrade', 'tierReset', 'tierDowngrade'] as const;

export const tierPromptOf = (alertId = 0) =>
  alertId >= 1 && alertId <= LAST_TIER_ALERT ? tierPrompts[(alertId - 1) % tierPrompts.length] : undefined;
