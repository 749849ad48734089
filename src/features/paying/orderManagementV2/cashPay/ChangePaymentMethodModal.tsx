/*
 * Puts a two-way choice in a sheet and decides nothing itself: each press goes straight to a
 * callback of the host, which also holds the visibility. The primary button leads to another
 * method, the secondary one keeps the present one. No handler here hides the sheet, so the host
 * must set `isVisible` to false after a choice.
 */
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { ChangePaymentMethodContent } from './ChangePaymentMethodContent';

type Props = {
  isVisible: boolean;
  /**
   * Serves both the cross and the close request of `ModalHost`, while a drag down has its own
   * `onSwipeDown`.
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
    <ModalHost
      isVisible={props.isVisible}
      onClose={props.onClose}
      onModalHide={props.onModalHide}
      accessibilityLabel={i18n.t('changePaymentMethodModal.title')}
    >
      <SliceUpModal
        onSwipeDown={props.onSwipeDown}
        actionRight={{ type: 'icon', icon: 'close', iconSize: 24, onPress: props.onClose }}
        stackedButtonsProps={{
          primaryAction: true,
          primaryActionTitle: i18n.t('changePaymentMethodModal.primaryButton'),
          primaryActionButtonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
          primaryButtonOnPress: props.onChangeMethod,
          secondaryAction: true,
          secondaryActionTitle: i18n.t('changePaymentMethodModal.secondaryButton'),
          secondaryActionButtonType: BUTTON_TYPE.FLAT_DARKPURPLE,
          secondaryButtonOnPress: props.onKeepMethod,
        }}
      >
        <ChangePaymentMethodContent />
      </SliceUpModal>
    </ModalHost>
  );
}
