/*
 * Draws the email step of the short sign-up from a form that its caller owns, so nothing typed is
 * kept here. An edit goes out through form.change and comes back as values and errors on the next
 * render. The keyboard's submit key and the button both end in form.submit, and checking and
 * sending the address are left to the caller. isSubmitting comes in from outside too, and only
 * makes the button show that it is loading.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput as NativeTextInput } from 'react-native';

import type { Form } from '@/components/hooks/useForm';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { TextInput } from '@/components/inputs/TextInput';
import { LegalText } from '@/components/links/LegalText';
import { Spacing } from '@/components/styles/spacing';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { runAfterInteractions } from '@/platform/interactions';

import { StepButton } from '../common/StepButton';
import { StepFrame } from '../common/StepFrame';
import { StepTitle } from '../common/StepTitle';

/**
 * These keys are also what form.change takes and what errors are filed under, so a renamed key has
 * to change in the view that validates and sends the values as well.
 */
export type EmailValues = { email: string; mkt_sms: boolean };

type EnterEmailInnerFormProps = { isInBottomSheet: boolean; form: Form<EmailValues>; isSubmitting: boolean };

export function EnterEmailInnerForm({ isInBottomSheet, form, isSubmitting }: EnterEmailInnerFormProps) {
  const field = useRef<NativeTextInput>(null);
  // The empty dependency list asks for the focus once per mount, so a later render doesn't pull
  // the shopper back into the field. What runAfterInteractions returns is handed to React as the
  // effect's cleanup, and the optional call covers a field that is gone by then.
  useEffect(() => runAfterInteractions(() => field.current?.focus()), []);
  // The button below is off only while the email is an empty string. A lone space turns it on and
  // is caught by the validation when the form is submitted.
  const { values, errors } = form;
  return (
    <StepFrame isInBottomSheet={isInBottomSheet} hasBackArrow>
      <StepTitle
        title={i18n.t('loginWithBottomsheet.enterEmailView.title')}
        subtitle={i18n.t('loginWithBottomsheet.enterEmailView.subtitle')}
      />
      <TextInput
        ref={field}
        label={i18n.t('loginWithBottomsheet.enterEmailView.emailLabel')}
        mandatory
        placeholder={i18n.t('loginWithBottomsheet.enterEmailView.emailPlaceholder')}
        value={values.email}
        errorMessage={errors.email}
        onChangeText={(email) => form.change({ email })}
        onSubmitEditing={() => form.submit()}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
        returnKeyType="next"
        containerStyle={styles.box}
        inputContainerStyle={styles.field}
      />
      <CheckBoxWithInput
        testID="promotionalCheckBox"
        accessibilityLabel={i18n.t('signupViewAuthV5.accessibility.mktSMSaccessibilityLabel')}
        value={values.mkt_sms}
        immediateUpdateOnValueChange
        onChange={(mkt_sms) => form.change({ mkt_sms })}
        contentElement={
          <LegalText
            dynamicType="Caption1"
            parts={[
              i18n.t('loginWithBottomsheet.enterEmailView.marketingText.part1'),
              {
                text: i18n.t('loginWithBottomsheet.enterEmailView.marketingText.linkText'),
                url: ConfigMap.getCurrent().legalUrls.privacyUrl,
              },
              i18n.t('loginWithBottomsheet.enterEmailView.marketingText.part3'),
            ]}
          />
        }
      />
      <StepButton
        title={i18n.t('loginWithBottomsheet.enterEmailView.signUpButton')}
        disabled={!values.email}
        isLoading={isSubmitting}
        onPress={() => form.submit()}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: Spacing.EIGTH },
  field: { borderRadius: Spacing.EIGTH + Spacing.TWO },
});
