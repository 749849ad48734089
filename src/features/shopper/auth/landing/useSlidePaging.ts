/*
 * Pages a list of slides by drag or by call: the end of a drag goes through `slideAfterDrag`, and
 * `show` stores the slide and scrolls to it.
 */
import { useState, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { PlatformIsIOS } from '@/core/utils/general';
import { slideAfterDrag } from './slidesHelpers';

type List = RefObject<ScrollView | null>;
type Paging = { slides: number; width: number; firstSlide: number };

/** The slide that is on, and what moves a list of slides as wide as the window. */
export function useSlidePaging(list: List, { slides, width, firstSlide }: Paging) {
  const [index, setIndex] = useState(firstSlide);

  const show = (next: number) => {
    setIndex(next);
    list.current?.scrollTo({ x: next * width, animated: true });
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
  // The stored index can outlast a shrinking list: with 4 slides left, an index of 4 is given out
  // as 3.
  return { index: Math.min(index, slides - 1), show, listProps: { onScrollEndDrag } };
}
