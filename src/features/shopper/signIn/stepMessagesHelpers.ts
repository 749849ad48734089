import { latestFailureCause } from '@/core/http/failureCause';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { setFormArrayErrors } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import * as codes from '@/features/shopper/auth/model/stepErrorsConstants';
import type { FieldErrors, StepFailure } from '@/features/shopper/auth/model/types';

const messages: Record<string, TextKey | undefined> = {
  [codes.ErrTooManyAttempts]: 'errors.tooManyAttempts',
  [codes.ErrUserBlocked]: 'errors.userBlocked',
  [codes.ErrInvalidPhoneVOIP]: 'verifyPhoneView.errors.invalidPhoneVoip',
  [codes.ErrDuplicateEmail]: 'loginWithBottomsheet.enterEmailView.error.duplicateEmail',
  [codes.ErrPhoneNumberAlreadyInUse]: 'errors.phoneInUse',
  [codes.ErrCountryIsUnavailable]: 'errors.countryUnavailable',
  [codes.ErrInvalidPhoneNumber]: 'errors.invalidPhone',
  [codes.ErrTimeout]: 'errors.timeout',
  invalid_address: 'errors.invalid_address',
  not_the_pending_step: 'errors.stepIsOver',
};

/** Why a step was refused, and what to do about it. */
export function describeFailure(status: string | undefined): string {
  const known = status === undefined ? undefined : messages[status];
  if (known) return i18n.t(known);
  const text = `${i18n.t('errors.unknownErrorOccured')}. ${adviceFor(latestFailureCause())}`;
  // A sign-in that was left waiting for too long is refused like this, too, and no second try helps.
  return status === codes.ErrAPIGeneric ? `${text} ${i18n.t('errors.startOver')}` : text;
}

/** The first message for each field that the back end refused. */
function describeFields(fieldErrors: FieldErrors): Record<string, string> {
  let described: Record<string, string> = {};
  setFormArrayErrors(fieldErrors, (errors) => (described = errors));
  return described;
}

type FormWithErrors<Values> = {
  values: Values;
  setErrors: (errors: { [Field in keyof Values]?: string }) => void;
  setStatus: (message: string) => void;
};

/** Shows a refusal at the fields that it names, or, when the form draws none of them, below it. */
export function showFailure<Values extends object>(
  { status, fieldErrors }: StepFailure,
  form: FormWithErrors<Values>,
  hidden: string[] = [],
): void {
  const refused = Object.entries(fieldErrors ?? {});
  const own = refused.filter(([field]) => field in form.values && !hidden.includes(field));
  if (own.length) {
    form.setErrors(describeFields(Object.fromEntries(own)) as { [Field in keyof Values]?: string });
    return;
  }
  const code: string | string[] | undefined = refused[0]?.[1];
  form.setStatus(describeFailure(status ?? (Array.isArray(code) ? code[0] : code)));
}
