/*
 * Shows an underlined text that is announced as a link and can be pressed over a larger area than
 * it takes up in the layout. It is off when the caller says so or while a sheet is held.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';

import { useHoldSheet } from '../modals/SheetHostContext';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';

/**
 * Added as padding above and below and taken away again as margin: a text 16 high can be pressed
 * over 16 + 28 = 44, yet takes up 44 - 28 = 16 in the layout.
 */
const REACH = 14;

type LinkButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * style goes to the outer View, so a caller's margins can't undo the negative margin of the
 * pressable inside.
 */
export function LinkButton({ title, textStyle, style, disabled, ...touchableProps }: LinkButtonProps) {
  const { colors } = useAppTheme();
  const isSheetHeld = useHoldSheet();
  return (
    <View style={[styles.box, style]}>
      <TouchableOpacity
        activeOpacity={0.6}
        accessibilityRole="link"
        disabled={disabled || isSheetHeld}
        style={styles.target}
        {...touchableProps}
      >
        <VorplaTextV2 style={[styles.text, { color: colors.primary }, textStyle]}>{title}</VorplaTextV2>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: Spacing.FOUR },
  // 44 high to a finger, and no higher than its text to the layout. A browser knows no `hitSlop`.
  target: { flexDirection: 'row', paddingVertical: REACH, marginVertical: -REACH },
  text: { fontSize: 14, textDecorationLine: 'underline', includeFontPadding: false, flexShrink: 1 },
});
