/*
 * Decides what stands below the product rows, or in their place, from the state of the search. The
 * checks run in a fixed order: loading, failure, rows present, nothing found. An empty list may be
 * called "nothing found" just because loading and failure were ruled out before it.
 */
import { i18n } from '@/core/i18n/i18n';
import { GUTTER } from '@/components/page/frame';
import { ProductsSearchLoading } from '@/features/stores/products/cards/ProductsSearchLoading';
import type { MarketPlaceProduct } from '@/features/stores/products/model/productTypes';
import { SearchBanner } from '../SearchBanner';
import { NothingFound, NothingFoundFor, SearchFailure } from '../SearchNotes';
import type { Results } from '../../model/searchQueries';
import { useLumivo } from '../../model/useLumivo';

type Props = {
  products: Results<MarketPlaceProduct>;
  term: string;
  hasChoices: boolean;
  /** The collections' banners are still to come, too. */
  awaitsCollections: boolean;
  onReset: () => void;
};

/** Below the products that there are, or in their place. */
export function ProductsStandIn({ products, term, hasChoices, awaitsCollections, onReset }: Props) {
  const { isMember } = useLumivo();
  const hasRows = products.rows.length > 0;
  if (products.isLoading)
    return <ProductsSearchLoading containerPadding={GUTTER} showTopCollectionsLoading={awaitsCollections} />;
  if (products.hasFailed) {
    // With rows on screen it was a further page that failed, so the text speaks of more products
    // and the message becomes a note.
    const text = i18n.t(hasRows ? 'productsSearch.moreFailed' : 'productsSearch.failed');
    return <SearchFailure text={text} onRetry={products.retry} isNote={hasRows} />;
  }
  if (hasRows) return null;
  if (!term && !hasChoices) return <NothingFound title={i18n.t('productsSearch.none')} />;
  // Chosen filters win over the term: with both set, the way out offered is clearing the filters,
  // and the term isn't quoted.
  return (
    <>
      {isMember && term ? (
        <SearchBanner bannerType="google-search" noSearchResults searchTerm={term} flow="product_search" />
      ) : null}
      {hasChoices ? (
        <NothingFound
          title={i18n.t('sortAndFilter.noFilterApplied')}
          action={{ title: i18n.t('sortAndFilter.clearFilters'), onPress: onReset }}
        />
      ) : (
        <NothingFoundFor term={term} />
      )}
    </>
  );
}
