/*
 * On mount, adds the product to the heart's own list, if there is one, and then loads the lists to
 * choose from. Whether the product is saved is read from the store, while the marks on the lists
 * live in this sheet: the first add and the rows both write them through mark. Closing goes
 * through dismiss, which tells the surrounding screen to update and confirms a plain save when no
 * list was marked.
 */
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { RetryNote } from '@/components/messages/RetryNote';
import { PageButton } from '@/components/page/PageButton';
import { Skeleton } from '@/components/page/Skeleton';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ProductImage } from '@/features/stores/products/cards/ProductMedia';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import {
  selectIsProductChanging,
  selectIsProductSaved,
} from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import { FavoriteToggleButton } from '@/features/stores/storeDirectory/tiles/FavoriteToggleButton';
import { type Membership, useListMembership } from '../common/useListMembership';
import { useSayListFailed } from '../common/useSayListFailed';
import { useThumbnailSize, WishlistCard } from '../common/WishlistCard';
import { WishlistModal, type WishlistSheetProps } from '../common/WishlistModal';
import { WishlistScreenContext } from '../common/WishlistScreenContext';
import { useWishlists } from '../model/heldPages';
import { useAddSavedItem, useDeleteSavedItem } from '../model/savedItems';
import { useAddProductsToWishlist } from '../model/wishlistChanges';
import type { HeartProps } from './WishlistFavoriteButton';

/**
 * One component for each list, because useListMembership is a hook and can't be called inside a
 * map whose length changes.
 */
function ListChoice(membership: Membership) {
  const { toggle, mark } = useListMembership(membership);
  return (
    <WishlistCard wishlist={membership.list} isChosen={membership.isMarked} onPress={toggle} icon={mark} />
  );
}

type Props = HeartProps & WishlistSheetProps & { handleCreateNewList: () => void };

