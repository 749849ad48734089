/*
 * Sends a locked-out shopper's request and decides what counts as success. Before validation,
 * `send` checks that the number fits the chosen country; then the form validates and `ask` makes
 * the request, one at a time through `run`. A failure leaves a status text and the entries, while
 * success shows an alert and calls `onSuccess`.
 */
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { AlertHelper } from '@/core/utils/alertHelper';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { dismissKeyboard } from '@/platform/keyboard';
import { reportLockedAccount } from '../model/olderSignIn/loginApi';
import { findOtherCountry } from '../model/countryHelpers';
import { FraudAccountInnerForm } from './FraudAccountInnerForm';
import { asHelpRequest, validateHelpForm, type HelpFormValues } from './helpRequestHelpers';

type Props = { initialValues: HelpFormValues; onSuccess: () => void };

/**
 * Only "no content" counts as accepted. Any other status, and a rejected request too, becomes
 * false, so `ask` has a single failure to handle.
 */
const isAccepted = (values: HelpFormValues) =>
  reportLockedAccount(asHelpRequest(values)).then(
    ({ status }) => status === http.StatusNoContent,
    () => false,
  );

/** Asks the support team for help with an account that is locked. */
export function FraudAccountForm({ initialValues, onSuccess }: Props) {
  const { isBusy, run } = useOneAtATime();

  const form = useForm({
    initialValues,
    validate: validateHelpForm,
    // `ask` is declared further down, which works because it isn't called until a submission.
    onSubmit: (values) => run(() => ask(values)),
  });

  const ask = async (values: HelpFormValues): Promise<void> => {
    if (!(await isAccepted(values))) {
      form.setStatus(i18n.t('fraudAccountLockedView.unknownErrorOccurred'));
      return;
    }
    AlertHelper.show(
      'success',
      i18n.t('success'),
      i18n.t('fraudAccountLockedView.formSubmittedSuccessfully'),
    );
    onSuccess();
  };

  const { phone_number: phone, country_code: country } = form.values;
  const send = () => {
    dismissKeyboard();
    const otherCountry = findOtherCountry(phone, country);
    if (!otherCountry) {
      form.submit();
      return;
    }
    // With a 416 number and US chosen, the country changes to CA and nothing is sent. The message
    // still names US, since `country` was read before the change. Another press can then submit.
    form.change({ country_code: otherCountry });
    form.setStatus(i18n.t('fraudAccountLockedView.incorrectCountry', { country }));
  };

  return (
    <FraudAccountInnerForm
      form={form}
      isSubmitting={isBusy}
      onChangePhoneNumber={(phone_number) =>
        form.change({ phone_number, country_code: findOtherCountry(phone_number, country) ?? country })
      }
      onSend={send}
    />
  );
}
