/*
 * Fills the shared result sheet for an order that was split, with its total and, where known, the
 * number of payments.
 */
import { i18n } from '@/core/i18n/i18n';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { PayLaterResultModal } from './PayLaterResultModal';

type PayLaterSuccessModalProps = {
  /**
   * `PayLater` sets this only for a result of kind "split".
   */
  isVisible: boolean;
  orderTotalAmountInCents: number;
  /** Missing while the order can't be loaded. */
  numberOfPayments?: number;
  onClose: () => void;
};

export function PayLaterSuccessModal({
  isVisible,
  orderTotalAmountInCents,
  numberOfPayments,
  onClose,
}: PayLaterSuccessModalProps) {
  // Cents become a price here, so 21600 reads as $216.00. A number of payments that is missing or
  // 0 selects the title without it.
  const orderTotal = i18n.formatCents(orderTotalAmountInCents);
  return (
    <PayLaterResultModal
      isVisible={isVisible}
      mark={<SuccessIcon />}
      title={
        numberOfPayments
          ? i18n.t('payLater.payLaterSuccessfulSplitTitle', { orderTotal, numberOfPayments })
          : i18n.t('payLater.payLaterSuccessfulSplitTitleWithoutNumber', { orderTotal })
      }
      text={i18n.t('payLater.payLaterSuccessfulSplitDownpaymentToday')}
      onClose={onClose}
    />
  );
}
