import type { ExtractionError } from '../bridge/bridgeHelpers';
import type { CartTrackingConfig, ExtractionResult, ScraperMatch } from '../model/extractionTypes';

const contains = (name: string, words: string[]) => words.some((word) => name.toLowerCase().includes(word));
export const isCartPage = ({ name }: { name: string }) =>
  contains(name, ['cart', 'checkout', 'bag', 'basket']);
const isProductPage = ({ name }: { name: string }) => contains(name, ['product', 'pdp']);

function matches(pattern: string, url: string): boolean {
  try {
    return new RegExp(pattern).test(url);
  } catch {
    // A broken pattern matches nothing.
    return false;
  }
}

/** The last entry that matches counts. Products are of use only to a visit that was opened for one. */
export function findMatch(url: string, configs: unknown, productStoreId?: number): ScraperMatch | null {
  if (!Array.isArray(configs)) return null;
  const match = (configs as CartTrackingConfig[])
    .flatMap((config) => (config.pages ?? []).map((page) => ({ config, page })))
    .findLast(({ page }) => matches(page.urlRegex, url));
  if (!match) return null;
  return isCartPage(match.page) || (isProductPage(match.page) && productStoreId !== undefined) ? match : null;
}

export const formatExtractedData = (
  { config, page }: ScraperMatch,
  html: Record<string, string | null>,
  userId: string,
  errors: ExtractionError[],
): ExtractionResult => ({
  merchantName: config.merchantName,
  userId,
  timestamp: new Date().toISOString(),
  event: { name: page.name, urlRegex: page.urlRegex, html },
  meta: {
    extractionStatus: errors.length > 0 ? 'partial' : 'success',
    failedSelectors: errors.map(({ key }) => key),
  },
});
