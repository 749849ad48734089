/*
 * Draws a bordered box with a shadow and wraps it in a plain view or a touchable, depending on
 * whether there is a press handler. The width comes from the frame and the page context, the
 * colours from the theme. Border, size and shadow sit on the inner view, while the remaining
 * touchable props go to the wrapper.
 */
import { use } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { GUTTER, InPageContext, useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { type AppTheme, type ColorVariant, useAppTheme, useBackgroundColor } from '../styles/theme';

export type CardProps = Omit<TouchableOpacityProps, 'disabled'> & {
  disabled?: boolean;
  fsClass?: string;
  /** "default", "secondary", "success", "warning" or "error" tint the card. */
  color?: ColorVariant;
  /** A border of a full point. */
  hasBorder?: boolean;
  borderRadius?: number;
  /**
   * Leaving it out isn't the same as "none": it gives a faint shadow of opacity 0.04 without
   * offset.
   */
  shadow?: 'none' | 'light' | 'normal' | 'overlay';
  /**
   * Reaches the wrapper only when `style` isn't given.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes first in the list, so the card's own padding, width, colours and border win over it.
   */
  contentStyle?: StyleProp<ViewStyle>;
};

const shadowOpacity = { none: 0, light: 0.1, normal: 0.2, overlay: 0.4 } as const;

function cardShadow(
  { dark, colors }: AppTheme,
  shadow: CardProps['shadow'],
  hasBorder: boolean,
): ViewStyle | undefined {
  // Adds nothing, so a shadow set in `contentStyle` stays. The zeros for the dark theme below
  // override such a shadow instead.
  if (shadow === 'none') return undefined;
  if (dark) return { shadowRadius: 0, shadowOpacity: 0, shadowOffset: { width: 0, height: 0 }, elevation: 0 };
  return {
    shadowColor: colors.shadow,
    shadowRadius: 3,
    shadowOpacity: (shadow && shadowOpacity[shadow]) ?? 0.04,
    shadowOffset: shadow ? { width: 2, height: 5 } : { width: 0, height: 0 },
    elevation: Platform.OS === 'android' && hasBorder ? 0 : 3,
  };
}

/** A bordered box, from gutter to gutter in a page, else 40 points narrower than the frame. It can be pressed, and doesn't dim then. */
export function Card({
  children,
  onPress,
  disabled = false,
  color,
  hasBorder = false,
  borderRadius = 10,
  shadow,
  containerStyle,
  contentStyle,
  style,
  ...touchableProps
}: CardProps) {
  const theme = useAppTheme();
  const { colors } = theme;
  const frameWidth = useFrameWidth();
  // Outside a page a frame of 400 gives 360. The maximum width of 100% still keeps the card within
  // a narrower parent.
  const width = frameWidth - (use(InPageContext) ? 2 * GUTTER : Spacing.FORTY);
  const backgroundColor = useBackgroundColor(color);
  // A variant without an entry here gets the light border, as does a card without a colour.
  const borders: Partial<Record<ColorVariant, string>> = {
    default: colors.disableAction,
    secondary: colors.action,
    success: colors.successAction,
    warning: colors.warningAction,
    error: colors.errorAction,
  };
  const content = (
    <View
      style={[
        contentStyle,
        styles.content,
        {
          width,
          borderRadius,
          backgroundColor,
          borderWidth: hasBorder ? 1 : 0.8,
          borderColor: (color && borders[color]) ?? colors.borderLight,
        },
        cardShadow(theme, shadow, hasBorder),
        style,
      ]}
    >
      {children}
    </View>
  );
  // A card that nobody can press isn't a button, and takes no focus.
  if (!onPress) {
    return (
      <View style={style ?? containerStyle} {...touchableProps}>
        {content}
      </View>
    );
  }
  // The spread comes last, so a caller can replace the role or the active opacity. A disabled card
  // with a handler is still a button, but doesn't react.
  return (
    <TouchableOpacity
      activeOpacity={1}
      accessibilityRole="button"
      onPress={onPress}
      disabled={disabled}
      style={style ?? containerStyle}
      {...touchableProps}
    >
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'center', maxWidth: '100%', padding: Spacing.SIXTEEN, borderStyle: 'solid' },
});
