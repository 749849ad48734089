import type { LinkRecord } from '@/core/config/types';
import { currentLocale } from '@/core/i18n/i18n';

/** A legal page in the shopper's language. */
export function getUrl({ domain, path }: LinkRecord): string {
  return `${domain}${path}/${currentLocale().toLowerCase()}`;
}

export function getUrlWithSectionId(link: LinkRecord, sectionId?: string): string {
  return sectionId ? `${getUrl(link)}#${sectionId}` : getUrl(link);
}

/** Whether a page lies at that address or below it. */
export function isUnder(url: string, address: string): boolean {
  try {
    const [page, top] = [new URL(url), new URL(address)];
    const path = top.pathname.replace(/\/$/, '');
    return page.origin === top.origin && (page.pathname === path || page.pathname.startsWith(`${path}/`));
  } catch {
    return false; // Not every address that a page leads to is one of the web.
  }
}
