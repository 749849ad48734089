import { useState, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

type List = RefObject<ScrollView | null>;
type Paging = { slides: number; width: number; firstSlide: number };

/** Browsers snap to a slide by themselves and report no drags: the slide that fills most of the list is on. */
export function useSlidePaging(list: List, { slides, width, firstSlide }: Paging) {
  const [index, setIndex] = useState(firstSlide);

  const show = (next: number) => {
    list.current?.scrollTo({ x: next * width, animated: true });
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setIndex(Math.round(nativeEvent.contentOffset.x / width));
  };
  return {
    index: Math.min(index, slides - 1),
    show,
    listProps: { onScroll, scrollEventThrottle: 50, pagingEnabled: true },
  };
}
