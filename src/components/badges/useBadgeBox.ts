import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

const UNMEASURED = 36;

/** The box takes the size of what it holds, once. A covered screen measures nothing, which doesn't count. */
export function useBadgeBox(disableLayoutCalculation: boolean) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  if (disableLayoutCalculation) return { boxSize: undefined, onLayout: undefined };
  return {
    boxSize: size ?? { width: UNMEASURED, height: UNMEASURED },
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setSize(
        (known) => known ?? (layout.width ? { width: layout.width, height: layout.height } : undefined),
      ),
  };
}
