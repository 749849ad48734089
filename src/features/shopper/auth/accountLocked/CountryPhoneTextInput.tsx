/*
 * Wraps the sign-in phone input and puts a dial-code button at its left, which calls
 * `onChangeCountry` when pressed.
 */
import { StyleSheet } from 'react-native';
import type { ComponentProps } from 'react';
import { Spacing } from '@/components/styles/spacing';
import { AuthPhoneTextInput } from '@/features/shopper/signIn/phone/AuthPhoneTextInput';
import { LegacyCountryDropdown } from '../countryPicker/LegacyCountryDropdown';

/**
 * `country` goes to both the input and the button, so the two can't disagree. The remaining props
 * are spread last: a `left` from the caller would replace the button.
 */
type Props = ComponentProps<typeof AuthPhoneTextInput> & { onChangeCountry: () => void };

/** A phone number behind its country, which is chosen elsewhere. */
export function CountryPhoneTextInput({ country, onChangeCountry, ...inputProps }: Props) {
  return (
    <AuthPhoneTextInput
      country={country}
      left={
        <LegacyCountryDropdown
          userCountry={country}
          textType="dialCode"
          onPress={onChangeCountry}
          style={styles.country}
        />
      }
      {...inputProps}
    />
  );
}

const styles = StyleSheet.create({ country: { minHeight: 44, marginLeft: Spacing.SIXTEEN } });
