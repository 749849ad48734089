/*
 * Turns size, variant, colour and the disabled state into a glyph and, for variants other than
 * "default", a circle behind it. The component reads the theme, asks two pure functions for the
 * colours and merges the result with the caller's styles. The glyph's colour also serves as the
 * circle's border, so the two match unless iconColor is given.
 */
import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { type AppTheme, type ColorVariant, useAppTheme } from '../styles/theme';
import { type IconFamily, Glyph } from './Glyph';
import type { IconName } from './MaterialIcon';

type VorplaIconSize = 'mini' | 'small' | 'medium' | 'large';
type VorplaIconVariant = 'default' | 'filled' | 'outlined' | 'standard';

export type VorplaIconProps = Omit<ViewStyle, 'children'> &
  Pick<ViewProps, 'testID' | 'fsClass'> & {
    /** A glyph of the family `iconType`, or an element that is drawn as it is. */
    icon?: IconName | Exclude<ReactNode, string>;
    iconType?: IconFamily;
    /** "default" is the bare glyph; the others draw it in a circle. */
    variant?: VorplaIconVariant;
    /**
     * Left out, the icon takes the step "other": a circle of 50 with a glyph of 28.
     */
    size?: VorplaIconSize;
    color?: ColorVariant;
    disabled?: boolean;
    /** Changes the glyph, not its circle. */
    iconSize?: number;
    /**
     * Wins over the theme's colour, even while disabled, but reaches glyphs given by name only; an
     * element keeps its own colour.
     */
    iconColor?: string;
    /**
     * First choice for the circle's fill, ahead of colorOverride and of the disabled look. Without
     * a circle it has no effect.
     */
    iconBackgroundColor?: string;
    /**
     * Fills the circle when iconBackgroundColor is missing; the glyph and the border don't use it.
     */
    colorOverride?: string;
    accessibilityLabel?: string;
    containerStyle?: StyleProp<ViewStyle>;
    children?: ReactNode;
  };

/** Diameter of the circle, size of the glyph, border of the variant "outlined". */
const steps = {
  mini: { diameter: 20, glyph: 14, border: 0.75 },
  small: { diameter: 24, glyph: 16, border: 1 },
  medium: { diameter: 38, glyph: 24, border: 1.5 },
  large: { diameter: 90, glyph: 48, border: 2.5 },
  other: { diameter: 50, glyph: 28, border: 1 },
} as const;

type Colors = AppTheme['colors'];

/**
 * The order decides: disabled beats the variant, and "filled" beats the colour, since its circle
 * already carries that colour.
 */
function glyphColor(colors: Colors, color?: ColorVariant, variant?: VorplaIconVariant, disabled?: boolean) {
  if (disabled) return colors.disableAction;
  if (variant === 'filled') return colors.whiteText;
  const byVariant: Partial<Record<ColorVariant, string>> = {
    default: colors.icons.main,
    primary: colors.text,
    secondary: colors.action,
    info: colors.grayIcon,
    success: colors.successAction,
    warning: colors.warningAction,
    error: colors.errorAction,
    contrast: colors.texts.white,
  };
  // No colour, or one that the table lacks, ends in the theme's main text colour.
  return (color && byVariant[color]) ?? colors.texts.main;
}

function circleColor(colors: Colors, color?: ColorVariant, variant?: VorplaIconVariant, disabled?: boolean) {
  if (disabled) return colors.disableBackground;
  if (variant === 'filled') {
    const filled: Partial<Record<ColorVariant, string>> = {
      default: colors.grayIcon,
      primary: colors.backgroundDarkPurple,
      secondary: colors.action,
      info: colors.subTextV2,
      success: colors.successAction,
      warning: colors.warningAction,
      error: colors.errorAction,
    };
    return color && filled[color];
  }
  if (variant === 'outlined' || variant === 'standard') {
    const tinted: Partial<Record<ColorVariant, string>> = {
      primary: colors.backgroundGrayTransparent,
      secondary: colors.actionTransparent,
      info: colors.backgroundGrayTransparent,
      success: colors.successBackground,
      warning: colors.warningBackground,
      error: colors.errorBackground,
    };
    // "default" has no tint of its own and gets the plain background, as does a missing colour.
    return (color && tinted[color]) ?? colors.background;
  }
  return undefined;
}

/** An icon, bare or in a tinted circle. Further props are styles of its box. */
export function VorplaIcon({
  icon,
  iconType = 'MaterialIcons',
  variant = 'default',
  size,
  color,
  disabled,
  iconSize,
  iconColor,
  iconBackgroundColor,
  colorOverride,
  accessibilityLabel,
  containerStyle,
  children,
  testID,
  fsClass,
  ...boxStyle
}: VorplaIconProps) {
  const { colors } = useAppTheme();
  // The second fallback is for a size that the types don't allow but a caller passes all the same.
  const step = steps[size ?? 'other'] ?? steps.other;
  const ownColor = glyphColor(colors, color, variant, disabled);
  // False for the bare glyph, which style arrays skip. For "small" and "outlined" it gives 24 by
  // 24, radius 12 and a border of 1.
  const circle = variant !== 'default' && {
    width: step.diameter,
    height: step.diameter,
    borderRadius: step.diameter / 2,
    backgroundColor: iconBackgroundColor ?? colorOverride ?? circleColor(colors, color, variant, disabled),
    borderColor: color === 'default' ? colors.borderLight : ownColor,
    borderWidth: variant === 'outlined' ? step.border : 0,
  };
  // Later styles win: single style props over containerStyle, and that over the circle. A width
  // prop therefore resizes the box but leaves the radius and the glyph as the step set them.
  return (
    <View
      testID={testID}
      fsClass={fsClass}
      role={accessibilityLabel ? 'img' : undefined}
      accessible={accessibilityLabel ? true : undefined}
      aria-label={accessibilityLabel}
      style={[circle && styles.circle, circle, containerStyle, boxStyle]}
    >
      {typeof icon === 'string' ? (
        <Glyph family={iconType} name={icon} size={iconSize ?? step.glyph} color={iconColor ?? ownColor} />
      ) : (
        <View>{icon}</View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
