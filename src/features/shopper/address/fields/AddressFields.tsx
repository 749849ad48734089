import { i18n } from '@/core/i18n/i18n';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { getCountries, getStates, stateInputLabel, stateOfTerritory } from '../model/regionHelpers';
import type { PlaceDetails } from '../model/types';
import { AddressLayout, type AddressEntry } from './AddressLayout';
import { fromPlace } from '../model/addressHelpers';
import { StreetField } from './StreetField';

type AddressFieldsProps = AddressEntry & {
  /** The street is kept when another country is chosen. */
  keepsStreet?: boolean;
  onCountryChosen?: (code: string) => void;
  /** The shopper took a suggested street, or what they had typed. */
  onStreetChosen?: (kind: 'suggested' | 'typed') => void;
  /** For forms that take more from a found place than these fields. */
  onPlaceFound?: (place: PlaceDetails) => void;
};

/** A postal address: found while its street is typed, or filled in by hand. */
export function AddressFields({
  keepsStreet = false,
  onCountryChosen,
  onStreetChosen,
  onPlaceFound,
  ...entry
}: AddressFieldsProps) {
  const { values, errors, onChange } = entry;
  const { country_code: country } = values;

  const chooseCountry = (code: string) => {
    onCountryChosen?.(code);
    if (code === country) return;
    const emptied = { city: '', postal_code: '', ...(!keepsStreet && { street: '', street2: '' }) };
    onChange({ ...emptied, country_code: code, state: stateOfTerritory(code) });
  };

  const noteStreet = (kind: 'suggested' | 'typed') => {
    // The rest of the address before doesn't belong to the new street. The place that is being looked up fills it in.
    if (kind === 'suggested') onChange({ city: '', postal_code: '', state: stateOfTerritory(country) });
    onStreetChosen?.(kind);
  };

  return (
    <AddressLayout
      {...entry}
      country={
        <ChoiceField
          label={i18n.t('countryInputText')}
          choices={getCountries().filter(({ value }) => value)}
          value={country}
          onChoose={chooseCountry}
          errorMessage={errors.country_code}
          testID="country"
        />
      }
      street={
        <StreetField
          country={country}
          value={values.street}
          errorMessage={errors.street}
          onChangeText={(street) => onChange({ street })}
          onChosen={noteStreet}
          onPlaceFound={(place) => {
            onChange(fromPlace(place));
            onPlaceFound?.(place);
          }}
        />
      }
      state={
        <ChoiceField
          label={stateInputLabel(country)}
          choices={getStates(country)}
          value={values.state}
          onChoose={(state) => onChange({ state })}
          errorMessage={errors.state}
          testID="state"
        />
      }
    />
  );
}
