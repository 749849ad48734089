/*
 * Draws the shopper's saved products as a grid of cards, each a switch for membership in one list.
 * The products and their paging come from useSavedItems, while the caller's ids decide which cards
 * are marked. A press goes through useListMembership; when that succeeds, onMarked tells the
 * caller, who has to pass changed ids back before the card looks different. What stands below the
 * grid depends on the status of the last load.
 */
import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { markChosen } from '@/platform/chosen';
import { i18n } from '@/core/i18n/i18n';
import { SavedThings } from '@/components/illustrations/SavedThings';
import { RetryNote } from '@/components/messages/RetryNote';
import { EmptyState } from '@/components/page/EmptyState';
import { useFrameWidth } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ProductImage } from '@/features/stores/products/cards/ProductMedia';
import { GRID_GAP, gridCardWidth } from '@/features/stores/products/cards/ProductsSearchLoading';
import type { MarketPlaceProduct, WishlistGroup } from '@/features/stores/products/model/productTypes';
import { type Membership, useListMembership } from '../common/useListMembership';
import { cardStyles } from '../common/WishlistCard';
import { useSavedItems } from '../model/heldPages';

type Props = {
  wishlist: WishlistGroup;
  /**
   * What counts as being in the list. No copy is kept here, so a card stays as it was until the
   * caller changes this.
   */
  wishlistSavedProductIds: number[];
  onMarked: (productId: number, isMarked: boolean) => void;
};

/** The saved products, each to be put into the list or taken out of it. */
export function SuggestedProductAddList({ wishlist, wishlistSavedProductIds, onMarked }: Props) {
  const { products, status, hasMore, load, loadMore } = useSavedItems();
  // Loads from the initial state only: if a load has already begun, finished or failed, mounting
  // doesn't start another. The effect event lets the effect read the status and still run just
  // once per mount.
  const loadIfUnknown = useEffectEvent(() => {
    if (status === 'initial') load();
  });
  useEffect(() => loadIfUnknown(), []);

  // Both halves are needed. No products while a load runs or after it failed doesn't mean that
  // nothing is saved; those cases fall through to the skeleton or the retry note.
  if (products.length === 0 && status === 'done') {
    return (
      <EmptyState
        picture={<SavedThings width={150} />}
        title={i18n.t('wishlistOverview.nothingSavedYet')}
        text={i18n.t('createWishlistFlow.nothingToAdd')}
      />
    );
  }
  // The cards stay in place whatever the status is, so a later page that fails puts its note below
  // the products that are already there.
  return (
    <>
      <View fsClass="fs-unmask" style={styles.grid}>
        {products.map((product) => (
          <ProductCard
            key={product.id}
            product={product}
            list={wishlist}
            isMarked={wishlistSavedProductIds.includes(product.id)}
            onMarked={(isMarked) => onMarked(product.id, isMarked)}
          />
        ))}
      </View>
      {status === 'inProgress' && <Skeleton rows={2} />}
      {status === 'error' && <RetryNote text={i18n.t('wishlist.savedFailed')} onRetry={loadMore} />}
      {/* In a tall window there is nothing to scroll. */}
      {status === 'done' && hasMore && (
        <PageButton kind="quiet" title={i18n.t('wishlist.showMore')} onPress={loadMore} />
      )}
    </>
  );
}

/**
 * The whole card is the button, and the mark in its corner only shows the state. The product's id
 * is added here because the rest of the membership doesn't carry it.
 */
function ProductCard({
  product,
  ...membership
}: Omit<Membership, 'productId'> & { product: MarketPlaceProduct }) {
  // The card's greatest width, from which the picture's size follows too: a width of 176 gives a
  // picture of 80.
  const width = gridCardWidth(useFrameWidth());
  // Whether toggle adds or removes depends on isMarked as the caller last passed it, so a failed
  // request leaves the next press doing the same as before.
  const { toggle, mark } = useListMembership({ ...membership, productId: product.id });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint={
        membership.isMarked ? undefined : `Selecting this will add ${product.title} to this wishlist`
      }
      {...markChosen('button', membership.isMarked)}
      onPress={toggle}
      style={[cardStyles.outline, styles.card, membership.isMarked && styles.marked, { maxWidth: width }]}
    >
      <View style={styles.top}>
        <View style={cardStyles.square}>
          <ProductImage product={product} imageSize={Math.round(width / 2.2)} />
        </View>
        {mark}
      </View>
      <VorplaTextV2 dynamicType="Footnote" numberOfLines={2}>
        {product.title}
      </VorplaTextV2>
    </Pressable>
  );
}

/**
 * A basis of 40% lets two cards share a row, since a third would need 120%. They grow to fill it,
 * and the maxWidth set on each card keeps a single last one from stretching across the whole row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GRID_GAP },
  card: { flexGrow: 1, flexBasis: '40%', gap: Spacing.EIGTH, padding: 12 },
  marked: { borderColor: theme.colors.successAction },
  top: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
});
