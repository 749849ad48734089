/*
 * Tells the shopper in a modal that they aren't eligible for a store, with nothing to choose but
 * to close it. The component keeps no state: the close icon, the swipe down, the button and the
 * host all call the same onClose, and the modal goes away once the parent changes isVisible.
 */
import { i18n } from '@/core/i18n/i18n';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { StyleSheet, View } from 'react-native';

/** Keep it mounted and change `isVisible`, so that it can slide away. */
export function NotEligibleForStoreModal({
  isVisible = true,
  onClose,
}: {
  /**
   * True when left out, so a parent that mounts the modal only for as long as it is needed may
   * omit it.
   */
  isVisible?: boolean;
  /**
   * Has to lead to isVisible being false or to unmounting; calling it hides nothing by itself.
   */
  onClose: () => void;
}) {
  return (
    <ModalHost isVisible={isVisible} onClose={onClose}>
      <SliceUpModal
        fsClass="fs-mask"
        actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: onClose }}
        onSwipeDown={onClose}
        buttonsOrientation="stacked"
        stackedButtonsProps={{
          primaryAction: true,
          primaryActionTitle: i18n.t('notEligibleForStoreModal.gotIt'),
          primaryActionButtonType: 'contained_darkPurple',
          primaryButtonOnPress: onClose,
        }}
      >
        <View style={styles.content}>
          <VorplaTextV2 dynamicType="Title3" fontWeight="bold" accessibilityRole="header">
            {i18n.t('notEligibleForStoreModal.title')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Body" color="info">
            {i18n.t('notEligibleForStoreModal.subTitle')}
          </VorplaTextV2>
        </View>
      </SliceUpModal>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.EIGTH, paddingHorizontal: Spacing.SIXTEEN, paddingBottom: Spacing.SIXTEEN },
});
