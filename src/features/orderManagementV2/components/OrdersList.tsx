/*
 * Draws the rows of payments and orders in one virtualised list, with the caller's header above
 * and a footer for failure, loading or emptiness. The data and the loading flags belong to the
 * caller; kept here is only whether the shopper pulled to refresh, which decides which spinner
 * shows.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { LoadingView } from '@/components/containers/LoadingView';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import type { OrdersFilter } from '../types';
import { NoOrdersAvailable } from './NoOrdersAvailable';
import { OrdersFailed } from './OrdersFailed';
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
  scrollToTop: boolean;
  scrollToTopHandler: () => void;
};

/**
 * Rows are of two kinds, and each kind has its own id field.
 */
const keyOf = (row: OrdersRow) => (isPayment(row) ? row.payment_uuid : row.order_uuid);
/**
 * Takes undefined too, for the row after the last one. An order is never missed, only a payment.
 */
const isMissed = (row?: OrdersRow) => !!row && isPayment(row) && (row.is_delinquent || row.is_late);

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
  const [isPulled, setIsPulled] = useState(false);
  // Ends the pull once loading is over. Setting state during render makes React render again at
  // once, before children see the old value.
  if (isPulled && !isLoading) setIsPulled(false);

  // Holds the newest handler, so a new function from the caller doesn't scroll the list again.
  const handled = useRef(scrollToTopHandler);
  useEffect(() => {
    handled.current = scrollToTopHandler;
  });
  // Runs when the flag changes, so it must turn false before it can scroll again.
  useEffect(() => {
    if (!scrollToTop) return;
    list.current?.scrollToOffset({ offset: 0, animated: true });
    handled.current();
  }, [scrollToTop]);

  // The order matters: a failure wins over loading, and "no orders" waits until loading has ended.
  // During a pull the list's own spinner suffices.
  let footer: ReactElement | null = null;
  if (hasFailed) footer = <OrdersFailed onRetry={onRetry} />;
  else if (isLoadingMore || (isLoading && rows.length === 0 && !isPulled))
    footer = <LoadingView containerStyle={styles.loading} />;
  else if (rows.length === 0 && !isLoading) footer = <NoOrdersAvailable type={status} />;

  return (
    <FlatList
      ref={list}
      testID="orders-list"
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <>
          <OrdersListRow row={item} />
          {/* Keeps what was missed apart from what comes next. */}
          {isMissed(item) && !isMissed(rows[index + 1]) ? <Divider style={styles.divider} /> : null}
        </>
      )}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      refreshing={isPulled}
      onRefresh={() => {
        // `isLoading` must be true by the next render, or the pull ends at once.
        onRefresh();
        setIsPulled(true);
      }}
      onEndReached={onLoadMore}
      onEndReachedThreshold={1}
      initialNumToRender={6}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Spacing.TWENTYFOUR },
  divider: { marginVertical: Spacing.EIGTH, marginHorizontal: Spacing.SIXTEEN },
  loading: { paddingVertical: Spacing.TWENTYFOUR },
});
