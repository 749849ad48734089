/*
 * Shows a dialog with the caller's title and subtitle, a close button in the header and a main
 * button for a new barcode. It keeps no state, and both presses go straight to the caller.
 */
import { i18n } from '@/core/i18n/i18n';
import { FocusModal } from '@/components/modals/FocusModal';
import { closeAction } from '@/components/modals/headerActions';

type Props = {
  showModal: boolean;
  title: string;
  subtitle: string;
  closeModal: () => void;
  onGenerateNewBarcodePressed: () => void;
};

/** A barcode can't be used any more; there is a new one at the press of a button. */
export function BarcodeErrorPopup(props: Props) {
  // Neither handler hides the dialog by itself; it stays until the caller turns showModal off.
  if (!props.showModal) return null;
  return (
    <FocusModal
      testID="barcode-error-popup"
      headerTitle={props.title}
      headerTitleProps={{ dynamicType: 'Headline' }}
      headerSubTitle={props.subtitle}
      headerSubTitleProps={{ dynamicType: 'Footnote' }}
      headerRightButtonProps={closeAction(props.closeModal)}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('inStoreBarcodeExpired.button'),
        primaryButtonOnPress: props.onGenerateNewBarcodePressed,
      }}
    />
  );
}
