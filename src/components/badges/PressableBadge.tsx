/*
 * Wraps its children in a box and lays a pressable dot over one corner. useBadgeBox gives the box
 * its size from the measured children, and the functions of BadgeDot decide whether the dot is
 * drawn, where it sits and what it shows.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useAppTheme } from '../styles/theme';
import { type BadgeDotProps, DotContent, dotStyle, hasDot } from './BadgeDot';
import { useBadgeBox } from './useBadgeBox';

type PressableBadgeProps = BadgeDotProps & {
  children?: ReactNode;
  disableLayoutCalculation?: boolean;
  badgeHitSlop?: number;
  onPress?: () => void;
  /** What a press on the dot does, in words. */
  accessibilityLabel?: string;
};

/** A badge whose dot can be pressed. */
export function PressableBadge({
  children,
  disableLayoutCalculation = false,
  badgeHitSlop = 0,
  onPress,
  accessibilityLabel,
  ...dot
}: PressableBadgeProps) {
  const { colors } = useAppTheme();
  // The box is 36 by 36 until the children report a width, and then keeps that first size even if
  // they change later. With disableLayoutCalculation both values are undefined and the box simply
  // wraps its children.
  const { boxSize, onLayout } = useBadgeBox(disableLayoutCalculation);
  return (
    <View style={[styles.box, boxSize]}>
      <View onLayout={onLayout}>{children}</View>
      {hasDot(dot) && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          hitSlop={badgeHitSlop}
          onPress={() => onPress?.()}
          style={dotStyle(dot, colors, 25)}
        >
          <DotContent {...dot} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
