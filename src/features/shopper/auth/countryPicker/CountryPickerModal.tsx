/*
 * Shows the countries as a radio group under a header with a close button. The choice and what
 * follows from it live in useCountryPicker; the list only marks the row whose code equals the
 * selected one. Picking leaves the screen open, and the close button takes the shopper back.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { Glyph } from '@/components/icons/Glyph';
import { HeaderBar } from '@/components/modals/HeaderBar';
import { closeAction } from '@/components/modals/headerActions';
import { ColorsV2 } from '@/components/styles/colors';
import { CountryPickerModalItem } from './CountryPickerModalItem';
import { useCountryPicker } from './useCountryPicker';

/** The country of a phone number on the help form of a locked account. */
export function CountryPickerModal() {
  // The rows depend on selected while countryList may stay the same, which is why the list also
  // gets selected as extraData.
  const { countryList, selected, pick, close } = useCountryPicker();
  return (
    <StyledSafeArea>
      <HeaderBar
        title={i18n.t('loginView.countryPickerBottomSheet.countryOfResidence')}
        titleTextStyle={styles.title}
        actionLeft={closeAction(close, { iconSize: 22, color: ColorsV2.violet100 })}
        divider
      />
      <FlatList
        data={countryList}
        keyExtractor={(code) => code}
        accessibilityRole="radiogroup"
        extraData={selected}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <CountryPickerModalItem
            countryCode={item}
            isSelected={item === selected}
            onPress={pick}
            flagSize={{ width: 22, height: 15 }}
            mark={
              <Glyph
                family="FontAwesome5"
                name={item === selected ? 'dot-circle' : 'circle'}
                size={16}
                color={ColorsV2.violet100}
              />
            }
          />
        )}
      />
    </StyledSafeArea>
  );
}

/**
 * Defined outside the component to stay the same type from one drawing to the next; an inline one
 * would be mounted anew for every gap after each choice.
 */
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  title: { fontSize: 17, fontWeight: '500' },
  separator: { height: 1, backgroundColor: ColorsV2.lightGray100 },
});
