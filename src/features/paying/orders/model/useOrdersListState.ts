import { shallowEqual } from 'react-redux';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsStandardUser, useAppSelector } from '@/core/store/hooks';
import { selectOrderRows, selectStatus } from './orderSelectors';

function selectList(state: RootState) {
  const { orderManagement: orders, orderManagementSlice: payments } = state;
  const status = selectStatus(state);
  // For a shopper who hasn't finished signing up there is nothing to load.
  const canLoad = selectIsStandardUser(state);
  if (status === 'upcoming-payments') {
    return {
      status,
      rows: payments.upcomingPayments,
      isLoading: canLoad && payments.isFetchingUpcomingPayments !== 'done',
      isLoadingMore: payments.isFetchingUpcomingPaymentsLoadMore === 'inProgress',
      hasFailed: payments.hasFetchingUpcomingPaymentsFailed,
    };
  }
  const rows = selectOrderRows(state);
  // A list of orders is emptied before it is loaded anew.
  const isLoading = canLoad && (orders.isLoadingOrders || !orders.firstLoadingDone);
  const isLoadingMore = isLoading && rows.length > 0;
  return { status, rows, isLoading, isLoadingMore, hasFailed: orders.hasLoadingOrdersFailed };
}

/** The list of the chosen filter, and how its loading stands. The same record until something of it changes. */
export const useOrdersListState = () => useAppSelector(selectList, shallowEqual);
