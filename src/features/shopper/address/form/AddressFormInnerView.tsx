/*
 * Connects the older form to AddressLayout. Street 2, city and postal code are typed in place,
 * while country, street and state are press fields that show the current value and call
 * openSearch. Each typed change also clears formatted_address, since that line would no longer
 * match the fields.
 */
import { i18n } from '@/core/i18n/i18n';
import type { Form } from '@/components/hooks/useForm';
import { PressField } from '@/components/inputs/PressField';
import { AddressLayout } from '../fields/AddressLayout';
import { getCountryFullName, getStatesLabel, stateInputLabel } from '../model/regionHelpers';
import type { AddressSearchType } from '../model/routeParams';
import type { AddressRecord } from '../model/types';

/**
 * openSearch returns nothing: the choice arrives later as a change of the form's values.
 */
type Props = { form: Form<AddressRecord>; openSearch: (type: AddressSearchType) => void };

/** The fields of an address. Country, state and street are found by the address search. */
export function AddressFormInnerView({ form, openSearch }: Props) {
  // check is handed on as onLeave, so city and postal code are judged when the shopper leaves
  // them, and not only on submit.
  const { values, errors, change, check } = form;
  return (
    <AddressLayout
      values={values}
      errors={errors}
      onChange={(changed) => change({ ...changed, formatted_address: '' })}
      onLeave={check}
      country={
        <PressField
          label={i18n.t('countryInputText')}
          value={getCountryFullName(values.country_code)}
          icon="arrow-drop-down"
          errorMessage={errors.country_code}
          onPress={() => openSearch('country')}
          testID="country"
        />
      }
      street={
        <PressField
          label={i18n.t('streetAddress')}
          value={values.street}
          icon="search"
          errorMessage={errors.street}
          onPress={() => openSearch('street')}
          testID="street"
        />
      }
      state={
        <PressField
          label={stateInputLabel(values.country_code)}
          value={getStatesLabel(values.country_code, values.state)}
          icon="arrow-drop-down"
          errorMessage={errors.state}
          onPress={() => openSearch('state')}
          testID="state"
        />
      }
    />
  );
}
