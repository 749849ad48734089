/*
 * Holds the presses that lead from a list of stores to a search, an offer or a purchase, and the
 * conversion of a store for that purchase. Each hook reads what it needs while rendering and
 * returns a plain function, so the result can be called from handlers and for many stores.
 */
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { selectSellsInStoreCurrency } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { asMember, joinScreens, plansOfferedBy } from '@/features/paying/storePress/model/planGateRules';
import { logOfferPress } from '@/features/stores/storeDirectory/model/pressEvents';
import { usePressingShopper } from '@/features/paying/storePress/model/usePressingShopper';
import { useCategoryName } from '@/features/stores/storeDirectory/model/categoryHooks';
import { convertStoreToGiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store, StoreType } from '@/features/stores/storeDirectory/model/types';
import { resetPurchaseView } from '../model/giftCardActions';

export function useFavoriteGiftCardStoresPress() {
  const navigation = useNavigation();
  return () =>
    navigation.navigate('SearchGiftCardStores', {
      name: i18n.t('storeDirectory.favoritesHeaderText'),
      code: '0',
      favoritesOnly: true,
    });
}

/** A category's stores, or all. */
export function useViewAllGiftCardStoresPress() {
  const navigation = useNavigation();
  const nameOf = useCategoryName();
  // Called without a category it opens the list under the name `All` with code `1`.
  return (category?: Pick<StoreType, 'name' | 'code'>) =>
    navigation.navigate('SearchGiftCardStores', {
      name: category ? nameOf(category) : 'All',
      code: category?.code ?? '1',
    });
}

export function useGCStoreActiveOfferPress(onContinue: (store: Store) => void, currentPage: string) {
  const navigation = useNavigation();
  return (store: Store) => {
    // The press is logged even if the store has no offer and no screen opens.
    logOfferPress(store, currentPage);
    if (store.has_offers || store.offer)
      navigation.navigate('StoreOffers', { storeId: store.id, onContinue: () => onContinue(store) });
  };
}

type StorePress = { openPurchase: (store: Store, location?: string) => void; currentPage: string };

/** Opens the purchase, after the plan that the store asks for or, once, the waitlist. Both offer to pay in full. */
export function useGiftCardStorePress({ openPurchase, currentPage }: StorePress) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { shopper, markWaitlistShown } = usePressingShopper();
  return (pressed: Store, location?: string) => {
    // Everything below uses this store rather than the pressed one, so that the event, the plans
    // and the purchase agree.
    const store = asMember(pressed, shopper.cohorts);
    // Has to come before any screen opens, or the new purchase would begin with the state of the
    // last one.
    dispatch(resetPurchaseView());
    GAEventCatalog.StoreDirectory.StorePressedV2({
      storeID: store.id,
      merchantUUID: store.merchant_uuid,
      location,
      storeType: 'giftcard',
      currentPage,
    });
    // The plan and waitlist screens call this when the shopper would rather pay in full. It waits
    // for running interactions to end before it opens the purchase.
    const handleGiftCardPIFPress = () => void runAfterInteractions(() => openPurchase(store, location));
    // Plans go before the waitlist: a shopper for whom both apply sees the plans, and the waitlist
    // isn't marked as shown.
    const plans = plansOfferedBy(store);
    if (plans)
      navigation.navigate('VorplaPremium', {
        screen: joinScreens[plans],
        params: { handleGiftCardPIFPress },
      });
    else if (shopper.isWaitlistDue) {
      markWaitlistShown();
      navigation.navigate('SubscriptionWaitlist', { toggle: 'lumivo', handleGiftCardPIFPress });
    } else openPurchase(store, location);
  };
}

/** A store as the purchase takes it. */
export function useAsMerchant() {
  const hasCurrencyFix = useAppSelector(selectSellsInStoreCurrency);
  return (store: Store) => convertStoreToGiftCardMerchant(store, hasCurrencyFix);
}
