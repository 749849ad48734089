/*
 * Lays out the filter sheet's sections for sorting, price, brands, stores, discount and gender.
 * Choices live in `controls`, and every press or typed price goes back through its handlers. The
 * current choices and the scope are passed to `useFilterCounts`, whose counts decide which brands,
 * discounts and genders are offered. Stores come separately, from the `topStores` query passed in,
 * so brands and stores load and fail independently.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectTakesDollarsFirst } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { DollarInput } from '@/features/paying/giftCards/amount/DollarInput';
import { SortingProductsList, type useTopStores } from '@/features/stores/products/model/productHooks';
import { ChoicePill } from '../ChoicePill';
import { firstRows, rowsOf } from './filterHelpers';
import { CountedRows, FilterSection, RowsLoading, RowsNote, SearchForMore } from './FilterParts';
import type { ChoiceControls } from './useChoices';
import { type Scope, useFilterCounts } from './useFilterCounts';

/**
 * Given to the maximum field alone; the minimum field gets no limit here.
 */
const HIGHEST_PRICE = 999_999_999;
const GENDERS = ['women', 'men'] as const;

type Props = {
  controls: ChoiceControls;
  scope: Scope;
  topStores: ReturnType<typeof useTopStores>;
  onViewAll: (view: 'viewAllBrands' | 'viewAllStores') => void;
};

/**
 * The fields work in cents while the choices keep each bound as a string, hence the conversion
 * both ways: 2500 typed is stored as "2500".
 */
function PriceRange({ controls: { choices, onPriceChange } }: Pick<Props, 'controls'>) {
  const hasNewFormat = useAppSelector(selectTakesDollarsFirst);
  // Freezes the range as it was at mount, so the starting values do not shift while the shopper
  // types. To show a range set from elsewhere the component must be mounted anew, which
  // `priceRangeVersion` does as its key.
  const [start] = useState(choices.priceRange);
  const field = (bound: 'min' | 'max') => ({
    startingValue: Number(start[bound]),
    setAmount: (cents: number) => onPriceChange(bound, String(cents)),
    hideMandatoryStar: true,
    showClearAmountButton: true,
    enableNewFormatting: hasNewFormat,
    containerStyle: styles.half,
  });
  return (
    <View style={styles.prices}>
      <DollarInput {...field('min')} label={i18n.t('minimum')} />
      <VorplaTextV2 aria-hidden dynamicType="Subhead" fontWeight="bold">
        -
      </VorplaTextV2>
      <DollarInput {...field('max')} label={i18n.t('maximum')} maxAmount={HIGHEST_PRICE} />
    </View>
  );
}

function StoreRows({ controls, topStores, onViewAll }: Omit<Props, 'scope'>) {
  const { stores: chosen } = controls.choices;
  // Missing data becomes an empty list, which looks the same as having no stores; the checks below
  // tell them apart.
  const all = topStores.data ?? [];
  const rows = firstRows(chosen, all, all);
  // Loading and failure must be tested before the empty case, or the note about no stores would
  // show while they are still on their way.
  if (topStores.isLoading) return <RowsLoading />;
  if (topStores.isError)
    return <RowsNote text={i18n.t('sortAndFilter.errorLoadingStores')} onRetry={topStores.refetch} />;
  if (rows.length === 0) return <RowsNote text={i18n.t('sortAndFilter.noTopStoresAvailable')} />;
  return (
    <>
      <CountedRows rows={rows} chosen={chosen} onToggle={controls.onToggleStore} />
      <SearchForMore of={i18n.t('sortAndFilter.stores')} onPress={() => onViewAll('viewAllStores')} />
    </>
  );
}

/** The sheet's first view. A gender or discount is offered while it has products, or is chosen. */
export function FilterSections({ scope, ...props }: Props) {
  const { controls, onViewAll } = props;
  const { choices } = controls;
  const counts = useFilterCounts(choices, scope);
  // Chosen brands are passed along with the counted ones. If the counts fail, the error note goes
  // below these rows and does not replace them, unlike in the stores section.
  const brands = firstRows(
    choices.brands,
    rowsOf(counts.brands?.topBrands),
    rowsOf(counts.brands?.forceBrands),
  );
  // Keeping a chosen gender in view lets it be unchosen after its count drops to 0. With 12 for
  // women, 0 for men and nothing chosen, only women is offered. The order is that of `GENDERS`,
  // not of the counts.
  const genders = GENDERS.filter((gender) => counts.genders?.[gender] || choices.genders.includes(gender));
  // Object keys are strings, so they become numbers before the set can merge them with the chosen
  // discount. Counts for 50 and 20 with 30 chosen give 20, 30, 50. No choice adds a 0, which the
  // filter removes, and the comparator is needed because the default sort compares as text.
  const discounts = [...new Set([...Object.keys(counts.discounts ?? {}).map(Number), choices.discount ?? 0])]
    .filter((percent) => percent > 0)
    .sort((a, b) => a - b);

  return (
    <>
      <FilterSection title={i18n.t('sortAndFilter.sortBy')}>
        <View style={styles.pills}>
          {SortingProductsList.map(({ option, label }) => (
            <ChoicePill
              key={option}
              name={i18n.t(label)}
              isChosen={option === choices.sortOption}
              onPress={() => controls.onSort(option)}
            />
          ))}
        </View>
      </FilterSection>
      <FilterSection title={i18n.t('sortAndFilter.price')}>
        <PriceRange key={controls.priceRangeVersion} controls={controls} />
      </FilterSection>
      <FilterSection title={i18n.t('sortAndFilter.brands')}>
        <CountedRows rows={brands} chosen={choices.brands} onToggle={controls.onToggleBrand} />
        {counts.brandsStatus === 'error' && (
          <RowsNote text={i18n.t('sortAndFilter.errorLoadingBrands')} onRetry={counts.retry} />
        )}
        <SearchForMore of={i18n.t('sortAndFilter.brands')} onPress={() => onViewAll('viewAllBrands')} />
      </FilterSection>
      <FilterSection title={i18n.t('sortAndFilter.stores')}>
        <StoreRows {...props} />
      </FilterSection>
      {discounts.length > 0 && (
        <FilterSection title={i18n.t('sortAndFilter.discount')}>
          <View style={styles.pills}>
            {discounts.map((percent) => (
              <ChoicePill
                key={percent}
                name={i18n.t('sortAndFilter.percentOrMore', { percent })}
                isChosen={percent === choices.discount}
                onPress={() => controls.onToggleDiscount(percent)}
              />
            ))}
          </View>
        </FilterSection>
      )}
      {genders.length > 0 && (
        <FilterSection title={i18n.t('sortAndFilter.gender')}>
          <View style={styles.pills}>
            {genders.map((gender) => (
              <ChoicePill
                key={gender}
                name={i18n.t(`sortAndFilter.genders.${gender}`)}
                isChosen={choices.genders.includes(gender)}
                onPress={() => controls.onToggleGender(gender)}
              />
            ))}
          </View>
        </FilterSection>
      )}
    </>
  );
}

/**
 * Pills wrap on to further lines with a gap set between columns only; the height of each pill's
 * pressable spaces the lines.
 */
const styles = StyleSheet.create({
  pills: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.EIGTH },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: Spacing.EIGTH },
  half: { flex: 1 },
});
