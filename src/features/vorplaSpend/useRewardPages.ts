import { useEffect, useEffectEvent } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, useWindowDimensions } from 'react-native';
import type { useGetPendingVorplaSpendInfinite } from './rewardQueries';

/** No card is lower. */
const CARD = 76;

type Query = Pick<
  ReturnType<typeof useGetPendingVorplaSpendInfinite>,
  'data' | 'hasNextPage' | 'isFetchingNextPage' | 'isError' | 'fetchNextPage'
>;

/** For a list of cashback: the next page, when the shopper comes to the end. */
export function useRewardPages({ data, hasNextPage, isFetchingNextPage, isError, fetchNextPage }: Query) {
  const { height } = useWindowDimensions();
  const count = data?.length ?? 0;
  const loadMore = () => {
    if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
  };
  // A list that doesn't fill the window can't be scrolled, and reports no end.
  const fill = useEffectEvent(() => {
    if (!isError && count * CARD < height) loadMore();
  });
  useEffect(() => fill(), [count, height]);
  return {
    loadMore,
    listProps: {
      // The rows are light. Drawn late, they would stop a flick before the end, and the list wouldn't report it.
      initialNumToRender: Math.max(8, count),
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        if (contentOffset.y + 1.5 * layoutMeasurement.height >= contentSize.height) loadMore();
      },
    },
  };
}
