/*
 * Asks the shopper to agree to paying in one, with cancel on the left and agree on the right. It
 * holds no state and sends no request: both answers go back to the caller through callbacks.
 */
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { FocusModal } from '@/components/modals/FocusModal';
import { useOnMount } from '@/components/hooks/useOnMount';
import type { OpenedFrom } from '../model/types';

/**
 * There is no visibility prop, so the caller shows the modal by mounting it and hides it by
 * unmounting it.
 */
type Props = { onLeftButtonClick: () => void; onRightButtonClick: () => void; openedFrom: OpenedFrom };

/** To be agreed to before the card charges whole amounts at once. */
export function PayInOneFocusModal({ onLeftButtonClick, onRightButtonClick, openedFrom }: Props) {
  // Tied to mounting, so keeping the modal mounted while hidden would miscount how often it was
  // seen.
  useOnMount(() => GAEventCatalog.VCOnDemand.PaymentPlanModal.PayInOneAcknowledgementSeen(openedFrom));
  return (
    <FocusModal
      headerTitle={i18n.t('payInOneFocusModal.title')}
      headerSubTitle={i18n.t('payInOneFocusModal.body')}
      buttonsOrientation="bordered"
      titleSideBySideLeftButton={i18n.t('payInOneFocusModal.cancel')}
      onPressSideBySideLeftButton={onLeftButtonClick}
      titleSideBySideRightButton={i18n.t('payInOneFocusModal.agree')}
      onPressSideBySideRightButton={onRightButtonClick}
      sideBySideRightButtonTextProps={{ fontWeight: 'bold' }}
    />
  );
}
