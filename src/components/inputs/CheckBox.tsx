/*
 * Joins the state from `useCheckBox` to the drawing in `CheckBoxMark`. The state props go to the
 * hook, the look goes to the mark, and what is left goes to the touchable around it.
 */
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';

import { CheckBoxMark } from './CheckBoxMark';
import { type CheckBoxState, useCheckBox } from './useCheckBox';

/**
 * `onPress` is left out because a press is bound to `toggle`; callers hear of changes through
 * `onChange`.
 */
export type CheckBoxProps = CheckBoxState &
  Omit<TouchableOpacityProps, 'disabled' | 'style' | 'children' | 'onPress'> & {
    disabled?: boolean;
    /** Colours the box; it can still be pressed, or the mistake could never be mended. */
    error?: boolean;
    /**
     * Goes to the drawn box, while `containerStyle` goes to the view around the touchable.
     */
    style?: StyleProp<ViewStyle>;
    containerStyle?: StyleProp<ViewStyle>;
  };

/** A bare check box: give it an `accessibilityLabel`, or take `CheckBoxWithInput`. */
export function CheckBox({
  initialValue,
  value,
  onChange,
  immediateUpdateOnValueChange,
  isIndeterminate,
  disabled,
  error,
  style,
  containerStyle,
  ...touchableProps
}: CheckBoxProps) {
  const { isChecked, toggle } = useCheckBox({
    initialValue,
    value,
    onChange,
    immediateUpdateOnValueChange,
    isIndeterminate,
  });
  // `onPress` stands after the spread props so that nothing can replace `toggle`. The role, the
  // checked state and `hitSlop` stand before them and can be overridden.
  return (
    <View style={[styles.centred, containerStyle]}>
      <TouchableOpacity
        activeOpacity={0.7}
        accessibilityRole="checkbox"
        aria-checked={isIndeterminate ? 'mixed' : isChecked}
        disabled={disabled}
        hitSlop={10}
        {...touchableProps}
        onPress={toggle}
      >
        <CheckBoxMark
          isChecked={isChecked}
          isIndeterminate={isIndeterminate}
          disabled={disabled}
          error={error}
          style={style}
        />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
