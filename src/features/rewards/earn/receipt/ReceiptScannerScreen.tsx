/*
 * Takes a photo of a receipt and sends it to check in to the offer from the route. While no photo
 * is held, the middle shows the live preview or a notice that there is no camera, and the foot
 * offers library and shutter; once there is one, it is shown with retake and send. Photos from
 * either source pass through `keepPhoto`, and sending turns the held one into a form for the
 * check-in mutation. Its success opens the final modal, its error the failure sheet, which leaves
 * the photo in place for another try.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { type CameraHandle, CameraPreview } from '@/platform/camera';
import { captureException } from '@/platform/crashReporting';
import { openAppSettings, requestPermission } from '@/platform/permissions';
import { pickPhoto } from '@/platform/photos';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { isUnanswered } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { LoadingFullScreen } from '@/components/containers/LoadingFullScreen';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { EnableAccessSlideUpModal } from '@/components/modals/EnableAccessSlideUpModal';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { ColorsV2 } from '@/components/styles/colors';
import { receiptScannerButtonGradient } from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useRequestCameraPermissions } from '@/features/shopper/paymentMethods/model/paymentMethodHooks';
import { useRouteParams } from '@/navigation/routes/hooks';
import { mapErrorEventType, offerRefusalOf } from '../errors/offerErrors';
import { useOfferCheckInReceipt } from '../offerDetails/offerHooks';
import {
  getReceiptScanningFunnel,
  RECEIPT_SCANNING_FLOW,
  UploadReceiptButtonItem,
  UpsideReceiptUploadFlow,
} from '../offerDetails/upsideFunnels';
import { CheckedInModal } from '../offers/CheckedInModal';
import { FailureSlideUpModal } from './FailureSlideUpModal';
import { formatOfPath, formatOfType, makeReceiptForm } from './receiptHelpers';
import { useReceiptPhoto } from './useReceiptPhoto';

/**
 * Bounds for pictures from the library alone; `takePhoto` is called without them.
 */
const LARGEST = { maxWidth: 1600, maxHeight: 1600, quality: 0.8 };

