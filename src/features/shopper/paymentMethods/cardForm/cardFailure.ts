import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { causeOf } from '@/core/http/failureCause';
import { isUnanswered, parseError, refusalOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/**
 * Why a card wasn't taken, in words for the shopper. `hasOwnWords`: the back end sends some in the shopper's language.
 * The error itself holds the card's number: what is reported of it is its address and status.
 */
export function describeCardFailure(error: unknown, hasOwnWords: boolean): string {
  const what = isUnanswered(error) ? 'cardAddUnconfirmed' : 'cardAddError';
  const general = `${i18n.t(what)} ${adviceFor(causeOf(error))}`;
  const { status, body } = refusalOf(error);
  // The card isn't to blame.
  if (status === http.StatusUnauthorized) return i18n.t('session.over');
  const reasons = Array.isArray(body.api_error_v1) ? (body.api_error_v1 as unknown[]) : undefined;
  if (!status || status >= 500 || !Object.keys(body).length || (hasOwnWords && !reasons)) {
    captureException(error);
    return general;
  }
  const [first] = (reasons ?? []) as ({ frontend_message?: unknown } | null)[];
  if (hasOwnWords && isText(first?.frontend_message)) return first.frontend_message;
  return isText(body.error) ? body.error : parseError(body) || general;
}
