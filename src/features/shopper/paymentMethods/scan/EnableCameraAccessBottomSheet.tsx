/*
 * Fills the general access modal with the camera's texts; visibility and both handlers are passed
 * through, and no state is kept here.
 */
import { Platform } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { EnableAccessSlideUpModal } from '@/components/modals/EnableAccessSlideUpModal';

type Props = { isVisible: boolean; onModalClose: () => void; onOpenSettingsTap: () => void };

export function EnableCameraAccessBottomSheet({ isVisible, onModalClose, onOpenSettingsTap }: Props) {
  // Both the body and the button name the platform; whatever isn't Android is called iOS.
  const platform = Platform.OS === 'android' ? 'Android' : 'iOS';
  return (
    <EnableAccessSlideUpModal
      isVisible={isVisible}
      title={i18n.t('enableCameraBottomSheet.title')}
      body={i18n.t('enableCameraBottomSheet.body', { platform })}
      CTAText={i18n.t('enableCameraBottomSheet.action', { platform })}
      onModalClose={onModalClose}
      onCTATap={onOpenSettingsTap}
    />
  );
}
