import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/rootReducer';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isMissed } from './orderHelpers';
import type { OrderManagementState } from './orderReducer';
import { modifyPayments } from './paymentMarkHelpers';
import type { Order } from './types';

const field =
  <Name extends keyof OrderManagementState>(name: Name) =>
  (state: RootState): OrderManagementState[Name] =>
    state.orderManagement[name];

export const selectOrders = field('orders');
export const selectNextPayments = field('nextPayments');
export const selectPage = field('page');
export const selectPerPage = field('perPage');
export const selectSearchTerm = field('searchTerm');
export const selectForceRefresh = field('forceRefresh');
export const selectStartDate = field('startDate');
export const selectEndDate = field('endDate');
export const selectCanLoadMoreOrders = field('canLoadMoreOrders');
export const selectStatus = field('status');
export const selectIsLoadingOrders = field('isLoadingOrders');
export const selectFirstLoadingDone = field('firstLoadingDone');
export const selectOrderDetails = field('orderDetails');
export const selectOpenOrderUUID = field('openOrderUUID');
export const selectIsLoadingOrderDetails = field('isLoadingOrderDetails');
export const selectOrderDetailsFailure = field('orderDetailsFailure');
export const selectReschedulePaymentUUID = field('reschedulePaymentUUID');
export const selectRescheduleStatusFailure = field('rescheduleStatusFailure');
export const selectPossibleRescheduleDates = field('possibleRescheduleDates');
export const selectCanBeRescheduledPastDueDateForFree = field('canBeRescheduledPastDueDateForFree');
export const selectAvailablePostDueDateReschedulesForPayment = field(
  'availablePostDueDateReschedulesForPayment',
);
export const selectRescheduleFeeInCents = field('rescheduleFeeInCents');
export const selectNextPaymentsByDayRange = field('nextPaymentsByDayRange');
export const selectIsLoadingNextPaymentsByDayRange = field('isLoadingNextPaymentsByDayRange');
export const selectMissedPayments = field('missedPayments');
export const selectMissedPaymentsStatus = field('missedPaymentsStatus');
export const selectIsLoadingVirtualCardDetails = field('isLoadingVirtualCardDetails');
export const selectVirtualCardDetails = field('virtualCardDetails');

/** The profile says that a payment failed, is late or was moved. Warnings go by that. */
export function selectIsWarnedOfPayments(state: RootState): boolean {
  const profile = selectProfile(state);
  return Boolean(
    profile?.is_delinquent || profile?.has_active_rescheduled_payments || profile?.has_active_late_payments,
  );
}

/** The count can be larger than the list. */
export function selectNumberOfFailedPayments(state: RootState): number {
  const { total_record: total, payment_details: payments } = selectMissedPayments(state);
  return total ?? payments.length;
}

/** Newest first, as the pages come. Those that need attention stay in their place: a later page must not move the rows. */
export const selectOrderRows = createSelector(selectOrders, ({ requiresAttention, ok }): Order[] =>
  [...requiresAttention, ...ok]
    .map((order) => ({ order, time: Date.parse(order.date_created) }))
    .sort((a, b) => b.time - a.time)
    .map(({ order }) => order),
);

/** What can be paid now of the order that has waited longest. Only instalments of one order are paid together. */
export const selectOverduePayments = createSelector(
  ({ orderManagementSlice }: RootState) => orderManagementSlice.upcomingPayments,
  (payments) => {
    const overdue = payments.filter((payment) => isMissed(payment) && payment.can_be_paid_off_early);
    return modifyPayments(overdue.filter(({ order_uuid }) => order_uuid === overdue[0].order_uuid));
  },
);

/** The list that is shown is being loaded. */
export const selectAreUpcomingPaymentsOnTheirWay = ({ orderManagement, orderManagementSlice }: RootState) =>
  orderManagement.status === 'upcoming-payments' &&
  orderManagementSlice.isFetchingUpcomingPayments === 'inProgress';

/** An order from any list that holds it, before its own screen has loaded it. */
export const selectListedOrder = (state: RootState, orderUuid: string): Order | undefined => {
  const { requiresAttention, ok } = selectOrders(state);
  const isIt = (order: Order) => order.order_uuid === orderUuid;
  return requiresAttention.find(isIt) ?? ok.find(isIt);
};

/** The store of an order, from whatever list holds the order or one of its payments. */
export const selectMerchantName = (
  { orderManagement: { orders }, orderManagementSlice: { upcomingPayments } }: RootState,
  orderUuid: string,
): string | undefined => {
  const isIt = (one: { order_uuid: string }) => one.order_uuid === orderUuid;
  const listed = orders.ok.find(isIt) ?? orders.requiresAttention.find(isIt) ?? upcomingPayments.find(isIt);
  return listed?.merchant_name;
};

export const selectTotalOwed = (state: RootState) => state.orderManagementSlice.orderTotals?.total_in_cents;
export const selectIsTotalOwedAwaited = ({ orderManagementSlice: held }: RootState) =>
  !held.orderTotals && held.isFetchingOrderTotals !== 'done';
export const selectSplitCheckoutUrl = (state: RootState) =>
  state.orderManagementSlice.splitOrderCheckoutResponse?.checkout_url;
