import { createRef, type RefObject, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';

type TrackedElement = {
  id: string;
  onVisibilityChange: () => void;
  /** Share of the element's height that must have come into view. */
  threshold?: number;
  /** Reports once; otherwise every scroll event reports again. */
  once?: boolean;
};

/** Tells when sections of a scrolling page have come into view. Keep the list stable between renders. */
export function useViewportVisibility({ trackedElements }: { trackedElements: readonly TrackedElement[] }) {
  // Views hold on to these, so they may only change with the list.
  const refs = useMemo(
    () =>
      Object.fromEntries(trackedElements.map(({ id }) => [id, createRef<View>()])) as Record<
        string,
        RefObject<View | null>
      >,
    [trackedElements],
  );
  const reported = useRef(new Set<string>());

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const viewportEnd = nativeEvent.contentOffset.y + nativeEvent.layoutMeasurement.height;
    for (const { id, onVisibilityChange, threshold = 0, once = false } of trackedElements) {
      if (once && reported.current.has(id)) continue;
      refs[id].current?.measure((_x, y, _width, height) => {
        if (viewportEnd < y + threshold * height) return;
        // Two scroll events may measure before the first answer.
        if (once && reported.current.has(id)) return;
        if (once) reported.current.add(id);
        onVisibilityChange();
      });
    }
  };
  return { refs, handleScroll };
}
