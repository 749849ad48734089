/*
 * Shows the shopper's favourite stores as a horizontal row, or what stands in for it: an
 * invitation to find stores, a skeleton, or a note with a retry. Stores and load status come from
 * the Redux store, and one phase worked out from both picks what is drawn. Presses go to the
 * shared store navigation, whose sheets are drawn here too. Impressions are tracked by a hook
 * whose result is spread onto the row.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { Events } from '@/analytics/catalogue/events';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import { OnboardingShop } from '@/components/illustrations/OnboardingShop';
import { GUTTER } from '@/components/page/frame';
import { Skeleton } from '@/components/page/Skeleton';
import { RetryNote } from '@/components/messages/RetryNote';
import { usePlanBrands } from '@/features/hubs/shop/model/usePlanBrands';
import { useReloadShop } from '@/features/stores/storeDirectory/model/home/useReloadShop';
import {
  selectFavoriteStores,
  selectHomeStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import { useDropFormerFavorites } from '@/features/stores/storeDirectory/model/useFavoriteStore';
import { HorizontalStoreBadgeList } from '@/features/stores/storeDirectory/lists/HorizontalStoreBadgeList';
import {
  useAllStoresOnPress,
  useStoreListOnPress,
} from '@/features/stores/storeDirectory/model/storeListHooks';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { Invitation } from './Invitation';

/**
 * Goes with the presses on a store, so that analytics can tell this row from others. Impressions
 * carry a location and category of their own.
 */
const press = { location: 'carousel-favorite', category: 'favorite' };

function useSavedStoreImpressions() {
  // The tracker's hook is made anew with each drawing, which the compiler can't follow.
  'use no memo';
  const { currentPage } = useCurrentTabAndPage();
  const { useListTracker } = useEventTracker({ currentPage });
  const { viewabilityConfig, onViewableItemsChanged } = useListTracker<Store>({
    event_name: Events.STORE_IMPRESSION,
    getIdentifier: ({ id }) => ({ id, name: 'store' }),
    // Positions are counted from 1: the first store, at index 0, is reported as 1.
    getItemPosition: (_, index) => ({ index: index + 1 }),
    visibilityThreshold: 50,
    minimumViewTime: 1000,
    getEventFields: ({ name, website }) => ({
      location: 'wishlist_saved_stores',
      category: 'wishlist_favorite_stores',
      storeName: name,
      storeWebsite: website,
    }),
    // Either sign is enough: a store with `has_offers` false but one entry in `offers` counts as
    // true. With neither, or with an empty `offers`, the result is false.
    getEventData: ({ has_offers, offers }) => ({ offer_available: has_offers || !!offers?.length }),
  });
  return { viewabilityConfig, onViewableItemsChanged };
}

/** The favourite stores, which the shop has loaded. */
export function SavedStoresSection() {
  const stores = useAppSelector(selectFavoriteStores);
  // The phase has one value at a time, so the row, the invitation, the skeleton and the retry note
  // exclude one another.
  const phase = phaseOf(
    useAppSelector((state) => selectHomeStatus(state, 'favoriteStores')),
    stores,
  );
  const reload = useReloadShop();
  const { brands, hasPremiumPills } = usePlanBrands();
  // The sheets are taken out of the handlers and drawn after the phase's content, outside its
  // conditions. A sheet thus stays mounted when the phase changes, say from 'there' to 'empty' as
  // the last favourite goes.
  const { storeSheets, ...handlers } = useStoreNavigation();
  const openList = useStoreListOnPress({ ...brands, isViewAll: true });
  // Unlike `openList`, which serves the row's "view all", this one is made with `isViewAll` false
  // and serves the invitation's button.
  const openAllStores = useAllStoresOnPress({ ...brands, isViewAll: false });
  const tracker = useSavedStoreImpressions();
  useDropFormerFavorites();
  // Wrapped in a function so that the argument is always false, and not whatever the button passes
  // on a press.
  const findStores = { title: i18n.t('wishlistOverview.findStores'), onPress: () => openAllStores(false) };

  return (
    <>
      {phase === 'there' && (
        <HorizontalStoreBadgeList
          {...tracker}
          stores={stores}
          title={i18n.t('wishlistOverview.savedStores')}
          StoreBadgeListTestID="saved-stores"
          showCircularStoreBadge
          hideStoreName
          disableScaleAnimation
          pressedFrom={press.location}
          isPremiumBrands={hasPremiumPills}
          shouldShowViewAll
          viewAllPressed={() => openList('favorite')}
          onPress={(store) => handlers.handleStoreNavigation(store, press)}
          onPressBadge={(store) => handlers.handleOnPressBadge(store, press)}
          onActiveOfferPress={(store) => handlers.handleActiveOfferPress(store, press)}
          onSaveToFavorites={(store) => handlers.onToggleFavoriteStore(store, press.location)}
        />
      )}
      {phase === 'empty' && (
        <Invitation
          picture={<OnboardingShop width={72} />}
          title={i18n.t('wishlistOverview.noSavedStores')}
          action={findStores}
        />
      )}
      {phase === 'loading' && (
        <View style={styles.block}>
          <Skeleton rows={1} />
        </View>
      )}
      {phase === 'failed' && (
        <RetryNote text={i18n.t('wishlistOverview.storesFailed')} onRetry={reload} style={styles.block} />
      )}
      {storeSheets}
    </>
  );
}

const styles = StyleSheet.create({ block: { margin: GUTTER } });
