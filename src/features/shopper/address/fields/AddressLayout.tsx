import type { ReactElement } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import type { FormErrors } from '@/components/hooks/useForm';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { isStateRequired } from '../model/regionHelpers';
import type { AddressValues } from '../model/addressHelpers';

/** Browsers fill in a city under a name that the framework doesn't know. */
const CITY = (
  Platform.OS === 'web' ? 'address-level2' : 'postal-address-locality'
) as 'postal-address-locality';

export type AddressEntry = {
  values: AddressValues;
  errors: FormErrors<AddressValues>;
  onChange: (changed: Partial<AddressValues>) => void;
  /** For forms that judge a field as soon as it is left. */
  onLeave?: (field: 'city' | 'postal_code') => void;
  /** For forms that ask for the number of the house by itself. */
  numberField?: ReactElement;
};

type Props = AddressEntry & { country: ReactElement; street: ReactElement; state: ReactElement };

/** The fields of an address in their places: those that are typed, and between them those that are chosen. */
export function AddressLayout({
  values,
  errors,
  onChange,
  onLeave,
  numberField,
  country,
  street,
  state,
}: Props) {
  return (
    <View style={styles.column}>
      {country}
      {street}
      <TextInput
        label={i18n.t('street2InputText')}
        value={values.street2}
        errorMessage={errors.street2}
        onChangeText={(street2) => onChange({ street2 })}
        autoComplete="address-line2"
        textContentType="streetAddressLine2"
        testID="street2"
      />
      {numberField}
      <TextInput
        label={i18n.t('cityInputText')}
        value={values.city}
        errorMessage={errors.city}
        onChangeText={(city) => onChange({ city })}
        onBlur={() => onLeave?.('city')}
        autoComplete={CITY}
        textContentType="addressCity"
        testID="city"
      />
      <View style={styles.row}>
        {isStateRequired(values.country_code) ? <View style={styles.half}>{state}</View> : null}
        <TextInput
          label={i18n.t('postalCodeInputText')}
          value={values.postal_code}
          errorMessage={errors.postal_code}
          onChangeText={(postal_code) => onChange({ postal_code })}
          onBlur={() => onLeave?.('postal_code')}
          keyboardType={values.country_code === 'CA' ? 'default' : 'numbers-and-punctuation'}
          autoCapitalize="characters"
          autoComplete="postal-code"
          textContentType="postalCode"
          containerStyle={styles.half}
          testID="postalCode"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.FOUR },
  row: { flexDirection: 'row', gap: Spacing.EIGTH + Spacing.FOUR },
  half: { flex: 1 },
});