/** After the heart has saved a product: undo that, or put the product into lists. */
export function AddProductModal({ product, wishlist, handleCreateNewList, closeModal, ...sheet }: Props) {
  const dispatch = useAppDispatch();
  const { onWishlistProductsUpdated } = use(WishlistScreenContext);
  const isSaved = useAppSelector((state) => selectIsProductSaved(state, product.id));
  const isChanging = useAppSelector((state) => selectIsProductChanging(state, product.id));
  const { lists: held, status, isKnown, load, loadMore } = useWishlists();
  const { addSavedItem } = useAddSavedItem();
  const { deleteSavedItem } = useDeleteSavedItem();
  const thumbnailSize = useThumbnailSize();
  const sayFailed = useSayListFailed();

  // Lists marked since this sheet was mounted. It starts empty, and if it is still empty on
  // closing, dismiss may confirm the plain save.
  const [wishlistIds, setWishlistIds] = useState<WishlistGroup['id'][]>([]);
  // Drops the id before it may append it, so marking twice leaves one entry: from [1, 2], mark(1,
  // true) gives [2, 1] and mark(1, false) gives [2]. The updater form lets results that arrive
  // close together build on each other instead of on an old array.
  const mark = (id: WishlistGroup['id'], isMarked: boolean) =>
    setWishlistIds((ids) => [...ids.filter((other) => other !== id), ...(isMarked ? [id] : [])]);

  const addToOwnList = useAddProductsToWishlist({
    // The own list gets its mark here, after the request has succeeded, so a failed add leaves its
    // row unmarked.
    onSuccess: ({ wishlistId }) => mark(wishlistId, true),
    onError: (error) => sayFailed(wishlist?.name ?? '', error),
  });
  // Strict Mode runs a mount effect twice in development; the ref survives that, and the product
  // is sent to the list once.
  const hasBegun = useRef(false);
  const begin = useEffectEvent(async () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    // One after the other: lists that were read before the change would empty the heart again.
    if (wishlist) await addToOwnList.mutate({ productIds: [product.id], wishlistId: wishlist.id });
    // A heart without a list calls load even when the lists are known; one with a list does so
    // only when they aren't. Both values are those from when begin was called, even after the
    // await.
    if (!wishlist || !isKnown) load();
  });
  // void drops the promise, since an effect may return only a cleanup function.
  useEffect(() => void begin(), []);

  const toggle = () => {
    if (!isSaved) return addSavedItem(product.id);
    // The marks go together with the saved product, so saving it again from this sheet starts with
    // no list marked.
    setWishlistIds([]);
    deleteSavedItem(product.id);
  };
  const dismiss = () => {
    // The sheet stays mounted while it slides out. Another close request in that time would update
    // the screen and show the message twice.
    if (!sheet.visible) return;
    onWishlistProductsUpdated();
    // Silent when a list was marked, when the product isn't saved, and while a change is still
    // running, as its outcome isn't known yet.
    if (wishlistIds.length === 0 && isSaved && !isChanging)
      dispatch(setGlobalSnackBar({ text: i18n.t('addProductModal.successMsg'), duration: 2000 }));
    closeModal();
  };

  const isOwn = ({ uuid }: WishlistGroup) => uuid === wishlist?.uuid;
  // Moves the heart's own list to the front and keeps the others in order: [A, B, C] with B as its
  // own gives [B, A, C]. An own list that isn't held yet is not added, and without a wishlist the
  // order stays as it was.
  const lists = [...held.filter(isOwn), ...held.filter((list) => !isOwn(list))];
  // Unsaving the product hides the rows at once, even though the lists are still held.
  const showsLists = isSaved && lists.length > 0;
  // An error ends the loading state although the lists aren't known, so the skeleton gives way to
  // the retry note. With neither rows nor loading, the single button for a new list is shown: for
  // an unsaved product, for no lists at all, or after a failed first load.
  const isLoading = isSaved && !isKnown && status !== 'error';

  return (
    <WishlistModal
      {...sheet}
      title={i18n.t('addProductModal.title')}
      closeModal={dismiss}
      onEndReached={loadMore}
    >
      <View style={styles.row}>
        <View style={styles.thumbnail}>
          <ProductImage product={product} imageSize={thumbnailSize} />
        </View>
        <View style={styles.fills}>
          <VorplaTextV2 aria-live="polite" dynamicType="Headline" color={isSaved ? 'success' : 'info'}>
            {i18n.t(isSaved ? 'addProductModal.saved' : 'addProductModal.notSaved')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Body" numberOfLines={1}>
            {product.title}
          </VorplaTextV2>
        </View>
        <FavoriteToggleButton isFavorite={isSaved} name={product.title} onPress={toggle} />
      </View>
      {isLoading && <Skeleton rows={2} />}
      {showsLists && (
        <>
          <View style={styles.row}>
            <VorplaTextV2
              accessibilityRole="header"
              dynamicType="Subhead"
              fontWeight="bold"
              style={styles.fills}
            >
              {i18n.t('addProductModal.addToAList')}
            </VorplaTextV2>
            <VorplaButtonsV2
              buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
              buttonSize="small"
              leftIcon="add"
              title={i18n.t('addProductModal.newList')}
              onPress={handleCreateNewList}
            />
          </View>
          {lists.map((list) => (
            <ListChoice
              key={list.id}
              list={list}
              productId={product.id}
              isMarked={wishlistIds.includes(list.id)}
              onMarked={(isMarked) => mark(list.id, isMarked)}
            />
          ))}
        </>
      )}
      {isSaved && status === 'error' && (
        <RetryNote text={i18n.t('wishlist.listsFailed')} onRetry={loadMore} />
      )}
      {!showsLists && !isLoading && (
        <PageButton
          kind="secondary"
          leftIcon="add"
          title={i18n.t('addProductModal.addToAList')}
          onPress={handleCreateNewList}
        />
      )}
    </WishlistModal>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  thumbnail: { overflow: 'hidden', borderRadius: 8 },
  fills: { flex: 1 },
});
