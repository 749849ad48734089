/*
 * Draws the bank account form from a description that the back end supplies. Values, checks and
 * submission live in useManualBankForm; this component adds the debit agreement, which has to be
 * accepted before the button works. The agreement is read on another screen, which answers through
 * a callback. The draft is reported to the parent around that trip, so a parent that keeps it can
 * restore values and consent.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { TextInput } from '@/components/inputs/TextInput';
import { SuccessMessage } from '@/components/messages/SuccessMessage';
import { Select } from '@/components/select/Select';
import { getCountries } from '@/features/shopper/address/model/regionHelpers';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { FormStatus } from '@/components/messages/FormStatus';
import { navigateToPadAgreementPage } from '../model/addPaymentMethodRoutes';
import type { ManualAccountAdditionForm } from '../model/types';
import { type ManualBankFormOptions, useManualBankForm } from '../model/useManualBankForm';

/** The fields that the back end asks for, in its order, and the debit agreement where the law wants one. */
export function ManualBankAccountForm({
  isFirstDesign = false,
  ...options
}: ManualBankFormOptions & { isFirstDesign?: boolean }) {
  // These three are read here as well, while the hook receives all the options.
  const { manualLoginForm, draft, onDraft } = options;
  // form holds values and errors by a field's description, which is also its key in the list, so
  // descriptions must differ within one form.
  const { form, country, chooseCountry, isBusy, isFilled, type } = useManualBankForm(options);
  /** The form whose debit agreement was accepted. When another one is loaded, the shopper has to agree again. */
  const [agreedTo, setAgreedTo] = useState<ManualAccountAdditionForm>();
  // Compares the form object itself, not its content. If form A was agreed to and B is loaded,
  // agreedTo is still A and the link returns. A draft with hasAgreed set is enough on its own, and
  // without require_pad nothing is asked.
  const mustAgree = manualLoginForm.require_pad && agreedTo !== manualLoginForm && !draft?.hasAgreed;

  // The older look leaves the button usable with empty fields, whereas the newer one waits for
  // isFilled. An agreement still due blocks it in both.
  return (
    <View fsClass="fs-mask" style={styles.column}>
      {isFirstDesign ? (
        <Select
          isExtended
          label={i18n.t('AddBankBottomSheet.accountCountry')}
          items={getCountries().filter(({ label }) => label !== 'line')}
          initialValue={country}
          onValueChange={chooseCountry}
        />
      ) : null}
      {manualLoginForm.fields.map(({ description, descriptor }) => (
        <TextInput
          key={description}
          label={i18n.t(`${descriptor}Label` as TextKey, { defaultValue: description })}
          mandatory={!isFirstDesign}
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
          onPress={() => {
            // Reported before leaving, so the typed values are with the parent even if this form
            // is unmounted meanwhile. The consent is still open, hence false.
            onDraft?.({ values: form.values, hasAgreed: false });
            // The chosen country goes along so that the agreement screen knows which one is meant.
            navigateToPadAgreementPage({
              countryCode: country,
              // Runs later but sees the form and the values of the moment of the tap.
              sendResponse: (hasAgreed) => {
                // A refusal clears an earlier consent. If another form was loaded in the meantime,
                // the stored one no longer matches and the link stays.
                setAgreedTo(hasAgreed ? manualLoginForm : undefined);
                // Tells the parent the answer too, since agreedTo is lost when this component is
                // unmounted.
                onDraft?.({ values: form.values, hasAgreed });
              },
            });
          }}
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
      {isFirstDesign ? (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('AddBankBottomSheet.agreeDisclaimer')}
        </VorplaTextV2>
      ) : null}
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t(isFirstDesign ? 'AddBankBottomSheet.linkBankAccount' : 'AddBankBottomSheetV2.continue')}
        disabled={mustAgree || (!isFilled && !isFirstDesign)}
        isLoading={isBusy}
        onPress={() => form.submit()}
        containerStyle={styles.button}
        testID="addBankAccount"
      />
    </View>
  );
}

/**
 * The agreement link gets a minimum height because its text alone would be a small target for a
 * finger.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH },
  field: { borderRadius: 10 },
  agreement: { minHeight: Spacing.FORTYEIGHT, justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
  button: { alignSelf: 'stretch', marginTop: Spacing.EIGTH },
});