/** Checks in by a photo of the receipt, from the camera or from the library. */
export function ReceiptScannerScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { offer } = useRouteParams<'ReceiptScanner'>();
  const camera = useRef<CameraHandle>(null);
  const [isLit, setLit] = useState(false);
  // Turned on by the permission hook and never off again here. The preview is mounted only when
  // this is true and no photo is held.
  const [hasCamera, setHasCamera] = useState(false);
  /** Allowed, and there is none: a browser, a simulator. */
  const [isCameraMissing, setCameraMissing] = useState(false);
  const [isLibraryBlocked, setLibraryBlocked] = useState(false);
  const [isFailureShown, setFailureShown] = useState(false);
  const [isSent, setSent] = useState(false);
  // The hook looks after the photo's file: replacing or clearing the photo deletes the old copy,
  // so its uri mustn't be used after that.
  const { photo, keepPhoto, holdWhile } = useReceiptPhoto();

  const { showEnableCameraModal, setShowEnableCameraModal, openCamera } = useRequestCameraPermissions({
    onPermissionsGiven: () => setHasCamera(true),
    isForCard: false,
  });
  // An effect event sees the latest `openCamera` without being a dependency, so the effect below
  // can keep its empty list and ask just on mount.
  const askForCamera = useEffectEvent(() => void openCamera());
  useEffect(() => askForCamera(), []);

  const checkIn = useOfferCheckInReceipt({
    onSuccess: () => setSent(true),
    onError: (error) => {
      const { status, code } = offerRefusalOf(error);
      // Reports the refusal by its code, or by the status if there is no code. The photo isn't
      // cleared, so the failure sheet can offer to send it again.
      GAEventCatalog.EarnTab.UpsideReceiptScanningErrorModalSeen(
        mapErrorEventType(status, code),
        RECEIPT_SCANNING_FLOW,
        offer.uuid,
        code ?? status,
      );
      setFailureShown(true);
    },
  });
  const say = (text: string) => dispatch(setGlobalSnackBar({ text }));

  const onTakePhoto = async () => {
    // Without a mounted preview there is nothing to take a photo with, so the shutter asks for
    // access again instead.
    if (!camera.current) return void openCamera();
    try {
      const { path } = await camera.current.takePhoto();
      GAEventCatalog.UpsideReceiptScanning.UpsideReceiptPhotoTaken(getReceiptScanningFunnel(), {
        uuid: offer.uuid,
        item: UploadReceiptButtonItem,
        flow: UpsideReceiptUploadFlow,
      });
      // Setting the photo swaps the preview for the still picture. A path without an ending counts
      // as "jpeg".
      keepPhoto({ uri: path, format: formatOfPath(path) });
    } catch (error) {
      captureException(error);
      say(i18n.t('receiptScanner.notTaken'));
    }
  };

  const onOpenPhotoLibrary = async () => {
    const status = await requestPermission('photoLibrary');
    // The outcomes differ: "blocked" opens the sheet that leads to the settings, "denied" ends
    // without a word, and any other status goes on to the picker.
    if (status === 'blocked') return setLibraryBlocked(true);
    if (status === 'denied') return;
    try {
      const picked = await pickPhoto(LARGEST);
      // A result without a uri or a type is dropped silently, and the screen stays as it was.
      if (picked?.uri && picked.type) keepPhoto({ uri: picked.uri, format: formatOfType(picked.type) });
    } catch {
      // Not a picture, or one that this phone can't read.
      say(i18n.t('receiptScanner.unreadable'));
    }
  };

  const handleUploadPhoto = async () => {
    if (!photo) return;
    // Try again comes through here as well, with the failure sheet still open; it has to go before
    // the new attempt.
    setFailureShown(false);
    const upload = makeReceiptForm(offer.uuid, photo).then((form) => checkIn.mutate({ offer, form }));
    // Registered before the wait, because deleting the file waits for this promise to settle.
    // Without it, leaving the screen while the form is being made could remove the file before it
    // is read.
    holdWhile(upload);
    await upload.catch((error) => {
      captureException(error);
      // A photo that can't be made into a form ends here rather than in the failure sheet: it is
      // cleared, which brings back the preview.
      keepPhoto(undefined);
      say(i18n.t('receiptScanner.unreadable'));
    });
  };

  const failure = checkIn.error;
  // A failure that counts as unanswered gets the unsure title and a text of its own, in place of
  // the failed text with advice on the cause.
  const isUnsure = !!failure && isUnanswered(failure);
  // Worked out on each render, so `causeOf` is called before there is a failure too; the text then
  // goes to a sheet that isn't visible.
  const failureText = isUnsure
    ? i18n.t('offerDetails.notCheckedInYet')
    : `${i18n.t('receiptScanner.failedText')} ${adviceFor(causeOf(failure))}`;

  // The empty `round` views in the head and beside the shutter take the width of a button, which
  // keeps the title and the shutter in the middle. The torch button gives way to one when a photo
  // is held or there is no camera to light.
  return (
    <StyledSafeArea backgroundColor={ColorsV2.black} edges={['top', 'bottom', 'left', 'right']}>
      <View style={styles.head}>
        <RoundButton icon="close" label={i18n.t('close')} onPress={navigation.goBack} />
        <VorplaTextV2 dynamicType="Callout" color="contrast" accessibilityRole="header">
          {i18n.t('receiptScanner.title')}
        </VorplaTextV2>
        {photo || !hasCamera || isCameraMissing ? (
          <View style={styles.round} />
        ) : (
          <RoundButton
            icon={isLit ? 'flash-on' : 'flash-off'}
            label={i18n.t(isLit ? 'receiptScanner.torchOff' : 'receiptScanner.torchOn')}
            onPress={() => setLit(!isLit)}
          />
        )}
      </View>
      <View style={styles.picture} fsClass="fs-exclude">
        {photo ? (
          <Image
            source={{ uri: photo.uri }}
            resizeMode="contain"
            accessibilityLabel={i18n.t('receiptScanner.photo')}
            style={styles.fill}
          />
        ) : (
          hasCamera && (
            <CameraPreview
              ref={camera}
              torch={isLit}
              noCamera={<NoCamera onShow={() => setCameraMissing(true)} />}
              style={styles.fill}
            />
          )
        )}
        {!photo && !hasCamera && <NoCamera />}
      </View>
      <View style={styles.foot}>
        <VorplaTextV2 dynamicType="Body" color="contrast" style={styles.centred}>
          {i18n.t(photo ? 'receiptScanner.check' : 'receiptScanner.description')}
        </VorplaTextV2>
        {photo ? (
          <View style={styles.choice}>
            <PageButton
              kind="secondary"
              title={i18n.t('receiptScanner.retake')}
              onPress={() => keepPhoto(undefined)}
              containerStyle={styles.half}
            />
            <PageButton
              title={i18n.t('receiptScanner.send')}
              onPress={() => void handleUploadPhoto()}
              containerStyle={styles.half}
            />
          </View>
        ) : (
          <View style={styles.shutterRow}>
            <RoundButton
              icon="photo-library"
              label={i18n.t('receiptScanner.library')}
              onPress={() => void onOpenPhotoLibrary()}
            />
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={i18n.t('receiptScanner.takePhoto')}
              onPress={() => void onTakePhoto()}
              style={({ pressed }) => [styles.shutter, pressed && styles.pressed]}
            >
              <LinearGradient colors={receiptScannerButtonGradient} style={styles.disc} />
            </Pressable>
            <View style={styles.round} />
          </View>
        )}
      </View>
      {checkIn.isPending && (
        <LoadingFullScreen
          title={i18n.t('receiptScanner.sending')}
          subTitle={i18n.t('receiptScanner.sendingText')}
          customStyle={StyleSheet.absoluteFill}
        />
      )}
      <EnableAccessSlideUpModal
        isVisible={showEnableCameraModal}
        title={i18n.t('receiptScanner.cameraTitle')}
        body={i18n.t('receiptScanner.cameraText')}
        CTAText={i18n.t('receiptScanner.openSettings')}
        onModalClose={() => setShowEnableCameraModal(false)}
        onCTATap={openAppSettings}
      />
      <EnableAccessSlideUpModal
        isVisible={isLibraryBlocked}
        title={i18n.t('receiptScanner.libraryTitle')}
        body={i18n.t('receiptScanner.libraryText')}
        CTAText={i18n.t('receiptScanner.openSettings')}
        onModalClose={() => setLibraryBlocked(false)}
        onCTATap={openAppSettings}
      />
      <FailureSlideUpModal
        isVisible={isFailureShown}
        title={i18n.t(isUnsure ? 'receiptScanner.unsure' : 'receiptScanner.failed')}
        body={failureText}
        primaryButtonText={i18n.t('tryAgain')}
        secondaryButtonText={i18n.t('receiptScanner.retake')}
        onModalClose={() => setFailureShown(false)}
        onPrimaryButtonTap={() => void handleUploadPhoto()}
        onSecondaryButtonTap={() => {
          setFailureShown(false);
          keepPhoto(undefined);
        }}
      />
      <CheckedInModal offer={offer} isVisible={isSent} />
    </StyledSafeArea>
  );
}

