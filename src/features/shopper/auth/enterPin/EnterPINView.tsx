/*
 * Shows a keypad and a dot for each digit, and swaps itself for a success page once the PIN is
 * accepted. The typed digits, the check and the errors belong to usePinCheck; this view passes key
 * presses in and draws what comes out. The captcha sits here but is opened by the hook through its
 * ref, and its answer goes back to the hook. Without a known biometric type the screen closes
 * itself right after opening.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { RecaptchaChallenge } from '@/platform/recaptcha';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ENTER_PIN_BIOMETRICS_STEPS } from '@/analytics/catalogue/constants';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { ErrorMessage } from '@/components/feedback/ErrorMessage';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { HeaderBar } from '@/components/modals/HeaderBar';
import { closeAction } from '@/components/modals/headerActions';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PIN_LENGTH } from '@/features/shopper/signIn/model/pinHelpers';
import { useRouteParams } from '@/navigation/routes/hooks';
import { DotView } from './DotView';
import { Keypad } from './Keypad';
import { PinAccepted } from './PinAccepted';
import { usePinCheck } from './usePinCheck';

/** Asks a signed-in shopper for the PIN, so that the phone can keep it behind a finger or a face. */
export function EnterPINView() {
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  const { onSuccess } = useRouteParams<'EnterPIN'>();
  const biometricType = useAppSelector((state) => state.biometrics.biometricType);
  // All hooks have to stay above the early return for isAccepted, or their number would change
  // between drawings.
  const { pin, error, isChecking, isAccepted, pressKey, captcha, onCaptchaSolved } = usePinCheck();

  // An effect event, so that it reads the current biometricType while the effect below still runs
  // only on mount. The opening is logged in either case, before the check that may leave again.
  const open = useEffectEvent(() => {
    GAEventCatalog.Biometrics.EnterPIN(ENTER_PIN_BIOMETRICS_STEPS.OPENED);
    if (biometricType) return;
    GAEventCatalog.Biometrics.EnterPIN(ENTER_PIN_BIOMETRICS_STEPS.INCORRECTLY_DISPLAYED);
    navigation.goBack();
  });
  useEffect(() => open(), []);

  // From here on the keypad and the captcha are gone, so no further key can reach the hook.
  if (isAccepted) {
    // Going back comes first: were onSuccess to open a screen before it, goBack would close that
    // one instead of this.
    const finish = () => {
      navigation.goBack();
      onSuccess?.();
    };
    return <PinAccepted biometricType={biometricType} onDone={finish} />;
  }
  const { urls, keys } = ConfigMap.getCurrent();
  // The dots count from 0, hence pin.length - 1: no digit gives -1 and no filled dot, two digits
  // fill dots 0 and 1. The hook leaves an old error in place when a new check starts, so it is
  // hidden here while isChecking. The keypad isn't disabled meanwhile, because pressKey ignores
  // keys then. The message area has a minimum height, so that the loading dots and a short error
  // don't shift the keypad.
  return (
    <StyledSafeArea fsClass="fs-exclude">
      <HeaderBar actionLeft={closeAction(navigation.goBack)} />
      <View style={styles.top}>
        <VorplaTextV2 dynamicType="Title2" role="heading" style={styles.title}>
          {i18n.t('enterPINView.fourDigitPIN')}
        </VorplaTextV2>
        <View
          accessible
          role="status"
          aria-live="polite"
          aria-label={i18n.t('enterPINView.digitsTyped', { count: pin.length })}
        >
          <DotView totalSteps={PIN_LENGTH} currentStep={pin.length - 1} previousDotsFilled dotSize={18} />
        </View>
        <View style={styles.message}>
          {isChecking ? <LoadingDots size={11} /> : null}
          {error && !isChecking ? (
            <View role="alert">
              <ErrorMessage containerStyle={styles.error}>{error}</ErrorMessage>
            </View>
          ) : null}
        </View>
      </View>
      <Keypad
        onPress={pressKey}
        bottomRightComponent={
          <View role="img" aria-label={i18n.t('enterPINView.deleteDigit')}>
            <MaterialIcon name="backspace" size={24} color={colors.text} />
          </View>
        }
        containerStyle={styles.keypad}
      />
      <RecaptchaChallenge
        ref={captcha}
        size="normal"
        siteUrl={urls.recaptchaSiteUrl}
        siteKey={keys.recaptchaSiteKey}
        onVerify={onCaptchaSolved}
        onExpire={() => {}}
      />
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', paddingTop: Spacing.TWENTYFOUR, paddingHorizontal: Spacing.SIXTEEN },
  title: { textAlign: 'center', marginBottom: Spacing.TWENTYFOUR },
  message: { minHeight: 72, justifyContent: 'center' },
  error: { marginTop: 0 },
  keypad: {
    flex: 1,
    width: '100%',
    maxWidth: 420,
    maxHeight: 480,
    alignSelf: 'center',
    paddingBottom: Spacing.SIXTEEN,
  },
});
