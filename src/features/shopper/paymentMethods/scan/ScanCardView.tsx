/*
 * Shows the camera's picture, gathers a card's number and date from it, and gives them to the page
 * that opened this one. The preview calls `read` with each scanned text; `read` merges what
 * `extractCardData` finds into a ref, copies it to state for display, and decides when to stop
 * waiting. It then goes back first and calls the route's `onScanSuccess` after that. The torch,
 * focusing by tap and the notice about an invalid number work independently of this.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type CameraHandle, CameraPreview, type ScannedText } from '@/platform/camera';
import { runAfterInteractions } from '@/platform/interactions';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { useFrameWidth } from '@/components/page/frame';
import { SnackBar } from '@/components/snackBar/SnackBar';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { NavigationService } from '@/navigation/routes/service';
import { useRouteParams } from '@/navigation/routes/hooks';
import { formatExpiry } from '../cardForm/cardExpiryHelpers';
import { formatCardNumber } from '../cardForm/cardNumber';
import { CameraMask } from './CameraMask';
import { type CardData, extractCardData } from './extractCardData';

const WINDOW_HEIGHT = 240;
/** Pictures to wait for a date once there is a number. Not every card has both on one side. */
const TRIES_FOR_DATE = 3;

/** The camera reads a card's number and date, and hands them over once. */
export function ScanCardView() {
  const { onScanSuccess } = useRouteParams<'ScanCard'>();
  const width = useFrameWidth();
  const camera = useRef<CameraHandle>(null);
  // A ref, because scans can come in faster than renders: the next call of `read` has to see the
  // latest values and `isDone` at once, which state wouldn't give it.
  const found = useRef<CardData & { tries: number; isDone: boolean }>({ tries: 0, isDone: false });
  // The number and date from `found` again, since changing a ref doesn't render anything.
  const [shown, setShown] = useState<CardData>({});
  const [isLit, setIsLit] = useState(false);
  // Raised when a number has a wrong check digit. Scanning goes on meanwhile, and the snack bar's
  // `onDismiss` lowers it.
  const [isUnreadable, setIsUnreadable] = useState(false);
  // The window has a margin of `Spacing.SIXTEEN` on both sides; the mask has to be given the
  // remaining width as a number to cover the picture exactly.
  const windowWidth = width - 2 * Spacing.SIXTEEN;

  const read = (text: ScannedText) => {
    const current = found.current;
    // Texts may still arrive while the page is closing. Without this check they would go back a
    // second time and hand the card over again.
    if (current.isDone) return;
    const card = extractCardData(text, () => setIsUnreadable(true));
    // What wasn't found is missing from `card`, so it doesn't erase an earlier find: a number from
    // one picture and a date from another come together. A newer find replaces an older one.
    Object.assign(current, card);
    const { creditCardNum, validThru } = current;
    setShown({ creditCardNum, validThru });
    if (!creditCardNum) return;
    // Counts from the first picture with a number. If no date turns up, tries 1 and 2 return and
    // try 3 hands over the number alone (3 < 3 is false); a date found on try 2 ends the wait
    // there.
    current.tries += 1;
    if (!validThru && current.tries < TRIES_FOR_DATE) return;
    current.isDone = true;
    NavigationService.goBack();
    // The form is on screen again when its fields fill.
    runAfterInteractions(() =>
      onScanSuccess?.({
        creditCardNumber: formatCardNumber(creditCardNum),
        validThruDate: formatExpiry(validThru ?? ''),
      }),
    );
  };

  // The mask lies over the preview but lets touches through, so that a tap still reaches the
  // `Pressable` and focuses the camera. The details carry `fs-exclude` to keep the card's number
  // and date out of session recordings.
  return (
    <StyledSafeArea backgroundColor={ColorsV2.black} edges={['top', 'bottom']}>
      <BaseButton
        type="icon"
        icon="close"
        iconSize={26}
        color={ColorsV2.white100}
        onPress={NavigationService.goBack}
        style={styles.close}
      />
      <View style={styles.heading}>
        <VorplaTextV2 dynamicType="Title3" color="contrast" accessibilityRole="header" style={styles.centred}>
          {i18n.t('scanCardView.heading')}
        </VorplaTextV2>
      </View>
      <Pressable
        accessible={false}
        onPress={({ nativeEvent }) =>
          camera.current?.focus({ x: nativeEvent.locationX, y: nativeEvent.locationY })
        }
        style={styles.window}
      >
        <CameraPreview
          ref={camera}
          torch={isLit}
          onTextScanned={read}
          noCamera={
            <VorplaTextV2 color="contrast" style={styles.centred}>
              {i18n.t('scanCardView.noCamera')}
            </VorplaTextV2>
          }
          style={styles.picture}
        />
        <View style={styles.mask}>
          <CameraMask width={windowWidth} height={WINDOW_HEIGHT} />
        </View>
      </Pressable>
      <View style={styles.details} fsClass="fs-exclude" aria-live="polite">
        <VorplaTextV2 color="contrast">{formatCardNumber(shown.creditCardNum ?? '')}</VorplaTextV2>
        <VorplaTextV2 color="contrast">{formatExpiry(shown.validThru ?? '')}</VorplaTextV2>
      </View>
      <View style={styles.footer}>
        <VorplaTextV2 dynamicType="Subhead" color="contrast" style={styles.centred}>
          {i18n.t('scanCardView.description')}
        </VorplaTextV2>
        <Pressable
          role="switch"
          aria-checked={isLit}
          aria-label={i18n.t('scanCardView.torch')}
          onPress={() => setIsLit(!isLit)}
          style={[styles.torch, isLit && styles.lit]}
        >
          <MaterialIcon
            name={isLit ? 'flash-on' : 'flash-off'}
            size={24}
            color={isLit ? ColorsV2.black : ColorsV2.white100}
          />
        </Pressable>
      </View>
      <SnackBar
        visible={isUnreadable}
        text={i18n.t('scanCardView.invalidCard')}
        onDismiss={() => setIsUnreadable(false)}
        wrapperStyle={styles.snackBar}
      />
    </StyledSafeArea>
  );
}

/**
 * `window` has the same fixed height that `CameraMask` is given, so the two must change together.
 * Heading and footer share the remaining height 2 to 3, and `details` keeps some room before
 * anything has been read.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: Spacing.SIXTEEN, right: Spacing.SIXTEEN, zIndex: 1 },
  heading: { flex: 2, justifyContent: 'flex-end', padding: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
  window: { height: WINDOW_HEIGHT, marginHorizontal: Spacing.SIXTEEN },
  picture: { flex: 1 },
  mask: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  details: { alignItems: 'flex-end', minHeight: Spacing.FIFTYSIX, padding: Spacing.SIXTEEN },
  footer: { flex: 3, alignItems: 'center', gap: Spacing.TWENTYFOUR, paddingHorizontal: Spacing.THIRTYTWO },
  torch: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: ColorsV2.white100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lit: { backgroundColor: ColorsV2.white100 },
  snackBar: { bottom: 64 },
});
