import type { ReactElement, ReactNode, Ref } from 'react';
import {
  FlatList,
  type FlatListProps,
  RefreshControl,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { NotLoaded } from '../containers/NotLoaded';
import { RetryNote } from '../messages/RetryNote';
import { Spacing } from '../styles/spacing';
import { GUTTER } from './frame';
import { PageFrame, type PageFrameProps } from './PageFrame';
import { Skeleton } from './Skeleton';
import { useEndOfList } from './useEndOfList';

type BodyProps = PageFrameProps & {
  isLoading?: boolean;
  /** The shape of what is loading, where a few rows aren't it. */
  skeleton?: ReactElement;
  hasFailed?: boolean;
  /** "We couldn’t load your cards." What to do about it is added. */
  failedText?: string;
  onRetry?: () => void;
  /** A pull at the top loads anew. */
  onRefresh?: () => void;
  isRefreshing?: boolean;
  /** No gutter and no gaps: the content reaches the edges, and brings its own margins. */
  isFlush?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
};

type PageProps = BodyProps & {
  /** Shown in place of the children when given: `empty={cards.length === 0 && <EmptyState … />}`. */
  empty?: ReactElement | false | null;
  /** Nothing in it can be pressed: the keyboard reaches the page itself, to scroll it. */
  isOnlyText?: boolean;
  scrollRef?: Ref<ScrollView>;
  children?: ReactNode;
};

/** A screen that scrolls, its children one below the other. While it is loading or has failed, they and the foot wait. */
export function Page({
  isLoading,
  skeleton = <Skeleton />,
  hasFailed,
  failedText,
  onRetry,
  onRefresh,
  isRefreshing = false,
  isFlush,
  contentStyle,
  empty,
  isOnlyText,
  scrollRef,
  children,
  foot,
  ...frame
}: PageProps) {
  const failure = hasFailed && <Failure text={failedText} onRetry={onRetry} />;
  const notReady = isLoading ? skeleton : failure;
  const standIn = notReady || empty;
  return (
    <PageFrame {...frame} foot={notReady ? null : foot}>
      <ScrollView
        ref={scrollRef}
        tabIndex={isOnlyText ? 0 : undefined}
        keyboardShouldPersistTaps="handled"
        refreshControl={onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
        contentContainerStyle={[
          styles.body,
          (standIn || !isFlush) && [styles.gutter, styles.apart],
          !standIn && contentStyle,
        ]}
      >
        {standIn || children}
      </ScrollView>
    </PageFrame>
  );
}

type ListPageProps<Item> = BodyProps &
  Pick<FlatListProps<Item>, 'renderItem' | 'keyExtractor' | 'onEndReached'> & {
    data: readonly Item[] | undefined;
    /** Scrolls with the rows, and stays while they load. */
    top?: ReactElement;
    /** Below the last row. */
    bottom?: ReactElement;
    /** When everything has loaded and there are no rows. */
    empty: ReactElement;
    listRef?: Ref<FlatList<Item>>;
    /** Whatever else the list is to be told: columns, separators. */
    listProps?: Partial<FlatListProps<Item>>;
  };

/** A screen that is one long list. Rows that are there stay: the next page's loading or failure shows below them. */
export function ListPage<Item>({
  isLoading,
  skeleton,
  hasFailed,
  failedText,
  onRetry,
  onRefresh,
  isRefreshing = false,
  isFlush,
  contentStyle,
  data,
  renderItem,
  keyExtractor,
  onEndReached,
  top,
  bottom,
  empty,
  listRef,
  listProps,
  ...frame
}: ListPageProps<Item>) {
  const hasRows = Boolean(data?.length);
  const endReports = useEndOfList({
    count: data?.length ?? 0,
    isReady: !isLoading && !hasFailed,
    onEndReached,
  });
  let end: ReactElement | null = hasRows ? null : empty;
  if (isLoading) end = hasRows ? <Skeleton rows={1} /> : (skeleton ?? <Skeleton />);
  else if (hasFailed) end = <Failure text={failedText} onRetry={onRetry} isNote={hasRows} />;

  return (
    <PageFrame {...frame}>
      <FlatList
        ref={listRef}
        data={data}
        renderItem={renderItem}
        keyExtractor={keyExtractor}
        ListHeaderComponent={top}
        ListFooterComponent={
          end ? <View style={[styles.end, isFlush && styles.endGutter]}>{end}</View> : bottom
        }
        ListFooterComponentStyle={!hasRows && styles.grow}
        refreshing={isRefreshing}
        onRefresh={onRefresh}
        onEndReached={onEndReached}
        onEndReachedThreshold={1}
        {...(onEndReached && endReports)}
        initialNumToRender={6}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={16}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.body, !isFlush && styles.gutter, contentStyle]}
        {...listProps}
      />
    </PageFrame>
  );
}

function Failure({ text, onRetry, isNote }: { text?: string; onRetry?: () => void; isNote?: boolean }) {
  const advice = useFailureAdvice();
  const Look = isNote ? RetryNote : NotLoaded;
  return <Look text={`${text ?? i18n.t('page.notLoaded')} ${advice}`} onRetry={onRetry} />;
}

const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingBottom: Spacing.TWENTYFOUR },
  gutter: { paddingHorizontal: GUTTER, paddingTop: Spacing.SIXTEEN },
  apart: { gap: Spacing.SIXTEEN },
  grow: { flexGrow: 1 },
  end: { flexGrow: 1, paddingTop: Spacing.EIGTH },
  endGutter: { paddingHorizontal: GUTTER },
});
