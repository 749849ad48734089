/*
 * Shows a shopper's saved things on one page, or a sign-in prompt to a guest. Mounting the
 * signed-in part asks for the saved items and the lists, and the answers come back through the
 * store by way of the held-page hooks. The list of saved products carries the page: stores and
 * lists sit on top of it, suggestions below it. Once suggestions have been called for they remain
 * until the section unmounts.
 */
import { useEffect, useState } from 'react';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageFrame } from '@/components/page/PageFrame';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import {
  getMarketPlaceProductsByIDRequest,
  getSavedItemsRequest,
  getWishlistsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { SignInToSave } from '../common/SignInToSave';
import { WishlistScreenContext } from '../common/WishlistScreenContext';
import { useSavedItems, useWishlists } from '../model/heldPages';
import { HoriztonalMarketPlaceProductsListWrapper } from '../list/HoriztonalMarketPlaceProductsListWrapper';
import { SavedItemsList } from '../list/SavedItemsList';
import { SavedStoresSection } from './SavedStoresSection';
import { WishlistCarousel } from './WishlistCarousel';

/** Everything that the shopper has saved: stores, lists, products. */
export function WishlistOverview() {
  // Runs once per mount, before it matters who is looking, so guests are counted too.
  useEffect(() => {
    GAEventCatalog.Wishlist.WishlistOverviewShown();
  }, []);
  // The requests live in the section, so a guest's visit dispatches none of them from here.
  return useIsAGuestUser() ? <SignInToSave /> : <WishlistSection />;
}

function WishlistSection() {
  const dispatch = useAppDispatch();
  const { products, status, isKnown } = useSavedItems();
  const collection = useAppSelector(
    (state) => selectAdminDashRemoteConfig(state).singleProductCollectionRowOneInfo?.collectionId,
  );
  useEffect(() => {
    dispatch(getSavedItemsRequest());
    dispatch(getWishlistsRequest());
  }, [dispatch]);
  // The collection id comes from remote configuration and may arrive after the first render; the
  // effect then runs again and asks for page 1.
  useEffect(() => {
    if (collection !== undefined) dispatch(getMarketPlaceProductsByIDRequest({ page: 1, collection }));
  }, [collection, dispatch]);

  const hasSavedItems = products.length > 0;
  const hasLists = useWishlists().lists.length > 0;
  // They stay for this visit: the first heart that is pressed there opens a sheet, which would go with its card.
  const [hasSuggestions, setHasSuggestions] = useState(false);
  // Set during render, so React draws again before any child sees the old value. The first
  // condition stops this from looping, and waiting for 'done' keeps a failed or running load from
  // passing as an empty one.
  if (!hasSuggestions && !hasSavedItems && status === 'done') setHasSuggestions(true);

  return (
    <WishlistScreenContext
      value={{ onWishlistProductsUpdated: () => dispatch(getWishlistsRequest({ page: 1 })) }}
    >
      <PageFrame fsClass="fs-unmask">
        <SavedItemsList
          products={products}
          title={hasSavedItems ? i18n.t('wishlistOverview.allSavedProducts') : undefined}
          top={
            <>
              <SavedStoresSection />
              {(isKnown || hasLists) && <WishlistCarousel hasSavedItems={hasSavedItems || !isKnown} />}
            </>
          }
          bottom={
            hasSuggestions && (
              <HoriztonalMarketPlaceProductsListWrapper
                title={i18n.t('wishlistOverview.discoverItems')}
                passedFrom="wishlist-overview"
              />
            )
          }
        />
      </PageFrame>
    </WishlistScreenContext>
  );
}
