/*
 * Lays out a `RadioButton`, texts and an optional end icon in a touchable row. Both the row and
 * the radio get the same `onPress`, and `disableContainer` decides which of them is the control
 * for screen readers. The selection is the parent's: nothing here changes `isSelected`.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { Spacing } from '../styles/spacing';
import { type ColorVariant, useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { RadioButton } from './RadioButton';

type RadioBoxProps = {
  isSelected?: boolean;
  /**
   * Gets no argument and is called for a row already selected, too.
   */
  onPress?: () => void;
  title?: string;
  titleProps?: {
    dynamicType?: DynamicType;
    fontWeight?: FontWeightName;
    color?: ColorVariant;
    style?: StyleProp<TextStyle>;
  };
  /**
   * `titleProps.style` comes after this and wins where both set the same thing.
   */
  titleStyle?: StyleProp<TextStyle>;
  titleRightComponent?: ReactNode;
  titleRightComponentContainerStyle?: StyleProp<ViewStyle>;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * Stands below `subtitle`; both can be shown together.
   */
  subtitleElement?: ReactNode;
  /** In place of all texts. */
  children?: ReactNode;
  /** At the row's end. */
  icon?: IconName;
  /** Greys the radio; the row still answers unless `disableContainer` is set, too. */
  disabled?: boolean;
  /**
   * With `disabled` alone a press on the row still calls `onPress`; with this alone only the radio
   * does; with both, neither does.
   */
  disableContainer?: boolean;
  /**
   * Passed on to `RadioButton`, where it matters while `disabled` is set.
   */
  hideDisabledCircle?: boolean;
  radioButtonStyle?: StyleProp<ViewStyle>;
  radioInnerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A row to choose one of several. */
export function RadioBox({
  isSelected = false,
  onPress,
  title,
  titleProps,
  titleStyle,
  titleRightComponent,
  titleRightComponentContainerStyle,
  subtitle,
  subtitleStyle,
  subtitleElement,
  children,
  icon,
  disabled = false,
  disableContainer = false,
  hideDisabledCircle,
  radioButtonStyle,
  radioInnerStyle,
  containerStyle,
  testID,
}: RadioBoxProps) {
  const { colors } = useAppTheme();
  // For screen readers the row is the radio, and the `RadioButton` in it only takes presses. With
  // `disableContainer` the `RadioButton` is the radio, and the row takes no presses.
  const rowControl = disableContainer
    ? {}
    : ({ accessibilityRole: 'radio', 'aria-checked': isSelected } as const);
  // `accessible` must be off when the radio is the control, or the row would be read as one
  // element and hide the radio in it. The title is handed to the radio as its name for that case.
  // Null `children` bring the title and subtitles, while any other value, even `false`, replaces
  // them; the icon stays either way.
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      testID={testID}
      accessible={!disableContainer}
      disabled={disableContainer}
      onPress={onPress}
      style={[styles.row, containerStyle]}
      {...rowControl}
    >
      <RadioButton
        value={isSelected}
        onPress={onPress}
        disabled={disabled}
        hideDisabledCircle={hideDisabledCircle}
        style={radioButtonStyle}
        innerCircleStyle={radioInnerStyle}
        accessibilityLabel={title}
        isMarkOnly={!disableContainer}
      />
      {children ?? (
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <VorplaTextV2
              dynamicType={titleProps?.dynamicType ?? 'Callout'}
              fontWeight={titleProps?.fontWeight}
              color={titleProps?.color}
              style={[titleStyle, titleProps?.style]}
            >
              {title}
            </VorplaTextV2>
            {titleRightComponent ? (
              <View style={titleRightComponentContainerStyle}>{titleRightComponent}</View>
            ) : null}
          </View>
          {subtitle ? (
            <VorplaTextV2 dynamicType="Footnote" color="info" style={subtitleStyle}>
              {subtitle}
            </VorplaTextV2>
          ) : null}
          {subtitleElement}
        </View>
      )}
      {icon ? <MaterialIcon name={icon} size={24} color={colors.grayIcon} /> : null}
    </TouchableOpacity>
  );
}

/**
 * `flexWrap` moves the title's right component to a new line when the two don't fit side by side.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    minHeight: Spacing.FORTYEIGHT,
    paddingVertical: Spacing.EIGTH,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.EIGTH },
});
