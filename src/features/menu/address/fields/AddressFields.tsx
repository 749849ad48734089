/*
 * Draws the address inputs for a form that lives elsewhere: values and errors come in, and each
 * edit goes out through `onChange` as just the fields that changed. Two edits touch several fields
 * at once, choosing another country and picking a found place. The current country also sets the
 * list of states, the label above it and the keyboard for the postal code.
 */
import { StyleSheet, View } from 'react-native';

import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { i18n } from '@/core/i18n/i18n';
import type { PlaceDetails } from '@/features/menu/address/types';
import { getCountries, getStates, getStatesAbbr } from '@/features/menu/address/regions';

import type { FormErrors } from '@/components/hooks/useForm';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import type { AddressValues } from './addressHelpers';
import { StreetField } from './StreetField';

type AddressFieldsProps = {
  values: AddressValues;
  errors: FormErrors<AddressValues>;
  /**
   * The receiver must merge the change into its values; replacing them would lose the other
   * fields.
   */
  onChange: (changed: Partial<AddressValues>) => void;
};

/** A postal address: found while its street is typed, or filled in by hand. */
export function AddressFields({ values, errors, onChange }: AddressFieldsProps) {
  const { country_code: country } = values;
  const isCanada = country === 'CA';

  // Street, state and postal code belong to the old country, so going from CA to US empties them
  // all. Choosing CA again while it is CA changes nothing and keeps what was typed.
  const chooseCountry = (code: string) => {
    if (code !== country) {
      onChange({ country_code: code, street: '', street2: '', city: '', state: '', postal_code: '' });
    }
  };
  // Sends everything in one change and doesn't go through `chooseCountry`, whose clearing would
  // work against the street just found. The state is looked up under the place's own country,
  // because `country` still holds the old one at this point. `street2` isn't part of the change,
  // so what was typed there stays.
  const fillIn = (place: PlaceDetails) =>
    onChange({
      street: place.street,
      city: place.city,
      postal_code: place.postal_code,
      country_code: place.country_code,
      state: getStatesAbbr(place.country_code, place.state),
    });

  // Country choices with an empty value are left out, so the field can't be set back to no
  // country.
  return (
    <View style={styles.column}>
      <ChoiceField
        label={i18n.t('countryInputText')}
        choices={getCountries().filter(({ value }) => value)}
        value={country}
        onChoose={chooseCountry}
        errorMessage={errors.country_code}
        testID="country"
      />
      <StreetField
        country={country}
        value={values.street}
        errorMessage={errors.street}
        onChangeText={(street) => onChange({ street })}
        onPlaceFound={fillIn}
      />
      <TextInput
        label={i18n.t('street2InputText')}
        value={values.street2}
        errorMessage={errors.street2}
        onChangeText={(street2) => onChange({ street2 })}
        autoComplete="address-line2"
        textContentType="streetAddressLine2"
        testID="street2"
      />
      <TextInput
        label={i18n.t('cityInputText')}
        value={values.city}
        errorMessage={errors.city}
        onChangeText={(city) => onChange({ city })}
        autoComplete="postal-address-locality"
        textContentType="addressCity"
        testID="city"
      />
      <View style={styles.row}>
        <ChoiceField
          label={i18n.t(isCanada ? 'stateInputCanadaText' : 'stateInputText')}
          choices={getStates(country)}
          value={values.state}
          onChoose={(state) => onChange({ state })}
          errorMessage={errors.state}
          containerStyle={styles.half}
          testID="state"
        />
        <TextInput
          label={i18n.t('postalCodeInputText')}
          value={values.postal_code}
          errorMessage={errors.postal_code}
          onChangeText={(postal_code) => onChange({ postal_code })}
          keyboardType={isCanada ? 'default' : 'numbers-and-punctuation'}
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

/**
 * State and postal code share a row in equal halves.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.FOUR },
  row: { flexDirection: 'row', gap: Spacing.EIGTH + Spacing.FOUR },
  half: { flex: 1 },
});
