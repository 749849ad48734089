import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { AUTH_STAGE_METHOD } from '@/analytics/events/constants';
import { TextInput } from '@/components/inputs/TextInput';
import { AddressFields } from '@/features/menu/address/fields/AddressFields';
import {
  type AddressValues,
  toAddressBody,
  validateAddress,
} from '@/features/menu/address/fields/addressHelpers';
import { AuthPhoneTextInput } from '@/features/login/components/phone/AuthPhoneTextInput';
import { StepButton } from '@/features/login/components/StepButton';
import { StepPage } from '@/features/login/components/StepPage';
import { StepStatus } from '@/features/login/components/StepStatus';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/features/login/hooks/useOneAtATime';
import { resetDeepLinkLaunchedApp } from '@/features/splash/splashSlice';
import { stringToCountry } from '../utils/countries';
import { signupBilling } from './olderSignUpApi';
import { showFailure } from './showFailure';
import { useNextStep } from './useNextStep';

type Values = AddressValues & { name: string; phone: string };

const { BILLING } = AUTH_STAGE_METHOD;

const validate = ({ name, phone, ...address }: Values) => ({
  name: name.trim() ? undefined : i18n.t('errors.fullNameRequired'),
  phone: phone.trim() ? undefined : i18n.t('errors.phoneRequired'),
  ...validateAddress(address, { isPOBoxRefused: false }),
});

/** The last step of the older sign-up. */
export function LegacyBillingAddressView() {
  const dispatch = useAppDispatch();
  const country = stringToCountry(useAppSelector(selectUserCountry));
  const { didDeepLinkLaunchApp, deepLinkLaunchAppUrl } = useAppSelector((state) => state.splashSlice);
  const { enter } = useNextStep();
  const { isBusy, run } = useOneAtATime();
  const form = useForm<Values>({
    initialValues: {
      name: '',
      phone: '',
      country_code: country,
      street: '',
      street2: '',
      city: '',
      state: '',
      postal_code: '',
    },
    validate,
    onSubmit: (values) => run(() => send(values)),
  });

  const send = async ({ name, phone, ...address }: Values): Promise<void> => {
    GAEventCatalog.Signup.SignupPressed(BILLING);
    const body = toAddressBody(address);
    try {
      const { status } = await signupBilling({ name, phone, ...body, country: body.country_code });
      if (status !== http.StatusOK) {
        form.setStatus(i18n.t('unknownErrorOccured'));
        return;
      }
      await enter(() => GAEventCatalog.Signup.SignupSuccess(BILLING));
      if (!didDeepLinkLaunchApp || deepLinkLaunchAppUrl === null) return;
      GAEventCatalog.Signup.SignupWithDeepLink(deepLinkLaunchAppUrl);
      dispatch(resetDeepLinkLaunchedApp());
    } catch (error) {
      GAEventCatalog.Signup.SignupFailure(BILLING, 'failure');
      showFailure(error, form);
    }
  };

  return (
    <StepPage>
      <TextInput
        label={i18n.t('billingAddressViewAuthV5.fullName')}
        value={form.values.name}
        errorMessage={form.errors.name}
        onChangeText={(name) => form.change({ name })}
        autoComplete="name"
        testID="fullName"
      />
      <AuthPhoneTextInput
        country={country}
        label={i18n.t('verifyPhoneView.mobilePhoneInputText')}
        value={form.values.phone}
        errorMessage={form.errors.phone}
        onChangePhoneNumber={(phone) => form.change({ phone })}
        autoComplete="tel"
        testID="phone"
      />
      <AddressFields values={form.values} errors={form.errors} onChange={form.change} />
      <StepStatus text={form.status} />
      <StepButton
        title={i18n.t('continue')}
        isLoading={isBusy}
        onPress={() => form.submit()}
        testID="saveAddress"
      />
    </StepPage>
  );
}
