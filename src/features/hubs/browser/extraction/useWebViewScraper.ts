import { useEffect, useEffectEvent, useRef } from 'react';
import { useWebViewScraperFeatureEnabled } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { reportUnexpected } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { submitProductScrapingEvent } from '@/features/stores/products/model/productsApi';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { BridgeMessage } from '../bridge/bridgeHelpers';
import { loggedForm } from '../model/addressHelpers';
import { callInPage } from '../scripts/callInPage';
import extractMarkup from '../scripts/page/extractMarkup.page';
import type { PageInFront } from '../visitContext';
import { findMatch, formatExtractedData, isCartPage } from './extractionHelpers';
import type { ExtractionResult, ScraperMatch } from '../model/extractionTypes';

/** A page counts as reached once its address has stayed the same for this long. */
const STABLE_AFTER_MS = 2000;
const EXTRACTION_DELAY_MS = 1500;

const cleanUp = {
  keepAttributes: ['id', 'data-testid', 'alt', 'title', 'placeholder', 'aria-label'],
  removeTags: ['script', 'style', 'link', 'meta', 'noscript'],
};

export const generateExtractionScript = (selectors: Record<string, string>) =>
  callInPage(extractMarkup, Object.entries(selectors), cleanUp);

const isProductResult = ({ page }: ScraperMatch) => page.name.includes('productPage');

type Given = { url: string; page: PageInFront; productStoreId?: number };

/**
 * Copies parts of carts and products for the service, on the pages that it has named. Answers what takes the page's
 * messages.
 */
export function useWebViewScraper({ url, page, productStoreId }: Given): (message: BridgeMessage) => void {
  const isEnabled = useWebViewScraperFeatureEnabled();
  const configs = useAppSelector(selectAdminDashRemoteConfig)?.cartTrackingConfigs;
  const userId = useAppSelector(selectProfile)?.id ?? '';
  /** Addresses of products, and names of pages that are copied once a visit. */
  const copied = useRef(new Set<string>());
  /** A page's answer counts once, after it was asked. */
  const isAsked = useRef(false);
  const match = isEnabled && url ? findMatch(url, configs, productStoreId) : null;

  const extract = useEffectEvent((expected: string) => {
    if (!match || page.url() !== expected) return;
    if (!isCartPage(match.page)) {
      copied.current.add(expected);
      if (match.page.scrapeOnce) copied.current.add(match.page.name);
    }
    isAsked.current = true;
    page.inject(generateExtractionScript(match.page.selectors));
  });

  const isWanted = useEffectEvent(
    () =>
      !!match &&
      (isCartPage(match.page) ||
        !(copied.current.has(url) || (match.page.scrapeOnce && copied.current.has(match.page.name)))),
  );
  const hasMatch = !!match;
  useEffect(() => {
    if (!hasMatch || !isWanted()) return undefined;
    const timer = setTimeout(() => extract(url), STABLE_AFTER_MS + EXTRACTION_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasMatch, url]);

  function handleExtractedData(result: ExtractionResult, found: ScraperMatch): void {
    if (!Object.values(result.event.html).some(Boolean)) return;
    if (isProductResult(found))
      submitProductScrapingEvent({ ...result, product_store_id: productStoreId }).catch(reportUnexpected);
    else GAEventCatalog.CartTracking.LogCartTrackingEvent(result);
  }

  function handleExtractionError(
    error: { errorType: string; message: string; failedSelectors?: object[] },
    found: ScraperMatch,
  ): void {
    if (!isProductResult(found)) return;
    const { errorType: type, message, failedSelectors: selectors } = error;
    const { config, page: extracted } = found;
    GAEventCatalog.WebViewScraper.LogWebViewScraperError({
      type,
      url: loggedForm(url),
      merchantName: config.merchantName,
      page: extracted.name,
      selectors,
      message,
    });
  }

  return (message) => {
    if (message.kind !== 'extractedHtml' && message.kind !== 'extractionFailed') return;
    if (!match || !isAsked.current) return;
    isAsked.current = false;
    if (message.kind === 'extractionFailed') {
      const { message: text } = message;
      handleExtractionError(
        { errorType: 'PARSING_ERROR', message: text || 'Unknown extraction error' },
        match,
      );
      return;
    }
    const { data, errors } = message;
    handleExtractedData(formatExtractedData(match, data, userId, errors), match);
    if (errors.length === 0) return;
    handleExtractionError(
      {
        errorType: 'ELEMENT_NOT_FOUND',
        message: `Some selectors failed to extract (${errors.length} failures)`,
        failedSelectors: errors,
      },
      match,
    );
  };
}
