import type { ComponentType } from 'react';
import { captureException } from '@/platform/crashReporting';
import { failPress, frontDoor, isFrontDoorOpen, onFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { fetchLaterScriptOnDemand, runSharedScript } from './sharedScripts';
import { warmUp } from './warmUp';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/** Over at once when the shopper presses something. */
const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      stopListening();
      resolve();
    };
    const timer = setTimeout(end, milliseconds);
    const stopListening = onFrontDoor(() => frontDoor().press && end());
  });

const nextPaint = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

async function load(): Promise<ComponentType> {
  await runSharedScript();
  const { startApp } = await import('../startApp');
  if (isFrontDoorOpen()) await warmUp();
  return startApp();
}

/** Fetches the app, after the front door is on screen. Without a line it tries again, in growing pauses. */
export async function loadApp(): Promise<ComponentType> {
  if (isFrontDoorOpen()) await nextPaint();
  fetchLaterScriptOnDemand();
  for (let wait = FIRST_PAUSE; ; wait = Math.min(2 * wait, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch (error) {
      captureException(error);
      failPress();
      await pause(wait);
    }
  }
}
