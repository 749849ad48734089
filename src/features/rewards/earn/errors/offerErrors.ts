/*
 * Turns a failed offer request into a kind of error, and that kind into texts for the sheet and a
 * name for analytics. An error goes through offerRefusalOf, which yields a status and a code;
 * mapErrorType makes a kind of these two, and the records keyed by kind supply the rest. Both
 * records must name every kind, so a new one doesn't compile until it has its texts and its event
 * name.
 */
import type { TextKey } from '@/core/i18n/i18n';
import { refusalOf } from '@/core/utils/errors';
import * as named from '../model/earnConstants';

/** What the shopper is told. */
export const EarnOfferErrorTypeConsts = {
  OFFER_NO_LONGER_AVAILABLE: 'OFFER_NO_LONGER_AVAILABLE',
  /** Over all stores. */
  LIMIT_REACHED_5: 'LIMIT_REACHED_5',
  /** At this store. */
  LIMIT_REACHED: 'LIMIT_REACHED',
  OFFER_ALREADY_CLAIMED: 'OFFER_ALREADY_CLAIMED',
  NO_OFFER_AVAILABLE: 'NO_OFFER_AVAILABLE',
} as const;

export type OfferErrorKind = keyof typeof EarnOfferErrorTypeConsts;

type Content = { titleKey: TextKey; descriptionKey: TextKey; buttonLabelKey: TextKey };

/**
 * Both limits share a title and a button and differ in the description alone.
 */
export const offerErrorContentMap: Record<OfferErrorKind, Content> = {
  OFFER_NO_LONGER_AVAILABLE: {
    titleKey: 'earnOfferErrorModal.offerNoLongerAvailable',
    descriptionKey: 'earnOfferErrorModal.offerNoLongerAvailableDescription',
    buttonLabelKey: 'earnOfferErrorModal.viewAllOffers',
  },
  LIMIT_REACHED_5: {
    titleKey: 'earnOfferErrorModal.limitReached',
    descriptionKey: 'earnOfferErrorModal.limitReached5OffersDescription',
    buttonLabelKey: 'earnOfferErrorModal.goBackToEarn',
  },
  LIMIT_REACHED: {
    titleKey: 'earnOfferErrorModal.limitReached',
    descriptionKey: 'earnOfferErrorModal.limitReachedDescription',
    buttonLabelKey: 'earnOfferErrorModal.goBackToEarn',
  },
  OFFER_ALREADY_CLAIMED: {
    titleKey: 'earnOfferErrorModal.activeOffers',
    descriptionKey: 'earnOfferErrorModal.alreadyClaimedOffer',
    buttonLabelKey: 'earnOfferErrorModal.viewActiveOffers',
  },
  NO_OFFER_AVAILABLE: {
    titleKey: 'earnOfferErrorModal.noOfferAvailable',
    descriptionKey: 'earnOfferErrorModal.noOfferAvailableDescription',
    buttonLabelKey: 'earnOfferErrorModal.done',
  },
};

/** How analytics calls the sheet of each kind. */
const eventItems: Record<OfferErrorKind, string> = {
  OFFER_NO_LONGER_AVAILABLE: named.OFFER_NOT_AVAILABLE_ERROR_MODAL,
  LIMIT_REACHED_5: named.DAILY_GLOBAL_LIMIT_ERROR_MODAL,
  LIMIT_REACHED: named.DAILY_SITE_LIMIT_ERROR_MODAL,
  OFFER_ALREADY_CLAIMED: named.OFFER_ALREADY_CLAIMED_ERROR_MODAL,
  NO_OFFER_AVAILABLE: named.UPSIDE_NOT_RESPONDING_ERROR_MODAL,
};

/** Read from a 400 only. */
const kindOfRefusal: Record<string, OfferErrorKind> = {
  [named.DAILY_GLOBAL_LIMIT_REACHED]: 'LIMIT_REACHED_5',
  [named.DAILY_SITE_LIMIT_REACHED]: 'LIMIT_REACHED',
  [named.OFFER_CATEGORY_ALREADY_ACCEPTED]: 'OFFER_ALREADY_CLAIMED',
};

/** Neither is given when no answer came. */
export function mapErrorType(status?: number, code?: string): OfferErrorKind {
  // A 404 settles it, whatever the code says.
  if (status === 404) return 'OFFER_NO_LONGER_AVAILABLE';
  // With hasOwn, a code such as "toString", which every object inherits, doesn't pass for a known
  // one. A site limit code with a 400 gives LIMIT_REACHED; the same code with a 500 gives
  // NO_OFFER_AVAILABLE.
  const isKnown = status === 400 && code !== undefined && Object.hasOwn(kindOfRefusal, code);
  return isKnown ? kindOfRefusal[code] : 'NO_OFFER_AVAILABLE';
}

/**
 * Goes through mapErrorType, so analytics and the sheet agree on the same status and code.
 */
export const mapErrorEventType = (status?: number, code?: string): string =>
  eventItems[mapErrorType(status, code)];

/** The status and the service's own code of a failed offer request. */
export function offerRefusalOf(error: unknown): { status?: number; code?: string } {
  const { status, body } = refusalOf(error);
  // A code that isn't a string is dropped, and a 400 then ends as NO_OFFER_AVAILABLE.
  return { status, code: typeof body.error_code === 'string' ? body.error_code : undefined };
}
