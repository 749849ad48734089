/*
 * Draws a rounded label whose colours come from the `chipLooks` table and whose text size and
 * inner space come from `sizes`. A string or number is wrapped in a row with an optional icon;
 * other content goes into the pill untouched. The label is built first and then placed in one of
 * three frames: two gradients for their own chip types, or a plain view for the rest.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { ColorsV2 } from '../styles/colors';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { chipLooks, chipShadow, type ChipType } from './chipTypes';

export type ChipProps = {
  /** An element is placed as it is. */
  content?: ReactNode;
  /** Of a text. */
  numberOfLines?: number;
  chipType?: ChipType;
  chipTextSize?: 'xSmall' | 'small' | 'medium' | 'large';
  /** Text style in place of the size's; the space around it stays. */
  textSizeOverride?: DynamicType;
  fontWeight?: FontWeightName;
  textTransform?: TextStyle['textTransform'];
  leftIcon?: IconName;
  leftIconSize?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Not for the gradient kinds. */
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The space is put around the label as margins, not on the pill as padding, so an element passed
 * as `content` gets none of it.
 */
const sizes = {
  xSmall: { type: 'Navigation', horizontal: Spacing.FOUR + Spacing.TWO, vertical: Spacing.TWO },
  small: { type: 'Caption2', horizontal: Spacing.EIGTH, vertical: Spacing.FOUR },
  medium: { type: 'Caption1', horizontal: Spacing.EIGTH + Spacing.TWO, vertical: Spacing.FOUR + Spacing.TWO },
  large: { type: 'Subhead', horizontal: Spacing.EIGTH + Spacing.FOUR, vertical: Spacing.EIGTH },
} as const;

/** A pill label. It takes no presses: wrap it where it should. */
export function Chip({
  content,
  numberOfLines = 1,
  chipType,
  chipTextSize = 'medium',
  textSizeOverride,
  fontWeight = 'medium',
  textTransform = 'capitalize',
  leftIcon,
  leftIconSize = 17,
  disabled = false,
  style,
  containerStyle,
}: ChipProps) {
  const { colors } = useAppTheme();
  // Undefined without a `chipType`. The text then keeps the colour `VorplaTextV2` gives it, unless
  // the chip is disabled, and the pill has no fill of its own.
  const look = chipType && chipLooks[chipType];
  const size = sizes[chipTextSize];
  const textColor = disabled ? ColorsV2.darkGray : look?.text;

  // The check is on the type and not on truth, so the number 0 is drawn as a label as well.
  const label =
    typeof content === 'string' || typeof content === 'number' ? (
      <View
        style={[styles.label, size && { marginHorizontal: size.horizontal, marginVertical: size.vertical }]}
      >
        {leftIcon ? <MaterialIcon name={leftIcon} size={leftIconSize} color={look?.text} /> : null}
        <VorplaTextV2
          dynamicType={textSizeOverride ?? size?.type}
          fontWeight={fontWeight}
          numberOfLines={numberOfLines}
          style={[styles.text, { textTransform }, textColor !== undefined && { color: textColor }]}
        >
          {content}
        </VorplaTextV2>
      </View>
    ) : (
      content
    );

  // A disabled premium chip passes this by and ends in the plain view below, where it gets the
  // grey fill.
  if (chipType === 'filter_label_premium' && !disabled) {
    return (
      <LinearGradient
        colors={[colors.premiumAction, colors.premiumBackground]}
        style={[styles.pill, chipShadow, style]}
      >
        {label}
      </LinearGradient>
    );
  }
  // Start at x 1 and end at x 0 make the colours run across the pill, instead of from top to
  // bottom as by default.
  if (chipType === 'filter_label_gradient') {
    return (
      <LinearGradient
        colors={[colors.gradientLeftPurple, colors.gradientRightPurple]}
        start={{ x: 1, y: 0 }}
        end={{ x: 0, y: 0 }}
        style={[styles.pill, style]}
      >
        {label}
      </LinearGradient>
    );
  }
  // The order decides who wins. Enabled, `style` comes after the look and can change it; disabled,
  // the look is left out and the grey comes after `style`, taking away a border or shadow set
  // there. `containerStyle` is last in both cases.
  return (
    <View
      style={[styles.pill, ...(disabled ? [style, styles.disabled] : [look?.pill, style]), containerStyle]}
    >
      {label}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { borderRadius: 100, alignItems: 'center', justifyContent: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR, maxWidth: '100%' },
  text: { flexShrink: 1, includeFontPadding: false },
  disabled: {
    backgroundColor: ColorsV2.lightGray100,
    borderWidth: 0,
    shadowOpacity: 0,
    elevation: 0,
  },
});
