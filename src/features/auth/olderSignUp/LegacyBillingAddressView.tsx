/*
 * Collects the billing address, sends it and lets the shopper in. A submit passes the validation,
 * then the guard against a second run, then send, which reports to analytics along the way.
 * Refusals go back into the form, where the fields and the status line show them.
 */
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showRefusal } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { AUTH_STAGE_METHOD } from '@/analytics/events/constants';
import { BillingFields } from '@/features/login/components/address/BillingFields';
import {
  type BillingValues,
  emptyBilling,
  toBillingBody,
  validateBilling,
} from '@/features/login/components/address/billingHelpers';
import { StepButton } from '@/features/login/components/StepButton';
import { StepPage } from '@/features/login/components/StepPage';
import { StepStatus } from '@/features/login/components/StepStatus';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { resetDeepLinkLaunchedApp } from '@/features/splash/splashSlice';
import { stringToCountry } from '../utils/countryHelpers';
import { signupBilling } from './olderSignUpApi';
import { useNextStep } from './useNextStep';

const { BILLING } = AUTH_STAGE_METHOD;

/**
 * Built once, since its one option doesn't depend on the component.
 */
const validate = validateBilling({ isPOBoxRefused: false });

/** The last step of the older sign-up. */
export function LegacyBillingAddressView() {
  const dispatch = useAppDispatch();
  const country = stringToCountry(useAppSelector(selectUserCountry));
  const { didDeepLinkLaunchApp, deepLinkLaunchAppUrl } = useAppSelector((state) => state.splashSlice);
  const { enter } = useNextStep();
  const { isBusy, run } = useOneAtATime();
  const form = useForm<BillingValues>({
    initialValues: emptyBilling(country),
    validate,
    // send is declared further down, which works because this function runs on submit, after the
    // render has reached that line.
    onSubmit: (values) => run(() => send(values)),
  });

  const send = async (values: BillingValues): Promise<void> => {
    GAEventCatalog.Signup.SignupPressed(BILLING);
    try {
      const { status } = await signupBilling({ ...toBillingBody(values), number: '' });
      // An answer other than 200 that doesn't throw is handled here: the shopper stays on the form
      // and can send again.
      if (status !== http.StatusOK) {
        form.setStatus(i18n.t('unknownErrorOccured'));
        return;
      }
      // Awaited inside the try, so a failure while entering also ends in the catch and is shown on
      // the form.
      await enter(() => GAEventCatalog.Signup.SignupSuccess(BILLING));
      if (!didDeepLinkLaunchApp || deepLinkLaunchAppUrl === null) return;
      GAEventCatalog.Signup.SignupWithDeepLink(deepLinkLaunchAppUrl);
      // Clears the record of the launch link, so that the same launch isn't counted for another
      // sign-up.
      dispatch(resetDeepLinkLaunchedApp());
    } catch (error) {
      GAEventCatalog.Signup.SignupFailure(BILLING, 'failure');
      showRefusal(error, form, i18n.t('unknownErrorOccured'));
    }
  };

  return (
    <StepPage>
      <BillingFields form={form} country={country} />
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