/**
 * Its mounting is the signal: as the preview's `noCamera` it reports that there is no device,
 * which removes the torch button. While access isn't given it is used without `onShow`, and the
 * default does nothing.
 */
function NoCamera({ onShow = () => undefined }: { onShow?: () => void }) {
  useOnMount(onShow);
  return (
    <VorplaTextV2 color="contrast" style={styles.noCamera}>
      {i18n.t('receiptScanner.noCamera')}
    </VorplaTextV2>
  );
}

const RoundButton = ({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) => (
  <BaseButton
    type="icon"
    icon={icon}
    iconSize={24}
    color={ColorsV2.white100}
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.round, styles.glass]}
  />
);

/**
 * The disc comes out round because its radius is more than half its side: 76 less 2 × 2 of border
 * and 2 × 5 of padding leaves 62, half of that is 31, and the radius is 33.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: GUTTER },
  round: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  glass: { backgroundColor: '#FFFFFF2E' },
  picture: { flex: 1, justifyContent: 'center' },
  fill: { flex: 1 },
  noCamera: { paddingHorizontal: Spacing.THIRTYTWO, textAlign: 'center' },
  foot: { gap: Spacing.SIXTEEN, padding: GUTTER },
  centred: { textAlign: 'center' },
  choice: { flexDirection: 'row', gap: Spacing.EIGTH },
  half: { flex: 1 },
  shutterRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  shutter: {
    width: 76,
    height: 76,
    padding: 5,
    borderRadius: 38,
    borderWidth: 2,
    borderColor: ColorsV2.white100,
  },
  disc: { flex: 1, borderRadius: 33 },
  pressed: { opacity: 0.6 },
});
