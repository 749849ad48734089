/*
 * Draws the placeholder for a two-column product grid while products load, optionally with a row
 * of collection cards above it. It also exports the gap and the card width of that grid, which the
 * store skeleton and the real product list use too, so that placeholders and cards line up. Change
 * either here and all of them move together.
 */
import { StyleSheet, View } from 'react-native';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { CARD_HEIGHT_DEFAULT, CARD_WITH_DEFAULT } from '../collections/collectionConstants';

/**
 * Both the space between the two columns and the space below a row of the product list.
 */
export const GRID_GAP = 12;

/** Of two cards side by side between the gutters. */
export const gridCardWidth = (frameWidth: number, gutter = GUTTER) =>
  Math.floor((frameWidth - 2 * gutter - GRID_GAP) / 2);

/**
 * A row is two tiles, so the default of 3 rows draws six.
 */
type Props = { numRows?: number; showTopCollectionsLoading?: boolean; containerPadding?: number };

export function ProductsSearchLoading({
  numRows = 3,
  showTopCollectionsLoading,
  containerPadding = 0,
}: Props) {
  // The width leaves room for at least the usual gutter even when containerPadding is 0 and the
  // parent brings the padding. In a frame of 390 with a gutter of 16 it is (390 - 32 - 12) / 2 =
  // 173. Rounding down keeps both cards and their gap within the row, so the second doesn't wrap.
  const width = gridCardWidth(useFrameWidth(), Math.max(GUTTER, containerPadding));
  return (
    <View style={[styles.clipped, { paddingHorizontal: containerPadding }]}>
      <Skeleton>
        {showTopCollectionsLoading && (
          <>
            <View style={styles.row}>
              {Array.from({ length: 3 }, (_, i) => (
                <View key={i} style={styles.tile}>
                  <Bone width={CARD_WITH_DEFAULT} height={CARD_HEIGHT_DEFAULT} radius={10} />
                  <Bone width={128} radius={4} />
                </View>
              ))}
            </View>
            <Bone width={120} height={20} radius={4} />
          </>
        )}
        <View style={[styles.row, styles.grid]}>
          {Array.from({ length: numRows * 2 }, (_, i) => (
            <View key={i} style={styles.tile}>
              <Bone width={width} height={width} radius={10} />
              <Bone width={width * 0.8} radius={4} />
              <Bone width={width * 0.4} radius={4} />
            </View>
          ))}
        </View>
      </Skeleton>
    </View>
  );
}

/**
 * The collection cards don't wrap, so what runs past the edge is cut off.
 */
const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  row: { flexDirection: 'row', gap: GRID_GAP },
  grid: { flexWrap: 'wrap' },
  tile: { gap: Spacing.EIGTH, paddingBottom: Spacing.EIGTH },
});
