/*
 * Shows collections as a row of pills with a name and a small picture, one of which can be
 * selected. The selection belongs to the caller: a press is only reported, and the row follows
 * when selectedCollectionId changes. The selected pill moves to the front, is coloured dark and
 * gets a close button that reports leaving the collection.
 */
import { useRef } from 'react';
import { FlatList, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { markChosen } from '@/platform/chosen';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { collectionName } from '../model/productHelpers';
import type { ProductCollection } from '../model/productTypes';
import type { CollectionCardProps } from './CollectionRow';

/**
 * The card doesn't decide whether it is selected, and it draws the close button only when it is.
 */
type CardProps = CollectionCardProps & {
  isSelectedCollection: boolean;
  onUnSelectedCollectionPress?: () => void;
};

export function ProductCollectionCardWithTitle({
  productCollection,
  isSelectedCollection: isSelected,
  onProductCollectionPress,
  onUnSelectedCollectionPress,
}: CardProps) {
  // Half of what the frame leaves after 64, rounded up: 390 gives 163, 391 gives 164. The close
  // button's 44 comes on top of this.
  const width = Math.ceil((useFrameWidth() - 64) / 2);
  const name = collectionName(productCollection);
  // The first product's picture stands for the collection. Without one the name takes the whole
  // pill.
  const picture = productCollection.Products?.[0]?.image_url;
  // The close button stands beside the pill, not inside it, so pressing it doesn't also report a
  // press on the collection. Pressing a selected pill still calls onProductCollectionPress; only
  // the button leaves it.
  return (
    <View style={styles.entry}>
      {isSelected && (
        <BaseButton
          type="icon"
          icon="close"
          iconSize={20}
          accessibilityLabel={i18n.t('products.leaveCollection', { name })}
          onPress={() => onUnSelectedCollectionPress?.()}
          style={styles.close}
        />
      )}
      <Pressable
        accessibilityRole="button"
        {...markChosen('button', isSelected)}
        onPress={() => onProductCollectionPress(productCollection)}
        style={[styles.pill, { width }, isSelected && styles.selected]}
      >
        <VorplaTextV2
          dynamicType="Footnote"
          color={isSelected ? 'contrast' : undefined}
          numberOfLines={2}
          style={styles.name}
        >
          {name}
        </VorplaTextV2>
        {picture ? <Image source={picture} accessibilityLabel="" style={styles.picture} /> : null}
      </Pressable>
    </View>
  );
}

type Props = {
  productCollections: ProductCollection[];
  /** That collection stands first. */
  selectedCollectionId?: number;
  /**
   * Called for the selected collection too, not just when the selection changes.
   */
  onProductCollectionPress?: (collection: ProductCollection) => void;
  onUnSelectedCollectionPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export function HorizontalProductCollectionCardWithTitleList({
  productCollections,
  selectedCollectionId,
  onProductCollectionPress,
  onUnSelectedCollectionPress,
  containerStyle,
}: Props) {
  const list = useRef<FlatList<ProductCollection>>(null);
  // With no selectedCollectionId nothing matches, and the collections keep the order they came in.
  const isSelected = ({ id }: ProductCollection) => id === selectedCollectionId;
  // Two filters put the selected collection first without disturbing the order of the rest: with 3
  // selected, 1, 2, 3, 4 becomes 3, 1, 2, 4. The keys are the ids alone, so a pill keeps its
  // identity when it moves, and ids have to be unique.
  return (
    <View style={containerStyle}>
      <FlatList
        ref={list}
        horizontal
        data={[
          ...productCollections.filter(isSelected),
          ...productCollections.filter((one) => !isSelected(one)),
        ]}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ProductCollectionCardWithTitle
            productCollection={item}
            isSelectedCollection={isSelected(item)}
            onUnSelectedCollectionPress={onUnSelectedCollectionPress}
            onProductCollectionPress={() => {
              // The pressed pill goes to the front once the caller selects it, so the row scrolls
              // back to its start, where it will be in view.
              list.current?.scrollToOffset({ offset: 0, animated: true });
              onProductCollectionPress?.(item);
            }}
          />
        )}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/**
 * The fixed height fits two lines of the name, and flex on the name pushes the picture to the
 * pill's right end.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 12 },
  entry: { flexDirection: 'row', alignItems: 'center' },
  close: { width: 44, height: 44 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    height: 60,
    marginHorizontal: Spacing.FOUR,
    paddingHorizontal: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.background,
  },
  selected: {
    backgroundColor: theme.colors.backgroundDarkPurple,
    borderColor: theme.colors.backgroundDarkPurple,
  },
  name: { flex: 1 },
  picture: { width: 36, height: 36, borderRadius: 4 },
});
