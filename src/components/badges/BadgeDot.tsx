/*
 * Draws the small mark on the corner of something else: empty, with a count, or with an icon. A
 * caller asks hasDot first, gives the result of dotStyle to the element it draws, and puts
 * DotContent inside with the same props. Nothing here holds state, so the look follows from the
 * props and the theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { type AppTheme, useAppTheme } from '../styles/theme';
import type { FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

export type BadgeDotProps = {
  badgeContent?: 'none' | 'count' | 'icon';
  /** Above 99 it reads "99+". */
  count?: number;
  icon?: IconName | Exclude<ReactNode, string>;
  badgeIconSize?: 'small' | 'medium';
  iconSize?: number;
  badgeBackgroundColor?: string;
  badgeContentColor?: string;
  /** The corner; default top right. */
  anchorOrigin?: { vertical?: 'top' | 'bottom'; horizontal?: 'left' | 'right' };
  style?: StyleProp<ViewStyle>;
  fontWeight?: FontWeightName;
};

/** A count badge without a count isn't drawn. */
export const hasDot = ({ badgeContent, count }: BadgeDotProps) =>
  badgeContent !== 'count' || count !== undefined;

const circle = (diameter: number): ViewStyle => ({
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
});

/**
 * Later entries win, so the caller's style can override whatever comes before it. In the default
 * corner a count of 12 moves the right edge from 0 to -8 and a count of 120 to -16, so the wider
 * pill grows outwards instead of covering more of what it marks.
 */
export function dotStyle(
  props: BadgeDotProps,
  colors: AppTheme['colors'],
  iconDiameter: number,
): StyleProp<ViewStyle> {
  const { badgeContent, count = 0, badgeIconSize, anchorOrigin, badgeBackgroundColor, style } = props;
  // With no entry here, as for 'none' or an unset badgeContent, the dot becomes a circle of 12.
  const sizes: Partial<Record<string, ViewStyle>> = {
    count: { height: 16, minWidth: 16, borderRadius: 8, paddingHorizontal: 4 },
    icon: circle(badgeIconSize === 'small' ? 14 : iconDiameter),
  };
  return [
    styles.dot,
    anchorOrigin?.vertical === 'bottom' ? { bottom: 0 } : { top: 0 },
    anchorOrigin?.horizontal === 'left' ? { left: 0 } : { right: 0 },
    (badgeContent && sizes[badgeContent]) ?? circle(12),
    { backgroundColor: badgeBackgroundColor ?? colors.errorAction },
    badgeContent === 'count' && count > 99 && { right: -16 },
    badgeContent === 'count' && count > 9 && count <= 99 && { right: -8 },
    style,
  ];
}

/** What stands in the dot. */
export function DotContent({
  badgeContent,
  count = 0,
  icon,
  badgeIconSize,
  iconSize,
  badgeContentColor,
  fontWeight,
}: BadgeDotProps) {
  const { colors } = useAppTheme();
  const color = badgeContentColor ?? colors.whiteText;
  if (badgeContent === 'count') {
    // Font scaling is held at 1 because the pill is 16 high and cuts off what overflows.
    return (
      <VorplaTextV2
        dynamicType="Caption2"
        fontWeight={fontWeight}
        maxFontSizeMultiplier={1}
        style={[styles.count, { color }]}
      >
        {count > 99 ? '99+' : count}
      </VorplaTextV2>
    );
  }
  if (badgeContent !== 'icon') return null;
  // A string is a glyph name and gets colour and size; a node is drawn as it is, so
  // badgeContentColor and iconSize don't reach it.
  return typeof icon === 'string' ? (
    <MaterialIcon name={icon} size={iconSize ?? (badgeIconSize === 'small' ? 8 : 12)} color={color} />
  ) : (
    <View style={styles.centred}>{icon}</View>
  );
}

const styles = StyleSheet.create({
  dot: { position: 'absolute', overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  count: { lineHeight: 16, letterSpacing: 0 },
});
