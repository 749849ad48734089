/*
 * Draws placeholder blocks in a row or a column while cards load. Sizes that the caller leaves out
 * are derived from the width of the page frame.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFrameWidth } from '@/components/page/frame';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';

type Props = {
  /**
   * Sets the width of the container as well as of each block.
   */
  itemWidth?: number;
  itemHeight?: number;
  isHorizontal?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  numberOfItems?: number;
};

/** Blocks of the size of the cards that are loading. */
export function OffersLoadingSkeleton({
  itemWidth,
  itemHeight,
  isHorizontal,
  containerStyle,
  numberOfItems = 1,
}: Props) {
  // The frame less a margin on both sides. The default height is 0.6 of this, not of `itemWidth`:
  // with a base of 300, a block is 180 high even if the caller makes it 120 wide.
  const baseWidth = useFrameWidth() - 2 * Spacing.SIXTEEN;
  const width = itemWidth ?? baseWidth;
  return (
    <View style={[styles.container, { width }, containerStyle]}>
      <Skeleton>
        <View style={isHorizontal ? styles.row : styles.column}>
          {Array.from({ length: numberOfItems }, (_, index) => (
            <Bone
              key={`offer-skeleton-${index}`}
              width={width}
              height={itemHeight ?? 0.6 * baseWidth}
              radius={10}
            />
          ))}
        </View>
      </Skeleton>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginLeft: Spacing.SIXTEEN, marginVertical: Spacing.EIGTH },
  row: { flexDirection: 'row', gap: Spacing.EIGTH },
  column: { gap: Spacing.EIGTH },
});
