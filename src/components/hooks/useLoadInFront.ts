import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { onLongReturn } from '@/platform/app';

/** Loads when the screen comes to the front, and when the shopper is back at it after a long time outside the app. */
export function useLoadInFront(load: () => void): void {
  useFocusEffect(
    useCallback(() => {
      load();
      return onLongReturn(load);
    }, [load]),
  );
}
