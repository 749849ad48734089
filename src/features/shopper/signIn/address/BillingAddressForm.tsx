/*
 * Collects name, phone and billing address, and posts them as one sign-up step. `useForm` holds
 * and validates the values, its `onSubmit` dispatches the request, and `useStep` follows that
 * request in the store and gives failures back to the form. The two hooks refer to each other:
 * `onSubmit` uses `isBusy` and `onFailure` uses `form`, which works because both callbacks run
 * after the render has defined them.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  clearPostBillingAddressError,
  postBillingAddressRequest,
} from '@/features/shopper/auth/model/steps/postBillingAddressSlice';
import { stringToCountry } from '@/features/shopper/auth/model/countryHelpers';
import {
  selectBillingAddressRequest,
  selectEnteredPhone,
} from '@/features/shopper/auth/model/steps/stepSelectors';

import { useStep } from '../common/useStep';
import { showFailure } from '../stepMessagesHelpers';
import { SignupProgress } from '../common/SignupProgress';
import { StepButton } from '../common/StepButton';
import { StepStatus } from '../common/StepStatus';
import { StepTitle } from '../common/StepTitle';
import { formatTypedPhone } from '../phone/phoneHelpers';
import { BillingFields } from './BillingFields';
import { type BillingValues, emptyBilling, toBillingBody, validateBilling } from '../model/billingHelpers';

/**
 * Built once outside the component, as its only option is fixed: P.O. boxes are refused here
 * whatever the flags say.
 */
const validate = validateBilling({ isPOBoxRefused: true });

export function BillingAddressForm() {
  const dispatch = useAppDispatch();
  const country = stringToCountry(useAppSelector(selectUserCountry));
  const phone = useAppSelector(selectEnteredPhone);

  // The phone typed earlier is formatted for the shopper's country; without one the field starts
  // from ''.
  const form = useForm<BillingValues>({
    initialValues: emptyBilling(country, formatTypedPhone(phone ?? '', country)),
    validate,
    onSubmit: (values) => {
      // Comes before the analytics call, so a second press during a request is neither counted nor
      // sent.
      if (isBusy()) return;
      GAEventCatalog.Signup.SignupPressed('billing_address');
      dispatch(postBillingAddressRequest({ values: toBillingBody(values) }));
    },
  });
  const { isSubmitting, isBusy } = useStep({
    select: selectBillingAddressRequest,
    clear: clearPostBillingAddressError,
    onFailure: (failure) => showFailure(failure, form),
  });

  return (
    <>
      <SignupProgress fill={0.71} />
      <StepTitle title={i18n.t('billingAddressViewAuthV5.billingAddressPageHeader')} />
      <BillingFields form={form} country={country} />
      <StepStatus text={form.status} />
      <StepButton
        title={i18n.t('billingAddressViewAuthV5.addAddressButLabel')}
        isLoading={isSubmitting}
        onPress={() => form.submit()}
      />
    </>
  );
}
