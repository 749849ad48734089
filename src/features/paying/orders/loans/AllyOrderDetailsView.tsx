import { useRouteParams } from '@/navigation/routes/hooks';
import { OpenedOrder } from '../details/cards/OpenedOrder';
import { useOpenOrder } from '../details/useOpenOrder';

/** An order that Ally lent the money for. */
export function AllyOrderDetailsView() {
  const { orderUUID } = useRouteParams<'OrderLoanDetails'>();
  return <OpenedOrder {...useOpenOrder(orderUUID)} />;
}
