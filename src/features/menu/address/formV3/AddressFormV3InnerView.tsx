/*
 * Draws the address fields on top of a form object that the caller owns: values and errors come in
 * through `form` and edits go back through `change`, so no address text is held here. Fields are
 * filled by hand, one at a time, or together when the street field finds a place. The country
 * steers the rest, since it decides whether a state is asked for, which states are offered and
 * which keyboard the postal code gets. Submitting is left to the caller.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { StreetField } from '@/features/menu/address/fields/StreetField';
import type { Form } from '@/components/hooks/useForm';
import { stateOfTerritory } from '../form/addressFormHelpers';
import { getCountries, getCountryFullName, getStates, getStatesAbbr, isStateRequired } from '../regions';
import type { AddressAnalyticsContext, AddressRecord, PlaceDetails } from '../types';

type Props = { form: Form<AddressRecord>; context: AddressAnalyticsContext };

export function AddressFormV3InnerView({ form, context }: Props) {
  const { values, errors, change, check } = form;
  const { country_code: country } = values;
  const isCanada = country === 'CA';
  const events = GAEventCatalog.AddressManagement;
  // A ref, since the flag must outlast renders without causing one. It starts over with a new
  // mount, so the start of typing is reported at most once per mount.
  const hasTyped = useRef(false);

  const chooseCountry = (code: string) => {
    events.AddressCountrySelected(context, getCountryFullName(code));
    // Choosing the same country again is still reported, but must not wipe what was entered.
    if (code !== country) {
      // City, state and postal code belong to the old country, so they are replaced in the same
      // change as the code. Both street lines stay.
      change({ country_code: code, city: '', state: stateOfTerritory(code), postal_code: '' });
    }
  };
  const typeStreet = (street: string) => {
    // Empty text doesn't count as a start, and neither does a found place, which goes through
    // `fillIn`.
    if (street && !hasTyped.current) {
      hasTyped.current = true;
      events.StreetAddressInputStarted(context);
    }
    change({ street });
  };
  // Writes the whole address in one change. A place without a second line sets it to an empty
  // string, or the old one would stay under the new street. The state is shortened by the place's
  // own country, which may differ from the one chosen so far. `chooseCountry` is passed by, as it
  // would report a choice and clear the city.
  const fillIn = ({
    street,
    street2,
    city,
    state,
    formatted_address,
    postal_code,
    country_code,
  }: PlaceDetails) =>
    change({
      street,
      street2: street2 ?? '',
      city,
      state: getStatesAbbr(country_code, state),
      formatted_address,
      postal_code,
      country_code,
    });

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
        onChangeText={typeStreet}
        onPlaceFound={fillIn}
        onChosen={(kind) =>
          kind === 'suggested'
            ? events.SuggestedAddressPresssed(context)
            : events.UseManualAddressPressed(context)
        }
      />
      <TextInput
        label={i18n.t('street2InputText')}
        value={values.street2}
        errorMessage={errors.street2}
        onChangeText={(street2) => change({ street2 })}
        autoComplete="address-line2"
        textContentType="streetAddressLine2"
        testID="street2"
      />
      <TextInput
        label={i18n.t('cityInputText')}
        value={values.city}
        errorMessage={errors.city}
        onChangeText={(city) => change({ city })}
        onBlur={() => check('city')}
        autoComplete="postal-address-locality"
        textContentType="addressCity"
        testID="city"
      />
      <View style={styles.row}>
        {isStateRequired(country) ? (
          <ChoiceField
            label={i18n.t(isCanada ? 'stateInputCanadaText' : 'stateInputText')}
            choices={getStates(country)}
            value={values.state}
            onChoose={(state) => change({ state })}
            errorMessage={errors.state}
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
          textContentType="postalCode"
          containerStyle={styles.half}
          testID="postalCode"
        />
      </View>
    </View>
  );
}

/**
 * `half` shares the row evenly between state and postal code; where no state is asked for, the
 * postal code stretches over the full width.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.FOUR },
  row: { flexDirection: 'row', gap: Spacing.EIGTH + Spacing.FOUR },
  half: { flex: 1 },
});
