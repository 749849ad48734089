/*
 * Shows an address form in which some fields are typed and others are picked in a search. Typed
 * fields write to the form through `change`; country, street and state only call `openSearch` with
 * their type, and nothing here writes their values. All of them read their value and error from
 * the same `form`, so a result shows up once it is set there.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { PressField } from '@/components/inputs/PressField';
import type { Form } from '@/components/hooks/useForm';
import { getCountryFullName, getStatesLabel, isStateRequired } from '../regions';
import type { AddressSearchType } from '../routeParams';
import type { AddressRecord } from '../types';

/**
 * The form holds a whole `AddressRecord`, and `openSearch` is told which of the three searches to
 * open.
 */
type Props = { form: Form<AddressRecord>; openSearch: (type: AddressSearchType) => void };

/** The fields of an address. Country, state and street are found by the address search. */
export function AddressFormInnerView({ form, openSearch }: Props) {
  // `check` is called when city or postal code loses focus, so their errors needn't wait for a
  // submit. The second street line has no such check.
  const { values, errors, change, check } = form;
  // Changes the state's label and the keyboard: Canadian postal codes such as K1A 0B1 mix letters
  // and digits, so they get the default one.
  const isCanada = values.country_code === 'CA';
  // Country and state are stored as codes and turned into readable names only for display. The
  // state field is there only if the country requires a state.
  return (
    <View style={styles.column}>
      <PressField
        label={i18n.t('countryInputText')}
        value={getCountryFullName(values.country_code)}
        icon="arrow-drop-down"
        errorMessage={errors.country_code}
        onPress={() => openSearch('country')}
        testID="country"
      />
      <PressField
        label={i18n.t('streetAddress')}
        value={values.street}
        icon="search"
        errorMessage={errors.street}
        onPress={() => openSearch('street')}
        testID="street"
      />
      <TextInput
        label={i18n.t('street2InputText')}
        value={values.street2}
        errorMessage={errors.street2}
        onChangeText={(street2) => change({ street2 })}
        autoComplete="address-line2"
        testID="street2"
      />
      <TextInput
        label={i18n.t('cityInputText')}
        value={values.city}
        errorMessage={errors.city}
        onChangeText={(city) => change({ city })}
        onBlur={() => check('city')}
        autoComplete="postal-address-locality"
        testID="city"
      />
      <View style={styles.row}>
        {isStateRequired(values.country_code) ? (
          <PressField
            label={i18n.t(isCanada ? 'stateInputCanadaText' : 'stateInputText')}
            value={getStatesLabel(values.country_code, values.state)}
            icon="arrow-drop-down"
            errorMessage={errors.state}
            onPress={() => openSearch('state')}
            containerStyle={styles.half}
            testID="state"
          />
        ) : null}
        <TextInput
          label={i18n.t('postalCodeInputText')}
          value={values.postal_code}
          errorMessage={errors.postal_code}
          onChangeText={(postal_code) => change({ postal_code })}
          onBlur={() => check('postal_code')}
          keyboardType={isCanada ? 'default' : 'numbers-and-punctuation'}
          autoCapitalize="characters"
          autoComplete="postal-code"
          containerStyle={styles.half}
          testID="postalCode"
        />
      </View>
    </View>
  );
}

/**
 * With `flex: 1` the two halves split the row, and the postal code takes all of it when there is
 * no state field.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.FOUR },
  row: { flexDirection: 'row', gap: Spacing.EIGTH + Spacing.FOUR },
  half: { flex: 1 },
});
