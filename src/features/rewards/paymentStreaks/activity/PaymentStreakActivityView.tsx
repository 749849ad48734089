/*
 * Shows the shopper's streak activity as a paged list of completed items, with the tiers and the
 * pending payments above it. Data comes from the payment streak slice: effects and handlers
 * dispatch requests, and the loading flags, failures and cursor in that slice steer what the list
 * shows and may ask for next. Those who aren't standard users get the welcome page instead.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { i18n } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';
import { ListPage } from '@/components/page/Page';
import { Section } from '@/components/page/Section';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { useLoadStreak } from '../useStreak';
import { PaymentStreaksWelcome } from '../onboarding/PaymentStreaksWelcome';
import * as slice from '../model/paymentStreakSlice';
import { activityKey } from './activityHelpers';
import { PaymentStreakActivityEvent } from './PaymentStreakActivityEvent';
import { PendingPaymentEventList } from './PendingPaymentEventList';
import { TiersHeader } from './TiersHeader';

const PAGE_SIZE = 10;

/** What has counted for the shopper's streak, and what will. */
export const PaymentStreakActivityView = () =>
  useIsStandardUser() ? <Activity /> : <PaymentStreaksWelcome hasHeader />;

/**
 * Kept apart from the exported view so that its hooks, and the requests they send, run only for
 * standard users.
 */
function Activity() {
  const dispatch = useAppDispatch();
  const {
    pendingActivities,
    completedActivities,
    activitycursor,
    firstLoadCompleted,
    completedActivitesLoading,
    havePendingActivitiesFailed,
    haveCompletedActivitiesFailed,
    refreshing,
  } = useAppSelector((state) => state.paymentStreakSlice);
  // Covers the summary and the pendings, on the first view as well as on each return, which is why
  // the mount effect below doesn't ask for them.
  useLoadStreak();

  const loadPage = (cursor: string) =>
    dispatch(slice.getPaymentStreakCompletedActivityRequest({ cursor, limit: PAGE_SIZE }));

  // Spells out the first page instead of calling `loadPage`, which is a new function on each
  // render: as a dependency it would rerun the effect, clearing the activity and loading it again
  // each time.
  useEffect(() => {
    dispatch(slice.getPaymentStreakPendingActivityRequest());
    dispatch(slice.getPaymentStreakCompletedActivityRequest({ cursor: '', limit: PAGE_SIZE }));
    return () => {
      dispatch(slice.clearActivity());
    };
  }, [dispatch]);

  // Waits for the first load, stops when there is no further cursor, and ignores the end of the
  // list while a page is on its way, so that the same cursor isn't requested twice.
  function loadMore() {
    if (firstLoadCompleted && !completedActivitesLoading && activitycursor) loadPage(activitycursor);
  }

  // Asks again for everything the page shows and starts the completed list over from its first
  // page. While `refreshing` is set, the list's ordinary loading state is held back.
  function refresh() {
    dispatch(slice.setRefreshing());
    dispatch(slice.getPaymentStreakSummaryRequest());
    dispatch(slice.getPaymentStreakPendingsRequest());
    dispatch(slice.getPaymentStreakPendingActivityRequest());
    loadPage('');
  }

  // Repeats only what failed, so a list that loaded well isn't fetched again.
  function retry() {
    if (havePendingActivitiesFailed) dispatch(slice.getPaymentStreakPendingActivityRequest());
    if (!haveCompletedActivitiesFailed) return;
    // With 20 rows loaded and the next page failed, the kept cursor asks for just that page and
    // the rows stay. With no rows it begins at the first page.
    const cursor = completedActivities.length ? activitycursor : '';
    // The first page takes the place of what is there.
    if (!cursor) dispatch(slice.setRefreshing());
    loadPage(cursor);
  }

  // Pending payments live in the list's top part, so the list itself can be empty while they are
  // shown. An empty view then replaces the "no activities" message, which would contradict them.
  const hasPending = pendingActivities.length > 0;
  return (
    <ListPage
      data={completedActivities}
      keyExtractor={activityKey}
      renderItem={({ item, index }) => (
        <PaymentStreakActivityEvent
          activity={item}
          type="completed"
          containerStyle={[
            index === 0 && styles.first,
            index === completedActivities.length - 1 && styles.last,
          ]}
        />
      )}
      listProps={{ ItemSeparatorComponent: Separator }}
      isLoading={!refreshing && (!firstLoadCompleted || completedActivitesLoading)}
      hasFailed={havePendingActivitiesFailed || haveCompletedActivitiesFailed}
      failedText={i18n.t('PaymentStreakActivityView.notLoaded')}
      onRetry={retry}
      onRefresh={refresh}
      isRefreshing={refreshing}
      onEndReached={loadMore}
      top={
        <View style={styles.top}>
          <TiersHeader />
          {hasPending ? (
            <Section title={i18n.t('PaymentStreakActivityView.pending')}>
              <PendingPaymentEventList />
            </Section>
          ) : null}
          {completedActivities.length ? (
            <Section title={i18n.t('PaymentStreakActivityView.completed')} />
          ) : null}
        </View>
      }
      empty={
        hasPending ? (
          <View />
        ) : (
          <EmptyState
            title={i18n.t('PaymentStreakActivityView.noActivities')}
            text={i18n.t('PaymentStreakActivityView.noActivitiesSubtext')}
          />
        )
      }
    />
  );
}

/**
 * Defined outside the component to keep one identity; an inline one would be a new type on each
 * render and remount the separators.
 */
const Separator = () => <Divider style={styles.separator} />;

/**
 * The first and last rows round their outer corners so the list reads as one card; a single row
 * gets both styles.
 */
const styles = StyleSheet.create({
  top: { gap: Spacing.TWENTYFOUR },
  separator: { marginVertical: 0 },
  first: { borderTopLeftRadius: 10, borderTopRightRadius: 10, overflow: 'hidden' },
  last: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10, overflow: 'hidden' },
});
