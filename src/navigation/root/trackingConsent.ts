import { captureException } from '@/platform/crashReporting';
import { getPushAuthorization } from '@/platform/notifications';
import { iOSFBGetUserPermissionToTrack } from '@/platform/tracking';
import { getNotificationModalShown } from '@/core/storage/appStorage';

const PAUSE_UNLESS_ACTIVE_MS = 5000;

/** One question at a time: the one about tracking comes after the one about notifications. */
async function isPushSettled(): Promise<boolean> {
  const [authorization, modalShown] = await Promise.all([
    getPushAuthorization(),
    getNotificationModalShown(),
  ]);
  return authorization !== 'notDetermined' && modalShown === 'yes';
}

let isDone = false;
let isPushKnown = false;
let running: Promise<void> | undefined;

async function ask(appState: string): Promise<void> {
  isPushKnown ||= await isPushSettled();
  if (!isPushKnown) return;
  // The system drops a question that no one can see.
  if (appState !== 'active') await new Promise((resolve) => setTimeout(resolve, PAUSE_UNLESS_ACTIVE_MS));
  isDone = (await iOSFBGetUserPermissionToTrack()) !== 'not-determined';
}

/** Asks a signed-in shopper whether partners may follow them, once the time has come. Call it again until then. */
export async function checkAndRequestATT(isLoggedIn: boolean, appState: string): Promise<void> {
  if (isDone || !isLoggedIn) return;
  running ??= ask(appState)
    .catch(captureException)
    .finally(() => {
      running = undefined;
    });
  await running;
}
