/*
 * Chooses between two button layouts and hands each its own props. If the props of the chosen
 * layout are missing it draws nothing, even when those of the other are there.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { SideBySideButtons, type SideBySideButtonsProps } from '../buttons/SideBySideButtons';
import { StackedButtons, type StackedButtonsProps } from '../buttons/StackedButtons';
import { Spacing } from '../styles/spacing';

export type BottomButtonsProps = {
  /** "sideBySide" draws `sideBySizeButtonsProps`; anything else draws `stackedButtonsProps`. */
  buttonsOrientation?: 'sideBySide' | 'stacked';
  sideBySizeButtonsProps?: SideBySideButtonsProps;
  stackedButtonsProps?: StackedButtonsProps;
  buttonContainerStyle?: StyleProp<ViewStyle>;
};

/** The buttons at the foot of a sheet or page. */
export function BottomButtons({
  buttonsOrientation,
  sideBySizeButtonsProps,
  stackedButtonsProps,
  buttonContainerStyle,
}: BottomButtonsProps) {
  if (buttonsOrientation === 'sideBySide') {
    // `buttonContainerStyle` isn't applied in this layout; a caller who wants it here puts it into
    // `containerStyle`, as `FullScreenModal` does. "large" is a default which the props can
    // replace.
    return sideBySizeButtonsProps ? (
      <SideBySideButtons
        buttonSize="large"
        {...sideBySizeButtonsProps}
        buttonStyle={[styles.half, sideBySizeButtonsProps.buttonStyle]}
        containerStyle={[styles.row, sideBySizeButtonsProps.containerStyle]}
      />
    ) : null;
  }
  return stackedButtonsProps ? (
    <StackedButtons
      {...stackedButtonsProps}
      containerStyle={[stackedButtonsProps.containerStyle, buttonContainerStyle]}
    />
  ) : null;
}

/**
 * `half` lets the buttons share the width evenly.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacing.EIGTH, paddingTop: Spacing.EIGTH + Spacing.FOUR },
  half: { flex: 1 },
});
