/*
 * Draws the sheet in which a shopper starts proving an identity, up to the point where the
 * partner's session takes over. The hook useIdCheck holds the progress, and this component turns
 * its flags into views: a denied camera swaps the sheet for a dialog that leads to the settings,
 * and otherwise the sheet shows with its Continue button. Outcomes leave through the callbacks, so
 * the parent decides what follows and has to unmount the sheet, as isVisible is fixed to true.
 */
import { StyleSheet, View } from 'react-native';
import { phonePlatform } from '@/platform/device';
import { openAppSettings } from '@/platform/permissions';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { FaceRecognition } from '@/components/illustrations/FaceRecognition';
import { Alert } from '@/components/messages/Alert';
import { FormStatus } from '@/components/messages/FormStatus';
import { EnableAccessSlideUpModal } from '@/components/modals/EnableAccessSlideUpModal';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useIdCheck } from './useIdCheck';

type Props = { onClose: () => void; onSuccess: () => void; onFailure: () => void; showBanner?: boolean };

/** Showing who one is by an ID and the camera. Open for as long as it is mounted. */
export function PlaidIdentityVerificationBottomSheet({ onClose, onSuccess, onFailure, showBanner }: Props) {
  // onClose also answers "nothing to show", so a shopper who needs no check leaves by the same
  // path as one who closes the sheet.
  const check = useIdCheck((isVerified) => (isVerified ? onSuccess() : onFailure()), onClose);

  // This return has to stay below the hook, which remains mounted while the dialog is up and
  // brings the sheet back once the camera is granted.
  if (check.isCameraDenied) {
    // Fills the platform slot of the texts, as in "Open iOS settings".
    const platform = phonePlatform === 'android' ? 'Android' : 'iOS';
    const onAppSettingsPress = () => {
      openAppSettings();
      GAEventCatalog.PlaidIdentityVerification.OpenSettings();
    };
    return (
      <EnableAccessSlideUpModal
        isVisible
        title={i18n.t('plaidIdentityVerificationCameraDeniedContent.title')}
        body={i18n.t('plaidIdentityVerificationCameraDeniedContent.description', { platform })}
        CTAText={i18n.t('plaidIdentityVerificationCameraDeniedContent.openSettings', { platform })}
        onModalClose={onClose}
        onCTATap={onAppSettingsPress}
      />
    );
  }

  // The sheet is told to hide its own title, so the same text is drawn again under the picture as
  // the header.
  const title = i18n.t('plaidIdentityVerificationBottomSheet.title');
  return (
    <Sheet
      isVisible
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={
        <>
          <FormStatus text={check.hasFailed ? i18n.t('plaidIdentityVerificationBottomSheet.error') : ''} />
          <PageButton
            title={i18n.t('plaidIdentityVerificationBottomSheet.continue')}
            disabled={check.isLoading}
            isLoading={check.isBusy}
            onPress={check.onContinuePress}
          />
        </>
      }
    >
      <View style={styles.picture}>
        <FaceRecognition width={140} />
      </View>
      {showBanner ? (
        <Alert color="info" subTitle={i18n.t('plaidIdentityVerificationBottomSheet.bannerText')} />
      ) : null}
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {title}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('plaidIdentityVerificationBottomSheet.description')}
      </VorplaTextV2>
      <Row icon="lock-outline" title={i18n.t('plaidIdentityVerificationBottomSheet.secure')} />
    </Sheet>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });
