/*
 * Lays out the inputs for a name, a phone number and an address over a form that the parent owns.
 * Nothing is stored here: values and errors come down from `form`, and edits go back up through
 * `change`, as a patch with a single key in the case of name and phone.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Form } from '@/components/hooks/useForm';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { i18n } from '@/core/i18n/i18n';
import { AddressFields } from '@/features/shopper/address/fields/AddressFields';

import { AuthPhoneTextInput } from '../phone/AuthPhoneTextInput';
import type { BillingValues } from '../model/billingHelpers';

type BillingFieldsProps = {
  /**
   * Just the three members used here, so submitting, resetting and the form's status stay with the
   * parent.
   */
  form: Pick<Form<BillingValues>, 'values' | 'errors' | 'change'>;
  country: string;
  /**
   * This and `onCountryChosen` are not used here: they travel in `ofAddress` to `AddressFields`.
   */
  numberField?: ReactElement;
  onCountryChosen?: (code: string) => void;
};

/** Whom bills are for, and where they go. */
export function BillingFields({ form, country, ...ofAddress }: BillingFieldsProps) {
  // `AddressFields` gets the whole of `values` and `errors`, and the same `change`, so all the
  // inputs write to one form.
  const { values, errors, change } = form;
  const { colors } = useAppTheme();
  return (
    <View style={styles.column}>
      <TextInput
        label={i18n.t('billingAddressViewAuthV5.fullName')}
        value={values.name}
        errorMessage={errors.name}
        onChangeText={(name) => change({ name })}
        autoComplete="name"
        textContentType="name"
        testID="fullName"
      />
      <AuthPhoneTextInput
        country={country}
        label={i18n.t('mobilePhoneInputText')}
        value={values.phone}
        errorMessage={errors.phone}
        onChangePhoneNumber={(phone) => change({ phone })}
        autoComplete="tel"
        textContentType="telephoneNumber"
        style={{ color: colors.textV2 }}
        containerStyle={styles.phone}
        testID="phone"
      />
      <AddressFields values={values} errors={errors} onChange={change} {...ofAddress} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.FOUR },
  phone: { marginBottom: 0 },
});
