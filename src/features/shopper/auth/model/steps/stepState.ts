import type { FieldErrors, StepFailure } from '../types';

/** The error fields that a failed step leaves behind: what wasn't given is null. */
export function failureOf({ status, fieldErrors }: StepFailure = {}): {
  status: string | null;
  fieldErrors: FieldErrors | null;
} {
  return { status: status ?? null, fieldErrors: fieldErrors ?? null };
}
