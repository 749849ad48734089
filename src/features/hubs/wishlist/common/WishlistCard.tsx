/*
 * Draws a list as a card with a thumbnail, its name and its number of products. The props decide
 * what the card is: something to look at, a button, or a choice that is marked or not. The
 * thumbnail's size and the card styles are used by other cards as well, so a change to them shows
 * in several places.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { markChosen } from '@/platform/chosen';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { productCountText } from '../model/wishlistHelpers';

/**
 * A fifth of the frame's width, but at most 80: a frame of 320 gives 64, and from 400 on it stays
 * at 80.
 */
export const useThumbnailSize = () => Math.min(80, Math.round(useFrameWidth() / 5));

/** Up to four pictures in a square. The list's name stands beside it. */
export function WishlistImage({ imageUrls }: { imageUrls: string[] }) {
  const size = useThumbnailSize();
  // The first four are taken before empty entries are dropped, so a fifth picture doesn't move up
  // into a gap.
  const urls = imageUrls.slice(0, 4).filter(Boolean);
  // The first column gets the odd picture: three are split into two and one, and the single one
  // fills its column's full height. With one picture the second column is empty and is filtered
  // out, as it would otherwise take half of the square.
  const half = Math.ceil(urls.length / 2);
  const columns = [urls.slice(0, half), urls.slice(half)].filter((column) => column.length > 0);
  return (
    <View style={[cardStyles.square, { width: size, height: size }, urls.length === 0 && cardStyles.empty]}>
      {urls.length === 0 && <MaterialIcon name="favorite-border" size={28} color={theme.colors.action} />}
      {columns.map((column, i) => (
        <View key={i} style={styles.column}>
          {column.map((url, j) => (
            <Image key={j} source={url} accessibilityLabel="" contentFit="cover" style={styles.fills} />
          ))}
        </View>
      ))}
    </View>
  );
}

type Props = {
  wishlist: WishlistGroup;
  onPress?: (wishlist: WishlistGroup) => void;
  icon?: ReactNode;
  /** For a card that is a choice. */
  isChosen?: boolean;
  /**
   * Comes after the card's own style and therefore wins, as when a row widens the right padding to
   * make room for its menu.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * An isChosen of false still makes the card a choice, one that isn't taken; only undefined leaves
 * the marking out. Without onPress there is neither a button role nor a click event. With it, the
 * caller's handler runs before the event is sent.
 */
export function WishlistCard({ wishlist, onPress, icon, isChosen, containerStyle }: Props) {
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      {...(isChosen !== undefined && markChosen('button', isChosen))}
      onPress={
        onPress &&
        (() => {
          onPress(wishlist);
          GAEventCatalog.Wishlist.WishlistCardClicked();
        })
      }
      style={[cardStyles.card, containerStyle]}
    >
      <WishlistImage imageUrls={wishlist.product_image_urls} />
      <View style={styles.fills}>
        <VorplaTextV2 dynamicType="Subhead" fontWeight="bold" numberOfLines={1}>
          {wishlist.name}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {productCountText(wishlist.product_count)}
        </VorplaTextV2>
      </View>
      {icon}
    </Pressable>
  );
}

/**
 * Kept apart because it is used twice: alone as a style, and spread into the card style.
 */
const outline = {
  borderRadius: 10,
  borderWidth: 1,
  borderColor: theme.colors.borderLight,
  backgroundColor: theme.colors.card,
};

/**
 * In the card style, paddingRight takes precedence over the general padding on that side.
 */
export const cardStyles = StyleSheet.create({
  outline,
  card: {
    ...outline,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: Spacing.EIGTH,
    paddingRight: 12,
  },
  square: { flexDirection: 'row', gap: Spacing.TWO, overflow: 'hidden', borderRadius: 8 },
  empty: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.colors.lilacBackground },
});

/**
 * Equal flex lets two columns, and the pictures within one, share the room evenly. The texts use
 * the same style to take the width that the thumbnail and the icon leave.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: Spacing.TWO },
  fills: { flex: 1 },
});
