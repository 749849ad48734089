import type { ProductSortOption } from '@/features/stores/products/model/productHooks';
import type { Counts } from '@/features/stores/products/model/productTypes';

export const INITIAL_BRAND_COUNT = 5;

export type Choices = {
  sortOption: ProductSortOption;
  /** In the order in which they were chosen. */
  brands: string[];
  genders: string[];
  stores: string[];
  /** Whole cents as text. Empty and "0" both mean no bound. */
  priceRange: { min: string; max: string };
  /** The least discount, in percent. */
  discount?: number;
};

export const noChoices: Choices = {
  sortOption: 'featured',
  brands: [],
  genders: [],
  stores: [],
  priceRange: { min: '', max: '' },
};

/** The price counts once, with one bound or two. */
export function countChoices({ sortOption, brands, genders, stores, priceRange, discount }: Choices): number {
  const single = [sortOption !== 'featured', Number(priceRange.min) || Number(priceRange.max), discount];
  return brands.length + genders.length + stores.length + single.filter(Boolean).length;
}

export const toggled = (list: string[], name: string): string[] =>
  list.includes(name) ? list.filter((one) => one !== name) : [...list, name];

export type CountedRow = { key: string; doc_count: number };

export const rowsOf = (counts: Counts = {}): CountedRow[] =>
  Object.entries(counts).map(([key, doc_count]) => ({ key, doc_count }));

/** All that are chosen, and as many of the top ones as there is room for. `counted` knows the chosen ones' numbers. */
export function firstRows(chosen: string[], top: CountedRow[], counted: CountedRow[]): CountedRow[] {
  const room = Math.max(0, INITIAL_BRAND_COUNT - chosen.length);
  return [
    ...chosen.map((key) => counted.find((row) => row.key === key) ?? { key, doc_count: 0 }),
    ...top.filter(({ key }) => !chosen.includes(key)).slice(0, room),
  ];
}
