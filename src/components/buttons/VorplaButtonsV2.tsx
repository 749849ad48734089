/*
 * Draws a pill that holds a title with optional icons, or three dots while its press is under way.
 * The colours come from buttonLook, the measures from the two size tables at the end, and both are
 * combined with the caller's styles at render time. Four conditions block a press: disabled,
 * isLoading, ignoreTouchEvents and a held sheet. Only disabled also changes the colours.
 * SideBySideButtons and StackedButtons build on this component.
 */
import type { ReactElement } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { LoadingDots } from '../containers/LoadingDots';
import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { useHoldSheet } from '../modals/SheetHostContext';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { FontFamily } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { buttonLook, type ButtonSize, type ButtonType } from './buttonTypes';

export type VorplaButtonsV2Props = Omit<TouchableOpacityProps, 'disabled' | 'children'> & {
  buttonType?: ButtonType;
  /** Default "large". */
  buttonSize?: ButtonSize;
  /** Always on one line; shrinks to fit. */
  title?: string;
  /**
   * Stops presses and switches to the disabled colours of the type.
   */
  disabled?: boolean;
  /** Its press is being sent: three dots in place of icons and title, and a sheet around it stays. */
  isLoading?: boolean;
  /** Takes no presses, but looks as if it did. */
  ignoreTouchEvents?: boolean;
  leftIcon?: IconName;
  /**
   * In points, 17 by default; a customLeftIcon isn't resized by it.
   */
  leftIconSize?: number;
  /** Drawn in place of `leftIcon`; `null` and `false` mean no icon at all. */
  customLeftIcon?: ReactElement | null | false;
  rightIcon?: IconName;
  rightIconSize?: number;
  adjustsFontSizeToFit?: boolean;
  allowFontScaling?: boolean;
  /** Layout goes here: a `style` replaces the whole pill. */
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the title only. It can change colour and size, but not the font family, which is set
   * after it.
   */
  contentStyle?: StyleProp<TextStyle>;
};

/** The pill-shaped button of every screen. */
export function VorplaButtonsV2({
  buttonType,
  buttonSize = 'large',
  title,
  disabled = false,
  isLoading = false,
  ignoreTouchEvents = false,
  leftIcon,
  leftIconSize = 17,
  customLeftIcon,
  rightIcon,
  rightIconSize = 17,
  adjustsFontSizeToFit = true,
  allowFontScaling,
  containerStyle,
  innerContainerStyle,
  contentStyle,
  ...touchableProps
}: VorplaButtonsV2Props) {
  const { colors } = useAppTheme();
  // Loading is passed in to hold a surrounding sheet, and the answer tells whether a sheet is
  // held, which blocks presses here as well.
  const isSheetHeld = useHoldSheet(isLoading);
  // Only disabled is handed over, so a button that is loading, ignores touches or sits in a held
  // sheet keeps its normal colours.
  const look = buttonLook(buttonType, disabled, colors.card);
  // An unknown size at run time becomes 'large'. Without this check titles[size] would be
  // undefined and reading its lineHeight for the dots would throw.
  const size = buttonSize in boxes ? buttonSize : 'large';
  // touchableProps are spread last: a caller's accessibilityLabel beats the one set here, and so
  // does a key passed as undefined. The dots stand in a View as high as one line of the title, 24
  // for 'large', so the pill doesn't change height when loading starts at normal text size. For a
  // type without colours look.content is undefined, and the title then keeps the colour that
  // VorplaTextV2 gives it.
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="button"
      // The dots have no text of their own.
      accessibilityLabel={isLoading ? title : undefined}
      aria-busy={isLoading}
      disabled={disabled || isLoading || isSheetHeld || ignoreTouchEvents}
      hitSlop={size === 'small' ? 8 : undefined}
      style={[
        styles.pill,
        { backgroundColor: look.fill, borderColor: look.border, borderWidth: look.border ? 1 : 0 },
        containerStyle,
      ]}
      {...touchableProps}
    >
      <View style={[styles.row, boxes[size], innerContainerStyle]}>
        {isLoading ? (
          <View style={[styles.loading, { height: titles[size].lineHeight }]}>
            <LoadingDots size={11} color={look.content} />
          </View>
        ) : (
          <>
            {customLeftIcon === undefined && leftIcon ? (
              <MaterialIcon name={leftIcon} size={leftIconSize} color={look.content} style={styles.icon} />
            ) : (
              customLeftIcon || null
            )}
            <VorplaTextV2
              numberOfLines={1}
              adjustsFontSizeToFit={adjustsFontSizeToFit}
              allowFontScaling={allowFontScaling}
              style={[
                styles.title,
                titles[size],
                look.content !== undefined && { color: look.content },
                contentStyle,
                styles.face,
              ]}
            >
              {title}
            </VorplaTextV2>
            {rightIcon ? (
              <MaterialIcon name={rightIcon} size={rightIconSize} color={look.content} style={styles.icon} />
            ) : null}
          </>
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * A radius of 100 gives round ends up to a height of 200. maxWidth together with flexShrink on row
 * and title keeps a long title inside the parent, which is what makes adjustsFontSizeToFit shrink
 * the font.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    borderRadius: 100,
    maxWidth: '100%',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
  loading: { justifyContent: 'center', marginHorizontal: Spacing.FOUR },
  icon: { marginLeft: Spacing.FOUR },
  title: { textAlign: 'center', includeFontPadding: false, marginHorizontal: Spacing.FOUR, flexShrink: 1 },
  face: { fontFamily: FontFamily.SatoshiVariable },
});

/**
 * lineHeight serves twice, for the title and for the height of the loading dots. The keys must
 * match those of boxes, because one checked size is used to look up both tables.
 */
const titles = StyleSheet.create({
  small: { fontSize: 13, lineHeight: 21, letterSpacing: 0.4 },
  medium: { fontSize: 14, lineHeight: 21, letterSpacing: 0.04 },
  large: { fontSize: 15, lineHeight: 24, letterSpacing: 0.25 },
});

/**
 * These margins lie inside the pill and act as its padding. innerContainerStyle comes after them,
 * which is how SideBySideButtons narrows the sides. The keys also decide which values of
 * buttonSize are accepted.
 */
const boxes = StyleSheet.create({
  small: { marginVertical: Spacing.FOUR, marginHorizontal: Spacing.EIGTH },
  medium: { marginVertical: Spacing.EIGTH, marginHorizontal: Spacing.SIXTEEN },
  large: { marginVertical: Spacing.EIGTH + Spacing.FOUR, marginHorizontal: Spacing.TWENTYFOUR },
});
