/*
 * Turns a failed community call into the text the shopper reads. The code in the response body
 * picks a translation; a code that isn't in the table gets the generic text, followed by advice
 * drawn from the cause of the failure.
 */
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { isHttpClientError } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';

/**
 * A code without an entry here is told as the generic error. Each value is the last part of a
 * translation key.
 */
const errorNames = {
  missing_user_uuid: 'missingUserUuid',
  unauthorized_request: 'unauthorizedRequest',
  forbidden_request: 'forbiddenRequest',
  username_too_short: 'usernameTooShort',
  username_too_long: 'usernameTooLong',
  username_invalid_characters: 'usernameInvalidCharacters',
  username_taken: 'usernameTaken',
  display_name_too_short: 'displayNameTooShort',
  display_name_too_long: 'displayNameTooLong',
  display_name_invalid: 'displayNameInvalid',
  user_not_found: 'userNotFound',
  not_implemented: 'notImplemented',
  unexpected_error: 'unexpectedError',
  db_error: 'databaseError',
  validation_error: 'validationError',
} as const;

const isKnown = (code: unknown): code is keyof typeof errorNames =>
  typeof code === 'string' && Object.hasOwn(errorNames, code);

/**
 * 'db_error' gives 'socializationFeatures.errors.databaseError'; undefined ends in 'genericError'.
 */
export const mapErrorCodeToI18nKey = (code: unknown) =>
  `socializationFeatures.errors.${isKnown(code) ? errorNames[code] : 'genericError'}` as const;

/** What the shopper is told about a failed call of the community service. */
export function getErrorMessage(error: unknown): string {
  // Null for other kinds of error, undefined where no response came; both read as no code below.
  const body = isHttpClientError(error) ? (error.response?.data as { error?: unknown } | undefined) : null;
  const text = i18n.t(mapErrorCodeToI18nKey(body?.error));
  return isKnown(body?.error) ? text : `${text} ${adviceFor(causeOf(error))}`;
}
