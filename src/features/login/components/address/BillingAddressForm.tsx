/*
 * Collects name, phone number and billing address in a single form and sends them as one request.
 * `useForm` holds the values and runs `validate`; a submit then dispatches
 * `postBillingAddressRequest`, and `useStep` watches the request's state in the store, giving back
 * the busy state and passing a failure to `showFailure`, which gets the form. The address part is
 * drawn by the shared `AddressFields`, which writes into the same form through `form.change`.
 */
import { StyleSheet, View } from 'react-native';

import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import {
  clearPostBillingAddressError,
  postBillingAddressRequest,
} from '@/features/auth/state/postBillingAddressSlice';
import { stringToCountry } from '@/features/auth/utils/countries';

import { useForm } from '@/components/hooks/useForm';
import { useStep } from '../../hooks/useStep';
import { showFailure } from '../../stepMessagesHelpers';
import { SignupProgress } from '../SignupProgress';
import { StepButton } from '../StepButton';
import { StepStatus } from '../StepStatus';
import { StepTitle } from '../StepTitle';
import { AuthPhoneTextInput } from '../phone/AuthPhoneTextInput';
import { formatTypedPhone } from '../phone/phoneHelpers';
import { AddressFields } from '@/features/menu/address/fields/AddressFields';
import {
  type AddressValues,
  toAddressBody,
  validateAddress,
} from '@/features/menu/address/fields/addressHelpers';

/**
 * Flat on purpose of `AddressFields`: it can take the whole form's values and errors, and its
 * partial changes merge beside name and phone.
 */
type BillingValues = AddressValues & { name: string; phone: string };

/**
 * Renames the slice's long keys to the names that `useStep` is given for its request.
 */
const selectRequest = ({ postBillingAddressSlice: step }: RootState) => ({
  isSubmitting: step.isSubmitting,
  error: step.PostBillingAddressError,
  fieldErrors: step.PostBillingAddressFieldErrors,
});

/**
 * `undefined` means that a field has no error. Name and phone are trimmed for the test only, so a
 * name of three spaces counts as missing; the rest of the values goes to the address rules, here
 * with PO boxes refused.
 */
const validate = ({ name, phone, ...address }: BillingValues) => ({
  name: name.trim() ? undefined : i18n.t('errors.fullNameRequired'),
  phone: phone.trim() ? undefined : i18n.t('errors.phoneRequired'),
  ...validateAddress(address, { isPOBoxRefused: true }),
});

export function BillingAddressForm() {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  // The shopper's own country formats the phone number and is the address's first choice. Choosing
  // another country in the address fields changes `country_code` in the form, not this value, so
  // the phone input keeps its country.
  const country = stringToCountry(useAppSelector(selectUserCountry));
  const phone = useAppSelector((state) => state.verifyPhoneSlice.phoneNumber);

  const form = useForm<BillingValues>({
    initialValues: {
      name: '',
      phone: formatTypedPhone(phone ?? '', country),
      country_code: country,
      street: '',
      street2: '',
      city: '',
      state: '',
      postal_code: '',
    },
    validate,
    // `phone` is renamed to `number` so that it doesn't shadow the verified phone above. `isBusy`
    // is declared further down, which works because this runs on a submit, after the render has
    // finished.
    onSubmit: ({ name, phone: number, ...address }) => {
      // Stands before the analytics event, so a press during a running request is neither counted
      // nor sent.
      if (isBusy()) return;
      GAEventCatalog.Signup.SignupPressed('billing_address');
      // The country goes out twice, as `country_code` within the body and as `country`.
      const body = toAddressBody(address);
      dispatch(
        postBillingAddressRequest({
          values: { name: name.trim(), phone: number, ...body, country: body.country_code },
        }),
      );
    },
  });
  // Has to follow `useForm`, since a failure is shown on that form.
  const { isSubmitting, isBusy } = useStep({
    select: selectRequest,
    clear: clearPostBillingAddressError,
    onFailure: (failure) => showFailure(failure, form),
  });

  return (
    <>
      <SignupProgress fill={0.71} />
      <StepTitle title={i18n.t('billingAddressViewAuthV5.billingAddressPageHeader')} />
      <View style={styles.person}>
        <TextInput
          label={i18n.t('billingAddressViewAuthV5.fullName')}
          value={form.values.name}
          errorMessage={form.errors.name}
          onChangeText={(name) => form.change({ name })}
          autoComplete="name"
          textContentType="name"
          testID="fullName"
        />
        <AuthPhoneTextInput
          country={country}
          label={i18n.t('verifyPhoneView.phoneTextInput')}
          value={form.values.phone}
          errorMessage={form.errors.phone}
          onChangePhoneNumber={(number) => form.change({ phone: number })}
          autoComplete="tel"
          textContentType="telephoneNumber"
          style={{ color: colors.textV2 }}
          containerStyle={styles.phone}
        />
      </View>
      <AddressFields values={form.values} errors={form.errors} onChange={form.change} />
      <StepStatus text={form.status} />
      <StepButton
        title={i18n.t('billingAddressViewAuthV5.addAddressButLabel')}
        isLoading={isSubmitting}
        onPress={() => form.submit()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  person: { gap: Spacing.FOUR, marginBottom: Spacing.FOUR },
  phone: { marginBottom: 0 },
});
