/*
 * Picks one of three buttons by `btnType` and hands it the common props. Whatever matches neither
 * of the first two cases ends at React Native's own `Button`, which takes fewer of them.
 */
import { Button, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ArrowButton, type ArrowButtonProps } from '../buttons/ArrowButton';
import { LinkButton } from '../buttons/LinkButton';
import { useAppTheme } from '../styles/theme';

export type VorplaButtonProps = {
  /** Anything else is the platform's own button. */
  btnType?: 'arrowButton' | 'linkButton' | 'standardButton';
  /**
   * Needed for an arrow button: if it is missing, `btnType` 'arrowButton' falls through to the
   * platform's button.
   */
  type_arrowButton?: ArrowButtonProps['type'];
  title?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Arrow buttons only; they still take presses. */
  isLoading?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The older buttons by name. New screens take `VorplaButtonsV2`. */
export function VorplaButton({
  btnType,
  type_arrowButton,
  title,
  onPress,
  disabled,
  isLoading,
  textStyle,
  style,
}: VorplaButtonProps) {
  const { colors } = useAppTheme();
  // Gathered once so that the arrow and link buttons get the same props. `isLoading` stays out
  // because just the arrow button is given it.
  const shared = { title, onPress, disabled, textStyle, style };
  if (btnType === 'arrowButton' && type_arrowButton) {
    return <ArrowButton {...shared} type={type_arrowButton} isLoading={isLoading} />;
  }
  if (btnType === 'linkButton') return <LinkButton {...shared} />;
  // React Native's `Button` has no style prop, so `style` and `textStyle` have no effect here. It
  // needs a string as its title, hence the empty one when none is given.
  return (
    <View style={styles.standard}>
      <Button title={title ?? ''} onPress={onPress} disabled={disabled} color={colors.action} />
    </View>
  );
}

const styles = StyleSheet.create({ standard: { marginBottom: 7 } });
