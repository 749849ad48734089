import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';

import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type LinkButtonProps = Omit<TouchableOpacityProps, 'children'> & {
  title?: string;
  textStyle?: StyleProp<TextStyle>;
};

export function LinkButton({ title, textStyle, style, ...touchableProps }: LinkButtonProps) {
  const { colors } = useAppTheme();
  return (
    <TouchableOpacity
      activeOpacity={0.6}
      accessibilityRole="link"
      hitSlop={8}
      style={[styles.box, style]}
      {...touchableProps}
    >
      <View style={styles.row}>
        <VorplaTextV2 style={[styles.text, { color: colors.primary }, textStyle]}>{title}</VorplaTextV2>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { paddingVertical: Spacing.FOUR },
  row: { flexDirection: 'row' },
  text: { fontSize: 14, textDecorationLine: 'underline', includeFontPadding: false, flexShrink: 1 },
});
