import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { ModalHost } from '@/components/modals/ModalHost';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { Reschedule } from '../../reschedule/useReschedule';
import type { Order } from '../../model/types';
import { toSelectablePayments } from '../selectablePayments';
import { useStartPaying } from '../useStartPaying';
import { SelectPaymentsBottomSheetSliceUpModal } from './SelectPaymentsBottomSheetSliceUpModal';

type Props = {
  order: Order;
  /** Pays the order's next instalments, and is the first choice here. */
  account?: PaymentMethodAccount;
  reschedule: Reschedule;
  isVisible: boolean;
  setVisible: (isVisible: boolean) => void;
};

/** What can be done with the instalments of an order. */
export function PaymentActionsBottomSheet({ order, account, reschedule, isVisible, setVisible }: Props) {
  const onClose = () => setVisible(false);
  const [selected, setSelected] = useState<string[]>([]);
  const [action, setAction] = useState<'continue' | 'reschedule'>();
  const { payment_details: payments } = order;
  // By their ids: the order may come anew while the sheet is open, with one of them paid.
  const chosen = payments.filter(
    (payment) => payment.can_be_paid_off_early && selected.includes(payment.payment_uuid),
  );
  // Within an order, instalments needn't say which order and store they belong to.
  const { order_uuid, merchant_name } = order;
  const startPaying = useStartPaying(
    chosen.map((payment) => ({ ...payment, order_uuid, merchant_name })),
    account,
  );

  const leave = () => {
    setSelected([]);
    setAction(undefined);
    if (action === 'reschedule') reschedule.press(undefined, setVisible);
    if (action === 'continue' && chosen.length) startPaying();
  };
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={onClose}
      onModalHide={leave}
      accessibilityLabel={i18n.t('selectPaymentsBottomSheet.selectPayments')}
    >
      <SelectPaymentsBottomSheetSliceUpModal
        payments={toSelectablePayments(order, account)}
        selectedPayments={payments.map((payment) => chosen.includes(payment))}
        setSelectedPayments={(flags) =>
          setSelected(payments.filter((_, i) => flags[i]).map((payment) => payment.payment_uuid))
        }
        cannotSelectPaymentToggle={(canBePaidOffEarly) => !canBePaidOffEarly}
        setPaymentAction={setAction}
        handleContinuePayment={onClose}
        showReschedulePaymentButton={reschedule.isOffered}
        paymentCanBeRescheduled={!reschedule.isLocked}
        userSentToCollections={reschedule.isSentToCollections}
        handleReschedulePress={() => {
          setAction('reschedule');
          onClose();
        }}
        closeModal={onClose}
      />
    </ModalHost>
  );
}
