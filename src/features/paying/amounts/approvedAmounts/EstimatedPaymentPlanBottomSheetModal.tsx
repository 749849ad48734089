/*
 * Shows the payment plan in a sheet and reports when the sheet is closed. The opening event is
 * sent by the view inside, with the same `openedFrom`.
 */
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Sheet } from '@/components/page/Sheet';
import { EstimatedPaymentPlanView, type EstimatedPlanProps } from './EstimatedPaymentPlanView';

type Props = EstimatedPlanProps & { isVisible: boolean; onModalClose: () => void };

export function EstimatedPaymentPlanBottomSheetModal({ isVisible, onModalClose, ...view }: Props) {
  const close = () => {
    // Sent only for a close through the sheet: the continue button runs `onContinueClick` and does
    // not pass here.
    GAEventCatalog.VCOnDemand.EstimatePaymentPlanModal.ModalClosed(view.openedFrom);
    onModalClose();
  };
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('estimatedPaymentPlanView.title')}
      isTitleHidden
      onClose={close}
      fsClass="fs-mask"
    >
      <EstimatedPaymentPlanView {...view} />
    </Sheet>
  );
}
