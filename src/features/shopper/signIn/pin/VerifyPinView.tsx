/*
 * Draws the PIN step for both cases, entering a known PIN and creating a new one, with a second
 * field if the new PIN must be confirmed. Values and errors come from the caller's form. Digits
 * from either field pass through type, which stores them and, once the code is complete, submits
 * the form or moves the focus. The button and the keyboard's submit key send the form at any
 * length and leave the checking to it.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInput as NativeTextInput } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import type { Form } from '@/components/hooks/useForm';
import { Spacing } from '@/components/styles/spacing';
import { ConfigMap } from '@/core/config/configMap';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { i18n } from '@/core/i18n/i18n';
import { useSimpleSignupFlowEnabled } from '@/core/flags/featureFlags';

import { usePageOpener } from '../common/usePageOpener';
import { SignupProgress } from '../common/SignupProgress';
import { StepButton } from '../common/StepButton';
import { StepFrame } from '../common/StepFrame';
import { StepStatus } from '../common/StepStatus';
import { StepTitle } from '../common/StepTitle';
import { PIN_LENGTH, type PinValues } from '../model/pinHelpers';
import { VerifyPinTextInput } from './VerifyPinTextInput';

type VerifyPinViewProps = {
  isInBottomSheet: boolean;
  form: Form<PinValues>;
  /** The shopper chooses a PIN, rather than typing the one they have. */
  isCreated: boolean;
  /**
   * Adds the second field and changes what a complete first field does. VerifyPinPage sets it only
   * together with isCreated.
   */
  isConfirmed: boolean;
  isSubmitting: boolean;
};

export function VerifyPinView({
  isInBottomSheet,
  form,
  isCreated,
  isConfirmed,
  isSubmitting,
}: VerifyPinViewProps) {
  const hasOwnBackArrow = useSimpleSignupFlowEnabled();
  // Lets a complete first field move the focus to the second. It stays null while that field isn't
  // drawn, hence the optional call.
  const confirmation = useRef<NativeTextInput>(null);
  const openPage = usePageOpener(isInBottomSheet);
  const { values, errors } = form;

  /** The last digit sends the form, or leads on to the second field. */
  const type = (field: 'pin' | 'confirmPin', digits: string) => {
    // Comes before the length check, so that each keystroke and each deletion reaches the form.
    form.change({ [field]: digits });
    // values still holds the text of the last render. Going from "975" to "9753" passes, while a
    // repeated report of "9753" stops here and isn't sent twice.
    if (digits.length !== PIN_LENGTH || digits === values[field]) return;
    // Hands the digits over directly, because the values of this render still lack the last one.
    // With confirmation on, a complete first field is only checked, and the focus moves on if it
    // passes.
    if (field === 'confirmPin' || !isConfirmed) form.submit({ [field]: digits });
    else if (form.check(field, digits)) confirmation.current?.focus();
  };

  // The progress bar is for creating a PIN on the full page. The link for a forgotten PIN shows
  // only when the shopper already has one.
  return (
    <StepFrame isInBottomSheet={isInBottomSheet} hasBackArrow={hasOwnBackArrow}>
      {isCreated && !isInBottomSheet ? <SignupProgress fill={0.57} /> : null}
      <StepTitle
        title={i18n.t(isCreated ? 'verifyPinView.createPin' : 'verifyPinView.enterPin')}
        subtitle={isCreated ? i18n.t('verifyPinView.createPinDisclaimer') : undefined}
      />
      <VerifyPinTextInput
        autoFocus
        label={i18n.t('verifyPinView.inputPlaceholder')}
        value={values.pin}
        errorMessage={errors.pin}
        onChangeText={(digits) => type('pin', digits)}
        onSubmitEditing={() => form.submit()}
      />
      {isConfirmed ? (
        <VerifyPinTextInput
          ref={confirmation}
          label={i18n.t('verifyPinView.inputPlaceholderConfirmPin')}
          accessibilityLabel={i18n.t('verifyPinView.inputPlaceholderConfirmPin')}
          testID="confirmPinInput"
          value={values.confirmPin}
          errorMessage={errors.confirmPin}
          onChangeText={(digits) => type('confirmPin', digits)}
          onSubmitEditing={() => form.submit()}
        />
      ) : null}
      <StepStatus text={form.status} />
      <StepButton
        title={i18n.t('verifyPinView.submitButton')}
        accessibilityHint={i18n.t('verifyPinView.accessibility.submitForm')}
        isLoading={isSubmitting}
        onPress={() => form.submit()}
      />
      {isCreated ? null : (
        <BaseButton
          type="text"
          text={i18n.t('verifyPinView.forgotPin')}
          onPress={() => openPage(addLocaleToUrl(ConfigMap.getCurrent().urls.shopperLoginTroubleshooting))}
          style={styles.forgot}
        />
      )}
    </StepFrame>
  );
}

const styles = StyleSheet.create({ forgot: { minHeight: 44, marginTop: Spacing.FOUR } });
