/*
 * Binds one of two gift card lists in the store to the requests that fill it. Pages are asked for
 * through `load`, and cards, offset and flags are read from the `giftCard` state, so callers with
 * the same `list` share them. The hook itself keeps nothing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { getPurchasedGiftCardsRequest, getUsedGiftCardsRequest } from '../model/giftCardActions';
import { PAGINATED_GIFT_CARDS_LIMIT_AT_ONCE } from '../model/giftCardConstants';
import { selectPurchasedGiftCards, selectUsedGiftCards } from '../model/giftCardSelectors';

/**
 * `List` is the capitalised form that some state keys need: 'used' reads `usedGiftCardsOffset` but
 * `initialUsedGiftCardsLoaded`.
 */
const lists = {
  purchased: { List: 'Purchased', select: selectPurchasedGiftCards, request: getPurchasedGiftCardsRequest },
  used: { List: 'Used', select: selectUsedGiftCards, request: getUsedGiftCardsRequest },
} as const;

/** One of the wallet's two lists, page by page. Its first page is asked for whenever the wallet comes to the front. */
export function useCardList(list: keyof typeof lists) {
  const { List, select, request } = lists[list];
  const dispatch = useAppDispatch();
  const hasAccount = useIsStandardUser();
  const cards = useAppSelector(select);
  const isLoading = useAppSelector(({ giftCard }) => giftCard[`${list}GiftCardsLoading`]);
  const hasFailed = useAppSelector(({ giftCard }) => giftCard[`${list}GiftCardsFailed`]);
  const offset = useAppSelector(({ giftCard }) => giftCard[`${list}GiftCardsOffset`]);
  const wasLoaded = useAppSelector(({ giftCard }) => giftCard[`initial${List}GiftCardsLoaded`]);
  const hasMore = useAppSelector(({ giftCard }) => giftCard[`canLoadMore${List}GiftCards`]);

  const load = (from: number) =>
    dispatch(
      request({
        showUsed: list === 'used',
        showAvailable: list === 'purchased',
        limit: PAGINATED_GIFT_CARDS_LIMIT_AT_ONCE,
        offset: from,
      }),
    );
  useWhenTrue(useIsFocused() && hasAccount, () => load(0));

  // Before the first answer neither `wasLoaded` nor `hasFailed` is set. That counts as loading, so
  // a list not yet fetched isn't taken for an empty one. Without an account nothing is on its way,
  // and it is false.
  return {
    cards,
    isLoading: hasAccount && (isLoading || (!wasLoaded && !hasFailed)),
    hasFailed,
    // Asks from the stored offset and not from 0, so it goes on where the list stopped.
    retry: () => void load(offset),
    loadMore() {
      // Scrolling doesn't ask for a page while one is under way, nor again after a failure.
      if (hasMore && !isLoading && !hasFailed) load(offset);
    },
  };
}
