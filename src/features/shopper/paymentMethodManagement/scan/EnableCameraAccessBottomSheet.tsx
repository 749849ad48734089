/*
 * Shows a modal sheet that explains why the camera is needed and offers a button to the settings.
 * It holds no state and opens nothing itself: the parent decides on visibility, and both the
 * closing and the way to the settings are its callbacks. Swiping down, the close icon and the
 * host's own closing all end in onModalClose.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * isVisible may be left out by a parent that mounts the sheet only when it is needed.
 */
type Props = { isVisible?: boolean; onModalClose: () => void; onOpenSettingsTap: () => void };

/** For who refused the camera: only the phone's settings can change that. */
export function EnableCameraAccessBottomSheet({ isVisible = true, onModalClose, onOpenSettingsTap }: Props) {
  // Fills the placeholder in the button's title and in the body text.
  const platform = Platform.OS === 'android' ? 'Android' : 'iOS';
  // Used twice: as the heading and as the modal's accessibility label.
  const title = i18n.t('enableCameraBottomSheet.title');
  return (
    <ModalHost isVisible={isVisible} onClose={onModalClose} accessibilityLabel={title}>
      <SliceUpModal
        onSwipeDown={onModalClose}
        actionRight={{ type: 'icon', icon: 'close', iconSize: 24, onPress: onModalClose }}
        stackedButtonsProps={{
          primaryAction: true,
          primaryActionTitle: i18n.t('enableCameraBottomSheet.action', { platform }),
          primaryButtonOnPress: onOpenSettingsTap,
        }}
      >
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
            {title}
          </VorplaTextV2>
          <VorplaTextV2>{i18n.t('enableCameraBottomSheet.body', { platform })}</VorplaTextV2>
        </View>
      </SliceUpModal>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  texts: {
    gap: Spacing.EIGTH + Spacing.FOUR,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingBottom: Spacing.SIXTEEN,
  },
});
