/*
 * Holds an address from its first values to the saved record, and reports the steps to analytics.
 * AddressFormV3InnerView edits the form's values; the button logs the press and submits, and a
 * submit that passes findMissingFields goes through prepareAddressFields to save. A success is
 * logged, the form is emptied, and then onSuccess or the list of addresses takes over. A failure
 * is logged and shown through showNotSaved, with the values left for another try.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ADDRESS_MODAL_ACTION, ADDRESS_TYPE } from '@/analytics/catalogue/families/addresses';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { Spacing } from '@/components/styles/spacing';
import { useForm } from '@/components/hooks/useForm';
import { navigateToAddressManagement } from '@/navigation/routes/menuNavigation';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import type { AddressRecord } from '../model/types';
import { AddressAgreement } from './AddressAgreement';
import { FormStatus } from '@/components/messages/FormStatus';
import {
  findMissingFields,
  prepareAddressFields,
  showNotSaved,
  startValues,
} from '../model/addressFormHelpers';
import { useAddressSaving, type SavedAddress } from './useAddressSaving';
import { addressContext } from '../model/addressContext';
import { AddressFormV3InnerView } from './AddressFormV3InnerView';

export type AddressFormV3Props = Partial<AddressRecord> & {
  /** Saved as the shopper's home, of which there is one. */
  isHomeAddress?: boolean;
  /**
   * Picks the button's label and the analytics context. It doesn't decide how the address is
   * saved: useAddressSaving goes by isHomeAddress and uuid.
   */
  isEdit?: boolean;
  /** Without it the list of addresses is opened. */
  onSuccess?: (answer: SavedAddress, saved?: AddressRecord) => void;
  disableAsDefaultBillingAddress?: boolean;
  /**
   * Disables only the button of this form; the fields stay open to changes.
   */
  disableButton?: boolean;
  /**
   * With false, nothing that this component draws itself submits the form.
   */
  showButton?: boolean;
  removePaddingHorizontal?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Adds or edits an address wherever a sheet has room for it. Later changes of the address it was given don't reach it. */
export function AddressFormV3({
  isHomeAddress = false,
  isEdit = false,
  onSuccess,
  disableAsDefaultBillingAddress = false,
  disableButton = false,
  showButton = true,
  removePaddingHorizontal = false,
  containerStyle,
  ...address
}: AddressFormV3Props) {
  // An empty country code in the profile falls back to the user's country too.
  const country = useAppSelector((state) => selectProfile(state)?.country_code || selectUserCountry(state));
  const context = addressContext(isHomeAddress, isEdit);
  const events = GAEventCatalog.AddressManagement;
  // As an effect event it can read the context without being a dependency, so the empty list below
  // holds and a later change of context doesn't log the form as shown again.
  const logShown = useEffectEvent(() => events.AddressModalShown(context));
  useEffect(() => logShown(), []);
  // Goes by the uuid of the address that was sent, so success and failure are logged as what the
  // request was, whatever isEdit says.
  const kind = ({ uuid }: AddressRecord) => ({
    action: uuid ? ADDRESS_MODAL_ACTION.EDIT : ADDRESS_MODAL_ACTION.ADD,
    addressType: isHomeAddress ? ADDRESS_TYPE.HOME_ADDRESS : ADDRESS_TYPE.BILLING_ADDRESS,
  });

  const { isSaving, save } = useAddressSaving({
    isHomeAddress,
    // The form is emptied before onSuccess, so a form that stays on screen doesn't keep the saved
    // address. The outcome carries its own copy of what was sent, and the log doesn't depend on
    // the values just reset. `form` is declared below, but this runs only after a save.
    onSaved: ({ answer, sent, saved }) => {
      events.AddressRequestSuccess(kind(sent));
      form.reset(startValues(null, country));
      if (onSuccess) onSuccess(answer, saved);
      else navigateToAddressManagement({ addressUpdatedSuccess: true });
    },
    onFailed: (error, sent) => {
      events.AddressRequestFail(kind(sent));
      showNotSaved(error, form);
    },
  });
  // `address` is what remains of the props, so for a new address with no fields given it is an
  // empty object and not null.
  const form = useForm<AddressRecord>({
    initialValues: { ...startValues(address, country), isHomeAddress },
    validate: findMissingFields,
    onSubmit: (values) => save(prepareAddressFields(values)),
  });

  return (
    <View fsClass="fs-mask" style={[!removePaddingHorizontal && styles.margin, containerStyle]}>
      <AddressFormV3InnerView form={form} context={context} />
      <FormStatus text={form.status} />
      {!isHomeAddress && !disableAsDefaultBillingAddress ? (
        <CheckBoxWithInput
          value={form.values.is_default}
          contentText={i18n.t('makeAddressPrimaryLabel')}
          immediateUpdateOnValueChange
          // The default address stays it until another one is chosen.
          disabled={form.values.is_default_initial}
          onChange={(is_default) => {
            // Without this a repeated value would log the selection twice. Clearing the box
            // changes the form but logs nothing.
            if (is_default === form.values.is_default) return;
            if (is_default) events.DefaultBillingAddressSelected(context);
            form.change({ is_default });
          }}
        />
      ) : null}
      <AddressAgreement />
      {showButton ? (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t(isEdit ? 'editAddressButLabel' : 'addAddressButLabel')}
          isLoading={isSaving}
          disabled={disableButton}
          containerStyle={styles.button}
          testID="saveAddress"
          onPress={() => {
            // Logged before submitting, so presses that end in missing fields count as well.
            events.AddressContinuePressed(context);
            form.submit();
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  margin: { margin: Spacing.SIXTEEN },
  button: { marginTop: Spacing.SIXTEEN, alignSelf: 'stretch' },
});
