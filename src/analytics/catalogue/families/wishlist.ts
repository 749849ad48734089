/*
 * Builds the wishlist events. Product changes send a place and a list of items, list changes send
 * a place alone, and the views and card clicks have no fields builder.
 */
import { WISHLIST_EVENTS } from '../constants';
import { type Text, event } from '../event';
import { Events } from '../events';

interface Place {
  currentPage?: Text;
  currentTab?: Text;
}

export const wishlistFamily = () => {
  const W = WISHLIST_EVENTS;
  // The place may be missing altogether; both fields are then undefined.
  const ofPlace = (place?: Place) => ({ current_page: place?.currentPage, current_tab: place?.currentTab });
  // Here the payload is required, because `payload.items` is read without a check, though the
  // items may be missing. They travel as one text: [7, 'b'] becomes "7,b", so an id that contains
  // a comma couldn't be told apart.
  const products = (name: string) =>
    event(
      name,
      (payload: Place & { items?: (string | number)[] }) => ({
        ...ofPlace(payload),
        item: payload.items?.join(','),
      }),
      { tag: false },
    );
  return {
    WishlistProductAdded: products(W.WISHLIST_PRODUCT_ADDED),
    WishlistProductAddedToGroup: products(W.WISHLIST_PRODUCT_ADDED_TO_GROUP),
    WishlistProductRemoved: products(W.WISHLIST_PRODUCT_REMOVED),
    WishlistProductRemovedFromGroup: products(W.WISHLIST_PRODUCT_REMOVED_FROM_GROUP),
    WishlistDiscoverProductsClicked: event(
      W.WISHLIST_DISCOVER_PRODUCTS_CLICKED,
      (place?: Place) => ({ ...place }),
      { tag: false },
    ),
    WishlistAllListsShown: event(Events.WISHLIST_ALL_LISTS_SHOWN),
    WishlistCardClicked: event(Events.WISHLIST_CARD_CLICKED),
    WishlistCreated: event(Events.WISHLIST_CREATED, ofPlace),
    WishlistDeleted: event(Events.WISHLIST_DELETED, ofPlace),
    WishlistDetailsShown: event(Events.WISHLIST_DETAILS_SHOWN),
    WishlistOverviewShown: event(Events.WISHLIST_OVERVIEW_SHOWN),
    WishlistUpdated: event(Events.WISHLIST_UPDATED, ofPlace),
  };
};
