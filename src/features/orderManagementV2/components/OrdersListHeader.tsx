import type { OrdersFilter } from '../types';
import { OrderFilterView } from './OrderFilterView';
import { OrderTotalsView } from './OrderTotalsView';
import { PaymentAlert } from './PaymentAlert';

type OrdersListHeaderProps = { status: OrdersFilter; onStatusChange: (status: OrdersFilter) => void };

/** Above the rows: what is owed, what needs the shopper, and the choice of the list. */
export function OrdersListHeader({ status, onStatusChange }: OrdersListHeaderProps) {
  return (
    <>
      <OrderTotalsView />
      <PaymentAlert />
      <OrderFilterView status={status} onStatusChange={onStatusChange} />
    </>
  );
}
