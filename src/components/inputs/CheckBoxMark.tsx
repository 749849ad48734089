/*
 * Draws the box from its props alone and handles no presses. The indeterminate state is a
 * ready-made icon and returns early; the other two are a bordered view, filled and ticked when
 * checked.
 */
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MaterialIcon } from '../icons/MaterialIcon';
import { useAppTheme } from '../styles/theme';

type CheckBoxMarkProps = {
  isChecked: boolean;
  isIndeterminate?: boolean;
  disabled?: boolean;
  error?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The tick is 6 smaller: 14 in a box of 20, whose borders leave 16 inside.
 */
const SIZE = Platform.OS === 'ios' ? 20 : 24;

/** The drawing of a check box. */
export function CheckBoxMark({ isChecked, isIndeterminate, disabled, error, style }: CheckBoxMarkProps) {
  const { colors } = useAppTheme();
  // Disabled beats error, so a disabled box with an error is grey.
  const ticked = disabled ? colors.grayIcon : error ? colors.errorAction : colors.action;
  if (isIndeterminate) {
    // Unchecked with neither error nor disabled is grey; checked takes the action colour.
    const color = isChecked || error || disabled ? ticked : colors.grayIcon;
    return (
      <MaterialIcon
        name="indeterminate-check-box"
        size={24}
        color={color}
        style={[style, disabled && styles.disabled]}
      />
    );
  }
  const unticked = disabled ? colors.grayIcon : error ? colors.errorAction : colors.subTextV2;
  // Size and colours follow the caller's `style`, so it can't change them here.
  return (
    <View
      style={[
        styles.box,
        style,
        styles.size,
        disabled && styles.disabled,
        { borderColor: isChecked ? ticked : unticked, backgroundColor: isChecked ? ticked : undefined },
      ]}
    >
      {isChecked && <MaterialIcon name="check" size={SIZE - 6} color={colors.whiteText} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 4 },
  size: { width: SIZE, height: SIZE },
  // The two greys alone are too close to be told apart.
  disabled: { opacity: 0.5 },
});
