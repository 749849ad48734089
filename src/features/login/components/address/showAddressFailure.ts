/*
 * Splits the failure of an address request between the form's fields and its status line. Without
 * field errors the status alone decides the message.
 */
import type { StepFailure } from '@/features/auth/types';

import type { FormErrors } from '../../hooks/useForm';
import { describeFailure, describeFields } from '../../stepMessagesHelpers';

type ShownOn<Values> = {
  values: Values;
  setErrors: (errors: FormErrors<Values>) => void;
  setStatus: (message: string) => void;
};

/** A refused address: each message at its field, and what belongs to none below them all. */
export function showAddressFailure<Values extends object>(
  { status, fieldErrors }: StepFailure,
  form: ShownOn<Values>,
): void {
  if (!fieldErrors) {
    form.setStatus(describeFailure(status));
    return;
  }
  const messages = Object.entries(describeFields(fieldErrors));
  // A field counts as shown if its key exists in the values, even when empty.
  const isShown = ([field]: [string, string]) => field in form.values;
  form.setErrors(Object.fromEntries(messages.filter(isShown)) as FormErrors<Values>);
  // Only the first message without a field reaches the status line.
  const other = messages.find((entry) => !isShown(entry));
  if (other) form.setStatus(other[1]);
}
