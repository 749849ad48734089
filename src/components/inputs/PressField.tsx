/*
 * Wraps a read-only `TextInput` in a `Pressable`, so it shares the look, label and error line of
 * real fields. The inner field is cut off from touch, focus and screen readers, and the outer one
 * answers for it.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

type PressFieldProps = {
  label: string;
  /**
   * When empty, the label stands in the middle of the field, as in an empty text field.
   */
  value: string;
  icon: IconName;
  errorMessage?: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Looks like the text fields beside it, but its value is chosen elsewhere. */
export function PressField({
  label,
  value,
  icon,
  errorMessage,
  onPress,
  containerStyle,
  testID,
}: PressFieldProps) {
  const { colors } = useAppTheme();
  // The name is put together here because the inner field is hidden. Empty parts drop out: label
  // "State", no value and error "Required" give "State, Required".
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[label, value, errorMessage].filter(Boolean).join(', ')}
      onPress={onPress}
      style={containerStyle}
      testID={testID}
    >
      <View
        pointerEvents="none"
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        // In the browser the field inside would be a control within a control.
        {...{ inert: true }}
      >
        <TextInput
          label={label}
          value={value}
          editable={false}
          errorMessage={errorMessage}
          right={<MaterialIcon name={icon} size={24} color={colors.disableAction} style={styles.icon} />}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ icon: { marginRight: Spacing.EIGTH + Spacing.FOUR } });
