/*
 * Sets two VorplaButtonsV2 next to each other in one row and reports the height of that row. Both
 * halves are built by the same inner function, so they share size and style and differ only in the
 * few props that HalfProps lets through.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { ButtonSize } from './buttonTypes';
import { VorplaButtonsV2, type VorplaButtonsV2Props } from './VorplaButtonsV2';

type HalfProps = Pick<
  VorplaButtonsV2Props,
  'buttonType' | 'title' | 'onPress' | 'testID' | 'accessibilityLabel' | 'disabled' | 'isLoading'
>;

export type SideBySideButtonsProps = Omit<ViewProps, 'style' | 'children'> & {
  leftButtonProps: HalfProps;
  rightButtonProps: HalfProps;
  /**
   * Applies to both halves; left out, VorplaButtonsV2 falls back to 'large'.
   */
  buttonSize?: ButtonSize;
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Without it the row has the card colour, whatever `containerStyle` says. */
  hideBackground?: boolean;
  /**
   * Called with the height of the whole row on each layout event, not just the first.
   */
  onHeightChange?: (height: number) => void;
};

export function SideBySideButtons({
  leftButtonProps,
  rightButtonProps,
  buttonSize,
  buttonStyle,
  containerStyle,
  hideBackground = false,
  onHeightChange,
  ...viewProps
}: SideBySideButtonsProps) {
  const { colors } = useAppTheme();
  // A plain function and not a component, since a component type made anew on each render would
  // mount both buttons again. The label falls back to the title here because VorplaButtonsV2 lets
  // a passed accessibilityLabel win even when it is undefined, and a loading button would then
  // lose its name.
  const half = ({
    buttonType,
    title,
    onPress,
    testID,
    accessibilityLabel,
    disabled,
    isLoading,
  }: HalfProps) => (
    <VorplaButtonsV2
      buttonType={buttonType}
      buttonSize={buttonSize}
      title={title}
      onPress={onPress}
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? title}
      disabled={disabled}
      isLoading={isLoading}
      containerStyle={[styles.half, buttonStyle]}
      innerContainerStyle={styles.content}
    />
  );
  // viewProps come first, so the row's own style and onLayout win; a caller learns the height
  // through onHeightChange.
  return (
    <View
      {...viewProps}
      style={[styles.row, containerStyle, !hideBackground && { backgroundColor: colors.card }]}
      onLayout={({ nativeEvent }) => onHeightChange?.(nativeEvent.layout.height)}
    >
      {half(leftButtonProps)}
      {half(rightButtonProps)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { marginHorizontal: Spacing.EIGTH, flexShrink: 1 },
  // Less than the margin that a large button has by itself, so that longer titles fit.
  content: { marginHorizontal: Spacing.EIGTH },
});
