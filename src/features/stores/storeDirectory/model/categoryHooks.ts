/*
 * Turns the directory's categories and lists into the tiles of the shop, with names for the
 * current language. Names come from a remote table that is read as an external store, and fall
 * back to the app's own texts while it is absent. `useStoreCategoryList` makes the category tiles;
 * its result is handed to `useGenerateFullCategories`, which puts the shop's own lists before
 * them.
 */
import { useSyncExternalStore } from 'react';
import { captureException } from '@/platform/crashReporting';
import { getRemoteValue, onRemoteValues } from '@/platform/remoteValues';
import { currentLocale, i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { isRecord } from '@/core/utils/isRecord';
import {
  selectCategoryStores,
  selectDealStores,
  selectFavoriteStores,
  selectFeaturedStores,
  selectInAppExclusiveStores,
  selectLongTermLendingStores,
} from './storeDirectorySelectors';
import type { CategoryNames, Store, StoreCategory } from './types';
import type { StoreListType } from './storeListHooks';
import { CategoryIconList, getCategoryName, sortCategories } from './categoryHelpers';

/**
 * The last text with the table parsed from it. React compares snapshots by identity, so an
 * unchanged text must give the same object; parsing on every read would make it render without
 * end.
 */
let lastRead: { text: string; table?: CategoryNames } = { text: '' };

function readCategoryNames(): CategoryNames | undefined {
  const text = getRemoteValue('categoryNames');
  if (text === lastRead.text) return lastRead.table;
  // Remembered before parsing, so a text that can't be parsed is reported once and not on every
  // render. Its table stays undefined, and the older table isn't kept.
  lastRead = { text };
  try {
    const table: unknown = text && JSON.parse(text);
    if (isRecord(table)) lastRead.table = table as CategoryNames;
  } catch (error) {
    captureException(error);
  }
  return lastRead.table;
}

/** The remote table of names; none while it hasn't come or can't be read. */
export const useCategoryNames = () => useSyncExternalStore(onRemoteValues, readCategoryNames);

export function useCategoryName() {
  const categoryNames = useCategoryNames();
  return (category: { name: string; code?: string }) =>
    getCategoryName(category, categoryNames, currentLocale());
}

export const useSortedCategories = () => sortCategories(useAppSelector(selectCategoryStores));

/**
 * Premium goes before Lumivo, and `isShort` matters only when neither applies.
 */
export function useInAppExclusiveTitle(isPremium?: boolean, isLumivo?: boolean, isShort?: boolean): string {
  if (isPremium) return i18n.t('storeDirectory.PremiumBrands');
  if (isLumivo) return i18n.t('storeDirectory.topLumivoPicks');
  return i18n.t(isShort ? 'stores.inAppExclusive' : 'storeDirectory.inAppExclusive');
}

export type CategoryTile = {
  categoryName: string;
  /** Of the Material set. */
  icon: string;
  /** The cover of one of its stores. */
  backgroundImage?: string;
  onItemPress: () => void;
};

/**
 * With `||`, an empty address is passed over as well as a missing one.
 */
const coverOf = (store: Store | undefined) => store?.background_webp_url || store?.background_url;

/** A tile for each category that has stores and an icon. */
export function useStoreCategoryList(
  onViewCategoryStoresPress: (category: StoreCategory) => void,
): CategoryTile[] {
  const nameOf = useCategoryName();
  return useSortedCategories().flatMap(({ Category, Stores }) => {
    // The icon is looked up by the back end's name, not the translated one. A category that isn't
    // in the icon list gets no tile, as `flatMap` drops the empty array.
    const icon = CategoryIconList[Category.name]?.iconName;
    if (!icon) return [];
    return {
      categoryName: nameOf(Category),
      icon,
      backgroundImage: coverOf(Stores[0]),
      onItemPress: () => onViewCategoryStoresPress(Category),
    };
  });
}

type FullCategories = {
  categoryStoresList: CategoryTile[];
  /** Given for shoppers who see the in-app exclusive brands. */
  inAppExclusiveTitle?: string;
  onListPress: (storeType: StoreListType, name: string) => void;
};

/** The shop's own lists that have stores, and then the categories. */
export function useGenerateFullCategories({
  categoryStoresList,
  inAppExclusiveTitle,
  onListPress,
}: FullCategories): CategoryTile[] {
  const nameOf = useCategoryName();
  const favorites = useAppSelector(selectFavoriteStores);
  const exclusives = useAppSelector(selectInAppExclusiveStores);
  const deals = useAppSelector(selectDealStores);
  const featured = useAppSelector(selectFeaturedStores);
  const monthly = useAppSelector(selectLongTermLendingStores);

  // The order of these rows is the order on screen.
  const lists: [StoreListType, Store[], name: string | undefined, icon: string][] = [
    ['favorite', favorites, i18n.t('stores.favorites'), 'favorite-outline'],
    ['inappexclusive', exclusives, inAppExclusiveTitle, 'workspace-premium'],
    ['deal', deals, nameOf({ name: 'Deals' }), 'sell'],
    ['featured', featured, nameOf({ name: 'Featured' }), 'star-outline'],
    ['long_term_lending', monthly, i18n.t('storeDirectory.payMonthly'), 'payments'],
  ];
  // A row without a name is dropped. The exclusive brands need only their title, so they show even
  // with no stores, and then without a cover; the other lists need at least one store.
  const tiles = lists.flatMap(([type, stores, name, icon]) =>
    name && (stores.length || type === 'inappexclusive')
      ? {
          categoryName: name,
          icon,
          backgroundImage: coverOf(stores.at(-1)),
          onItemPress: () => onListPress(type, name),
        }
      : [],
  );
  return [...tiles, ...categoryStoresList];
}
