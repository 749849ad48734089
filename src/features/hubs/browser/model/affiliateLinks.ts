import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import { toWebAddress } from './addressHelpers';

/** Sites whose outgoing links go through the affiliate partner, which credits the visit to us. */
const requestOrigins = () => [ConfigMap.getCurrent().urls.googleURL];

export function processURI(url: string): string {
  if (url.startsWith('https')) return url;
  return url.startsWith('http') ? url.replace('http', 'https') : `https://${url}`;
}

/** The partner leads on to the page, and credits the visit to us. */
export function createSovrnAffiliationLink(url: string): string {
  if (!url) return url;
  const target = encodeURIComponent(processURI(url));
  return `${ConfigMap.getCurrent().urls.affiliateRedirect}?u=${target}&key=${buildSettings.SOVRN_PUBLIC_API_KEY}`;
}

const hostOf = (url: string) => (toWebAddress(url) ? new URL(url).host : null);

/**
 * Whether a step from one page to another goes by the partner: only one that leads away from the search engine. The
 * partner's own step to the store begins elsewhere, and so isn't taken again.
 */
export function isAffiliated(url: string, from: string): boolean {
  const [host, fromHost] = [hostOf(url), hostOf(from)];
  if (!host || !fromHost) return false;
  const origins = requestOrigins().map(hostOf);
  return origins.includes(fromHost) && !origins.includes(host);
}
