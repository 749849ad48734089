import { isAllyOrder } from '../../model/orderHelpers';
import { AllyOrder } from '../../loans/AllyOrder';
import { LongTermLoan } from '../../loans/LongTermLoan';
import type { useOpenOrder } from '../useOpenOrder';
import { OrderDetailsScreen } from '../OrderDetailsScreen';
import { OrderHead } from './OrderHead';
import { OrderNotShown } from './OrderNotShown';
import { OrderOnItsWay } from './OrderOnItsWay';
import { Page } from '@/components/page/Page';

/** An order in the form that suits it; or why there is none, with a way on. A link doesn't tell loans from others. */
export function OpenedOrder({
  order,
  merchantName,
  failure,
  isShown,
  load,
}: ReturnType<typeof useOpenOrder>) {
  if (failure === 'missing' || (failure && !order))
    return <OrderNotShown isMissing={failure === 'missing'} onRetry={load} />;
  if (!order) return <OrderOnItsWay merchantName={merchantName} />;
  const loan = order.long_term_lending_details;
  // The head answers the press; the long rest is drawn right after it, in small steps.
  if (!loan && !isShown)
    return (
      <Page isFlush>
        <OrderHead order={order} />
      </Page>
    );
  if (!loan)
    return (
      <OrderDetailsScreen
        key={order.order_uuid}
        order={order}
        hasReloadFailed={failure === 'failed'}
        onRetry={load}
      />
    );
  return isAllyOrder(loan.lender_id) ? (
    <AllyOrder order={order} loan={loan} />
  ) : (
    <LongTermLoan order={order} loan={loan} />
  );
}
