/*
 * Keeps the index of the current slide and scrolls the list to match, after a press through show
 * or after a drag.
 */
import { useState, type RefObject } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { PlatformIsIOS } from '@/core/utils/general';
import { slideAfterDrag } from './slidesHelpers';

type List = RefObject<FlatList | null>;

/** The slide that is on, and what moves a list of slides as wide as the window. */
export function useSlidePaging(list: List, slides: number) {
  const [index, setIndex] = useState(0);

  const show = (next: number) => {
    // Set before the scrolling ends, so dots and caption change at once.
    setIndex(next);
    list.current?.scrollToIndex({ index: next, animated: true });
  };
  const onScrollEndDrag = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const drag = {
      velocity: nativeEvent.velocity?.x,
      offset: nativeEvent.contentOffset.x,
      contentWidth: nativeEvent.contentSize.width,
    };
    const next = slideAfterDrag(drag, index, slides, PlatformIsIOS);
    if (next !== index) show(next);
  };
  // Clamped in case the list got shorter: index 4 with 4 slides gives 3.
  return { index: Math.min(index, slides - 1), show, listProps: { onScrollEndDrag } };
}
