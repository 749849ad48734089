/*
 * Collects the home address, with a checkbox for using it as the billing address too, and posts
 * both in one request. The form starts from a prefilled address if the store has one, and is
 * filled again when another arrives. Submitting goes through `useForm` to the slice, while
 * `useStep` watches the request and passes failures to the form. `isBusy` is defined after the
 * form that uses it, which is fine as submitting happens after the render.
 */
import { useEffect, useEffectEvent } from 'react';

import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { usePOBoxValidation } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  clearPostHomeAddressError,
  postHomeAddressRequest,
} from '@/features/shopper/auth/model/steps/postHomeAddressSlice';
import type { AddressPrefill } from '@/features/shopper/auth/model/types';
import { stringToCountry } from '@/features/shopper/auth/model/countryHelpers';
import { AddressFields } from '@/features/shopper/address/fields/AddressFields';
import {
  type AddressValues,
  toAddressBody,
  validateAddress,
} from '@/features/shopper/address/model/addressHelpers';
import { getStatesAbbr } from '@/features/shopper/address/model/regionHelpers';
import {
  selectHomeAddressRequest,
  selectPrefilledHomeAddress,
} from '@/features/shopper/auth/model/steps/stepSelectors';

import { useStep } from '../common/useStep';
import { showFailure } from '../stepMessagesHelpers';
import { StepButton } from '../common/StepButton';
import { StepStatus } from '../common/StepStatus';

type HomeValues = AddressValues & { set_as_billing_address: boolean };

const STREET_LENGTH = [3, 40] as const;

/**
 * Makes a complete set of values from a prefill that may be absent or partial. `||` lets an empty
 * country code fall back too: with '' and an app country of 'US' the form starts in 'US'. The
 * state is looked up under that same resolved country, so the country has to be settled first.
 */
function startValues(known: AddressPrefill | null, appCountry: string): HomeValues {
  const country = known?.country_code || appCountry;
  return {
    country_code: country,
    street: known?.street ?? '',
    street2: known?.street2 ?? '',
    city: known?.city ?? '',
    state: getStatesAbbr(country, known?.state ?? ''),
    postal_code: known?.postal_code ?? '',
    set_as_billing_address: true,
  };
}

export function HomeAddressForm() {
  const dispatch = useAppDispatch();
  const isPOBoxRefused = usePOBoxValidation();
  const country = stringToCountry(useAppSelector(selectUserCountry));
  const known = useAppSelector(selectPrefilledHomeAddress);

  const form = useForm<HomeValues>({
    initialValues: startValues(known, country),
    // Made inside the component, since `isPOBoxRefused` is a flag read during render.
    validate: (values) => validateAddress(values, { isPOBoxRefused, length: STREET_LENGTH }),
    // The checkbox is split off so that `toAddressBody` receives address fields alone; it rejoins
    // the request below, where the country is also sent under the name `country`.
    onSubmit: ({ set_as_billing_address, ...address }) => {
      if (isBusy()) return;
      GAEventCatalog.Signup.SignupPressed('residency_address');
      const body = toAddressBody(address);
      dispatch(
        postHomeAddressRequest({
          values: { ...body, country: body.country_code, set_as_billing_address },
        }),
      );
    },
  });
  const { isSubmitting, isBusy } = useStep({
    select: selectHomeAddressRequest,
    clear: clearPostHomeAddressError,
    onFailure: (failure) => showFailure(failure, form),
  });

  // An effect event, so it reads the current `country` without a change of country refilling the
  // form. It hands over a full set of values, which also ticks the checkbox again.
  const fillIn = useEffectEvent((address: AddressPrefill) => form.reset(startValues(address, country)));
  useEffect(() => {
    // A prefill whose fields are all empty is ignored: `{ street: '', city: '' }` leaves the form
    // alone, while a lone city is enough to refill it.
    if (known && Object.values(known).some(Boolean)) fillIn(known);
  }, [known]);

  return (
    <>
      <AddressFields values={form.values} errors={form.errors} onChange={form.change} />
      <CheckBoxWithInput
        value={form.values.set_as_billing_address}
        contentText={i18n.t('homeAddressViewAuthV5.useAsBilling')}
        immediateUpdateOnValueChange
        onChange={(isBilling) => {
          // A call that repeats the current value stops here, so analytics counts real changes
          // from off to on.
          if (isBilling === form.values.set_as_billing_address) return;
          if (isBilling) GAEventCatalog.Auth.ShopperSignupV5.SetAsBillingAddressChecked();
          form.change({ set_as_billing_address: isBilling });
        }}
      />
      <StepStatus text={form.status} />
      <StepButton title={i18n.t('continue')} isLoading={isSubmitting} onPress={() => form.submit()} />
    </>
  );
}
