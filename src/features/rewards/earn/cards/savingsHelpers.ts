import { i18n } from '@/core/i18n/i18n';
import { OfferCategories } from '../model/earnConstants';
import type { EarnOffer, MoneyAmount } from '../model/types';

type Saving = Partial<
  Pick<EarnOffer, 'offerCategory' | 'discountPerGallon' | 'fuelSignPrice' | 'percentOff' | 'maxCashBack'>
>;

/** Dollars, if the service sent a number. */
const dollarsOf = (money?: Partial<MoneyAmount>) =>
  typeof money?.amount === 'number' && Number.isFinite(money.amount) ? money.amount : undefined;

/** 0.285 times 100 is a little less than 28.5: the error goes before anything is rounded. */
const hundredfold = (fraction: number) => Number((fraction * 100).toFixed(6));

/** 0.099 dollars are "9.9¢/gal". */
export const centsPerGallon = (dollars: number) =>
  `${i18n.toCurrency(hundredfold(dollars), { unit: '', strip_insignificant_zeros: true }).trim()}¢/gal`;

/** 0.05 is "5%"; nothing for no part at all. */
export const percentText = (fraction?: number) =>
  fraction ? i18n.formatPercent(Math.round(hundredfold(fraction))) : '';

/** "$5", but "$7.50". */
export const limitAmount = (dollars: number) =>
  i18n.toCurrency(dollars, { precision: Number.isInteger(dollars) ? 0 : 2 });

function limitText(maxCashBack?: MoneyAmount): string {
  const limit = dollarsOf(maxCashBack);
  return limit === undefined ? '' : i18n.t('offerCard.upTo', { amount: limitAmount(limit) });
}

/** What the cards say of an offer; a text is empty where the offer has nothing for it. */
export function savingsOf({
  offerCategory,
  discountPerGallon,
  fuelSignPrice,
  percentOff,
  maxCashBack,
}: Saving) {
  const chipText = limitText(maxCashBack);
  if (offerCategory !== OfferCategories.GAS) {
    const savingsText = percentText(percentOff);
    const savingsSubtext1 = savingsText && i18n.t('offerCard.spendBack');
    return { savingsText, savingsSubtext1, savingsSubtext2: '', chipText };
  }
  const discount = dollarsOf(discountPerGallon);
  const price = dollarsOf(fuelSignPrice);
  return {
    savingsText: discount === undefined ? '' : centsPerGallon(discount),
    savingsSubtext1: discount === undefined || price === undefined ? '' : i18n.toCurrency(price - discount),
    savingsSubtext2: price === undefined ? '' : i18n.toCurrency(price),
    chipText,
  };
}

/** "2.3 mi"; `join` is what stands between. */
export const milesText = (distance?: number, join = ' ') =>
  typeof distance === 'number' && Number.isFinite(distance) ? `${distance}${join}mi` : undefined;
