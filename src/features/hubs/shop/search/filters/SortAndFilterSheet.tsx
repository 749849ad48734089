/*
 * Draws the sheet in which products are sorted and narrowed, switching between the filter sections
 * and a searchable list of all brands or all stores. The choices live outside it: a press on a row
 * goes out through the controls and comes back as new props. The view, the row limit and the
 * search term are the sheet's own state, and showSections resets the three together. Brands are
 * searched by a request for each term, while stores are filtered here from the top stores that the
 * sheet has asked for.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { convertASCIICharacter } from '@/core/utils/general';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { SearchBar } from '@/components/search/SearchBar';
import { Spacing } from '@/components/styles/spacing';
import { useTopStores } from '@/features/stores/products/model/productHooks';
import { useSearchTerm } from '../useSearchTerm';
import { countChoices, type CountedRow } from './filterHelpers';
import { CountedRows, RowsLoading, RowsNote } from './FilterParts';
import { FilterSections } from './FilterSections';
import type { ChoiceControls } from './useChoices';
import { type Scope, useBrandSearch } from './useFilterCounts';

/** More than fill the sheet, so that it scrolls and asks for the next ones. */
const ROWS_AT_ONCE = 30;

/**
 * Translation keys that double as the list of views, since the view state is typed by them. Each
 * key but "sections" is treated as a list, and a list other than viewAllBrands draws the stores.
 */
const titles = {
  sections: 'headerSearchBar.filters',
  viewAllBrands: 'sortAndFilter.brands',
  viewAllStores: 'sortAndFilter.stores',
} as const;

type Props = {
  isVisible: boolean;
  controls: ChoiceControls;
  /** What the screen has narrowed the products to by itself. */
  scope: Scope;
  onViewResults: () => void;
  onClose: () => void;
};

type ListProps = Pick<Props, 'controls'> & { term: string; limit: number };

function AllBrands({ controls, scope, term, limit }: ListProps & Pick<Props, 'scope'>) {
  // Only the request gets the converted term. The note for an empty result quotes the term as it
  // stands.
  const { rows, status, retry } = useBrandSearch(convertASCIICharacter(term), controls.choices, scope);
  if (status === 'error')
    return <RowsNote text={i18n.t('sortAndFilter.errorLoadingBrands')} onRetry={retry} />;
  // Comes before the check for no rows, so that a search still under way is not reported as one
  // without results.
  if (status !== 'done') return <RowsLoading />;
  if (term && rows.length === 0)
    return <RowsNote text={i18n.t('sortAndFilter.noBrandsFound', { searchTerm: term })} />;
  return (
    <CountedRows
      rows={rows.slice(0, limit)}
      chosen={controls.choices.brands}
      onToggle={controls.onToggleBrand}
    />
  );
}

const plain = (text: string) => convertASCIICharacter(text).toLowerCase();

function AllStores({ controls, all = [], term, limit }: ListProps & { all?: CountedRow[] }) {
  // An empty term is part of each key, so all stores stay until something is typed. Both sides go
  // through plain, which makes the match ignore case.
  const rows = all.filter(({ key }) => plain(key).includes(plain(term)));
  if (rows.length === 0)
    return <RowsNote text={i18n.t('sortAndFilter.noStoresFound', { searchTerm: term })} />;
  return (
    <CountedRows
      rows={rows.slice(0, limit)}
      chosen={controls.choices.stores}
      onToggle={controls.onToggleStore}
    />
  );
}

/** Shows and changes the choices of the products screen, which keeps them. */
export function SortAndFilterSheet({ isVisible, controls, scope, onViewResults, onClose }: Props) {
  const [view, setView] = useState<keyof typeof titles>('sections');
  // Limits the rows drawn, not the rows loaded. Reaching the end of a list raises it from 30 to 60
  // to 90.
  const [limit, setLimit] = useState(ROWS_AT_ONCE);
  const { term, type, clear } = useSearchTerm();
  const { height } = useWindowDimensions();
  const { brands, genders, discount } = controls.choices;
  // Asked for here because the sections and the list of all stores share the result, and only
  // while the sheet is visible. A discount of 20 goes out as [20], none as an empty list.
  const topStores = useTopStores({
    enabled: isVisible,
    brands,
    genders,
    discounts: discount ? [discount] : [],
    queryParams: scope,
  });

  // Serves the back arrow and the hidden sheet, so the next opening starts from the sections. The
  // term must be cleared by hand: it is kept here and would outlive the search field.
  function showSections() {
    setView('sections');
    setLimit(ROWS_AT_ONCE);
    clear();
  }
  const isList = view !== 'sections';
  const list = { controls, term, limit };

  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t(titles[view])}
      actionLeft={
        isList ? { type: 'icon', icon: 'arrow-back', iconSize: 24, onPress: showSections } : undefined
      }
      onClose={onClose}
      onModalHide={showSections}
      onEndReached={isList ? () => setLimit(limit + ROWS_AT_ONCE) : undefined}
      fsClass="fs-unmask"
      foot={
        <View style={styles.buttons}>
          <PageButton
            kind="quiet"
            title={i18n.t('sortAndFilter.reset')}
            disabled={countChoices(controls.choices) === 0}
            onPress={controls.handleResetSortAndFilter}
            containerStyle={styles.reset}
          />
          <PageButton
            title={i18n.t('sortAndFilter.viewResults')}
            onPress={onViewResults}
            containerStyle={styles.apply}
          />
        </View>
      }
    >
      {isList ? (
        // The field stays where it is while its list gets shorter.
        <View style={[styles.list, { minHeight: 0.6 * height }]}>
          <SearchBar
            isTypeable
            autoFocus
            autoCorrect={false}
            placeholder={i18n.t('search')}
            onChangeText={type}
          />
          {view === 'viewAllBrands' ? (
            <AllBrands {...list} scope={scope} />
          ) : (
            <AllStores {...list} all={topStores.data} />
          )}
        </View>
      ) : (
        <FilterSections controls={controls} scope={scope} topStores={topStores} onViewAll={setView} />
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: Spacing.EIGTH },
  reset: { flex: 2, width: 'auto' },
  apply: { flex: 3, width: 'auto' },
  list: { gap: Spacing.EIGTH },
});
