/*
 * Supplies the press handlers for the stores of a search, built on `useStoreNavigation`. The term
 * and a section key form the place that goes along with a press, so analytics can tell the
 * sections of one search apart. Offer presses take a longer path: they are logged, may stop at a
 * sheet, and otherwise open the offers screen, whose continue button resumes the way to the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useGiftCardRedesignFeature } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { addStoresFromExternalSource } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { dispatchStorePressEvents, logOfferPress } from '@/features/stores/storeDirectory/model/pressEvents';
import { flowOf } from '@/features/paying/storePress/model/storePressRules';
import { currentPage } from '@/features/paying/storePress/model/useHeldPress';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import { withoutAds } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { searchPlace } from './storeSearchHelpers';

export type SearchPresses = ReturnType<typeof useSearchPresses>;

/** What presses on the stores of a search do. `listKey` names the searched list in analytics. */
export function useSearchPresses(term: string, listKey: string, navigateToWalletGC?: boolean) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const hasNewGiftCards = useGiftCardRedesignFeature();
  const {
    handleStoreNavigation,
    handleOnPressBadge,
    onToggleFavoriteStore,
    showSheet,
    shopper,
    storeSheets,
  } = useStoreNavigation('storeSearch', { navigateToWalletGC });

  /** The handlers of one section's stores. */
  function inSection(key: string) {
    // For the term "shoes" and the key "popular_searches" the location becomes
    // `search=shoes-popular_searches`.
    const place = searchPlace(term, key);
    return {
      onPress: (store: Store, index?: number) => handleStoreNavigation(store, { ...place, index }),
      onPressBadge: (store: Store, index: number) => handleOnPressBadge(store, { ...place, index }),
      onSaveToFavorites: (store: Store) => onToggleFavoriteStore(store, place.location),
    };
  }

  /** The offer chip of a tile. */
  function pressOffer(store: Store) {
    // Logged before the checks, so a press that leads nowhere is counted as well.
    logOfferPress(store, currentPage());
    const hasCard = shopper.hasCard || shopper.makesCards;
    // An affiliate store needs a card that exists or is being made; without one the shopper sees
    // the card steps, even if the store has no offers.
    if (store.store_type === 'affiliate' && !hasCard) return showSheet('cardSteps', store);
    if (!store.has_offers && !store.offer) return;
    // The offers screen is given only an id, so the store is put into the state before the
    // navigation.
    dispatch(addStoresFromExternalSource([withoutAds(store)]));
    navigation.navigate('StoreOffers', {
      storeId: store.id,
      // Runs later, from the offers screen, but keeps the term, store and shopper of the moment
      // the chip was pressed.
      onContinue: () => {
        dispatchStorePressEvents({
          store,
          ...searchPlace(term, listKey),
          version: store.store_type === 'giftcard' && hasNewGiftCards ? 'v2' : 'v1',
          flow: flowOf(store, shopper),
        });
        handleStoreNavigation(store, { skipIntro: true });
      },
    });
  }

  /** A coupon chip of a banner. */
  function pressCoupon(store: Store, isFirstChip: boolean) {
    logOfferPress(store, currentPage(), searchPlace(term, listKey).location);
    showSheet(isFirstChip ? 'offers' : 'furtherOffers', store);
  }

  // Spreading `inSection(listKey)` puts the main list's handlers at the top level; other sections
  // call `inSection` with their own key.
  return { inSection, ...inSection(listKey), pressOffer, pressCoupon, handleStoreNavigation, storeSheets };
}
