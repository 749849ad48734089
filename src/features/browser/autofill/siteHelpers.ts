import { ConfigMap } from '@/core/config/configMap';
import { isCurrentStage, Stage } from '@/core/config/stage';
import type { PageSite } from '../scripts/pageTypes';
import type { MerchantAutofillConfig } from './autofillTypes';

export function parseAddress(address: string | null | undefined): URL | null {
  try {
    return address ? new URL(address) : null;
  } catch {
    // Pages and configurations may hold anything.
    return null;
  }
}

export const originOf = (address: string | null | undefined): string | null => {
  const url = parseAddress(address);
  return url && /^https?:$/.test(url.protocol) ? url.origin : null;
};

/** The service's own pages: those that take a shopper through a checkout. */
export const isOwnPage = (address: string): boolean =>
  originOf(address) !== null && originOf(address) === originOf(ConfigMap.getCurrent().urls.checkout);

/** Nobody on the way can read or change the page. The local back end's pages never leave the machine. */
function isSecure(url: URL): boolean {
  if (url.protocol === 'https:') return true;
  return !isCurrentStage(Stage.PRODUCTION) && isOwnPage(url.href);
}

/** The site that a page lies in. Addresses are compared parsed: a query or another host may well contain the store's. */
function siteOf(page: URL, sites: string[]): PageSite | null {
  for (const address of sites) {
    const site = parseAddress(address);
    if (!site || site.origin !== page.origin) continue;
    const path = site.pathname.replace(/\/+$/, '');
    if (page.pathname === path || page.pathname.startsWith(`${path}/`)) return { origin: site.origin, path };
  }
  return null;
}

/** What is known of the store that the browser was opened for. */
export function findMerchantConfig(
  configs: unknown,
  merchant: { website: string } | null,
): MerchantAutofillConfig | null {
  const website = parseAddress(merchant?.website);
  if (!website || !Array.isArray(configs)) return null;
  return (configs as MerchantAutofillConfig[]).find(({ sites }) => siteOf(website, sites ?? [])) ?? null;
}

/** The store's site, while a page of it is in front that may be trusted with the shopper's data. */
export function findTrustedSite(config: MerchantAutofillConfig | null, page: string): PageSite | null {
  const url = parseAddress(page);
  return config && url && isSecure(url) ? siteOf(url, config.sites) : null;
}
