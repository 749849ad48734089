/*
 * Draws the phone step of sign-in: the number field, a biometric choice, the button that sends the
 * number, and the ways in without one. The number, its errors and the status text all live in the
 * form that the caller passes in, so this component keeps no copy of them. Typing goes through
 * form.change, while the keyboard's submit key and the ordinary button both run the local submit.
 * If the number belongs to the other country, that button gives way to one that calls submitFor.
 */
import { StyleSheet, View } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import type { Form } from '@/components/hooks/useForm';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ConfigMap } from '@/core/config/configMap';
import { CountryCode } from '@/core/config/countryCode';
import { useGoogleOAuthFeature, useSimpleSignupFlowEnabled } from '@/core/flags/featureFlags';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { resetVerifyPinFromBiometrics } from '@/features/shopper/auth/model/steps/verifyPinSlice';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { selectIsBiometricsOn } from '@/features/shopper/auth/model/biometrics/biometricsSelectors';
import { useCountryChange } from './useCountryChange';
import { useGuestStart } from './useGuestStart';
import { usePageOpener } from '../common/usePageOpener';
import { useSavedPinFailure } from '../common/useSavedPinFailure';
import { BiometricButton } from '../biometrics/BiometricButton';
import { BiometricToggleView } from '../biometrics/BiometricToggleView';
import { EnablingBiometricPermission } from '../biometrics/EnablingBiometricPermission';
import { GoogleLoginButton } from '../google/GoogleLoginButton';
import { useGoogleLogin } from '../google/useGoogleLogin';
import { StepButton } from '../common/StepButton';
import { StepStatus } from '../common/StepStatus';
import { StepTitle } from '../common/StepTitle';
import { PhoneLegalText } from './PhoneLegalText';
import { usePhoneBiometrics } from './usePhoneBiometrics';
import type { PhoneValues } from './phoneHelpers';
import { VerifyPhoneTextInput } from './VerifyPhoneTextInput';

type VerifyPhoneInnerFormProps = {
  form: Form<PhoneValues>;
  /**
   * Decides the flag and the mask of the number field, how a number kept for biometrics is
   * shortened, and which country is offered as the other one.
   */
  countryCode: CountryCode;
  /**
   * In the sheet the field doesn't take the focus by itself, the country can't be changed from the
   * field and the guest entry is left out.
   */
  isInBottomSheet: boolean;
  /**
   * Puts whichever send button is on screen into its loading state and disables the biometric
   * button, so the ways to send the number are held back together.
   */
  isSubmitting: boolean;
  /** The number is a good one, but not from the chosen country. */
  isFromOtherCountry: boolean;
  /**
   * Only adds the help link under the status text. It neither hides nor disables a send button.
   */
  isBlocked: boolean;
  /** Sends the number as one of that country. */
  submitFor: (country: CountryCode) => void;
};

