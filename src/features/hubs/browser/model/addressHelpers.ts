import { ConfigMap } from '@/core/config/configMap';
import { isUnder } from '@/core/utils/links';

/** The address of a web page, or null: nothing else is ever opened. A host without a scheme is taken as a page's. */
export function toWebAddress(text: string | undefined): string | null {
  const address = text?.trim() ?? '';
  if (/^https?:\/\//i.test(address)) return URL.canParse(address) ? address : null;
  const page = `https://${address}`;
  return /^[\w-]+(\.[\w-]+)+([/?#]|$)/.test(address) && URL.canParse(page) ? page : null;
}

/** One that opens this app: by its scheme, by its name, or as Google's sign-in comes back to it. */
export const isOwnLink = (url: string): boolean =>
  /^(vrpl|com\.vorpla\.shopper|com\.googleusercontent\.apps\.[^:]*):/i.test(url);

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

/** The address as it may be shown or kept: instead of such a page's, the one that it leads to. */
export const publicForm = (url: string): string =>
  isHandOver(url) ? (url.split(/redirect_uri=|&isWebView=/)[1] ?? '') : url;

/** The address as events name it. Behind the path, stores put e-mails, and tokens that open an account. */
export function loggedForm(url: string): string {
  if (!URL.canParse(url)) return '';
  const { protocol, host, pathname } = new URL(url);
  return /^https?:$/.test(protocol) ? `${protocol}//${host}${pathname}` : protocol;
}
