import { useDeferredValue, useEffect, useRef } from 'react';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector, useLoadTracker } from '@/core/store/hooks';
import { Page } from '@/components/page/Page';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';
import { selectInitialDataStatus } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { GuestOrders } from './GuestOrders';
import { NewStoreDialog } from './NewStoreDialog';
import { OrdersList } from './OrdersList';
import { OrdersListHeader } from './OrdersListHeader';
import { OrderTotalsView } from './OrderTotalsView';
import { useOrdersHeader } from './useOrdersHeader';
import { useOrdersListState } from '../model/useOrdersListState';
import { useOrdersLoading } from './useOrdersLoading';
import { onStatusChange } from '../model/orderActions';
import { selectFirstLoadingDone } from '../model/orderSelectors';

/** The orders tab: what is owed, when, and to whom. */
export function OrdersView() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation<'OrdersList'>();
  const params = useRouteParams<'OrdersList'>();
  const { scrollUp, showAllTab, showPaymentsTab, background_url, logo_url, website } = params;
  const bar = useOrdersHeader();
  const isGuest = useIsAGuestUser();
  // The home data bring it along.
  const lacksProfile = useAppSelector(
    (state) => !selectProfile(state) && selectInitialDataStatus(state) !== 'inProgress',
  );
  // A page that comes while the list scrolls is drawn in small steps; the first one, which is waited for, in one go.
  const list = useOrdersListState();
  const lagging = useDeferredValue(list);
  // The rows of one filter never stand under the chip of another.
  const canLag = lagging.rows.length > 0 && lagging.status === list.status;
  const { status, rows, isLoading, isLoadingMore, hasFailed } = canLag ? lagging : list;
  useFirstContent(!isLoading);
  const { refresh, loadMore, retry } = useOrdersLoading();
  useLoadTracker('orders_tab_loaded', useAppSelector(selectFirstLoadingDone));

  useEffect(() => {
    if (lacksProfile && !isGuest) dispatch(getProfile());
  }, [dispatch, lacksProfile, isGuest]);

  const hasFallenBack = useRef(false);
  useEffect(() => {
    if (!showAllTab && !showPaymentsTab) return;
    hasFallenBack.current = false;
    dispatch(onStatusChange(showPaymentsTab ? 'upcoming-payments' : 'all'));
    // Once is enough; the same parameter can come again.
    navigation.setParams({ showAllTab: undefined, showPaymentsTab: undefined });
  }, [dispatch, navigation, showAllTab, showPaymentsTab]);

  // Who owes nothing sees their orders instead, unless they choose the empty list themselves.
  const owesNothing = status === 'upcoming-payments' && !isLoading && !hasFailed && rows.length === 0;
  useEffect(() => {
    if (!owesNothing || hasFallenBack.current) return;
    hasFallenBack.current = true;
    dispatch(onStatusChange('all'));
  }, [dispatch, owesNothing]);

  return (
    <>
      {isGuest ? (
        <Page header={bar} isFlush>
          <OrderTotalsView />
          <GuestOrders />
        </Page>
      ) : (
        <OrdersList
          status={status}
          rows={rows}
          header={<OrdersListHeader />}
          isLoading={isLoading}
          isLoadingMore={isLoadingMore}
          hasFailed={hasFailed}
          onRefresh={refresh}
          onLoadMore={loadMore}
          onRetry={retry}
          scrollToTop={Boolean(scrollUp)}
          scrollToTopHandler={() => navigation.setParams({ scrollUp: false })}
        />
      )}
      {background_url && logo_url && website ? (
        <NewStoreDialog backgroundUrl={background_url} logoUrl={logo_url} website={website} />
      ) : null}
    </>
  );
}
