/*
 * Shows a sheet that explains the missing biometric permission and offers a way to the app's
 * settings. Visibility belongs to the parent: the sheet's own closing and the cancel button both
 * call `onCloseModal`, and nothing is hidden until `isVisible` changes.
 */
import { StyleSheet } from 'react-native';

import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { biometricTypeText } from '@/features/shopper/auth/model/biometrics/biometricTexts';
import type { BiometricType } from '@/features/shopper/auth/model/biometrics/biometricsTypes';
import { openAppSettings } from '@/platform/permissions';

type EnablingBiometricPermissionProps = {
  isVisible: boolean;
  /**
   * Not called by the settings button, so the sheet is still up when the shopper returns, unless
   * the parent closes it.
   */
  onCloseModal: () => void;
  biometricType: BiometricType | null;
};

/** The phone doesn't ask a second time: its settings do. */
export function EnablingBiometricPermission({
  isVisible,
  onCloseModal,
  biometricType,
}: EnablingBiometricPermissionProps) {
  // Used twice: on the button, and as the sheet's title, which is marked hidden.
  const openSettings = i18n.t('enablingBiometricPermissionModal.openSettings');
  return (
    <Sheet
      isVisible={isVisible}
      title={openSettings}
      isTitleHidden
      onClose={onCloseModal}
      foot={
        <>
          <PageButton title={openSettings} onPress={openAppSettings} />
          <PageButton
            kind="quiet"
            title={i18n.t('enablingBiometricPermissionModal.cancel')}
            onPress={onCloseModal}
          />
        </>
      }
    >
      <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
        {i18n.t('enablingBiometricPermissionModal.subtext', {
          biometricType: biometricTypeText(biometricType),
        })}
      </VorplaTextV2>
    </Sheet>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
