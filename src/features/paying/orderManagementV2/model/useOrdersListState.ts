import { selectIsStandardUser, useAppSelector } from '@/core/store/hooks';
import { selectOrderRows, selectStatus } from './orderSelectors';

/** The list of the chosen filter, and how its loading stands. */
export function useOrdersListState() {
  const status = useAppSelector(selectStatus);
  const orders = useAppSelector(selectOrderRows);
  const payments = useAppSelector((state) => state.orderManagementSlice.upcomingPayments);
  const ofOrders = {
    isLoading: useAppSelector(({ orderManagement: list }) => list.isLoadingOrders || !list.firstLoadingDone),
    hasFailed: useAppSelector(({ orderManagement: list }) => list.hasLoadingOrdersFailed),
  };
  const ofPayments = {
    isLoading: useAppSelector(({ orderManagementSlice: list }) => list.isFetchingUpcomingPayments !== 'done'),
    hasFailed: useAppSelector(({ orderManagementSlice: list }) => list.hasFetchingUpcomingPaymentsFailed),
  };
  // For a shopper who hasn't finished signing up there is nothing to load.
  const canLoad = useAppSelector(selectIsStandardUser);
  const isLoadingMorePayments = useAppSelector(
    ({ orderManagementSlice: list }) => list.isFetchingUpcomingPaymentsLoadMore === 'inProgress',
  );
  if (status === 'upcoming-payments') {
    const isLoading = canLoad && ofPayments.isLoading;
    return { status, rows: payments, ...ofPayments, isLoading, isLoadingMore: isLoadingMorePayments };
  }
  // A list of orders is emptied before it is loaded anew.
  const isLoading = canLoad && ofOrders.isLoading;
  return { status, rows: orders, ...ofOrders, isLoading, isLoadingMore: isLoading && orders.length > 0 };
}
