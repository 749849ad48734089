/*
 * Wraps a Chip in the size and text style used on store tiles. With a handler it becomes a button;
 * without one it lets presses through to whatever lies beneath.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Chip, type ChipProps } from '@/components/messages/Chip';

type Props = Pick<ChipProps, 'chipType' | 'fontWeight' | 'numberOfLines'> & {
  text: string;
  onPress?: () => void;
  /**
   * Keeps the chip at its full width while others in the row shrink, so a short count isn't cut
   * off.
   */
  isRigid?: boolean;
};

/** A small label on a store's tile, which may take presses of its own. */
export function TileChip({ text, onPress, isRigid, ...look }: Props) {
  const chip = (
    <Chip content={text} chipTextSize="small" textTransform="none" style={styles.chip} {...look} />
  );
  const style = [styles.box, isRigid && styles.rigid];
  return onPress ? (
    <Pressable accessibilityRole="button" hitSlop={8} onPress={onPress} style={style}>
      {chip}
    </Pressable>
  ) : (
    <View pointerEvents="none" style={style}>
      {chip}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, maxWidth: '100%' },
  rigid: { flexShrink: 0 },
  chip: { alignItems: 'stretch' },
});
