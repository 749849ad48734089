/*
 * Collects the billing address, sends it and lets the shopper into the app. Submitting runs the
 * validation, then `send` through the one-at-a-time guard, then `enter` from `useNextStep`, which
 * marks the shopper as logged in. A refused request ends as messages on the fields or as one
 * status line, and the form stays open.
 */
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setFormErrorStatus, showRefusal, statusOf } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { AUTH_STAGE_METHOD } from '@/analytics/events/constants';
import { BillingFields } from '@/features/shopper/signIn/address/BillingFields';
import { emptyBilling, toBillingBody } from '@/features/shopper/signIn/model/billingHelpers';
import { StepButton } from '@/features/shopper/signIn/common/StepButton';
import { StepPage } from '@/features/shopper/signIn/common/StepPage';
import { StepStatus } from '@/features/shopper/signIn/common/StepStatus';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { TextInput } from '@/components/inputs/TextInput';
import { selectLaunchLink } from '@/features/shopper/splash/model/splashSelectors';
import { resetDeepLinkLaunchedApp } from '@/features/shopper/splash/model/splashSlice';
import { stringToCountry } from '../model/countryHelpers';
import { type OlderBillingValues, validateOlderBilling } from './billingFormHelpers';
import { signupBilling } from '../model/olderSignUpApi';
import { useNextStep } from './useNextStep';

const { BILLING } = AUTH_STAGE_METHOD;

/** The last step of the older sign-up. */
export function LegacyBillingAddressView() {
  const dispatch = useAppDispatch();
  const country = stringToCountry(useAppSelector(selectUserCountry));
  const launchLink = useAppSelector(selectLaunchLink);
  const { enter } = useNextStep();
  const { isBusy, run } = useOneAtATime();
  // `number` has no rule in the validation, so it may be sent empty. Choosing another country
  // clears it, while picking the same country again keeps it.
  const form = useForm<OlderBillingValues>({
    initialValues: { ...emptyBilling(country), number: '' },
    validate: validateOlderBilling,
    onSubmit: (values) => run(() => send(values)),
  });

  // `number` is split off because `toBillingBody` takes only the shared billing values; it is
  // added back, trimmed, to the body.
  const send = async ({ number, ...values }: OlderBillingValues): Promise<void> => {
    GAEventCatalog.Signup.SignupPressed(BILLING);
    try {
      const { status } = await signupBilling({ ...toBillingBody(values), number: number.trim() });
      // A success other than 200 doesn't throw, so it is caught here and the shopper stays on the
      // form.
      if (status !== http.StatusOK) {
        form.setStatus(i18n.t('unknownErrorOccured'));
        return;
      }
      // The success event goes in as a callback because `enter` must log it before the app
      // replaces this screen.
      await enter(() => GAEventCatalog.Signup.SignupSuccess(BILLING));
      // This is the link from the render that submitted, so it is still at hand after `enter` has
      // switched the app over.
      if (launchLink === null) return;
      GAEventCatalog.Signup.SignupWithDeepLink(launchLink);
      // Cleared after the event, so that one link isn't counted for a later sign-up too.
      dispatch(resetDeepLinkLaunchedApp());
    } catch (error) {
      // The `try` also spans `enter`, so a rejection there counts as a failed sign-up as well.
      GAEventCatalog.Signup.SignupFailure(BILLING, 'failure');
      const unknown = i18n.t('unknownErrorOccured');
      // A 401 is about the session and not about a field, so it becomes a status text. Other
      // errors are handed over with the form's field names, to be matched with the fields they
      // concern.
      if (statusOf(error) === http.StatusUnauthorized) setFormErrorStatus(error, form, unknown);
      else showRefusal(error, form, Object.keys(form.values), unknown);
    }
  };

  return (
    <StepPage>
      <BillingFields
        form={form}
        country={country}
        onCountryChosen={(code) => code !== form.values.country_code && form.change({ number: '' })}
        numberField={
          <TextInput
            label={i18n.t('numberInputText')}
            value={form.values.number}
            errorMessage={form.errors.number}
            onChangeText={(number) => form.change({ number })}
            testID="number"
          />
        }
      />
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
