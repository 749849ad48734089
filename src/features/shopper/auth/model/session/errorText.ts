const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function textOf(error: unknown): string {
  if (error instanceof Error) return error.message;
  if (typeof error === 'string') return error;
  if (!isRecord(error)) return '';
  if (typeof error.message === 'string') return error.message;
  try {
    return JSON.stringify(error);
  } catch {
    return ''; // Refers to itself.
  }
}

/** Any thrown value as a short text for an event. */
export function getErrorAsString(error: unknown, maxLength = 100): string {
  return textOf(error).slice(0, maxLength);
}
