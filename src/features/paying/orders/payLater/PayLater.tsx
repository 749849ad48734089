import { useSplitOrderPayLaterFeature } from '@/core/flags/featureFlags';
import type { Order } from '../model/types';
import { usePayLater } from './usePayLater';
import { PayLaterFailureModal } from './PayLaterFailureModal';
import { PayLaterSuccessModal } from './PayLaterSuccessModal';
import { PayLaterView } from './PayLaterView';

/** For an order's screen: the offer to split it, while there is one, and how that ended. */
export function PayLater({ order }: { order: Order }) {
  const isOn = useSplitOrderPayLaterFeature();
  const { result, isResultShown, closeResult } = usePayLater(order);
  // Who pays at once can decide until the payment is due.
  const dueDate = order.payment_details.find((payment) => !payment.is_paid)?.due_date;
  return (
    <>
      {isOn && order.refinance_eligibility?.is_eligible && dueDate ? (
        <PayLaterView orderUUID={order.order_uuid} availableUntilDate={dueDate} />
      ) : null}
      <PayLaterSuccessModal
        isVisible={isResultShown && result?.kind === 'split'}
        orderTotalAmountInCents={order.total_amount_in_cents}
        numberOfPayments={result?.kind === 'split' ? result.numberOfPayments : undefined}
        onClose={closeResult}
      />
      <PayLaterFailureModal
        isVisible={isResultShown && result?.kind !== 'split'}
        isUnknown={result?.kind === 'unknown'}
        onClose={closeResult}
      />
    </>
  );
}
