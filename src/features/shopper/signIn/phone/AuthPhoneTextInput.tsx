/*
 * Wraps the shared TextInput so that the parent gets typed numbers already formatted for the
 * country. It keeps no text itself: the value comes in with the other input props, and the parent
 * has to hand the formatted text back.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextInput, type TextInputProps } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

import { formatTypedPhone } from './phoneHelpers';

/**
 * onChangeText is left out because inputProps are spread after the formatting handler and would
 * replace it. A caller can replace keyboardType in just that way.
 */
type AuthPhoneTextInputProps = Omit<TextInputProps, 'onChangeText'> & {
  country: string;
  /** Gets the number as the field shows it. */
  onChangePhoneNumber: (text: string) => void;
  /**
   * Goes to the outer View, whereas `style` goes to the input and can override the theme's text
   * colour.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Ten digits, shown as "(415) 555-0123". */
export function AuthPhoneTextInput({
  country,
  onChangePhoneNumber,
  style,
  containerStyle,
  ...inputProps
}: AuthPhoneTextInputProps) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.column, containerStyle]} fsClass="fs-mask">
      <TextInput
        keyboardType="phone-pad"
        onChangeText={(typed) => onChangePhoneNumber(formatTypedPhone(typed, country))}
        {...inputProps}
        style={[{ color: colors.text }, style]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { marginBottom: Spacing.EIGTH } });
