/*
 * Holds the chosen sort order and filters in React state, together with the handlers that change
 * them. A handler works out the new value of its field from the current choices and merges it in
 * through change, while a reset replaces the choices as a whole.
 */
import { useState } from 'react';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { ProductSortOption } from '@/features/stores/products/model/productHooks';
import { type Choices, noChoices, toggled } from './filterHelpers';

export type ChoiceControls = ReturnType<typeof useChoices>;

/**
 * Needs the list from before the change: a name that is still in it is the one being removed.
 */
const actionOn = (list: string[], name: string) => (list.includes(name) ? 'removed' : 'added');

/** How the shopper wants the products sorted and narrowed. Every change holds at once, and is logged. */
export function useChoices(brand?: string) {
  // The brand counts on the first render only. Passing another one later leaves the choices alone.
  const [choices, setChoices] = useState<Choices>({ ...noChoices, brands: brand ? [brand] : [] });
  // The price fields keep their own texts: a reset replaces them.
  const [priceRangeVersion, setPriceRangeVersion] = useState(0);
  const events = GAEventCatalog.Products.SortAndFilter;
  // Merges into the latest state, so two changes of different fields in a row both last.
  const change = (changed: Partial<Choices>) => setChoices((before) => ({ ...before, ...changed }));

  return {
    choices,
    priceRangeVersion,
    onSort(sortOption: ProductSortOption) {
      change({ sortOption });
      events.SortAndFilterSortOptionChanged({ sortOption });
    },
    onToggleBrand(name: string) {
      change({ brands: toggled(choices.brands, name) });
      events.SortAndFilterBrandChanged({ brand: name, action: actionOn(choices.brands, name) });
    },
    onToggleGender(name: string) {
      const genders = toggled(choices.genders, name);
      change({ genders });
      events.SortAndFilterGenderChanged({ genders, action: actionOn(choices.genders, name) });
    },
    onToggleStore: (name: string) => change({ stores: toggled(choices.stores, name) }),
    onToggleDiscount(percent: number) {
      // Pressing the chosen discount again clears it: 20 after 20 gives undefined, 30 after 20
      // gives 30.
      const discount = percent === choices.discount ? undefined : percent;
      change({ discount });
      events.SortAndFilterDiscountChanged({ discount });
    },
    onPriceChange(bound: 'min' | 'max', cents: string) {
      // A field reports the amount that it starts with, too.
      if (Number(cents) === Number(choices.priceRange[bound])) return;
      const priceRange = { ...choices.priceRange, [bound]: cents };
      change({ priceRange });
      events.SortAndFilterPriceRangeChanged(priceRange);
    },
    handleResetSortAndFilter() {
      // Goes back to no choices at all, so a brand that the hook started with is dropped too.
      setChoices(noChoices);
      setPriceRangeVersion((version) => version + 1);
      events.SortAndFilterResetPressed();
    },
  };
}
