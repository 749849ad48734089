/*
 * Explains that biometric sign-in needs a permission and sends the shopper to the app's settings
 * to grant it.
 */
import { StyleSheet } from 'react-native';

import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { biometricTypeText } from '@/features/shopper/auth/model/biometrics/biometricTexts';
import type { BiometricType } from '@/features/shopper/auth/model/biometrics/biometricsTypes';
import { openAppSettings } from '@/platform/permissions';

/**
 * The type goes through biometricTypeText to name the method in the text. It may be null, so that
 * function has to have a wording for null as well.
 */
type EnablingBiometricPermissionProps = { onCloseModal: () => void; biometricType: BiometricType | null };

/** The phone doesn't ask a second time: its settings do. */
export function EnablingBiometricPermission({
  onCloseModal,
  biometricType,
}: EnablingBiometricPermissionProps) {
  // The swipe, the close icon and the cancel button all end in onCloseModal. Opening the settings
  // doesn't call it, so the sheet stays up behind them until the shopper or the host closes it.
  // There is no visibility prop either: the host decides when to mount this.
  return (
    <SliceUpModal
      onSwipeDown={onCloseModal}
      actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: onCloseModal }}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('enablingBiometricPermissionModal.openSettings'),
        primaryActionButtonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
        primaryButtonOnPress: openAppSettings,
        secondaryAction: true,
        secondaryActionTitle: i18n.t('enablingBiometricPermissionModal.cancel'),
        secondaryButtonOnPress: onCloseModal,
      }}
    >
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
        {i18n.t('enablingBiometricPermissionModal.subtext', {
          biometricType: biometricTypeText(biometricType),
        })}
      </VorplaTextV2>
    </SliceUpModal>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', marginHorizontal: Spacing.SIXTEEN, marginBottom: Spacing.THIRTYTWO },
});
