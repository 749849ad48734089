/*
 * Puts rows of orders or payments into a `ListPage`, with the given header on top and content
 * cards below. Loading, paging and retrying belong to the owner, who passes flags and callbacks;
 * the list itself only remembers whether the shopper pulled it down. A request to scroll up
 * arrives as a flag, which the list acts on and then reports back as handled.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Divider } from '@/components/modals/Divider';
import { ListPage } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';
import { useOrdersHeader } from './useOrdersHeader';
import { isMissed } from '../model/orderHelpers';
import type { OrdersFilter } from '../model/types';
import { NoOrdersAvailable } from './NoOrdersAvailable';
import { isPayment, OrdersListRow, type OrdersRow } from './OrdersListRow';

type OrdersListProps = {
  status: OrdersFilter;
  rows: OrdersRow[];
  header: ReactElement;
  /** Also while rows that are there are loaded anew. */
  isLoading: boolean;
  isLoadingMore: boolean;
  hasFailed: boolean;
  onRefresh: () => void;
  onLoadMore: () => void;
  onRetry: () => void;
  /**
   * A request, not a state: the owner has to set it back to false in `scrollToTopHandler`, or the
   * next request changes nothing and isn't noticed.
   */
  scrollToTop: boolean;
  scrollToTopHandler: () => void;
};

/**
 * Payments of the same order share its `order_uuid`, so a payment needs its own id to keep the
 * keys unique.
 */
const keyOf = (row: OrdersRow) => (isPayment(row) ? row.payment_uuid : row.order_uuid);
/**
 * Accepts undefined because the row after the last one is asked for too. With missed, missed,
 * upcoming, the divider comes after the second row; a missed row at the very end also gets one.
 */
const isMissedRow = (row?: OrdersRow) => !!row && isPayment(row) && isMissed(row);

export function OrdersList({
  status,
  rows,
  header,
  isLoading,
  isLoadingMore,
  hasFailed,
  onRefresh,
  onLoadMore,
  onRetry,
  scrollToTop,
  scrollToTopHandler,
}: OrdersListProps) {
  const list = useRef<FlatList<OrdersRow>>(null);
  // True from a pull until a render finds `isLoading` false, so loading that nobody pulled for
  // isn't shown as a refresh.
  const [isPulled, setIsPulled] = useState(false);
  // Sets state while rendering, which makes React render again at once. The test of `isPulled` is
  // what keeps this from looping.
  if (isPulled && !isLoading) setIsPulled(false);

  const handled = useRef(scrollToTopHandler);
  // Runs after every render, and has to stay above the scroll effect: effects run in order, so
  // that one then finds the newest handler.
  useEffect(() => {
    handled.current = scrollToTopHandler;
  });
  // Depends on the flag alone. The handler can be a new function on every render, and as a
  // dependency it would start the scroll again while the flag is still set.
  useEffect(() => {
    if (!scrollToTop) return;
    list.current?.scrollToOffset({ offset: 0, animated: true });
    handled.current();
  }, [scrollToTop]);

  const bar = useOrdersHeader();
  return (
    <ListPage
      header={bar}
      isFlush
      listRef={list}
      listProps={{ testID: 'orders-list', initialNumToRender: 4 }}
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <>
          <OrdersListRow row={item} />
          {/* Keeps what was missed apart from what comes next. */}
          {isMissedRow(item) && !isMissedRow(rows[index + 1]) ? <Divider style={styles.divider} /> : null}
        </>
      )}
      top={header}
      bottom={
        <PlacementCards
          placement="content-cards-orders-page"
          pressedFrom="orders-page"
          containerStyle={styles.cards}
        />
      }
      empty={<NoOrdersAvailable type={status} />}
      isLoading={!hasFailed && (isLoadingMore || (isLoading && rows.length === 0))}
      hasFailed={hasFailed}
      failedText={i18n.t('ordersList.loadingFailed')}
      onRetry={onRetry}
      isRefreshing={isPulled}
      onRefresh={() => {
        onRefresh();
        setIsPulled(true);
      }}
      onEndReached={onLoadMore}
    />
  );
}

const styles = StyleSheet.create({
  cards: { marginTop: Spacing.SIXTEEN },
  divider: { marginVertical: Spacing.EIGTH, marginHorizontal: Spacing.SIXTEEN },
});
