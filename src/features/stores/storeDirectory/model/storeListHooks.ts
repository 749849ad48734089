import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import type { StoresSearchParams } from '@/features/hubs/shop/search/routes';
import type { PlanBrandFlags, StoreCategory } from './types';
import { useCategoryName } from './categoryHooks';

/** Asks for the next page only when there is one and none is on its way. */
export const useLoadMoreStores = (canLoadMore: boolean, isLoading: boolean, load: () => void) => () => {
  if (canLoadMore && !isLoading) load();
};

const filters = {
  favorite: { favoritesOnly: true },
  featured: { featuredOnly: true },
  deal: { offersOnly: true },
  inappexclusive: {},
  deals_of_the_week: {},
  long_term_lending: {},
} satisfies Record<Exclude<StoresSearchParams['storeType'], 'giftcard' | undefined>, StoresSearchParams>;

export type StoreListType = keyof typeof filters;

type DisplayFlags = PlanBrandFlags & { isViewAll?: boolean };

/** Opens the whole of one of the shop's own lists, under the title `name`. */
export function useStoreListOnPress(flags: DisplayFlags = {}) {
  const navigation = useNavigation();
  return (storeType: StoreListType, name?: string) =>
    navigation.navigate('StoresSearch', {
      ...flags,
      ...filters[storeType],
      name: name ?? (storeType === 'favorite' ? i18n.t('storeDirectory.favoritesHeaderText') : ''),
      code: '0',
      storeType,
      isSearching: false,
    });
}

/** Opens the stores of a category, or without one all stores. */
export function useAllStoresOnPress(flags: DisplayFlags = {}) {
  const navigation = useNavigation();
  const nameOf = useCategoryName();
  return (
    isSearching = false,
    category?: Pick<StoreCategory, 'name' | 'code'>,
    storeType?: StoreListType,
    initialStoreSearchValue?: string,
    hideSearchBar?: boolean,
  ) =>
    navigation.navigate('StoresSearch', {
      ...flags,
      name: category ? nameOf(category) : i18n.t('stores.allStores'),
      code: category?.code ?? '1',
      storeType,
      isSearching,
      initialStoreSearchValue,
      hideSearchBar,
    });
}
