import { ConfigMap } from '@/core/config/configMap';
import { isUnder } from '@/core/utils/links';

/** The address of a web page, or null: nothing else is ever opened. A host without a scheme is taken as a page's. */
export function toWebAddress(text: string | undefined): string | null {
  const address = text?.trim() ?? '';
  if (/^https?:\/\//i.test(address)) return URL.canParse(address) ? address : null;
  const page = `https://${address}`;
  return /^[\w-]+(\.[\w-]+)+([/?#]|$)/.test(address) && URL.canParse(page) ? page : null;
}

/** One that opens a screen of this app. */
export const isOwnLink = (url: string): boolean => /^vrpl:/i.test(url);

const withoutWww = (host: string) => host.replace(/^www\./, '');

/** Whether a page is one of a site, whichever of its hosts answers: "shop.store.com" is, "store.com.evil.net" isn't. */
export function isPageOf(url: string, site: string | undefined): boolean {
  if (!site || !URL.canParse(url) || !URL.canParse(site)) return false;
  const [host, top] = [withoutWww(new URL(url).host), withoutWww(new URL(site).host)];
  return top !== '' && (host === top || host.endsWith(`.${top}`));
}

/**
 * For the eye: the page without scheme, "www" and a bare slash at its end. Nor with a name before its host, which would
 * pass for one: "store.com@evil.net".
 */
export const displayForm = (url: string): string =>
  url.replace(/^https?:\/\/([^/?#]*@)?(www\.)?/i, '').replace(/\/$/, '');

/** A page that signs the shopper in somewhere and leads on. Its address does so once, and is nobody else's business. */
const isHandOver = (url: string): boolean =>
  isUnder(url, `${ConfigMap.getCurrent().urls.vorplaPayAPI}/v4/users/client-token`);

/** The address as it may be logged, shown or kept. */
export const publicForm = (url: string): string => (isHandOver(url) ? url.split('?')[0] : url);
