import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { CategoryNames, CategoryStores } from './types';

/** The app's own names of the categories, for when the remote table has none. */
export const lokaliseCategoryCodes: Record<string, TextKey | undefined> = {
  2: 'storeCategories.fashion',
  3: 'storeCategories.beauty',
  4: 'storeCategories.electronics',
  5: 'storeCategories.home',
  6: 'storeCategories.sports',
  7: 'storeCategories.kids',
  8: 'storeCategories.travel',
  9: 'storeCategories.food',
  10: 'storeCategories.health',
  11: 'storeCategories.entertainment',
};

/** What analytics call the categories. */
const eventKeys: Record<string, string | undefined> = {
  2: 'fashion',
  3: 'beauty',
  4: 'electronics',
  5: 'home',
  6: 'sports_and_outdoors',
  7: 'kids',
  8: 'travel',
  9: 'food_and_drink',
  10: 'health',
  11: 'entertainment',
};

export const mapCategoryCodesToEventKeys = (code: string) => eventKeys[code];

export const lokaliseCategoryNames: Record<string, TextKey | undefined> = {
  Deals: 'storeDirectory.dealsHeaderText',
  Featured: 'storeDirectory.featuredHeaderText',
};

/** By the category's name at the back end. The icons are of the Material set. */
export const CategoryIconList: Record<string, { iconName: string } | undefined> = {
  Fashion: { iconName: 'checkroom' },
  Beauty: { iconName: 'spa' },
  Electronics: { iconName: 'headphones' },
  Home: { iconName: 'chair' },
  'Sports & Outdoors': { iconName: 'directions-bike' },
  Kids: { iconName: 'toys' },
  Travel: { iconName: 'flight' },
  'Food & Drink': { iconName: 'restaurant' },
  Health: { iconName: 'monitor-heart' },
  Entertainment: { iconName: 'theater-comedy' },
};

const columns = {
  'en-CA': ['enCA', 'emojiCA'],
  'fr-CA': ['frCA', 'emojiCA'],
  'es-US': ['esUS', 'emojiUS'],
  'en-US': ['enUS', 'emojiUS'],
} as const;

const LAST_CODE_POINT = 0x10ffff;

/** The name and, after a blank, the emoji. */
export function calculateCategoryName(entry: CategoryNames[string], locale: string): string | undefined {
  const [nameColumn, emojiColumn] = columns[locale as keyof typeof columns] ?? columns['en-US'];
  const name = entry?.[nameColumn];
  if (!name) return undefined;
  const point = Number(entry[emojiColumn]);
  const isEmoji = Number.isInteger(point) && point > 0 && point <= LAST_CODE_POINT;
  return `${name} ${isEmoji ? String.fromCodePoint(point) : ''}`;
}

/** What a category, or the list "Deals" or "Featured", is called on screen. */
export function getCategoryName(
  { name, code }: { name: string; code?: string },
  categoryNames: CategoryNames | undefined,
  locale: string,
): string {
  const key = lokaliseCategoryCodes[code ?? ''] ?? lokaliseCategoryNames[name];
  return calculateCategoryName(categoryNames?.[name], locale) ?? (key ? i18n.t(key) : name);
}

/** Those with stores, by priority; those without a priority come last. */
export function sortCategories(categories: CategoryStores[]): CategoryStores[] {
  const placeOf = ({ Category }: CategoryStores) => Category.priority || Number.MAX_SAFE_INTEGER;
  return categories.filter(({ Stores }) => Stores.length).sort((a, b) => placeOf(a) - placeOf(b));
}
