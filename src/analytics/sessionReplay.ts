/*
 * Starts session recordings and ties them to the shopper. initFullStory asks the consent gate,
 * then whether a recording runs, restarts the recorder and passes a known user on to
 * identifyFullStoryUser, which asks the gate again because it can also be called by itself. The
 * ids that go along come from readUserVars.
 */
import { getFingerPrint, getTrackingID } from '@/core/storage/appStorage';
import { captureException } from '@/platform/crashReporting';
import {
  getCurrentSessionURL,
  identifyReplayUser,
  restartReplay,
  setReplayUserVars,
} from '@/platform/sessionReplay';
import { shouldDisableEventsForCA } from './events/consentGate';
import { MobileProductEvent } from './events/MobileProductEvent';

const RETRY_MS = 1500;

/** What joins a recording with the shopper's events. Missing ones are left out. */
async function readUserVars(): Promise<Record<string, string>> {
  // If either read fails, the whole call rejects; a value that is merely missing is filtered out
  // below.
  const [trackingId, fingerprint] = await Promise.all([getTrackingID(), getFingerPrint()]);
  const vars = {
    ltSessionID_str: MobileProductEvent.longTermSessionID,
    trackingID_str: trackingId,
    fingerprint_str: fingerprint,
  };
  return Object.fromEntries(
    Object.entries(vars).filter((entry): entry is [string, string] => Boolean(entry[1])),
  );
}

/** Starts a recording unless one runs. Until the shopper has agreed, the recorder doesn't hear of them either. */
export async function initFullStory() {
  if (shouldDisableEventsForCA() || (await getCurrentSessionURL())) return;
  restartReplay();
  if (MobileProductEvent.userID) await identifyFullStoryUser(MobileProductEvent.userID);
}

export async function setFullStoryUserVars() {
  try {
    const vars = await readUserVars();
    // Three is the number of entries readUserVars builds, so it has to change along with them.
    if (Object.keys(vars).length === 3) setReplayUserVars(vars);
    else setTimeout(() => setReplayUserVars(vars), RETRY_MS);
  } catch (error) {
    captureException(error);
  }
}

export function addFullStoryUserVars(vars: Record<string, string>) {
  setReplayUserVars(vars);
}

export async function identifyFullStoryUser(userId: string) {
  if (!shouldDisableEventsForCA()) identifyReplayUser(userId, await readUserVars());
}
