import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { isHttpClientError, setFormErrors } from '@/core/utils/errors';

type Shown = { setStatus: (message: string) => void; setErrors: (errors: Record<string, string>) => void };

export const statusOf = (error: unknown) => (isHttpClientError(error) ? error.response?.status : undefined);

/** What the back end says of the entries stands at their fields; everything else below the form. */
export function showFailure(error: unknown, { setStatus, setErrors }: Shown): void {
  if (statusOf(error) !== http.StatusBadRequest) {
    setStatus(i18n.t('unknownErrorOccured'));
    return;
  }
  setFormErrors(error, {
    setStatus,
    setErrors: (errors) => (Array.isArray(errors) ? setStatus(errors.join('\n')) : setErrors(errors)),
  });
}
