import { captureException } from '@/platform/crashReporting';
import type { StoreOffer } from '@/features/stores/storeDirectory/model/types';
import type { AutofillCouponConfig } from '../model/couponTypes';

const MOST_CODES = 10;
const NO_CODE = 'N/A';

export const codesOf = (offers: StoreOffer[] | undefined): string[] =>
  (offers ?? [])
    .map((offer) => offer.promo_code)
    .filter((code): code is string => !!code && code !== NO_CODE)
    .slice(0, MOST_CODES);

/** The first entry for a page. One broken pattern ends the search: the list needs mending. */
export function getMatchingConfig(url: string, entries: unknown): AutofillCouponConfig | undefined {
  if (!Array.isArray(entries)) return undefined;
  try {
    return (entries as AutofillCouponConfig[]).find(
      ({ urlPattern }) => !!urlPattern && new RegExp(urlPattern).test(url),
    );
  } catch (error) {
    captureException(error);
    return undefined;
  }
}

/** Throws for a pattern that is none. */
export const isCheckoutUrl = (url: string, pattern: string | undefined): boolean =>
  !pattern || new RegExp(pattern).test(url);

/** Whether codes may be typed into the page at `url`. */
export function isTrialPage(url: string, entry: AutofillCouponConfig): boolean {
  try {
    return isCheckoutUrl(url, entry.urlPattern) && isCheckoutUrl(url, entry.checkoutPageURLPattern);
  } catch {
    // The search for the entry has reported it.
    return false;
  }
}
