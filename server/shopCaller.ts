import type { Call } from './http';
import type { ShopperCountry } from './locales';

/** The country whose shop is shown: the shopper's own, else the one of the language that was asked for. */
export function shopCountry(c: Call): ShopperCountry {
  const { shopper } = c.get('caller');
  if (shopper) return shopper.country;
  const locale = c.req.query('locale') ?? c.req.header('X-VorplaInc-Mobile-Locale') ?? '';
  return locale.endsWith('CA') ? 'CA' : 'US';
}

export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** Every word of the search begins a word of the text; accents and case don't matter. */
export function matchesSearch(text: string, search: string): boolean {
  const words = plain(text).split(/[^a-z0-9]+/);
  return plain(search)
    .split(/[^a-z0-9]+/)
    .filter(Boolean)
    .every((wanted) => words.some((word) => word.startsWith(wanted)));
}
