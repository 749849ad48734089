import { useEffect, useState, useSyncExternalStore } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { firstContentPainted, selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { isFrontDoorOpen, onFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { isFirstContentTold, useEndOfStartWhen } from '@/features/shopper/splash/model/useFirstContent';

const FALLBACK_AFTER_MS = 6000;
const LONGEST_FIRST_CONTENT_MS = 1500;
const LONGEST_MOUNT_MS = 200;

/** After six seconds the app goes on without the answers it can do without. */
export function useFallbackElapsed(): boolean {
  const [hasElapsed, setHasElapsed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasElapsed(true), FALLBACK_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  return hasElapsed;
}

/**
 * Ends the start by `firstContentPainted`, which lets the postponed work run:
 * - at once on the signed-out screens;
 * - when a screen with `useFirstContent` reports its content;
 * - after `LONGEST_MOUNT_MS` if no such screen is mounted, as the open one may need the postponed work;
 * - after `LONGEST_FIRST_CONTENT_MS` in any case.
 */
export function useEndOfStart(isScreenOn: boolean, isLoggedIn: boolean): void {
  const dispatch = useAppDispatch();
  const isDoorOpen = useSyncExternalStore(onFrontDoor, isFrontDoorOpen);
  useEndOfStartWhen(isScreenOn && !isLoggedIn && !isDoorOpen);

  const isAwaited = useAppSelector((state) => isScreenOn && !selectIsFirstContentPainted(state));
  useEffect(() => {
    if (!isAwaited) return undefined;
    const goOn = () => dispatch(firstContentPainted());
    const soon = setTimeout(() => !isFirstContentTold() && goOn(), LONGEST_MOUNT_MS);
    const late = setTimeout(goOn, LONGEST_FIRST_CONTENT_MS);
    return () => [soon, late].forEach(clearTimeout);
  }, [dispatch, isAwaited]);
}
