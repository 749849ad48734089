import type { LinkRecord } from '@/core/config/types';
import { currentLocale } from '@/core/i18n/i18n';

/** A legal page in the shopper's language. */
export function getUrl({ domain, path }: LinkRecord): string {
  return `${domain}${path}/${currentLocale().toLowerCase()}`;
}

export function getUrlWithSectionId(link: LinkRecord, sectionId?: string): string {
  return sectionId ? `${getUrl(link)}#${sectionId}` : getUrl(link);
}
