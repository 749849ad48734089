/*
 * Logs the press, then chooses the screen by the order's loan details and their lender. An order
 * without such details gets the ordinary screen.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { NavigationService } from '@/navigation/routes/service';
import { isAllyOrder, isLongTermOrder } from './model/orderHelpers';
import type { Order } from './model/types';

/** Each kind of loan has a screen of its own. */
export function openOrder(order: Order): void {
  GAEventCatalog.OrderMangement.ViewOrderDetailsPressed(order.order_uuid);
  const loan = order.long_term_lending_details;
  if (!loan) {
    NavigationService.navigate({ routeName: 'OrderDetails', params: { orderUUID: order.order_uuid } });
  } else if (isLongTermOrder(loan.lender_id)) {
    // This route is handed the order and its loan as records, while the other two get just the
    // order's uuid.
    NavigationService.navigate({
      routeName: 'LongTermLending',
      params: { orderDetails: order, longTermLendingDetails: loan },
    });
  } else if (isAllyOrder(loan.lender_id)) {
    NavigationService.navigate({ routeName: 'OrderLoanDetails', params: { orderUUID: order.order_uuid } });
  }
}
