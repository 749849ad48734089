import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useFocusEffect } from '@react-navigation/native';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsStandardUser, useAppSelector } from '@/core/store/hooks';
import { useLoadInFront } from '@/components/hooks/useLoadInFront';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import {
  clearBundledPaymentsError,
  clearBundledPaymentSuccessFlag,
  getUserOrders,
  loadMoreOrders,
  refreshOrderRequest,
} from '../model/orderActions';
import {
  getOrderTotalsRequest,
  getUpcomingPaymentsLoadMoreRequest,
  getUpcomingPaymentsRequest,
} from '../model/orderManagementSlice';
import { selectForceRefresh, selectIsWarnedOfPayments } from '../model/orderSelectors';

/**
 * Loads the list of the chosen filter: when its screen comes up, when the filter changes, and when asked. Each call reads
 * the state of its moment, so two quick ones can't turn the page twice. Guests have nothing to load.
 */
export function useOrdersLoading() {
  const store = useStore<RootState>();
  const isStandardUser = useAppSelector(selectIsStandardUser);
  const forceRefresh = useAppSelector(selectForceRefresh);

  const getPage = (page: number) => {
    const { perPage, status } = store.getState().orderManagement;
    store.dispatch(getUserOrders({ page, per_page: perPage, status }));
  };

  const load = () => {
    const { orderManagement: list, orderManagementSlice: payments } = store.getState();
    if (list.status === 'upcoming-payments') {
      // The touch that led here may have asked already.
      const isOnItsWay = payments.isFetchingUpcomingPayments === 'inProgress' && !list.forceRefresh;
      if (!isOnItsWay) store.dispatch(getUpcomingPaymentsRequest());
    } else if (list.forceRefresh || !list.firstLoadingDone || list.orders.number_of_orders === 0) {
      // A list that is there stays: what its orders' own screens learn reaches it anyway.
      if (list.firstLoadingDone && list.forceRefresh) store.dispatch(refreshOrderRequest());
      getPage(1);
    }
    // After the rows, which most have come for.
    store.dispatch(getOrderTotalsRequest());
    // Paid elsewhere, or by a payment whose answer was lost: then there is nothing left to warn of.
    if (selectIsWarnedOfPayments(store.getState())) store.dispatch(getProfile());
  };

  const latestLoad = useRef(load);
  useEffect(() => {
    latestLoad.current = load;
  });
  // Kept out of the state: the list must not be drawn anew while a press opens the next screen.
  const isFocused = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isFocused.current = true;
      // The outcome of a payment was for the screen that made it.
      store.dispatch(clearBundledPaymentSuccessFlag());
      store.dispatch(clearBundledPaymentsError());
      return () => {
        isFocused.current = false;
      };
    }, [store]),
  );
  useLoadInFront(
    useCallback(() => {
      if (isStandardUser) latestLoad.current();
    }, [isStandardUser]),
  );
  useEffect(() => {
    // Coming to the front may have reloaded the list already, which clears the flag: so it is read from
    // the store again.
    const isWanted = forceRefresh && selectForceRefresh(store.getState());
    if (isWanted && isFocused.current && isStandardUser) latestLoad.current();
  }, [store, forceRefresh, isStandardUser]);

  const refresh = () => {
    store.dispatch(refreshOrderRequest());
    load();
  };

  const loadNextOrders = () => {
    const { page } = store.getState().orderManagement;
    store.dispatch(loadMoreOrders());
    getPage(page + 1);
  };

  /** The next page. One that failed is only asked for again by the shopper: see `retry`. */
  const loadMore = () => {
    const { orderManagement: list, orderManagementSlice: payments } = store.getState();
    if (list.status === 'upcoming-payments') {
      const isBusy = payments.isFetchingUpcomingPaymentsLoadMore === 'inProgress';
      if (isBusy || !payments.canLoadMoreUpcomingPayments || payments.hasFetchingUpcomingPaymentsFailed)
        return;
      store.dispatch(getUpcomingPaymentsLoadMoreRequest());
    } else {
      const isBusy = list.isLoadingOrders || !list.firstLoadingDone;
      if (!isBusy && list.canLoadMoreOrders && !list.hasLoadingOrdersFailed) loadNextOrders();
    }
  };

  const retry = () => {
    const { status, orders, isLoadingOrders } = store.getState().orderManagement;
    if (status === 'upcoming-payments' || orders.number_of_orders === 0) load();
    else if (!isLoadingOrders) loadNextOrders();
  };

  return { refresh, loadMore, retry };
}
