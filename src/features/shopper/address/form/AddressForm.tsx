/*
 * Holds the values of one address, checks them and saves them through useAddressSaving. Typed
 * fields change the form directly, while country, street and state come from an address search
 * that hands its choice to take. In a sheet that search is a modal kept in local state; elsewhere
 * it is a screen that gets take as its callback. Pressing the button submits the form, whose
 * onSubmit prepares the values and calls save, and the outcome returns through onSaved or
 * onFailed. A uuid on the address that was sent tells an edit from an addition.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePOBoxValidation } from '@/core/flags/featureFlags';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppSelector } from '@/core/store/hooks';
import { AlertHelper } from '@/core/utils/alertHelper';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { ModalHost } from '@/components/modals/ModalHost';
import { Spacing } from '@/components/styles/spacing';
import { useForm } from '@/components/hooks/useForm';
import {
  navigateToAddressInputSearch,
  navigateToAddressManagement,
} from '@/navigation/routes/menuNavigation';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { fromPlace, isPOBoxAddress } from '../model/addressHelpers';
import { stateOfTerritory } from '../model/regionHelpers';
import type { AddressChoice, AddressSearchType } from '../model/routeParams';
import { AddressSearch } from '../search/AddressSearch';
import type { AddressRecord } from '../model/types';
import { AddressAgreement } from './AddressAgreement';
import { AddressFormInnerView } from './AddressFormInnerView';
import {
  findMissingFields,
  prepareAddressFields,
  showNotSaved,
  startValues,
} from '../model/addressFormHelpers';
import { FormStatus } from '@/components/messages/FormStatus';
import { useAddressSaving } from './useAddressSaving';

/**
 * Nothing here is required: without an address the form starts from startValues for the shopper's
 * country.
 */
type Props = {
  address?: AddressRecord | null;
  isHomeAddress?: boolean;
  /** The address search covers the sheet instead of being a screen of its own. */
  isInSheet?: boolean;
  removePaddingHorizontal?: boolean;
  disableAsDefaultBillingAddress?: boolean;
  /** Without it the list of addresses is opened. */
  onSuccess?: (saved?: AddressRecord) => void;
};

/** The older address form, whose country, state and street are found by the address search. */
export function AddressForm({
  address,
  isHomeAddress = false,
  isInSheet = false,
  removePaddingHorizontal = false,
  disableAsDefaultBillingAddress = false,
  onSuccess,
}: Props) {
  // The `||` also skips an empty country code in the profile, not just a missing profile.
  const country = useAppSelector((state) => selectProfile(state)?.country_code || selectUserCountry(state));
  // The flag's hook stands first so that it runs on each render; behind isInSheet it could be
  // skipped.
  const isPOBoxRefused = usePOBoxValidation() && isInSheet;
  // The kind of search that covers the sheet, or null while none is open. It stays null when the
  // search is a screen of its own.
  const [searched, setSearched] = useState<AddressSearchType | null>(null);
  const events = GAEventCatalog.AddressManagement;

  const { isSaving, save } = useAddressSaving({
    isHomeAddress,
    // Works from the address that was sent, not from the form's present values. The callbacks here
    // may use `form`, which is declared further down, because they run only after a save.
    onSaved: ({ sent, saved }) => {
      if (!isHomeAddress) events.AddressSubmitted();
      else if (sent.uuid) events.ResidencyAddressEditSuccess();
      else events.ResidencyAddressAddSuccess();
      // Only a first home address saved outside a sheet is thanked for; edits and sheets go
      // straight on to onSuccess or the list.
      if (isHomeAddress && !sent.uuid && !isInSheet) {
        AlertHelper.show('success', i18n.t('thankyou'), i18n.t('resAddressSuccess'));
      }
      if (onSuccess) onSuccess(saved);
      else navigateToAddressManagement({ addressUpdatedSuccess: true });
    },
    onFailed: (error, sent) => {
      // Failures are logged for home addresses alone, but the message is shown for both kinds.
      if (isHomeAddress) {
        (sent.uuid ? events.ResidencyAddressEditFail : events.ResidencyAddressAddFail)();
      }
      showNotSaved(error, form);
    },
  });

  const form = useForm<AddressRecord>({
    initialValues: { ...startValues(address, country), isHomeAddress },
    validate: (values) => {
      const errors = findMissingFields(values);
      // A missing street keeps its own message, so the PO box test runs only on a street that is
      // filled in and only where such boxes are refused.
      if (errors.street || !isPOBoxRefused || !isPOBoxAddress(values.street)) return errors;
      return { ...errors, street: i18n.t('errors.poBoxProhibited') };
    },
    onSubmit: (values) => {
      if (isHomeAddress) events.ResidencyAddressSubmit();
      else events.AddressSubmitted();
      save(prepareAddressFields(values, ConfigMap.getCurrent().meta.region));
    },
  });

  // Puts the search's choice into the form. A place fills several fields at once, a state changes
  // just itself, and a new country empties what belonged to the old one. Closing the modal first
  // does nothing when the search was a screen.
  const take = (choice: AddressChoice) => {
    setSearched(null);
    if ('place' in choice) {
      const { street2, formatted_address } = choice.place;
      form.change({ ...fromPlace(choice.place), street2, formatted_address });
    } else if (choice.key !== 'country') {
      // The formatted address described the place as found, so it can't outlive a change to one of
      // its parts.
      form.change({ [choice.key]: choice.value, formatted_address: '' });
    } else if (choice.value !== form.values.country_code) {
      // Going from US to CA clears street, city and postal code, and the state becomes whatever
      // stateOfTerritory gives for CA. Choosing US again while US is set never gets here, so what
      // was filled in stays.
      const emptied = {
        street: '',
        street2: '',
        number: '',
        city: '',
        postal_code: '',
        formatted_address: '',
      };
      form.change({ ...emptied, country_code: choice.value, state: stateOfTerritory(choice.value) });
    }
  };
  // Both ways end in take, so a choice has the same effect whether it was made in the sheet or on
  // the search screen.
  const openSearch = (type: AddressSearchType) =>
    isInSheet
      ? setSearched(type)
      : navigateToAddressInputSearch({ type, country: form.values.country_code, onSelect: take });

  return (
    <View fsClass="fs-mask" style={!removePaddingHorizontal && styles.form}>
      <AddressFormInnerView form={form} openSearch={openSearch} />
      <FormStatus text={form.status} />
      {isHomeAddress || disableAsDefaultBillingAddress ? null : (
        <CheckBoxWithInput
          value={form.values.is_default}
          contentText={i18n.t('makeAddressPrimaryLabel')}
          immediateUpdateOnValueChange
          // The default address stays it until another one is chosen.
          disabled={form.values.is_default_initial}
          onChange={(is_default) => {
            // A call that repeats the present value leaves the form alone.
            if (is_default !== form.values.is_default) form.change({ is_default });
          }}
        />
      )}
      <AddressAgreement />
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('continue')}
        isLoading={isSaving}
        containerStyle={styles.button}
        testID="saveAddress"
        onPress={() => form.submit()}
      />
      <ModalHost isVisible={!!searched} position="fullScreen" onClose={() => setSearched(null)}>
        {searched ? (
          <AddressSearch
            type={searched}
            country={form.values.country_code}
            onSelect={take}
            onClose={() => setSearched(null)}
          />
        ) : null}
      </ModalHost>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: Spacing.SIXTEEN },
  button: { marginTop: Spacing.THIRTYTWO, alignSelf: 'stretch' },
});
