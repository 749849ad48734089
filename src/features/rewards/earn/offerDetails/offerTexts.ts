import { checkForTranslationFromObject, type LocaleKeyed } from '@/core/i18n/contentTexts';
import { i18n } from '@/core/i18n/i18n';
import type { GasDiscount, MoneyAmount, OfferHours } from '../model/types';

/** A fraction in hundredths, halves up. 0.285 times 100 is a little less than 28.5. */
export const wholeHundredths = (fraction: number): number => Math.round(Number((fraction * 100).toFixed(6)));

const amountOf = (money?: Partial<MoneyAmount>): number | undefined =>
  Number.isFinite(money?.amount) ? money?.amount : undefined;

/** One grade of a pump. Without a discount there is one price, and nothing to strike through. */
export function gasGradeTexts({ grade = '', fuelSignPrice, discountPerGallon }: GasDiscount) {
  const none = i18n.t('offerDetails.gasPrice.noPrice');
  const signPrice = amountOf(fuelSignPrice);
  const discount = amountOf(discountPerGallon);
  const price = signPrice === undefined ? none : i18n.toCurrency(signPrice - (discount ?? 0));
  return {
    grade: grade.charAt(0).toUpperCase() + grade.slice(1).toLowerCase(),
    price,
    signPrice: signPrice !== undefined && discount ? i18n.toCurrency(signPrice, { precision: 2 }) : undefined,
    discount:
      discount === undefined
        ? none
        : i18n.t('offerDetails.gasPrice.perGallon', { amount: wholeHundredths(discount) }),
  };
}

/** "0930" is 9:30 am; midnight may come as "2400" too. Empty when it can't be read. */
export function formatMilitaryTime(time?: string): string {
  if (!time) return '';
  const digits = String(time).padStart(4, '0');
  const [hour, minute] = [Number(digits.slice(0, 2)), Number(digits.slice(2, 4))];
  if (Number.isNaN(hour) || Number.isNaN(minute)) return '';
  const suffix = hour % 24 >= 12 ? 'pm' : 'am';
  return `${hour % 12 || 12}:${String(minute).padStart(2, '0')} ${suffix}`;
}

function hoursText({ start, end }: Partial<OfferHours> = {}): string {
  const [from, to] = [formatMilitaryTime(start), formatMilitaryTime(end)];
  if (!from || !to) return i18n.t('offerDetails.closed');
  return from === to ? i18n.t('offerDetails.openAllDay') : `${from} - ${to}`;
}

const days = [
  'offerDetails.monday',
  'offerDetails.tuesday',
  'offerDetails.wednesday',
  'offerDetails.thursday',
  'offerDetails.friday',
  'offerDetails.saturday',
  'offerDetails.sunday',
] as const;

/** The week from Monday on, by the phone's own clock. */
export function weekOf(hours: OfferHours[], now = new Date()) {
  const byDay = new Map(hours.map((entry) => [entry.day, entry]));
  const today = (now.getDay() + 6) % 7;
  return days.map((day, index) => {
    const entry = byDay.get(index);
    return {
      day: i18n.t(day),
      hours: hoursText(entry),
      isToday: index === today,
    };
  });
}

export type FineprintByLocale = LocaleKeyed<{ offer_type: string; text: string }[]>;

const fineprintTypes: Record<string, string> = {
  GROCERY: 'grocery',
  RESTAURANT: 'restaurant',
  GAS: 'gas',
  CONVENIENCE: 'convenience',
};

/** The terms of a kind of offers, as the remote configuration has them for the shopper's language. */
export function fineprintOf(byLocale: FineprintByLocale | undefined, category: string): string {
  const type = fineprintTypes[category] ?? 'gas_convenience_combined';
  const entries = checkForTranslationFromObject(byLocale ?? {}) ?? [];
  return entries.find(({ offer_type }) => offer_type === type)?.text ?? '';
}
