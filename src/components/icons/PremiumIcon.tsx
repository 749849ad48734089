/*
 * Draws a round badge that holds either the plan's mark or a gradient glyph. The circle and its
 * content are sized separately, from tables or a number. `paint` chooses the circle's colours and
 * `content` what goes inside; a given `color` takes precedence over the active state in both when
 * the mark is shown.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type ColorVariant, useAppTheme, useColor } from '../styles/theme';
import { FlatVorplaIcon } from './FlatVorplaIcon';
import { GradientGlyph } from './GradientGlyph';
import type { IconName } from './MaterialIcon';
import { PremiumMark } from './PremiumMark';

type Size = 'mini' | 'small' | 'medium' | 'large';

interface Props {
  /** Shows the plan's mark in place of a glyph. */
  isVorplaIcon?: boolean;
  /** Size of the mark, and of the circle unless `standardIconSize` says otherwise. */
  vorplaIconSize?: Size;
  /**
   * Sizes the circle alone and wins over `vorplaIconSize` there.
   */
  standardIconSize?: Size;
  icon?: IconName;
  iconSize?: number;
  accessibilityLabel?: string;
  /** On (the default): gold on dark purple. Off: grey on the plain background. */
  inActive?: boolean;
  /** Draws circle and mark in this one colour, without a fill. */
  color?: ColorVariant;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * With a width of 0, "medium" shows no border, even when `color` is set.
 */
const circles: Record<Size, { diameter: number; borderWidth: number }> = {
  mini: { diameter: 22, borderWidth: 1.15 },
  small: { diameter: 26, borderWidth: 1.15 },
  medium: { diameter: 35, borderWidth: 0 },
  large: { diameter: 66, borderWidth: 1.65 },
};
const marks: Record<Size, { width: number; height: number }> = {
  mini: { width: 11.79, height: 14.5 },
  small: { width: 14.15, height: 17.4 },
  medium: { width: 22.34, height: 22.34 },
  large: { width: 36.85, height: 45.96 },
};

/** The Premium plan's badge. */
export function PremiumIcon({
  isVorplaIcon,
  vorplaIconSize,
  standardIconSize,
  icon,
  iconSize = 24,
  accessibilityLabel,
  inActive = true,
  color,
  containerStyle,
}: Props) {
  const { colors } = useAppTheme();
  const flatColor = useColor(color);
  const circleSize = standardIconSize ?? vorplaIconSize;
  // For example, "large" as standard size with "small" as mark size gives a circle of 66 around a
  // mark of 14.15 × 17.4. Without any size the circle is 42 wide and has no border, and the mark
  // is the small one.
  const { diameter, borderWidth } = (circleSize && circles[circleSize]) ?? { diameter: 42, borderWidth: 0 };
  const mark = (vorplaIconSize && marks[vorplaIconSize]) ?? marks.small;

  const paint = () => {
    if (color) return { backgroundColor: 'transparent', borderColor: flatColor };
    return inActive
      ? { backgroundColor: colors.backgroundDarkPurple, borderColor: colors.premiumAction }
      : { backgroundColor: colors.background, borderColor: colors.subTextV2 };
  };
  const content = () => {
    if (isVorplaIcon) {
      // The one-colour mark has a fixed size, so with `color` the mark size changes only the
      // circle.
      return color ? <FlatVorplaIcon color={flatColor} /> : <PremiumMark {...mark} grey={!inActive} />;
    }
    // A glyph is left out when there is no name, but the circle is still drawn. Its gradient stays
    // the same whatever `color` and `inActive` say.
    if (!icon) return null;
    return (
      <GradientGlyph
        name={icon}
        size={iconSize}
        colors={[colors.premiumAction, colors.premiumBackground]}
        accessibilityLabel={accessibilityLabel}
      />
    );
  };
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2, borderWidth };
  // The order matters: `containerStyle` can change the circle's measures, but `paint` comes last
  // and keeps its background and border colours.
  return <View style={[styles.circle, circle, containerStyle, paint()]}>{content()}</View>;
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
