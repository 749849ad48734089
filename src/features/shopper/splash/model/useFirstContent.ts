import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { firstContentPainted, selectIsFirstContentPainted } from '@/core/store/splashReducer';

/** Whatever the start has put off follows the paint after `isDrawn`. */
export function useEndOfStartWhen(isDrawn: boolean): void {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector((state) => isDrawn && !selectIsFirstContentPainted(state));
  useEffect(() => {
    if (!isDue) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => dispatch(firstContentPainted()));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [dispatch, isDue]);
}

let screensThatTell = 0;

/** Whether the start has to wait for the content of a screen. */
export const isFirstContentTold = () => screensThatTell > 0;

/** For a screen that the app may open on: `isDrawn` once it shows what the shopper came for, or that there is none. */
export function useFirstContent(isDrawn: boolean): void {
  useEndOfStartWhen(isDrawn);
  useEffect(() => {
    screensThatTell += 1;
    return () => {
      screensThatTell -= 1;
    };
  }, []);
}
