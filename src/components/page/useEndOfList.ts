import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatListProps } from 'react-native';

type Given = {
  /** Rows. */
  count: number;
  /** Neither loading nor failed. */
  isReady: boolean;
  onEndReached: FlatListProps<unknown>['onEndReached'];
};
type Reports = Required<Pick<FlatListProps<unknown>, 'onScroll' | 'onLayout' | 'onContentSizeChange'>>;

/**
 * Tells that less than a window's height of rows is left, once for each number of rows. A list tells so itself only when
 * its last row is drawn: late after a flick, and never where the rows don't fill the window.
 */
export function useEndOfList({ count, isReady, onEndReached }: Given): Reports {
  const sizes = useRef({ offset: 0, height: 0, content: 0 });
  const toldAt = useRef(0);

  function look() {
    const { offset, height, content } = sizes.current;
    if (!onEndReached || !isReady || !height || !content || count === toldAt.current) return;
    if (offset + 2 * height < content) return;
    toldAt.current = count;
    // The rows that come into view are drawn first.
    setTimeout(() => onEndReached({ distanceFromEnd: content - offset - height }));
  }
  const lookAgain = useEffectEvent(look);
  useEffect(() => lookAgain(), [count, isReady]);

  const note = (change: Partial<typeof sizes.current>) => {
    Object.assign(sizes.current, change);
    look();
  };
  return {
    onScroll: ({ nativeEvent }) => note({ offset: nativeEvent.contentOffset.y }),
    onLayout: ({ nativeEvent }) => note({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width, content) => note({ content }),
  };
}
