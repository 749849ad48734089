/*
 * Draws its children in a box and, when `hasDot` accepts the remaining props, a dot over them.
 * Those props travel together as `dot` to the check, the style and the content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAppTheme } from '../styles/theme';
import { type BadgeDotProps, DotContent, dotStyle, hasDot } from './BadgeDot';
import { useBadgeBox } from './useBadgeBox';

export type BadgeProps = BadgeDotProps & {
  children?: ReactNode;
  disableLayoutCalculation?: boolean;
  /** Of the box around the children. */
  iconStyle?: StyleProp<ViewStyle>;
};

/** Puts a dot, a count or an icon on a corner of its children. */
export function Badge({ children, disableLayoutCalculation = false, iconStyle, ...dot }: BadgeProps) {
  const { colors } = useAppTheme();
  // `onLayout` sits on the inner view around the children, while the resulting `boxSize` goes to
  // the outer box, which also holds the dot.
  const { boxSize, onLayout } = useBadgeBox(disableLayoutCalculation);
  return (
    <View style={[styles.box, boxSize]}>
      <View style={iconStyle} onLayout={onLayout}>
        {children}
      </View>
      {hasDot(dot) && (
        <View style={dotStyle(dot, colors, 20)}>
          <DotContent {...dot} fontWeight={dot.fontWeight ?? 'bold'} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
