/*
 * Draws one text input for each field description it is given and leaves values, errors and
 * sending to useManualBankForm. Values and errors are looked up by a field's description, while
 * its descriptor picks the label and the test ID. Where a debit agreement is required, the button
 * stays disabled until the agreement page reports consent through a callback; a success message
 * then takes the place of the link.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { TextInput } from '@/components/inputs/TextInput';
import { SuccessMessage } from '@/components/messages/SuccessMessage';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { FormStatus } from '@/components/messages/FormStatus';
import { navigateToPadAgreementPage } from '../addPaymentMethodRoutes';
import type { ManualAccountAdditionForm } from '../types';
import { type ManualBankFormOptions, useManualBankForm } from './useManualBankForm';

/** The fields that the back end asks for, in its order, and the debit agreement where the law wants one. */
export function ManualBankAccountForm(options: ManualBankFormOptions) {
  const { manualLoginForm } = options;
  const { form, country, isBusy, isFilled, type } = useManualBankForm(options);
  /** A new description may stand for another agreement. */
  const [agreedTo, setAgreedTo] = useState<ManualAccountAdditionForm>();
  // Consent is kept as the very object that was agreed to, not as a flag. After consent to form A
  // the comparison is false and the button is freed; when the options bring form B, it is true
  // again and the link returns, with no effect needed to reset it. The comparison is by identity,
  // so an equal copy of A asks anew.
  const mustAgree = manualLoginForm.require_pad && agreedTo !== manualLoginForm;

  return (
    <View fsClass="fs-mask" style={styles.column}>
      {manualLoginForm.fields.map(({ description, descriptor }) => (
        <TextInput
          key={description}
          label={i18n.t(`${descriptor}Label` as TextKey, { defaultValue: description })}
          mandatory
          value={form.values[description] ?? ''}
          errorMessage={form.errors[description]}
          onChangeText={(value) => type(description, value)}
          onBlur={() => form.check(description)}
          editable={!isBusy}
          returnKeyType="done"
          autoComplete="off"
          autoCorrect={false}
          inputContainerStyle={styles.field}
          testID={descriptor}
        />
      ))}
      <FormStatus text={form.status} />
      {mustAgree ? (
        <TouchableOpacity
          accessibilityRole="link"
          onPress={() =>
            navigateToPadAgreementPage({
              countryCode: country,
              // The closure holds the form that was on screen at the press, so a late answer can't
              // count for a newer one. A refusal clears the consent.
              sendResponse: (hasAgreed) => setAgreedTo(hasAgreed ? manualLoginForm : undefined),
            })
          }
          style={styles.agreement}
          testID="padAgreement"
        >
          <VorplaTextV2 color="primary" style={styles.link}>
            {i18n.t('padUserMustAgreeTextV2')}
          </VorplaTextV2>
        </TouchableOpacity>
      ) : null}
      {manualLoginForm.require_pad && !mustAgree ? (
        <SuccessMessage>{i18n.t('AddBankBottomSheet.padUserAgreeText')}</SuccessMessage>
      ) : null}
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('AddBankBottomSheetV2.continue')}
        disabled={mustAgree || !isFilled}
        isLoading={isBusy}
        onPress={() => form.submit()}
        containerStyle={styles.button}
        testID="addBankAccount"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH },
  field: { borderRadius: 10 },
  agreement: { minHeight: Spacing.FORTYEIGHT, justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
  button: { alignSelf: 'stretch', marginTop: Spacing.EIGTH },
});
