/*
 * Fills the store search screen with suggestions around the results: banners, featured stores and
 * popular stores in one component, sponsored stores for the typed term in the other. Ads come
 * through `useSearchAds` and popular stores from the Redux state, and a section without stores
 * isn't drawn. Each section takes its handlers from `presses.inSection` under its own key, so that
 * a press is logged with the section it came from.
 */
import { useEffect } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectPopularSearchesStoresToDisplay } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { SearchBanner } from '../SearchBanner';
import { useLumivo } from '../../model/useLumivo';
import { CircularBrandsList } from './CircularBrandsList';
import { searchPlace } from './storeSearchHelpers';
import { FEATURED_SEARCHES_INITIAL_STORES_SHOW, useSearchAds } from './useSearchAds';
import type { SearchPresses } from './useSearchPresses';

/**
 * Together with the row count this caps the popular stores at 2 × 4 = 8; with eleven in the state,
 * the last three are left out.
 */
const POPULAR_SEARCHES_STORES_SHOW_PER_ROW_LIMIT = 4;
const POPULAR_ROWS = 2;
const FEATURED = 'amp_featured_searches';
const POPULAR = 'popular_searches';
const SUGGESTED = 'amp_suggested_searches';

type Props = { searchTerm: string; presses: SearchPresses };

/** Where to shop: before anything is typed, and after a search that found nothing. */
export function SuggestStoresSearches({ searchTerm, presses }: Props) {
  // The term itself is the signal: this is to be shown with a term only once its search has found
  // nothing, or the banners would claim so too early.
  const noSearchResults = searchTerm !== '';
  const { isMember, isPreview } = useLumivo();
  // Asked for with an empty term whatever was typed, so the featured stores don't change with the
  // search.
  const featured = useSearchAds('tiles', '');
  const popular = useAppSelector(selectPopularSearchesStoresToDisplay);
  // Held in a variable because `onPress` is wrapped below: the wrapper hands on the store alone,
  // so no index reaches the logged place. It must stay after the spread to take effect.
  const onPopular = presses.inSection(POPULAR);

  // Runs again when the term changes, so two fruitless searches in a row are logged as two
  // showings.
  useEffect(() => {
    const { ShownAfterNoResults, ShownBeforeSearch } = GAEventCatalog.LumivoSearchBanner;
    if (isPreview) (searchTerm ? ShownAfterNoResults : ShownBeforeSearch)();
  }, [isPreview, searchTerm]);

  return (
    <>
      {isPreview && !isMember && (
        <SearchBanner bannerType="lumivo-signup" noSearchResults={noSearchResults} />
      )}
      {isMember && noSearchResults && (
        <SearchBanner bannerType="google-search" noSearchResults searchTerm={searchTerm} />
      )}
      {featured.length > 0 && (
        <CircularBrandsList
          stores={featured}
          title={i18n.t('storesSearch.featuredStores')}
          category={FEATURED}
          storesPerRow={FEATURED_SEARCHES_INITIAL_STORES_SHOW}
          ampStoreImpressionLocation={searchPlace(searchTerm, FEATURED).location}
          {...presses.inSection(FEATURED)}
        />
      )}
      {popular.length > 0 && (
        <CircularBrandsList
          stores={popular.slice(0, POPULAR_ROWS * POPULAR_SEARCHES_STORES_SHOW_PER_ROW_LIMIT)}
          title={i18n.t('storesSearch.popularSearches')}
          category={POPULAR}
          storesPerRow={POPULAR_SEARCHES_STORES_SHOW_PER_ROW_LIMIT}
          {...onPopular}
          onPress={(store) => onPopular.onPress(store)}
        />
      )}
    </>
  );
}

/** The stores that advertise for what is typed, one a line. */
export function SponsoredStores({ searchTerm, presses }: Props) {
  // Unlike the featured tiles, these follow the term, and a new term sends a new request.
  const stores = useSearchAds('texts', searchTerm);
  if (stores.length === 0) return null;
  return (
    <CircularBrandsList
      stores={stores}
      title={i18n.t('sponsored')}
      category="amp_suggested_textAds_searches"
      storesPerRow={1}
      isItemHorizontal
      ampStoreImpressionLocation={searchPlace(searchTerm, SUGGESTED).location}
      {...presses.inSection(SUGGESTED)}
    />
  );
}
