/*
 * Calls back when the phone is shaken, at most once a second. The sensor module loads later, so
 * the returned function works before and after that.
 */
import { captureException } from './crashReporting';
import type { Remove } from './remove';

/** In multiples of gravity: a hand that gestures stays below. */
const SHAKE_FORCE = 1.9;
const PAUSE = 1000;

export function onShake(callback: () => void): Remove {
  let lastShake = 0;
  let isOver = false;
  let stop: Remove | undefined;

  import('expo-sensors')
    .then(({ Accelerometer }) => {
      // Ended while loading: don't subscribe at all.
      if (isOver) return;
      Accelerometer.setUpdateInterval(100);
      const subscription = Accelerometer.addListener(({ x, y, z }) => {
        // At rest the length is about 1; (1.2, 1.2, 1) gives 1.97 and counts.
        if (Math.hypot(x, y, z) < SHAKE_FORCE || Date.now() - lastShake < PAUSE) return;
        lastShake = Date.now();
        callback();
      });
      stop = () => subscription.remove();
    })
    .catch(captureException);

  return () => {
    isOver = true;
    stop?.();
  };
}
