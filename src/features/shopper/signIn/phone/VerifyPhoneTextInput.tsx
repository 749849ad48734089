/*
 * Wraps the general text input for phone numbers, with a country dropdown at its left edge. What
 * is typed or autofilled passes through formatTypedPhone before the caller sees it, so the
 * caller's value holds the masked text. The country comes from outside and goes back out through
 * onSelectCountry; nothing is kept here.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput as NativeTextInput } from 'react-native';
import { useNavigation } from '@react-navigation/native';

import { TextInput, type TextInputProps } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

import { CountryDropdown } from './CountryDropdown';
import { formatTypedPhone } from './phoneHelpers';

/**
 * onChangeText is left out on purpose: the remaining props are spread last, so one given by a
 * caller would replace the handler that formats the number.
 */
type VerifyPhoneTextInputProps = Omit<TextInputProps, 'onChangeText'> & {
  ref?: Ref<NativeTextInput>;
  defaultCountry: string;
  /**
   * Gets the formatted text, not the raw one. From "+1 604 555 0123" everything up to the first 1
   * is cut, and the rest goes through the country's mask.
   */
  onChangePhoneNumber: (text: string) => void;
  onSelectCountry: (country: string) => void;
  isInBottomSheet: boolean;
};

/** A phone number behind the flag of its country. */
export function VerifyPhoneTextInput({
  defaultCountry,
  onChangePhoneNumber,
  onSelectCountry,
  isInBottomSheet,
  style,
  ...inputProps
}: VerifyPhoneTextInputProps) {
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  // Hands the callback and the present country to the picker as route params. In the bottom sheet
  // it isn't wired up, and the dropdown loses its arrow as well.
  const openPicker = () =>
    navigation.navigate('CountryPicker', {
      onPick: onSelectCountry,
      defaultCountry,
    });
  return (
    <TextInput
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
      onChangeText={(typed) => onChangePhoneNumber(formatTypedPhone(typed, defaultCountry))}
      style={[{ color: colors.text }, style]}
      left={
        <CountryDropdown
          testID="phoneCountryDropdown"
          textType="dialCode"
          userCountry={defaultCountry}
          textColor={colors.text}
          dropdownArrowColor={colors.text}
          showDropdownIcon={!isInBottomSheet}
          onPress={isInBottomSheet ? undefined : openPicker}
          style={styles.country}
        />
      }
      {...inputProps}
    />
  );
}

const styles = StyleSheet.create({ country: { marginLeft: Spacing.SIXTEEN } });
