export type WebViewErrorCategory = 'network' | 'security' | 'server' | 'content' | 'unknown';

/** Of the phone: timed out, no such host, no connection to it, connection lost, offline. */
const NETWORK = [-1001, -1003, -1004, -1005, -1009];
/** No secure connection, or a certificate that can't be trusted. */
const SECURITY = [-1200, -1201, -1202, -1203, -1204];

export const toCode = (code: number | string): number =>
  typeof code === 'number' ? code : Number.parseInt(code, 10);

export function categorizeError(reported: number | string, domain: string): WebViewErrorCategory {
  const code = toCode(reported);
  if (NETWORK.includes(code)) return 'network';
  if (SECURITY.includes(code) || domain.includes('ERR_CERT')) return 'security';
  if (!(code >= 400 && code < 600)) return 'unknown';
  return code >= 500 ? 'server' : 'content';
}
