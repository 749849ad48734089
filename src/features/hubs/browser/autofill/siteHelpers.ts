import { ConfigMap } from '@/core/config/configMap';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { isUnder } from '@/core/utils/links';
import type { PageSite } from '../scripts/pageTypes';
import type { MerchantAutofillConfig } from '../model/autofillTypes';

function parseAddress(address: string | null | undefined): URL | null {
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

/** Nobody on the way can read or change the page. The local back end's pages never leave the machine. */
function isSecure(url: URL): boolean {
  if (url.protocol === 'https:') return true;
  return !isCurrentStage(Stage.PRODUCTION) && url.origin === originOf(ConfigMap.getCurrent().urls.checkout);
}

/** The site that a page lies in. Addresses are compared parsed: a query or another host may well contain the store's. */
function siteOf(page: string, sites: string[] = []): PageSite | null {
  const address = sites.find((one) => isUnder(page, one));
  if (!address) return null;
  const { origin, pathname } = new URL(address);
  return { origin, path: pathname.replace(/\/+$/, '') };
}

/** What is known of the store that the browser was opened for. */
export function findMerchantConfig(
  configs: unknown,
  merchant: { website: string } | null,
): MerchantAutofillConfig | null {
  if (!merchant || !Array.isArray(configs)) return null;
  return (configs as MerchantAutofillConfig[]).find(({ sites }) => siteOf(merchant.website, sites)) ?? null;
}

/** The store's site, while a page of it is in front that may be trusted with the shopper's data. */
export function findTrustedSite(config: MerchantAutofillConfig | null, page: string): PageSite | null {
  const url = parseAddress(page);
  return config && url && isSecure(url) ? siteOf(page, config.sites) : null;
}
