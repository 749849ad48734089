/*
 * Tells on a full screen that a payment was refused or that its result is unknown. The kind
 * selects the texts and also the look: an unconfirmed payment gets a clock in the warning colour,
 * any other kind a cross in the error colour. The component holds no state; the caller controls
 * visibility and has to hide it when onClose is called.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { FullScreenModal } from '@/components/modals/FullScreenModal';
import { ModalHost } from '@/components/modals/ModalHost';
import { closeAction } from '@/components/modals/headerActions';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { failureTexts, type FailureKind } from '../../model/paying/failureTexts';

type Props = {
  isVisible: boolean;
  /**
   * Called from three places: the modal host, the close button in the header and the button at the
   * foot. It must do the same for all of them.
   */
  onClose: () => void;
  /** After the page has gone. */
  onModalHide?: () => void;
  /** Default "refused". */
  kind?: FailureKind;
};

/** A payment didn't go through, or nobody knows whether it did. */
export function OrderPaymentDetailsFailedModal({ isVisible, onClose, onModalHide, kind = 'refused' }: Props) {
  // Each kind maps to a pair of translation keys, title first. They are keys and not texts, which
  // is why both go through i18n.t below.
  const [title, description] = failureTexts[kind];
  // Open means that the outcome is undecided, not that the modal is visible. It matters to keep
  // this apart from a refusal, since the money may have arrived after all.
  const isOpen = kind === 'unconfirmed';
  return (
    <ModalHost
      isVisible={isVisible}
      position="fullScreen"
      backdropOpacity={1}
      onClose={onClose}
      onModalHide={onModalHide}
      accessibilityLabel={i18n.t(title)}
    >
      <FullScreenModal
        hasHeaderHeightCalculation={false}
        headerBarProps={{
          actionRight: closeAction(onClose, { testID: 'right-action-close-button' }),
        }}
        stackedButtonsProps={{
          primaryAction: true,
          primaryActionTitle: i18n.t('bundledPaymentsPaymentFailedModal.returnToOrdersButtonLabel'),
          primaryActionButtonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
          primaryButtonOnPress: onClose,
          primaryButtonTestID: 'bundled-payment-failed-return-to-orders-button',
          buttonSize: 'large',
        }}
      >
        <View style={styles.body}>
          <VorplaIcon
            icon={isOpen ? 'schedule' : 'close'}
            size="large"
            variant="standard"
            color={isOpen ? 'warning' : 'error'}
          />
          <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.text}>
            {i18n.t(title)}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
            {i18n.t(description)}
          </VorplaTextV2>
        </View>
      </FullScreenModal>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  body: {
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    marginTop: 128,
    paddingHorizontal: Spacing.TWENTYFOUR,
  },
  text: { textAlign: 'center' },
});
