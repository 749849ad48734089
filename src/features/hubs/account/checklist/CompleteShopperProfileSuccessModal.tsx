/*
 * Fills the screen with the word that all steps are completed. Whether it is visible is up to the
 * parent: the button and the host only ask for closing through onClose, and onHidden follows when
 * the modal has gone.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { FullScreenModal } from '@/components/modals/FullScreenModal';
import { ModalHost } from '@/components/modals/ModalHost';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * The two callbacks are kept apart so that the parent can clear its state first and navigate only
 * after the modal has left the screen.
 */
type Props = { isVisible: boolean; onClose: () => void; onHidden: () => void };

export function CompleteShopperProfileSuccessModal({ isVisible, onClose, onHidden }: Props) {
  // Read out as the name of the modal and also shown as its heading.
  const title = i18n.t('accountPage.stepsCompletedSuccessTitle');
  return (
    <ModalHost
      isVisible={isVisible}
      position="fullScreen"
      onClose={onClose}
      onModalShow={() => GAEventCatalog.CompleteShopperProfile.Finished()}
      onModalHide={onHidden}
      accessibilityLabel={title}
    >
      <FullScreenModal
        buttonsOrientation="stacked"
        stackedButtonsProps={{
          primaryAction: true,
          primaryActionTitle: i18n.t('close'),
          primaryButtonOnPress: onClose,
        }}
      >
        <View style={styles.middle}>
          <SuccessIcon isAnimated />
          <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.title}>
            {title}
          </VorplaTextV2>
        </View>
      </FullScreenModal>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.SIXTEEN },
  title: { textAlign: 'center', marginHorizontal: Spacing.TWENTYFOUR },
});
