/*
 * Makes a whole row, icon and text together, pressable as one link. The icon takes its colour from
 * the theme, while the text has a fixed one.
 */
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';

import { type IconName, MaterialIcon } from '../icons/MaterialIcon';
import { ColorsV2 } from '../styles/colors';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';

type LinkTextProps = {
  text?: string;
  iconName?: IconName;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** An icon and a violet text that lead somewhere. */
export function LinkText({ text, iconName, onPress, disabled, style }: LinkTextProps) {
  const { colors } = useAppTheme();
  return (
    <Pressable accessibilityRole="link" onPress={onPress} disabled={disabled} style={[styles.row, style]}>
      {iconName ? <MaterialIcon name={iconName} size={24} color={colors.action} style={styles.icon} /> : null}
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

/**
 * The text takes the width left beside the icon and wraps there. The gap belongs to the icon, so
 * without one the text starts at the row's edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: Spacing.EIGTH },
  text: { flex: 1, fontSize: 17, color: ColorsV2.violet100 },
});
