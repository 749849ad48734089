import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { firstContentPainted, selectIsFirstContentPainted } from '@/core/store/splashReducer';

/**
 * For the screen that the app opens on: `isDrawn` once it shows what the shopper came for, or that there is none. Whatever
 * the start has put off follows that paint.
 */
export function useFirstContent(isDrawn: boolean): void {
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
