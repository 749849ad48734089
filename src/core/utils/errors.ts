import { isAxiosError } from 'axios';
import { captureException, captureMessage } from '@/platform/crashReporting';
import { http } from '../http/status';
import { i18n } from '@/core/i18n/i18n';
import { AlertHelper } from './alertHelper';
import { errorMessages, errorTitles } from './errorTables';
import { isRecord } from './isRecord';

type Table = typeof errorMessages;
type Body = Record<string, unknown>;

/** The part of a form that a refused request writes to. */
type FormErrors = {
  /** One message for the whole form. */
  setStatus: (message: string) => void;
  setErrors: (errors: Record<string, string> | string[]) => void;
};

export const isHttpClientError = isAxiosError;

/** What the back end answered a refused request with, if it answered. */
export const statusOf = (error: unknown) => (isHttpClientError(error) ? error.response?.status : undefined);

/** The request got no answer at all. */
export const isNetworkError = (error: unknown) => isHttpClientError(error) && !error.response;

/** No answer, or a 5xx: neither says what became of the request. */
export const isUnanswered = (error: unknown) => (statusOf(error) ?? 500) >= 500;

/** The status and the body of a refusal; empty when no answer came. */
export function refusalOf(error: unknown): { status?: number; body: Body } {
  const body = bodyOf(error);
  return { status: statusOf(error), body: isRecord(body) ? body : {} };
}

/** All that the state keeps of a failed request: the error itself holds tokens and what was sent. No answer, no `status`. */
export type RequestFailure = { status?: number; code?: string };

export function describeFailure(error: unknown): RequestFailure {
  const { status, body } = refusalOf(error);
  return { ...(status && { status }), ...(typeof body.code === 'string' && { code: body.code }) };
}

/** For every `catch` around a call. Refusals and a bad line happen; anything else is a fault of ours, and we hear of it. */
export function reportUnexpected(error: unknown): void {
  if (!isHttpClientError(error)) captureException(error);
}

function find(table: Table, key: unknown): string | undefined {
  return typeof key === 'string' && Object.hasOwn(table, key) ? i18n.t(table[key]) : undefined;
}

function firstCode(body: unknown): unknown {
  const list = isRecord(body) ? body.api_error_v1 : undefined;
  return Array.isArray(list) && isRecord(list[0]) ? list[0].code : undefined;
}

/** The message for an error body of the back end; empty when the body holds none. */
export function parseError(body: unknown): string {
  if (typeof body === 'string' && body) return find(errorMessages, body.toLowerCase()) ?? unknown(body);
  if (Array.isArray(body) && body.length) return find(errorMessages, body[0]) ?? unknown(String(body[0]));
  return find(errorMessages, firstCode(body)) ?? '';
}

/** The alert title for an error body; empty when the body holds none. */
export function parseErrorTitle(body: unknown): string {
  if (typeof body === 'string') return find(errorTitles, body.toLowerCase()) ?? body;
  if (Array.isArray(body) && body.length) return find(errorTitles, body[0]) ?? unknown(String(body[0]));
  return find(errorTitles, firstCode(body)) ?? '';
}

/** The back end's own words are shown, and we hear of them. */
function unknown(text: string): string {
  captureMessage(`Unknown back-end error: ${text}`);
  return text;
}

const bodyOf = (error: unknown): unknown => (isHttpClientError(error) ? error.response?.data : undefined);

/** Says in the drop-down alert why a request failed. */
export function setFormErrorAlert(error: unknown, fallback: string): void {
  const body = bodyOf(error);
  if (isRecord(body) && body.error) {
    AlertHelper.show('error', i18n.t('error'), String(body.error));
    return;
  }
  const message = parseError(body);
  const title = message && parseErrorTitle(body);
  // Words that no table knows come back as both.
  AlertHelper.show('error', title && title !== message ? title : i18n.t('error'), message || fallback);
}

/** Shows a refused request on its form: each message at its field, or one message for the whole form. */
export function setFormErrors(error: unknown, form: FormErrors, fallback?: string): void {
  if (!isHttpClientError(error) || !error.response) {
    form.setStatus(i18n.t('requestFailed'));
    return;
  }
  const body: unknown = error.response.data;
  const { messages, errors, code, error: text } = isRecord(body) ? body : ({} as Body);
  if (messages) return setList(messages, form);
  if (errors) return setList(errors, form);
  const status = parseError(code) || parseError(text) || parseError(body);
  if (status) return form.setStatus(status);
  if (isRecord(body) && Object.keys(body).length) return form.setErrors(parseFields(body));
  if (fallback) return form.setStatus(fallback);
  form.setErrors({});
}

type NamedFields = {
  setStatus: (message: string) => void;
  setErrors: (errors: Record<string, string>) => void;
};

/**
 * For forms that know their fields by name, and show `fields` of them. Only what the back end says of the entries is
 * shown as it is; whatever else went wrong is `otherwise`. A refusal that no field can show is told below the form.
 */
export function showRefusal(
  error: unknown,
  { setStatus, setErrors }: NamedFields,
  fields: string[],
  otherwise: string,
  wordless = otherwise,
): void {
  if (statusOf(error) !== http.StatusBadRequest) {
    captureException(error);
    setStatus(otherwise);
    return;
  }
  const tell = (text = '') => setStatus(text || wordless);
  setFormErrors(error, {
    setStatus: tell,
    setErrors: (errors) => {
      if (Array.isArray(errors)) tell(errors.join('\n'));
      else if (fields.some((field) => errors[field])) setErrors(errors);
      else tell(Object.values(errors).find(Boolean));
    },
  });
}

/** Texts, or records with a `code`. */
function setList(list: unknown, form: FormErrors): void {
  const items = Array.isArray(list) ? list : [list];
  const messages = items.map((item) => parseError(isRecord(item) ? item.code : item));
  if (messages.length === 1) form.setStatus(messages[0]);
  else form.setErrors(messages);
}

function parseFields(fields: Body): Record<string, string> {
  const firstOf = (value: unknown) => (Array.isArray(value) && value.length ? value[0] : value);
  return Object.fromEntries(
    Object.entries(fields).map(([field, value]) => [field, parseError(firstOf(value))]),
  );
}

/** A field map of the back end: field name to a message or a list of them, of which the first is shown. */
export function setFormArrayErrors(fields: Body, setErrors: (errors: Record<string, string>) => void): void {
  if (Object.keys(fields).length) setErrors(parseFields(fields));
}

/** One message for the whole form, whatever the back end answered. */
export function setFormErrorStatus(
  error: unknown,
  form: Pick<FormErrors, 'setStatus'>,
  fallback: string,
): void {
  let message = '';
  if (bodyOf(error)) {
    setFormErrors(error, {
      setStatus: (status) => (message = status),
      setErrors: (errors) => (message = Object.values(errors)[0]),
    });
  }
  form.setStatus(message || fallback);
}
