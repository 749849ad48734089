/*
 * Holds the shop's own store lists as data: how each selects its stores from the Redux state, how
 * it is titled and logged, and what view all opens. The carousel component reads an entry by its
 * id, so a new list takes an entry here and a place among the shop's sections. `satisfies` checks
 * the entries but keeps their literal keys, from which the id type is derived.
 */
import type { TextKey } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import * as selectors from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { StorePressOptions } from '@/features/paying/storePress/model/storePressRules';
import { selectRecentOrdersStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { StoreListType } from '@/features/stores/storeDirectory/model/storeListHooks';
import type { Store } from '@/features/stores/storeDirectory/model/types';

type StoreCarousel = {
  select: (state: RootState) => Store[];
  /** The remote table of names may know the list by `name`, and then has the last word. */
  title: TextKey;
  name?: string;
  /** What presses on it are logged as. */
  key: string;
  /** What its impressions are logged as. None: they aren't counted. */
  trackerKey?: string;
  /**
   * Spread into the options of a press, so a list without it sends neither field.
   */
  affiliate?: Pick<StorePressOptions, 'affiliateType' | 'affiliateCategory'>;
  /** The list that "view all" opens. */
  list?: StoreListType;
  /** Photo tiles in place of round logos. */
  hasTiles?: boolean;
};

/**
 * A shared array, so that the selector returns the same reference each time. A fresh `[]` would
 * differ on each call, and `useAppSelector` would draw the carousel again after unrelated store
 * updates.
 */
const NONE: Store[] = [];

const table = {
  favorite: {
    // Favorites give way to recent orders: with 1 recent store this list is empty and isn't drawn,
    // with 0 the favorites appear. `shop-again` reads the same selector, so at most one of the two
    // has stores.
    select: (state) =>
      selectRecentOrdersStores(state).length ? NONE : selectors.selectFavoriteStores(state),
    title: 'storeDirectory.favoritesHeaderText',
    key: 'favorite',
    list: 'favorite',
  },
  'in-app-exclusive': {
    select: selectors.selectInAppExclusiveStores,
    title: 'storeDirectory.inAppExclusive',
    key: 'in_app_exclusive',
    trackerKey: 'inapp_exclusive',
    list: 'inappexclusive',
  },
  deal: {
    select: selectors.selectDealStores,
    title: 'storeDirectory.dealsHeaderText',
    name: 'Deals',
    key: 'deal',
    trackerKey: 'deal',
    affiliate: { affiliateType: 'only_offers', affiliateCategory: 'only-offers' },
    list: 'deal',
    hasTiles: true,
  },
  recommended: {
    select: selectors.selectRecommendedStores,
    title: 'storeDirectory.recommendedStores',
    name: 'Recommended Stores',
    key: 'recommended',
    trackerKey: 'recommended',
  },
  featured: {
    select: selectors.selectFeaturedStores,
    title: 'storeDirectory.featuredHeaderText',
    name: 'Featured',
    key: 'featured',
    trackerKey: 'featured',
    affiliate: { affiliateCategory: 'only-featured' },
    list: 'featured',
  },
  'deals-of-the-week': {
    select: selectors.selectDealsOfTheWeekStores,
    title: 'storeDirectory.dealsofTheWeek',
    key: 'deals_of_the_week',
    trackerKey: 'deal',
    list: 'deals_of_the_week',
  },
  'shop-again': {
    select: selectors.selectRecentOrdersStores,
    title: 'storeDirectory.shopAgain',
    name: 'Shop Again',
    key: 'shop_again',
    trackerKey: 'recent_orders',
  },
} satisfies Record<string, StoreCarousel>;

/**
 * Taken from the table's keys, so a section that names an id without an entry fails to compile.
 */
export type StoreCarouselId = keyof typeof table;
/**
 * Widened to `StoreCarousel` so that optional fields can be read from whichever entry an id
 * selects. On the table's own type, `list` or `hasTiles` doesn't exist for the entries that leave
 * it out.
 */
export const storeCarousels: Record<StoreCarouselId, StoreCarousel> = table;
