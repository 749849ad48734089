/**
 * Describes which parts of which store pages to copy, and the result, where a part's HTML may be
 * null and failed selectors are listed beside the status.
 */
type TrackedPage = {
  name: string;
  urlRegex: string;
  /** CSS selectors of the parts to copy. */
  selectors: Record<string, string>;
  scrapeOnce?: boolean;
};

export type CartTrackingConfig = { merchantName: string; pages: TrackedPage[] };

export type ScraperMatch = { config: CartTrackingConfig; page: TrackedPage };

export type ExtractionResult = {
  merchantName: string;
  userId: string;
  timestamp: string;
  event: { name: string; urlRegex: string; html: Record<string, string | null> };
  meta: { extractionStatus: 'success' | 'partial'; failedSelectors: string[] };
};
