/*
 * Lays out a horizontal row of collections under an optional heading, and supplies the tile that
 * goes in it. The banner and the collage list each hand CollectionRow a renderCard function, and
 * build their cards on CollectionTile, which gives them the same press effect, name line and
 * spacing. Neither part keeps state: presses go straight to the callbacks passed in.
 */
import type { ReactElement, ReactNode, Ref } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { TileRow } from '@/components/tiles/TileRow';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import type { ProductCollection } from '../model/productTypes';

/**
 * What the lists of banners and collages accept. They pass ref, productCollections and
 * containerStyle on to the row untouched.
 */
export type CollectionListProps = {
  ref?: Ref<View>;
  productCollections: ProductCollection[];
  onProductCollectionPress: (collection: ProductCollection) => void;
  onViewAllProductCollectionsPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * A card gets one collection and hands that same collection back when pressed.
 */
export type CollectionCardProps = Pick<CollectionListProps, 'onProductCollectionPress'> & {
  productCollection: ProductCollection;
};

type RowProps = Pick<CollectionListProps, 'ref' | 'productCollections' | 'containerStyle'> & {
  /** With it the row has a heading. */
  onViewAll?: () => void;
  /**
   * Stands before the collections and scrolls along with them.
   */
  first?: ReactElement;
  renderCard: (collection: ProductCollection) => ReactElement;
};

/** What the rows of banners and of collages have in common. */
export function CollectionRow({
  ref,
  productCollections,
  onViewAll,
  first,
  renderCard,
  containerStyle,
}: RowProps) {
  // An empty list removes everything, including the heading and the first tile, and the ref then
  // has no view to point to.
  if (productCollections.length === 0) return null;
  // With collapsable off, Android keeps this view in the native tree even when it has no style, so
  // that the ref can be measured.
  return (
    <View ref={ref} collapsable={false} style={containerStyle}>
      {onViewAll && (
        <HorizontalStoresListHeader
          title={i18n.t('storeDirectory.shopTheMarketplace')}
          shouldShowViewAll
          viewAllPressed={onViewAll}
          containerStyle={styles.header}
        />
      )}
      <TileRow
        data={productCollections}
        keyExtractor={({ id, slug }) => `${id}${slug}`}
        renderItem={({ item }) => renderCard(item)}
        ListHeaderComponent={first}
        initialNumToRender={3}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/**
 * The width comes from the card, since banners have a fixed one and collages follow the frame.
 */
type TileProps = { name: string; width: number; onPress: () => void; children: ReactNode };

export function CollectionTile({ name, width, onPress, children }: TileProps) {
  // No label of its own is needed: the name below the picture is text that screen readers read as
  // the button's.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, { width }, pressed && styles.pressed]}
    >
      {children}
      <VorplaTextV2 dynamicType="Subhead" numberOfLines={1} style={styles.name}>
        {name}
      </VorplaTextV2>
    </Pressable>
  );
}

/**
 * Each tile carries its gap on the right, so the first tile is spaced like the others, and the
 * last one's 12 adds to the row's right padding.
 */
const styles = StyleSheet.create({
  header: { marginTop: Spacing.EIGTH },
  row: { paddingLeft: GUTTER, paddingRight: Spacing.FOUR },
  tile: { marginRight: 12 },
  pressed: { opacity: 0.8 },
  name: { marginVertical: Spacing.EIGTH },
});
