/*
 * Draws the heart on a product card and runs a press through to its end: save if the heart is
 * empty, import the sheets, and show the fitting one. The sheets are imported on a press, so cards
 * can be drawn without them. isBusy is held from the press until finish, which runs when the
 * sheets have gone or the import has failed.
 */
import { type ComponentType, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { useIsAGuestUser, useIsWishlistsEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import type { MarketPlaceProduct, WishlistGroup } from '@/features/stores/products/model/productTypes';
import {
  selectIsProductInList,
  selectIsProductSaved,
} from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import { FavoriteToggleButton } from '@/features/stores/storeDirectory/tiles/FavoriteToggleButton';
import { useAddSavedItem, useLoadSavedItemIds } from '../model/savedItems';
import type { HeartSheetsProps } from './HeartSheets';

export type HeartProps = {
  product: MarketPlaceProduct;
  /** The list that the card is shown in: the heart is about that list. */
  wishlist?: WishlistGroup;
};

type Opening = Pick<HeartSheetsProps, 'first'> & { Sheets: ComponentType<HeartSheetsProps> };

/** In its parent's upper right corner. An empty heart saves at once; a full one asks first. */
export function WishlistFavoriteButton({ product, wishlist }: HeartProps) {
  const dispatch = useAppDispatch();
  const isEnabled = useIsWishlistsEnabled();
  const isGuest = useIsAGuestUser();
  // With a wishlist the heart can be empty although the product is saved, since only that list
  // counts.
  const isSaved = useAppSelector((state) =>
    wishlist ? selectIsProductInList(state, product.id, wishlist) : selectIsProductSaved(state, product.id),
  );
  const { addSavedItem } = useAddSavedItem();
  const [opening, setOpening] = useState<Opening>();
  // A ref, because a second press may come before the next render and would still read the old
  // state.
  const isBusy = useRef(false);
  // Stands above the early return, as hooks must run on each render; its argument turns the
  // loading off instead.
  useLoadSavedItemIds(isEnabled && !isGuest);
  if (!isEnabled) return null;

  const say = (text: string) => dispatch(setGlobalSnackBar({ text, duration: 4000 }));
  const finish = () => {
    isBusy.current = false;
    setOpening(undefined);
  };
  const press = () => {
    if (isGuest) return void say(i18n.t('wishlist.signIn'));
    // A second press before the sheet covers the heart.
    if (isBusy.current) return;
    isBusy.current = true;
    // Only saves the product, even for a heart that belongs to a list; the add sheet puts it into
    // that list afterwards.
    if (!isSaved) addSavedItem(product.id);
    // isSaved keeps its value from the press in here, so the save just begun can't turn 'add' into
    // 'remove'.
    loadSheets().then(
      (Sheets) => setOpening({ Sheets, first: isSaved ? 'remove' : 'add' }),
      (error: unknown) => {
        captureException(error);
        finish();
        // An empty heart has already begun its save and needs no sheet for that. A full one has
        // done nothing yet, so the user is told.
        if (isSaved) say(i18n.t('wishlist.removeFailed'));
      },
    );
  };

  return (
    <>
      <FavoriteToggleButton
        isFavorite={isSaved}
        name={product.title}
        onPress={press}
        containerStyle={styles.corner}
      />
      {opening && (
        <opening.Sheets product={product} wishlist={wishlist} first={opening.first} onGone={finish} />
      )}
    </>
  );
}

/**
 * A module that has been loaded is kept by the runtime, so later presses resolve without fetching
 * it again.
 */
const loadSheets = () => import('./HeartSheets').then((module) => module.HeartSheets);

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 0, right: 0, zIndex: 1 } });
