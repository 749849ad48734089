import { useRef, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { causeOf } from '@/core/http/failureCause';
import { http } from '@/core/http/status';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { selectUserCountry, useAppSelector } from '@/core/store/hooks';
import { isUnanswered, refusalOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { isBankAccount } from './accountTypeHelpers';
import { isBankNotSupported, needToUsePlaidIdError } from './bankErrors';
import { submitManualAccountAdditionForm } from './paymentMethodsApi';
import type { ManualAccountAdditionForm } from './types';
import { useAddOnce } from './useAddOnce';

/** What was typed, by the name of the field. */
type Values = Record<string, string>;

export type BankDraft = { values: Values; hasAgreed: boolean };

export type ManualBankFormOptions = {
  /** A sheet makes room for the debit agreement, and so keeps for its form what was typed and agreed. */
  draft?: BankDraft;
  onDraft?: (draft: BankDraft) => void;
  manualLoginForm: ManualAccountAdditionForm;
  onSuccess?: () => void;
  /** The bank wants its customers to sign in. Without it the shopper is told so. */
  onNeedToRedirectToPlaid?: () => void;
};

/** Numbers are pasted with blanks and dashes; banks know them without. */
const withoutGaps = (value: string): string =>
  /^[\d\s-]+$/.test(value) ? value.replace(/[\s-]/g, '') : value;

/** "routingNumber" becomes "Routing Number", which is how the form's description names the field. */
const toFieldName = (key: string): string =>
  key.replace(/([A-Z])/g, ' $1').replace(/^./, (first) => first.toUpperCase());

const textOf = (value: unknown): string => {
  const first: unknown = Array.isArray(value) ? value[0] : value;
  return typeof first === 'string' ? first : '';
};

type Refusal = { fields?: Values; status?: string; mustSignInToBank?: boolean };

function readRefusal(error: unknown, names: string[]): Refusal {
  const { status, body } = refusalOf(error);
  const say = (key: TextKey) => ({ status: i18n.t(key) });
  if (status !== http.StatusBadRequest) {
    // Only a 400 is about the typed details. Other failures may pass, so the same details can be sent again.
    captureException(error);
    const what = isUnanswered(error) ? 'bankAddUnconfirmed' : 'errorBankAddFailed';
    return { status: `${i18n.t(what)} ${adviceFor(causeOf(error))}` };
  }
  if (needToUsePlaidIdError(body))
    return { ...say('AddBankBottomSheet.errors.usePlaidId'), mustSignInToBank: true };
  if (isBankNotSupported(body)) return say('errorBankNotSupported');
  if (textOf(body.error)) return { status: textOf(body.error) };
  const messages = Object.entries(body).map(([key, value]) => [toFieldName(key), textOf(value)]);
  const fields = Object.fromEntries(messages.filter(([name]) => names.includes(name))) as Values;
  // What belongs to no field must be read somewhere.
  const other = messages.find(([name, text]) => text && !names.includes(name))?.[1];
  const isSilent = !other && !Object.values(fields).some(Boolean);
  return { fields, status: other ?? (isSilent ? i18n.t('unknownErrorOccured') : '') };
}

/** A bank account that is typed in. Which numbers it takes is the back end's to say. */
export function useManualBankForm({
  manualLoginForm,
  draft,
  onSuccess,
  onNeedToRedirectToPlaid,
}: ManualBankFormOptions) {
  const { fields, account_types, currencies, country_code, require_pad } = manualLoginForm;
  const profileCountry = useAppSelector((state) => selectProfile(state)?.country_code);
  const userCountry = useAppSelector(selectUserCountry);
  const [chosenCountry, chooseCountry] = useState<string>();
  const country = chosenCountry || profileCountry || country_code || userCountry;
  const hasTyped = useRef(false);
  const { isBusy, run } = useOneAtATime();
  const addOnce = useAddOnce();
  const events = GAEventCatalog.PaymentMethodManagement;

  const send = async (values: Values) => {
    const filled = fields.map((field) => ({ ...field, value: withoutGaps(values[field.description]) }));
    const accountTypes = account_types.slice(0, 1);
    const outcome = await addOnce(
      () => submitManualAccountAdditionForm(filled, accountTypes, currencies, country, require_pad),
      (method) =>
        isBankAccount(method) && filled.some(({ value }) => value.endsWith(method.account_short_id)),
    ).then(
      (added): Refusal | undefined =>
        'found' in added || added.answer.status === http.StatusNoContent
          ? undefined
          : { status: i18n.t('unknownErrorOccured') },
      (error: unknown) =>
        readRefusal(
          error,
          fields.map(({ description }) => description),
        ),
    );
    if (!outcome) {
      tell(() => {
        events.BankAccountAddedSuccessfully();
        events.PaymentMethodAdded();
      });
      tell(onSuccess);
      return;
    }
    events.ErrorAddingBankAccount();
    if (outcome.mustSignInToBank && onNeedToRedirectToPlaid) {
      onNeedToRedirectToPlaid();
      return;
    }
    form.setErrors(outcome.fields ?? {});
    form.setStatus(outcome.status ?? '');
  };

  const form = useForm<Values>({
    initialValues: draft?.values ?? {},
    validate: (values) =>
      Object.fromEntries(
        fields
          .filter(({ description }) => !values[description]?.trim())
          .map(({ description }) => [description, i18n.t('addBankForm.fieldRequired')]),
      ),
    onSubmit: (values) => run(() => send(values)),
  });

  return {
    form,
    country,
    chooseCountry,
    isBusy,
    isFilled: fields.every(({ description }) => !!form.values[description]),
    type: (name: string, value: string) => {
      if (!hasTyped.current) events.AddingBankStarted();
      hasTyped.current = true;
      form.change({ [name]: value });
    },
  };
}
