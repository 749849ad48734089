import { useEffect, useState, useSyncExternalStore } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { firstContentPainted, selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { isFrontDoorOpen, onFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';

const FALLBACK_AFTER_MS = 6000;
const LONGEST_FIRST_CONTENT_MS = 1500;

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
 * The first tab tells when its content is there, and the screens of signing in have theirs at once. Where a link opens
 * another screen, or the content is slow, what the start has put off follows after a moment anyway.
 */
export function useEndOfStart(isScreenOn: boolean, isLoggedIn: boolean): void {
  const dispatch = useAppDispatch();
  const isDoorOpen = useSyncExternalStore(onFrontDoor, isFrontDoorOpen);
  useFirstContent(isScreenOn && !isLoggedIn && !isDoorOpen);

  const isAwaited = useAppSelector((state) => isScreenOn && !selectIsFirstContentPainted(state));
  useEffect(() => {
    if (!isAwaited) return undefined;
    const timer = setTimeout(() => dispatch(firstContentPainted()), LONGEST_FIRST_CONTENT_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isAwaited]);
}
