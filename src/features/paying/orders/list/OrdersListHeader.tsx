import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { VorplaUpBanner } from '@/features/shopper/creditBuilding/common/VorplaUpBanner';
import { onStatusChange } from '../model/orderActions';
import { selectStatus } from '../model/orderSelectors';
import { OrderFilterView } from './OrderFilterView';
import { OrderTotalsView } from './OrderTotalsView';
import { PaymentAlert } from '../failedPayments/PaymentAlert';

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
