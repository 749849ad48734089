/*
 * Opens the wishlist screens and handles a press on a product. The navigation hooks each return a
 * function that goes to a screen inside a named stack. The two product hooks share
 * `useProductPress` and differ only in the stack they open, so the comparison screen lands in the
 * stack the shopper came from. A press first updates the store, then records the click, and
 * navigates last.
 */
import { useNavigation } from '@react-navigation/native';
import {
  useGoogleSearchBannerForPriceComparison,
  useIsWishlistsEnabled,
  useProductPriceComparisionEnabled,
} from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import type { MarketPlaceProduct, WishlistGroup } from '@/features/stores/products/model/productTypes';
import { setNavigateGoBackFromWebView } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { dispatchMarketPlaceProductClickEvent } from '@/features/stores/storeDirectory/model/pressEvents';
import { productLocationOf } from './wishlistHelpers';

export function useNavigateToWishlistScreen() {
  const navigation = useNavigation();
  return (params: ReactNavigation.RootParamList['WishlistScreen']) =>
    navigation.navigate('WishlistStack', { screen: 'WishlistScreen', params });
}

export function useNavigateToAllWishlists() {
  const navigation = useNavigation();
  return () => navigation.navigate('WishlistStack', { screen: 'AllWishlists' });
}

/** From the shop or the account. Where there are no wishlists, the shop's own favourites stand in. */
export function useNavigateToWishlistOverview() {
  const navigation = useNavigation();
  const isEnabled = useIsWishlistsEnabled();
  return () =>
    isEnabled
      ? navigation.navigate('WishlistStack', { screen: 'WishlistOverview' })
      : navigation.navigate('StoreDirectory', { scrollUp: true });
}

type PressOptions = {
  /** Opens a product that has no prices to compare. */
  handleMarketPlaceProductNavigation?: (product: MarketPlaceProduct) => void;
  wishlist?: WishlistGroup;
  /**
   * Only sets the location in analytics: 'all_saved' becomes 'wishlist_all_saved', another name
   * 'wishlist_list', and none at all 'spending_power_screen'.
   */
  wishListPassedFrom?: string;
};

function useProductPress(
  stack: 'WishlistStack' | 'SpendingPowerStack',
  { handleMarketPlaceProductNavigation, wishlist, wishListPassedFrom }: PressOptions,
) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const comparesPrices = useProductPriceComparisionEnabled();
  const comparesEverything = useGoogleSearchBannerForPriceComparison();

  return (product: MarketPlaceProduct) => {
    dispatch(setNavigateGoBackFromWebView());
    // A product with two stores is compared if the flag is on; with one store it never is. The
    // click event names a store only when this is false.
    const isCompared = comparesPrices && product.product_stores.length > 1;
    dispatchMarketPlaceProductClickEvent({
      product,
      location: productLocationOf(wishListPassedFrom),
      sendStoreId: !isCompared,
      sendStoreName: !isCompared,
    });
    // `comparesEverything` sends even a product with one store to the comparison screen, though
    // its event still carries the store. Otherwise the caller's handler opens the product; without
    // a handler the press ends after the event.
    if (isCompared || comparesEverything)
      navigation.navigate(stack, {
        screen: 'ProductMultiStores',
        params: { product, productId: String(product.id), wishlist },
      });
    else handleMarketPlaceProductNavigation?.(product);
  };
}

export function useWishlistProductPress(options: PressOptions) {
  return useProductPress('WishlistStack', options);
}

export function useSpendingPowerProductPress(options: PressOptions) {
  return useProductPress('SpendingPowerStack', options);
}
