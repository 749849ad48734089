/*
 * Draws a button with the flag and a short text for a country, and leaves what a press does to its
 * parent. It holds no choice of its own: a new userCountry changes flag, text and spoken label
 * together.
 */
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Glyph } from '@/components/icons/Glyph';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CountryFlag } from '@/components/icons/countries/CountryFlag';
import { getCountryInfo } from '../model/countryHelpers';

type Props = {
  userCountry: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** "dialCode" shows "+1", anything else the country's two letters. */
  textType?: string;
};

/** The country at the left of a phone number's field. */
export function LegacyCountryDropdown({ userCountry, onPress, style, textType }: Props) {
  const { colors } = useAppTheme();
  const country = getCountryInfo(userCountry);
  // For the United States this gives "+1" or "US". An unknown country leaves a bare "+" or no
  // text; in the latter case the filter below keeps a stray comma out of the label.
  const text = textType === 'dialCode' ? `+${country?.dialCode ?? ''}` : country?.iso2.toUpperCase();
  return (
    <Pressable
      role="button"
      aria-label={[i18n.t('countrySelector'), text].filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <CountryFlag code={userCountry} width={22} height={15} />
      <VorplaTextV2 dynamicType="Body">{text}</VorplaTextV2>
      <Glyph family="FontAwesome5" name="sort-down" size={20} color={colors.text} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
});
