export type Fields = Record<string, unknown>;

const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Links that we e-mail carry their token as a part of the path. */
const TOKEN_IN_PATH = /((?:reset-pin|verify-email)\/)[^/?#\s"]+/gi;

export const withoutTokensInPaths = (text: string): string => text.replace(TOKEN_IN_PATH, '$1hidden');

/**
 * Addresses within a text lose query and fragment, where tokens travel. Apostrophes and brackets may stand in an address:
 * rather a word too much goes than half a query too little.
 */
export function withoutTokens(text: string): string {
  return withoutTokensInPaths(text.replace(/(\w+:\/\/[^\s?#"]*)[?#][^\s"]*/g, '$1'));
}

/** The HTTP client's errors and answers hold the whole exchange: headers, tokens, bodies. */
function isHttpExchange(value: Fields): boolean {
  const { config } = value;
  return (
    (isFields(config) && ('url' in config || 'method' in config)) || ('headers' in value && 'data' in value)
  );
}

function describeHttpExchange(exchange: Fields): Fields {
  const config = isFields(exchange.config) ? exchange.config : exchange;
  const answer = isFields(exchange.response) ? exchange.response : exchange;
  const url = String(config.url ?? '');
  const address = /^\w+:\/\//.test(url) ? url : `${String(config.baseURL ?? '')}${url}`;
  const code = isFields(answer.data) ? answer.data.code : undefined;
  return {
    method: String(config.method ?? 'get').toUpperCase(),
    path: withoutTokensInPaths(address.replace(/^\w+:\/\/[^/?#]*/, '').replace(/[?#].*$/s, '')),
    status: answer.status,
    code: typeof code === 'string' || typeof code === 'number' ? code : undefined,
  };
}

/** What may leave the phone of anything that is reported, however deep an HTTP error sits in it. */
export function clean(value: unknown, seen: object[] = []): unknown {
  if (typeof value === 'string') return withoutTokens(value);
  if (typeof value === 'function') return undefined;
  if (!isFields(value)) return value;
  if (seen.includes(value) || seen.length > 5) return '…';
  if (isHttpExchange(value)) return describeHttpExchange(value);
  const within = [...seen, value];
  if (value instanceof Error) {
    const { name, message, stack, cause } = value;
    return {
      name,
      message: withoutTokens(message),
      ...(stack && { stack: withoutTokens(stack) }),
      ...(cause !== undefined && { cause: clean(cause, within) }),
    };
  }
  if (Array.isArray(value)) return value.map((item) => clean(item, within));
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, clean(item, within)]));
}
