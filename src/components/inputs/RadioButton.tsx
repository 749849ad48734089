/*
 * Draws a ring with an optional dot and takes presses, either as a radio of its own or as the mark
 * within a larger control. It holds no state; `value` comes from the parent.
 */
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { useAppTheme } from '../styles/theme';

type RadioButtonProps = Omit<TouchableOpacityProps, 'disabled' | 'children' | 'onPress'> & {
  onPress?: () => void;
  /** Selected. */
  value?: boolean;
  disabled?: boolean;
  /** Colours the ring; it can still be pressed. */
  error?: boolean;
  /** No dot while disabled. */
  hideDisabledCircle?: boolean;
  /** In a row that is the control itself: it takes presses, but neither keyboard nor screen reader meets it. */
  isMarkOnly?: boolean;
  innerCircleStyle?: StyleProp<ViewStyle>;
};

/**
 * Spread in place of the role and checked state, so that a row around it isn't announced twice.
 */
const markOnly = { accessible: false, focusable: false, 'aria-hidden': true };

/**
 * The remaining touchable props are spread last and can override the role and `hitSlop`;
 * `disabled`, `style` and `onPress` are taken out before and can't be hit by them.
 */
export function RadioButton({
  value = false,
  disabled = false,
  error = false,
  hideDisabledCircle = false,
  isMarkOnly = false,
  innerCircleStyle,
  style,
  onPress,
  ...touchableProps
}: RadioButtonProps) {
  const { colors } = useAppTheme();
  // The first match wins: a disabled radio is grey even with an error or when selected.
  const color = disabled
    ? colors.grayIcon
    : error
      ? colors.errorAction
      : value
        ? colors.action
        : colors.disableAction;
  // A selected radio keeps its dot while disabled, whatever `hideDisabledCircle` says; that takes
  // it from an unselected one without an error.
  const hasDot = value || error || (disabled && !hideDisabledCircle);
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      {...(isMarkOnly ? markOnly : { accessibilityRole: 'radio', 'aria-checked': value })}
      disabled={disabled}
      hitSlop={10}
      style={[styles.ring, { borderColor: color }, style]}
      onPress={onPress}
      {...touchableProps}
    >
      {hasDot && <View style={[styles.dot, { backgroundColor: color }, innerCircleStyle]} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
