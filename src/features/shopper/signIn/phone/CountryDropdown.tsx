/*
 * Draws a flag, a short text and an arrow as one pressable row. It neither keeps nor changes the
 * country: userCountry comes in from the caller, getCountryInfo supplies the text for it, and a
 * press goes back out through onPress.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { CountryFlag } from '@/components/icons/countries/CountryFlag';
import { getCountryInfo } from '@/features/shopper/auth/model/countryHelpers';

type CountryDropdownProps = {
  userCountry: string;
  /**
   * Without it the row is disabled and merely shows the country.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** "dialCode" shows "+1", anything else the country's two letters. */
  textType?: string;
  testID?: string;
  textColor?: string;
  dropdownArrowColor?: string;
  /**
   * When the arrow is hidden, the text gets a right margin in its place.
   */
  showDropdownIcon?: boolean;
};

/** The country of a phone number, at the left of its field. */
export function CountryDropdown({
  userCountry,
  onPress,
  style,
  textType,
  testID,
  textColor,
  dropdownArrowColor,
  showDropdownIcon = true,
}: CountryDropdownProps) {
  const country = getCountryInfo(userCountry);
  // An iso2 of "us" is shown as "US". If no country is found, "dialCode" leaves a bare "+" and the
  // other form leaves no text, which filter(Boolean) then drops from the accessibility label.
  const text = textType === 'dialCode' ? `+${country?.dialCode ?? ''}` : country?.iso2.toUpperCase();
  // A row at least 44 high with a hitSlop of 8 on each side can be touched over a height of 60 or
  // more.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={[i18n.t('countryDropdown.label'), text].filter(Boolean).join(', ')}
      disabled={!onPress}
      onPress={onPress}
      hitSlop={8}
      style={[styles.row, style]}
      testID={testID}
    >
      <CountryFlag code={userCountry} />
      <VorplaTextV2
        style={[styles.code, !showDropdownIcon && styles.codeAlone, textColor ? { color: textColor } : null]}
      >
        {text}
      </VorplaTextV2>
      {showDropdownIcon ? <MaterialIcon name="arrow-drop-down" size={24} color={dropdownArrowColor} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  code: { marginLeft: Spacing.EIGTH, fontSize: 16, fontWeight: '400' },
  codeAlone: { marginRight: Spacing.EIGTH + Spacing.FOUR },
});
