/*
 * Draws the countries as a list of radio buttons under a header with a close icon. The screen's
 * hook supplies the codes, the chosen one and the two actions, so the rows hold no state. A press
 * runs from the row to pick, which marks the code, writes it to the screen's parameters and hands
 * it to the caller. Picking doesn't go back by itself; the close icon does.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { Glyph } from '@/components/icons/Glyph';
import { HeaderBar } from '@/components/modals/HeaderBar';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getCountryInfo } from '../utils/countries';
import { CountryFlag } from './CountryFlag';
import { useCountryPicker } from './useCountryPicker';

/** The country of a phone number on the help form of a locked account. */
export function CountryPickerModal() {
  const { countryList, selected, pick, close } = useCountryPicker();
  // extraData hands the selection to the list, so that the rows are redrawn after a pick although
  // data still holds the same codes.
  return (
    <StyledSafeArea>
      <HeaderBar
        title={i18n.t('loginView.countryPickerBottomSheet.countryOfResidence')}
        titleTextStyle={styles.title}
        actionLeft={{ type: 'icon', icon: 'close', iconSize: 22, color: ColorsV2.violet100, onPress: close }}
        divider
      />
      <FlatList
        data={countryList}
        keyExtractor={(code) => code}
        accessibilityRole="radiogroup"
        extraData={selected}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => <Item code={item} isSelected={item === selected} onPress={pick} />}
      />
    </StyledSafeArea>
  );
}

type ItemProps = { code: string; isSelected: boolean; onPress: (code: string) => void };

function Item({ code, isSelected, onPress }: ItemProps) {
  const country = getCountryInfo(code);
  // A code without country details gives an empty view, as there is no name to show or read out.
  // The separators around it stay.
  if (!country) return <View />;
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={country.name}
      onPress={() => onPress(code)}
      style={styles.row}
    >
      <Glyph
        family="FontAwesome5"
        name={isSelected ? 'dot-circle' : 'circle'}
        size={16}
        color={ColorsV2.violet100}
      />
      <VorplaTextV2 dynamicType="Body" style={styles.name}>
        {country.name}
      </VorplaTextV2>
      <CountryFlag code={code} width={22} height={15} />
    </Pressable>
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  title: { fontSize: 17, fontWeight: '500' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    minHeight: Spacing.FIFTYSIX,
    paddingHorizontal: Spacing.TWENTYFOUR,
  },
  name: { flex: 1 },
  separator: { height: 1, backgroundColor: ColorsV2.lightGray100 },
});
