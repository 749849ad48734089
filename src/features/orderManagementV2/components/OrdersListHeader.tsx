import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { VorplaUpBanner } from '@/features/vorplaUp/components/VorplaUpBanner';
import { onStatusChange } from '../orderActions';
import { selectStatus } from '../orderSelectors';
import { OrderFilterView } from './OrderFilterView';
import { OrderTotalsView } from './OrderTotalsView';
import { PaymentAlert } from './PaymentAlert';

/** Above the rows: what is owed, what needs the shopper, and the choice of the list. */
export function OrdersListHeader() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectStatus);
  return (
    <>
      <OrderTotalsView />
      <VorplaUpBanner />
      <PaymentAlert />
      <OrderFilterView status={status} onStatusChange={(chosen) => dispatch(onStatusChange(chosen))} />
    </>
  );
}
