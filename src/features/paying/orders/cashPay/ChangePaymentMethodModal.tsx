/*
 * Asks whether to switch away from the cash payment, in a sheet with one button to change the
 * method and a quiet one to keep it. It holds no state: the parent decides when it is visible and
 * acts on each callback. The title given to the sheet is hidden because the content already draws
 * the same text as its heading.
 */
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { ChangePaymentMethodContent } from './ChangePaymentMethodContent';

type Props = {
  isVisible: boolean;
  /**
   * Runs for the close button alone; the sheet's own onClose gets onSwipeDown, so the parent can
   * tell the two apart.
   */
  onClose: () => void;
  onSwipeDown: () => void;
  onChangeMethod: () => void;
  onKeepMethod: () => void;
  onModalHide?: () => void;
};

/** A barcode is on the screen: does the shopper want to pay in another way? */
export function ChangePaymentMethodModal(props: Props) {
  return (
    <Sheet
      isVisible={props.isVisible}
      title={i18n.t('changePaymentMethodModal.title')}
      isTitleHidden
      onClose={props.onSwipeDown}
      onCloseButtonPress={props.onClose}
      onModalHide={props.onModalHide}
      foot={
        <>
          <PageButton
            title={i18n.t('changePaymentMethodModal.primaryButton')}
            onPress={props.onChangeMethod}
          />
          <PageButton
            kind="quiet"
            title={i18n.t('changePaymentMethodModal.secondaryButton')}
            onPress={props.onKeepMethod}
          />
        </>
      }
    >
      <ChangePaymentMethodContent />
    </Sheet>
  );
}