export function VerifyPhoneInnerForm({
  form,
  countryCode,
  isInBottomSheet,
  isSubmitting,
  isFromOtherCountry,
  isBlocked,
  submitFor,
}: VerifyPhoneInnerFormProps) {
  const dispatch = useAppDispatch();
  const isSimpleSignup = useSimpleSignupFlowEnabled();
  // Keeps the ordinary button loading even while isSubmitting is false. The button for the other
  // country goes by isSubmitting alone.
  const isPinChecked = useSavedPinFailure(isInBottomSheet);
  const openPage = usePageOpener(isInBottomSheet);
  // Goes to the field as onSelectCountry, which passes it on to the country picker. It stores the
  // choice before it updates the app state.
  const changeCountry = useCountryChange();
  // Works on the same form as the field: a biometric login writes the kept number into it and
  // submits, and the toggle writes enableBiometrics. While biometricType is empty, neither the
  // toggle nor the biometric button is drawn.
  const biometrics = usePhoneBiometrics(form, countryCode);
  // Chooses between two controls that never show together: the toggle while biometrics are off,
  // the login button once they are on.
  const isBiometricsOn = useAppSelector(selectIsBiometricsOn);
  // A switch between two countries: CA gives US, and anything else gives CA. With countryCode US,
  // the extra button therefore reads useCanadianNumber and its press calls submitFor with CA.
  const otherCountry = countryCode === CountryCode.CA ? CountryCode.US : CountryCode.CA;
  // For typed numbers only. The biometric login calls form.submit itself, because going through
  // here would throw away the PIN it has just put in the store.
  const submit = () => {
    // A PIN that a finger released earlier belongs to the number that came with it, not to one that was typed.
    dispatch(resetVerifyPinFromBiometrics());
    form.submit();
  };

  // The keyboard opens by itself only on the full page and only while the number is empty. A
  // shopper who comes back to a filled field sees the whole page first.
  return (
    <View style={styles.form}>
      <StepTitle
        title={i18n.t('verifyPhoneView.payOverTime')}
        subtitle={i18n.t('verifyPhoneView.letsStart')}
      />
      <VerifyPhoneTextInput
        autoFocus={!isInBottomSheet && !form.values.phone}
        label={i18n.t('verifyPhoneView.phoneTextInput')}
        accessibilityLabel={i18n.t('verifyPhoneView.accessibility.phoneTextInput')}
        testID="phoneInput"
        defaultCountry={countryCode}
        onSelectCountry={changeCountry}
        isInBottomSheet={isInBottomSheet}
        value={form.values.phone}
        onChangePhoneNumber={(phone) => form.change({ phone })}
        onSubmitEditing={submit}
        errorMessage={form.errors.phone}
      />
      {biometrics.biometricType && !isBiometricsOn ? (
        <BiometricToggleView
          biometricType={biometrics.biometricType}
          value={form.values.enableBiometrics}
          onPress={biometrics.biometricToggleOnPress}
        />
      ) : null}
      <StepStatus text={form.status} />
      {isBlocked ? (
        <BaseButton
          type="text"
          text={i18n.t('verifyPhoneView.getHelp')}
          style={styles.help}
          onPress={() => openPage(addLocaleToUrl(ConfigMap.getCurrent().urls.shopperLoginTroubleshooting))}
        />
      ) : null}
      {isFromOtherCountry ? (
        <StepButton
          title={i18n.t(
            otherCountry === CountryCode.CA
              ? 'verifyPhoneView.useCanadianNumber'
              : 'verifyPhoneView.useUSNumber',
          )}
          isLoading={isSubmitting}
          onPress={() => submitFor(otherCountry)}
        />
      ) : (
        <StepButton
          title={i18n.t('verifyPhoneView.submitButton')}
          accessibilityHint={i18n.t('verifyPhoneView.accessibility.submitButton')}
          testID="verifyPhoneSubmit"
          isLoading={isSubmitting || isPinChecked}
          onPress={submit}
        />
      )}
      {biometrics.biometricType && isBiometricsOn ? (
        <BiometricButton
          biometricType={biometrics.biometricType}
          errorMessage={biometrics.biometricError}
          disabled={isSubmitting}
          onPress={biometrics.performBiometricLogin}
          style={styles.biometrics}
        />
      ) : null}
      <OtherWays isInBottomSheet={isInBottomSheet} />
      <PhoneLegalText isSimpleSignup={isSimpleSignup} />
      <EnablingBiometricPermission
        isVisible={biometrics.isSettingsSheetOpen}
        biometricType={biometrics.biometricType}
        onCloseModal={biometrics.closeSettingsSheet}
      />
    </View>
  );
}

/** In without a number: by another account, or to look around first. */
function OtherWays({ isInBottomSheet }: { isInBottomSheet: boolean }) {
  const { colors } = useAppTheme();
  // Google and guest entry are switched separately, so the block below may show one, both or
  // neither.
  const hasGoogle = useGoogleOAuthFeature();
  // Whoever signs in from the sheet is a guest already.
  const hasGuests = useSimpleSignupFlowEnabled() && !isInBottomSheet;
  // The hooks from here to the early return must stay above it: React needs the same hooks in the
  // same order on each render, even when there is nothing to draw.
  const google = useGoogleLogin();
  const guest = useGuestStart(isInBottomSheet);
  // Is added after the guest error text, and shows only when the guest start has failed.
  const advice = useFailureAdvice();
  // Without this the separator and its word would stand alone, with no button under them.
  if (!hasGoogle && !hasGuests) return null;
  // One element, drawn on both sides of the word between. Each copy takes an equal share of the
  // row through flex 1, which keeps the word in the middle.
  const line = <View style={[styles.line, { backgroundColor: colors.divider }]} />;
  return (
    <View>
      <View style={styles.separator}>
        {line}
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('verifyPhoneView.or')}
        </VorplaTextV2>
        {line}
      </View>
      {hasGoogle ? <GoogleLoginButton onLogin={google.handleLogin} getConfig={google.getConfig} /> : null}
      {hasGuests ? (
        <>
          <StepStatus text={guest.hasFailed ? `${i18n.t('verifyPhoneView.errors.guest')} ${advice}` : ''} />
          <StepButton
            buttonType={BUTTON_TYPE.FLAT_DARKPURPLE}
            title={i18n.t('verifyPhoneView.continueAsGuest')}
            isLoading={guest.isLoading}
            onPress={guest.continueAsGuest}
            containerStyle={styles.guest}
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flexGrow: 1 },
  help: { minHeight: 44 },
  biometrics: { marginTop: Spacing.SIXTEEN },
  separator: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    marginVertical: Spacing.SIXTEEN,
  },
  line: { flex: 1, height: 1 },
  guest: { alignSelf: 'stretch', marginTop: Spacing.EIGTH + Spacing.FOUR },
});
