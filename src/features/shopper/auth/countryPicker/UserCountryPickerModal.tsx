/*
 * Shows the countries as a radio group on the theme's secondary background, under a header with a
 * back arrow. It shares its behaviour with the other picker through useCountryPicker, and its rows
 * use the item's own radio icon and flag size. A press marks the country and tells the opener, but
 * only the arrow leaves the screen.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { HeaderBar } from '@/components/modals/HeaderBar';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { CountryPickerModalItem } from './CountryPickerModalItem';
import { useCountryPicker } from './useCountryPicker';

/** The shopper's country, or that of the phone number being typed. */
export function UserCountryPickerModal() {
  const { colors } = useAppTheme();
  // Rows compare their code with selected, so exactly the matching code is marked. It is passed as
  // extraData too, because a choice leaves the list's data as it was.
  const { countryList, selected, pick, close } = useCountryPicker();
  return (
    <StyledSafeArea backgroundColor={colors.backgroundSecondary}>
      <HeaderBar
        title={i18n.t('userCountryPickerModal.countryOfResidence')}
        titleTextStyle={styles.title}
        actionLeft={{
          type: 'icon',
          icon: 'arrow-back-ios',
          iconSize: 26,
          color: ColorsV2.violet100,
          hitSlop: 10,
          activeOpacity: 0.7,
          onPress: close,
        }}
        backgroundColor={colors.backgroundSecondary}
        divider
      />
      <FlatList
        data={countryList}
        keyExtractor={(code) => code}
        accessibilityRole="radiogroup"
        extraData={selected}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={Separator}
        renderItem={({ item }) => (
          <CountryPickerModalItem countryCode={item} isSelected={item === selected} onPress={pick} />
        )}
      />
    </StyledSafeArea>
  );
}

/**
 * Also closes the list as its footer, so the last row gets a line as well.
 */
const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  title: { fontSize: 17, fontWeight: '500' },
  separator: { height: 1, marginHorizontal: Spacing.SIXTEEN, backgroundColor: ColorsV2.lightGray100 },
});
