import { useState, type RefObject } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type List = RefObject<FlatList | null>;

/** Browsers snap to a slide by themselves and report no drags: the slide that fills most of the list is on. */
export function useSlidePaging(list: List, slides: number) {
  const [index, setIndex] = useState(0);

  const show = (next: number) => {
    list.current?.scrollToIndex({ index: next, animated: true });
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const width = nativeEvent.layoutMeasurement.width;
    if (width) setIndex(Math.round(nativeEvent.contentOffset.x / width));
  };
  return {
    index: Math.min(index, slides - 1),
    show,
    listProps: { onScroll, scrollEventThrottle: 50, pagingEnabled: true },
  };
}
