/*
 * Turns an entry of the `storeCarousels` table into a horizontal list of stores. The entry gives
 * the selector, the title, the log names and the list behind view all, while the shop's context
 * gives the handlers for presses, offers, badges and favorites. An empty list draws nothing, and
 * neither does the exclusive one when the plan's flags rule it out.
 */
import { currentLocale, i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { calculateCategoryName } from '@/features/stores/storeDirectory/model/categoryHelpers';
import {
  useCategoryNames,
  useInAppExclusiveTitle,
} from '@/features/stores/storeDirectory/model/categoryHooks';
import { HorizontalStoreBadgeList } from '@/features/stores/storeDirectory/lists/HorizontalStoreBadgeList';
import { useStoreListOnPress } from '@/features/stores/storeDirectory/model/storeListHooks';
import { useStoreImpressions } from '@/features/stores/storeDirectory/model/useStoreImpressions';
import { useShop } from '../shopContext';
import { usePlanBrands } from '../model/usePlanBrands';
import { sectionStyles } from './sectionStyles';
import { storeCarousels, type StoreCarouselId } from './storeCarousels';

/** One of the shop's own lists of stores. */
export function StoreCarousel({ id }: { id: StoreCarouselId }) {
  // Only `title` is left in `carousel`, which keeps that name free for the final title below.
  const { select, name, key, trackerKey, affiliate, list, hasTiles, ...carousel } = storeCarousels[id];
  const shop = useShop();
  const stores = useAppSelector(select);
  const { brands, hasPremiumPills } = usePlanBrands();
  const openList = useStoreListOnPress({ ...brands, isViewAll: true });

  const isExclusive = id === 'in-app-exclusive';
  const exclusiveTitle = useInAppExclusiveTitle(brands.shouldShowPremiumBrands, brands.isShowLumivo);
  const remoteTitle = calculateCategoryName(useCategoryNames()?.[name ?? ''], currentLocale());
  // The exclusive list has its title from its own hook. For the others the translated text steps
  // in when the remote name is null or undefined.
  const title = isExclusive ? exclusiveTitle : (remoteTitle ?? i18n.t(carousel.title));
  const tracker = useStoreImpressions(trackerKey, title);
  // Has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (stores.length === 0 || (isExclusive && !brands.shouldShowInAppExclusiveBrands)) return null;

  const pressedFrom = `carousel-${id}`;
  // Its location is built from `key`, not from `id`: `deals-of-the-week` gives
  // `carousel-deals_of_the_week` here and `carousel-deals-of-the-week` in `pressedFrom`. A list
  // without `affiliate` adds no fields.
  const press = { location: `carousel-${key}`, category: key, ...affiliate };
  return (
    <HorizontalStoreBadgeList
      stores={stores}
      title={title}
      pressedFrom={pressedFrom}
      StoreBadgeListTestID={pressedFrom}
      showCircularStoreBadge={!hasTiles}
      isPremiumBrands={hasPremiumPills}
      shouldShowViewAll={!!list}
      viewAllPressed={list && (() => openList(list, title))}
      onPress={(store) => shop.handleStoreNavigation(store, press)}
      onActiveOfferPress={(store) => shop.handleActiveOfferPress(store, press)}
      onPressBadge={(store) =>
        shop.handleOnPressBadge(store, { ...affiliate, category: pressedFrom, location: pressedFrom })
      }
      onSaveToFavorites={(store) => shop.onToggleFavoriteStore(store, pressedFrom)}
      containerStyle={sectionStyles.row}
      {...tracker}
    />
  );
}
