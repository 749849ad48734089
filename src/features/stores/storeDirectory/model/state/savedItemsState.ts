/*
 * Holds the saved products and the shopper's lists of them, and changes both as requests begin,
 * succeed or fail. A press on a heart is first noted as a wish beside the confirmed ids; the
 * answer settles that wish, and a success also writes the confirmed id. Products and lists come in
 * pages, which one shared function joins to the rows already held, judging by the page number
 * stored with them. The reducers assign to the state they are given and return nothing, so they
 * need an Immer draft, such as Redux Toolkit's `createSlice` passes.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type {
  SavedItemsPage,
  WishlistGroup,
  WishlistsPage,
} from '@/features/stores/products/model/productTypes';
import { requestMarks } from './requestMarks';

/** Saved products and the shopper's own lists of them. */
export type SavedItemsState = {
  savedItems: SavedItemsPage;
  savedItemsFetchingStatus: RequestStatus;
  savedItemsUpdateStatus: RequestStatus;
  /** By product id. */
  savedItemIds: Record<string, boolean | undefined>;
  /** What hearts show while the back end hasn't confirmed it yet, by product id. */
  savedItemWishes: Record<string, boolean | undefined>;
  savedItemIdsFetchingStatus: RequestStatus;
  wishlists: WishlistsPage;
  wishlistsFetchingStatus: RequestStatus;
  wishlistCreateStatus: RequestStatus;
};

/**
 * Page 0 stands for no answer yet. Real pages count from 1, so a first answer is not mistaken for
 * a late one.
 */
const nothingYet = { page: 0, limit: 0, total_pages: 0 };

export const initialSavedItems: SavedItemsState = {
  savedItems: { ...nothingYet, rows: [] },
  savedItemsFetchingStatus: 'initial',
  savedItemsUpdateStatus: 'initial',
  savedItemIds: {},
  savedItemWishes: {},
  savedItemIdsFetchingStatus: 'initial',
  wishlists: { ...nothingYet, wishlist_groups: [] },
  wishlistsFetchingStatus: 'initial',
  wishlistCreateStatus: 'initial',
};

type State = SavedItemsState;
type Change = { is_delete: boolean; product_id: number };
type PageRequest = { page?: number; limit?: number } | undefined;

/**
 * What is held once a page has come: the first page starts over, the one that came last takes its own place again (a
 * retry), a later one goes to the end. An earlier page is too late: nothing.
 */
function joinRows<Row>(
  held: { page: number; rows: Row[] },
  answer: { page: number; rows: Row[] },
  limit: number,
): Row[] | undefined {
  // A first page replaces the rows whatever is held, so a refresh also drops the later pages.
  if (answer.page === 1) return answer.rows;
  if (answer.page < held.page) return undefined;
  // With page 3 held and a limit of 20, a second answer for page 3 keeps rows 0 to 39 and puts the
  // new ones behind them. Without the cut the rows of page 3 would stand there twice.
  const earlier = answer.page === held.page ? held.rows.slice(0, (held.page - 1) * limit) : held.rows;
  return [...earlier, ...answer.rows];
}

/** A wish for the opposite was made meanwhile: that one stays. */
function settleWish({ savedItemWishes: wishes }: State, { product_id, is_delete }: Change): void {
  // Save and then remove the same product quickly: the wish is now false. The answer to the save
  // compares it with true and leaves it; the answer to the removal compares it with false and
  // deletes it.
  if (wishes[product_id] === !is_delete) delete wishes[product_id];
}

const { begins, fails } = requestMarks<State>();

export const savedItemsReducers = {
  getSavedItemsRequest: begins<PageRequest>('savedItemsFetchingStatus'),
  getSavedItemsSuccess(state: State, { payload }: PayloadAction<SavedItemsPage>) {
    const rows = joinRows(state.savedItems, payload, payload.limit);
    // Page number and rows change together. A late page changes neither, though the status still
    // becomes done.
    if (rows) state.savedItems = { ...payload, rows };
    state.savedItemsFetchingStatus = 'done';
  },
  getSavedItemsFailure: fails('savedItemsFetchingStatus'),

  getSavedItemIdsRequest: begins('savedItemIdsFetchingStatus'),
  getSavedItemIdsSuccess(state: State, { payload }: PayloadAction<Record<string, boolean | undefined>>) {
    // Replaces the whole map but not the wishes, so a press that is still under way keeps its
    // heart.
    state.savedItemIds = payload;
    state.savedItemIdsFetchingStatus = 'done';
  },
  getSavedItemIdsFailure: fails('savedItemIdsFetchingStatus'),

  updateSavedItemsRequest(
    state: State,
    { payload }: PayloadAction<Change & { delayStateUpdateByMS?: number }>,
  ) {
    state.savedItemWishes[payload.product_id] = !payload.is_delete;
    state.savedItemsUpdateStatus = 'inProgress';
  },
  updateSavedItemsSuccess(
    state: State,
    { payload: { params } }: PayloadAction<{ response: unknown; params: Change }>,
  ) {
    // The confirmed value has to be written along with the settling: once the wish is gone, the
    // heart shows this one.
    state.savedItemIds[params.product_id] = !params.is_delete;
    settleWish(state, params);
    state.savedItemsUpdateStatus = 'done';
  },
  updateSavedItemsFailure(state: State, { payload }: PayloadAction<Change>) {
    // The confirmed id was not touched by the request, so dropping the wish brings the old heart
    // back.
    settleWish(state, payload);
    state.savedItemsUpdateStatus = 'error';
  },

  getWishlistsRequest: begins<PageRequest>('wishlistsFetchingStatus'),
  getWishlistsSuccess(state: State, { payload }: PayloadAction<WishlistsPage>) {
    const held = state.wishlists;
    // Lists lie under another name than `rows`, hence the wrapping. The limit is that of the held
    // answer, because it measures the held rows.
    const groups = joinRows(
      { page: held.page, rows: held.wishlist_groups },
      { page: payload.page, rows: payload.wishlist_groups },
      held.limit,
    );
    if (groups) state.wishlists = { ...payload, wishlist_groups: groups };
    state.wishlistsFetchingStatus = 'done';
  },
  getWishlistsFailure: fails('wishlistsFetchingStatus'),
  updateWishlistsSuccess(state: State, { payload }: PayloadAction<WishlistGroup>) {
    const groups = state.wishlists.wishlist_groups;
    const position = groups.findIndex(({ uuid }) => uuid === payload.uuid);
    // A list that isn't held is not added.
    if (position >= 0) groups[position] = payload;
  },
  deleteWishlistsSuccess(state: State, { payload }: PayloadAction<Pick<WishlistGroup, 'uuid'>>) {
    state.wishlists.wishlist_groups = state.wishlists.wishlist_groups.filter(
      ({ uuid }) => uuid !== payload.uuid,
    );
  },
};
