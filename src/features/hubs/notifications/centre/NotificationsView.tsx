/*
 * Shows the notification centre as a list with marketing cards on top, and a snack bar that tells
 * of a deletion. Everything it shows about the notices is read from the store; loading, dismissing
 * and refreshing are dispatched actions, so the page keeps only the fact that it was pulled.
 * Opening and closing are reported from one effect, while a second one loads the notices if nobody
 * has asked for them yet. Each notice is drawn by `NotificationView`, which gets the frame's width
 * for its swipe distances.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logCustomEvent } from '@/platform/engagement';
import { runAfterInteractions } from '@/platform/interactions';
import { setBadgeNumber } from '@/platform/notifications';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PlatformIsIOS } from '@/core/utils/general';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BRAZE_CUSTOM_EVENTS } from '@/analytics/events/brazeEvents';
import { EmptyNotifications } from '@/components/illustrations/EmptyNotifications';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { ListPage } from '@/components/page/Page';
import { SnackBar } from '@/components/snackBar/SnackBar';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';
import {
  useHandleBrazeContentCardNavigation,
  usePlacement,
} from '@/features/shopper/contentCards/model/contentCardHooks';
import {
  displayedNotificationDeleted,
  viewNotificationsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { BrazeContentCards } from '@/features/shopper/contentCards/BrazeContentCards';
import {
  selectAreNoticesLoading,
  selectIsDeletionToBeTold,
  selectNotices,
  selectNoticesOutcome,
} from '@/features/stores/storeDirectory/model/state/noticesSelectors';
import { NotificationView } from './NotificationView';

/**
 * Called at opening and again at each pull, since new pushes may have raised the number in
 * between.
 */
function clearBadge(): void {
  if (PlatformIsIOS) setBadgeNumber(0);
}

/** The notification centre: what the service wants the shopper to know or do. */
export function NotificationsView() {
  const dispatch = useAppDispatch();
  const screenWidth = useFrameWidth();
  const notices = useAppSelector(selectNotices);
  const isFetching = useAppSelector(selectAreNoticesLoading);
  const outcome = useAppSelector(selectNoticesOutcome);
  const isDeleted = useAppSelector(selectIsDeletionToBeTold);
  // Tells a pull from a fetch that began otherwise, so that the first load shows no refresh
  // spinner. It is not set back: after one pull, later fetches on this page show the spinner too.
  const [wasPulled, setPulled] = useState(false);
  const load = () => dispatch(viewNotificationsRequest());

  // `dispatch` doesn't change, so this runs once per visit. The cleanup sends the same action as
  // dismissing the snack bar, so that a deletion told on this visit isn't told again on the next.
  useEffect(() => {
    GAEventCatalog.UserAsks.AsksPageOpened();
    logCustomEvent(BRAZE_CUSTOM_EVENTS.NOTIFICATION_PAGE_VIEWED);
    clearBadge();
    return () => {
      GAEventCatalog.UserAsks.AsksPageClosed();
      dispatch(displayedNotificationDeleted());
    };
  }, [dispatch]);
  // The shop loads them, but a link can lead here first.
  const wasNeverAsked = !outcome && !isFetching;
  // Once the fetch starts or an outcome arrives, `wasNeverAsked` falls, and the effect sends no
  // second request. A failed load counts as an outcome, so it isn't repeated from here: that takes
  // a retry or a pull.
  useEffect(() => {
    if (wasNeverAsked) dispatch(viewNotificationsRequest());
  }, [dispatch, wasNeverAsked]);

  // A failure counts as content too, since any outcome turns this true.
  useFirstContent(!!outcome);

  const hasNotices = notices.length > 0;
  // The loading, failed and empty states depend on each other. Before the first request there is
  // no outcome, so the page counts as loading and the empty picture doesn't flash up. After an
  // error a retry makes `isFetching` true, which swaps the failure for loading. After a `done`
  // with no notices, a new fetch leaves the empty picture in place. With notices present the page
  // never counts as loading, so a refresh doesn't hide the rows.
  return (
    <>
      <ListPage
        fsClass="fs-unmask"
        isFlush
        data={notices}
        keyExtractor={({ AskID }) => String(AskID)}
        renderItem={({ item }) => <NotificationView notification={item} screenWidth={screenWidth} />}
        top={hasNotices ? <MarketingCards width={screenWidth - 2 * GUTTER} /> : undefined}
        empty={<EmptyListView />}
        isLoading={!hasNotices && outcome !== 'done' && (isFetching || !outcome)}
        hasFailed={outcome === 'error' && !isFetching}
        failedText={i18n.t('notificationsView.notLoaded')}
        onRetry={load}
        isRefreshing={isFetching && wasPulled}
        onRefresh={() => {
          load();
          setPulled(true);
          clearBadge();
        }}
        contentStyle={styles.content}
        listProps={{ testID: 'notices', initialNumToRender: 10, style: hasNotices && styles.tinted }}
      />
      <SnackBar
        visible={isDeleted}
        text={i18n.t('notificationsView.notificationDeleted')}
        onDismiss={() => dispatch(displayedNotificationDeleted())}
        wrapperStyle={styles.atFoot}
      />
    </>
  );
}

/** Their pictures wait until the screen has slid in. */
function MarketingCards({ width }: { width: number }) {
  // The hooks run before the early return below, as React needs them in the same order at each
  // render.
  const { cards } = usePlacement('user_asks_small_top');
  const { handleBrazeContentCardNavigation } = useHandleBrazeContentCardNavigation();
  const [isSettled, setSettled] = useState(false);
  // What `runAfterInteractions` returns becomes the effect's cleanup.
  useEffect(() => runAfterInteractions(() => setSettled(true)), []);
  // Without cards nothing is drawn, so the wrapper's margin leaves no gap above the first notice.
  if (!isSettled || cards.length === 0) return null;
  return (
    <View testID="notices-cards" style={styles.cards}>
      <BrazeContentCards
        contentCards={cards}
        pressedFrom="user-asks-small-top"
        onPress={handleBrazeContentCardNavigation}
        width={width}
        autoScroll
      />
    </View>
  );
}

/**
 * Handed to the page as its `empty` element, apart from the loading and failure states.
 */
function EmptyListView() {
  return (
    <EmptyState
      picture={<EmptyNotifications height={126} />}
      title={i18n.t('notificationsView.emptyPageTitle')}
      text={i18n.t('notificationsView.emptyPageDescription')}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: Spacing.EIGTH },
  tinted: { backgroundColor: theme.colors.backgrounds.lightGray },
  cards: { marginVertical: Spacing.SIX },
  atFoot: { bottom: 0 },
});
