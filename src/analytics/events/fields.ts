import { withoutTokensInPaths } from '@/platform/crashReporting/clean';

export type Fields = Record<string, unknown>;

const SECRET_KEY =
  /^(authorization(_code)?|code_verifier|(access|refresh|id|guest|client|public|session)?_?token|password|pin|otp|cvv|cvc|ssn|(card|account|routing)_?number|secret)$/i;
const SECRET_IN_ADDRESS =
  /([?&#](?:(?:access|refresh|id|guest|client|public|session)?_?token|(?:authorization_)?code|code_verifier|password|pin|otp|cvv|cvc|ssn|secret)=)[^&#\s"]+/gi;

const hideSecrets = (key: string, value: unknown) =>
  key && SECRET_KEY.test(key) ? undefined : withoutSecrets(value);

function withoutSecrets(value: unknown) {
  if (typeof value !== 'string') return value;
  const text = value.includes('=') ? value.replace(SECRET_IN_ADDRESS, '$1hidden') : value;
  return text.includes('/') ? withoutTokensInPaths(text) : text;
}

/** A record as JSON text, for fields that hold one. Nothing for what has no JSON form. */
export function toJson(value: unknown): string | undefined {
  try {
    return value === null ? undefined : JSON.stringify(value, hideSecrets);
  } catch {
    return undefined; // A circle, or a getter that throws: the event goes out without this field.
  }
}

/** A value as text; what is missing stays missing. */
export const toText = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

function sendable(key: string, value: unknown): unknown {
  if (SECRET_KEY.test(key)) return undefined;
  if (typeof value === 'string') return withoutSecrets(value);
  if (typeof value === 'boolean') return value;
  if (typeof value === 'number') return Number.isFinite(value) ? value : undefined;
  if (typeof value !== 'object') return undefined;
  const json = toJson(value);
  return json === undefined ? undefined : JSON.parse(json);
}

/** The fields that can leave the phone: no absent values, nothing that can't be written down, no secrets. */
export function sendableFields(fields: Fields | undefined): Fields {
  const result: Fields = {};
  for (const key in fields) {
    const value = sendable(key, fields[key]);
    if (value !== undefined && value !== null) result[key] = value;
  }
  return result;
}
