/*
 * Draws grey placeholders for a two-column grid of stores, in one of two shapes: a wide picture
 * with a line below, or a bordered card with a round logo in its middle. Column width and gap come
 * from the product grid's helpers.
 */
import { StyleSheet, View } from 'react-native';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { GRID_GAP, gridCardWidth } from './ProductsSearchLoading';

/**
 * The default of 2 rows gives four tiles.
 */
type Props = { numRows?: number; type?: 'image' | 'card-large' };

/** Two columns of store tiles that are still to come. It brings its own gutter. */
export function StoreLoadingSkeleton({ numRows = 2, type = 'image' }: Props) {
  // No gutter is passed, so the width assumes the usual one, which the grid style applies as its
  // padding. The two have to stay equal.
  const width = gridCardWidth(useFrameWidth());
  // For a width of 200, the large card is 180 high with a line of 60; the image tile is 200 high
  // with a picture of 150 and a line of 120.
  const isCard = type === 'card-large';
  return (
    <Skeleton>
      <View style={styles.grid}>
        {Array.from({ length: numRows * 2 }, (_, place) => (
          <View
            key={`store-${place}`}
            style={[styles.tile, isCard && styles.card, { width, height: isCard ? 0.9 * width : width }]}
          >
            {isCard ? (
              <Bone width={56} height={56} radius={28} />
            ) : (
              <Bone height={0.75 * width} radius={10} />
            )}
            <Bone width={(isCard ? 0.3 : 0.6) * width} />
          </View>
        ))}
      </View>
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GRID_GAP, paddingHorizontal: GUTTER },
  tile: { gap: Spacing.EIGTH },
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
  },
});
