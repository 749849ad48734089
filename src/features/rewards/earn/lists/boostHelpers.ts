/*
 * Prepares the texts and the amount for the callout about boosted offers. `describeBoost` picks
 * the texts for the locale, finds the first offer with a boost, and cuts each title where the
 * amount belongs, so that a view can style the amount by itself. It touches no store; the texts
 * are handed in.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { centsPerGallon, percentText } from '../cards/savingsHelpers';
import { OfferCategories } from '../model/earnConstants';
import type { EarnOffer, EarnOfferMap } from '../model/types';

type BonusEntry = { title?: string; subtitle?: string; is_visible?: boolean; color?: string; icon?: string };
export type BonusCallout = Partial<
  Record<'earn_landing' | 'upside_offer_details' | 'upside_offer_list', BonusEntry>
>;

/** An offer of the lists or of the map. */
export type Boosted = Pick<EarnOffer, 'offerCategory' | 'percentOff' | 'eligibleBoosts'> &
  Partial<Pick<EarnOfferMap, 'eligible_boosts'>>;

/**
 * List offers and map offers name their boosts differently. An empty `eligibleBoosts` still counts
 * as an answer; `eligible_boosts` is read only when the first is null or undefined.
 */
const amountsOf = ({ eligibleBoosts, eligible_boosts }: Boosted): number[] =>
  eligibleBoosts?.map(({ boostAmount }) => boostAmount) ?? eligible_boosts?.map(({ amount }) => amount) ?? [];

/** "U+1F525" is a flame; nothing where it can't be read. */
export function unicodeToEmoji(code?: string): string {
  // "U+1F525" becomes 0x1F525, which is 128293. Unreadable text gives NaN, which fails the
  // comparison below; the upper bound is needed because `String.fromCodePoint` throws beyond it.
  const point = parseInt((code ?? '').replace('U+', ''), 16);
  return point > 0 && point <= 0x10ffff ? String.fromCodePoint(point) : '';
}

/**
 * "Earn {{offer_amount}} more" gives "Earn " and " more". A title without the placeholder is all
 * prefix, and a missing one gives two empty strings.
 */
const split = (title = '') => {
  const [prefix, suffix = ''] = title.split('{{offer_amount}}');
  return [prefix, suffix];
};

/** The callout speaks of the first offer that pays more than usual. */
export function describeBoost<Offer extends Boosted>(
  offers: Offer[],
  byLocale: Record<string, BonusCallout | undefined> | undefined,
) {
  // The keys are in lower case, so "en-US" is looked up as "en-us". Other locales without an entry
  // fall back to that one, and then to an empty object, which leaves the texts empty.
  const bonusBanner = byLocale?.[i18n.currentLocale().toLowerCase()] ?? byLocale?.['en-us'] ?? {};
  const { earn_landing, upside_offer_details, upside_offer_list } = bonusBanner;
  const offerBoostBannerFilter = offers.filter((offer) => amountsOf(offer).length > 0);
  const offerBoostBanner = offerBoostBannerFilter.at(0);
  const isGas = offerBoostBanner?.offerCategory === OfferCategories.GAS;
  // The first boost of the first boosted offer. It is shown for gas only; other categories show
  // the offer's `percentOff`.
  const amount = (offerBoostBanner && amountsOf(offerBoostBanner)[0]) ?? 0;
  const category = `offerCategories2.${offerBoostBanner?.offerCategory ?? 'OTHER'}` as TextKey;
  const textCategory = i18n.t(category, { defaults: [{ scope: 'offerCategories2.OTHER' }] }).toLowerCase();
  // The replacement is a function so that a "$" in the translated text isn't read as a replacement
  // pattern. Only the first placeholder is filled.
  const withCategory = (text = '') => text.replace('{{offer_category}}', () => textCategory);
  const [earnPrefix, earnSuffix] = split(withCategory(earn_landing?.title));
  const [detailsPrefix, detailsSuffix] = split(upside_offer_details?.title);
  const [listPrefix, listSuffix] = split(upside_offer_list?.title);
  return {
    offerBoostBanner,
    offerBoostBannerFilter,
    formattedAmount: isGas ? centsPerGallon(amount) : percentText(offerBoostBanner?.percentOff) || '0%',
    isGas,
    textCategory,
    earnPrefix,
    earnSuffix,
    detailsPrefix,
    detailsSuffix,
    listPrefix,
    listSuffix,
    detailsOffersSubtitle: withCategory(upside_offer_details?.subtitle),
    listOffersSubtitle: withCategory(upside_offer_list?.subtitle),
    bonusBanner,
    unicodeToEmoji,
  };
}
