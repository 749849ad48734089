import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { setStatusBarColor } from '@/features/stores/storeDirectory/model/storeDirectorySlice';

/** Tints the status bar while the screen is in front, once it has slid in. */
export function useStatusBarColor(color: string | undefined, delayMs: number, colorAfter?: string): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !color) return undefined;
    const timer = setTimeout(() => dispatch(setStatusBarColor({ color })), delayMs);
    return () => {
      clearTimeout(timer);
      dispatch(setStatusBarColor({ color: colorAfter }));
    };
  }, [dispatch, isFocused, color, delayMs, colorAfter]);
}
