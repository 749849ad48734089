import { useCallback, useRef } from 'react';
import { useFocusEffect } from '@react-navigation/native';

/**
 * For the step that follows a slow answer, such as going back: by then the shopper may be somewhere else. The step is
 * taken at once, or when this screen is in front again, and not at all once the screen was left for good.
 */
export function useWhenInFront(): (step: () => void) => void {
  const isInFront = useRef(false);
  const waiting = useRef<() => void>(undefined);

  useFocusEffect(
    useCallback(() => {
      const step = waiting.current;
      waiting.current = undefined;
      isInFront.current = true;
      step?.();
      return () => {
        isInFront.current = false;
      };
    }, []),
  );

  return (step) => {
    if (isInFront.current) step();
    else waiting.current = step;
  };
}
