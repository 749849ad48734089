import { ConfigMap } from '@/core/config/configMap';
import { isUnder } from '@/core/utils/links';

/** The page itself, where the address signs the shopper in first. */
function pageBehind(address: string): string {
  const [, page] = address.split('redirect_uri=');
  return page ? page.split('&isWebView=true')[0] : address;
}

/** By which the back end can be asked for the checkout behind an address. */
export const checkoutIdOf = (address: string): string =>
  /[?&]checkout=([^&]*)/.exec(pageBehind(address))?.[1] ?? '';

/** Only the checkout may tell the app how it went: its page links to others, which open in the same view. */
export function isCheckoutPage(url: string, address: string): boolean {
  try {
    return new URL(url).origin === new URL(pageBehind(address)).origin;
  } catch {
    return false;
  }
}

export const isDocument = (url: string): boolean => isUnder(url, ConfigMap.getCurrent().urls.documents);

/** The shopper went from the checkout to a text of ours, and needs a way back. */
export function isAside(url: string): boolean {
  const { urls, legalUrls } = ConfigMap.getCurrent();
  const help = urls.shopperHelp.replace(/\/\{locale\}.*/, '');
  return [legalUrls.userAgreementUrl.domain, urls.documents, urls.storedDocuments, help, urls.website].some(
    (top) => isUnder(url, top),
  );
}

/** Where the checkout ends up when it couldn't load. */
export const isFailedLoad = (url: string): boolean =>
  isUnder(url, `${ConfigMap.getCurrent().urls.checkout}/autopay`);

/** The shopper is on the checkout, or back on it. */
export const isAtCheckout = (url: string): boolean => isUnder(url, ConfigMap.getCurrent().urls.checkout);
