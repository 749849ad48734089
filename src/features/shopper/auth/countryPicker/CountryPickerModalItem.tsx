/*
 * Draws one country of a picker: a mark, the name and the flag, pressable as a whole. It keeps no
 * state, so the list must say whether the row is selected and must handle the press.
 */
import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CountryFlag } from '@/components/icons/countries/CountryFlag';
import { getCountryInfo } from '../model/countryHelpers';

type Props = {
  countryCode: string;
  isSelected: boolean;
  /**
   * Gets the row's code, so one function can serve the whole list.
   */
  onPress: (code: string) => void;
  /** In place of the radio button. */
  mark?: ReactElement;
  /**
   * Left out, no size is handed to CountryFlag at all, since spreading undefined adds no props.
   */
  flagSize?: { width: number; height: number };
};

export function CountryPickerModalItem({ countryCode, isSelected, onPress, mark, flagSize }: Props) {
  const country = getCountryInfo(countryCode);
  // A code without country info gives an empty view instead of a crash on country.name. The list
  // still counts it as an item.
  if (!country) return <View />;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={country.name}
      onPress={() => onPress(countryCode)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {mark ?? (
        <MaterialIcon
          name={isSelected ? 'radio-button-on' : 'radio-button-off'}
          size={18}
          color={ColorsV2.violet100}
        />
      )}
      <VorplaTextV2 dynamicType="Body" style={styles.name}>
        {country.name}
      </VorplaTextV2>
      <CountryFlag code={countryCode} {...flagSize} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    minHeight: Spacing.FIFTYSIX,
    paddingHorizontal: Spacing.TWENTYFOUR,
  },
  pressed: { backgroundColor: ColorsV2.lilac100 },
  name: { flex: 1 },
});
