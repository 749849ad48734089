import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { CountryCode } from '@/core/config/countryCode';
import { i18n } from '@/core/i18n/i18n';
import { CanadaFlag, UnitedStatesFlag } from '@/components/icons/flags';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { AppRoot } from '../root/AppRoot';
import { DECIDE } from './decideCountry';

type Props = { chosenCountry: string; setChosenCountry: (country: string) => void };

export function DecisionScreen({ chosenCountry, setChosenCountry }: Props) {
  if (chosenCountry !== DECIDE) return <AppRoot />;
  return (
    <View style={styles.page}>
      <VorplaLogo width={240} height={70} />
      <VorplaIcon icon="globe" iconType="Feather" iconSize={45} />
      <VorplaTextV2 dynamicType="Headline">{i18n.t('selectCountry')}</VorplaTextV2>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.countries}
        style={styles.list}
      >
        <CountryButton
          flag={<UnitedStatesFlag width={40} height={24} />}
          name={i18n.t('unitedStates')}
          onPress={() => setChosenCountry(CountryCode.US)}
        />
        <CountryButton
          flag={<CanadaFlag width={40} height={24} />}
          name={i18n.t('canada')}
          onPress={() => setChosenCountry(CountryCode.CA)}
        />
      </ScrollView>
    </View>
  );
}

function CountryButton({ flag, name, onPress }: { flag: ReactNode; name: string; onPress: () => void }) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.country, pressed && styles.pressed]}
    >
      {flag}
      <VorplaTextV2 dynamicType="Body">{name}</VorplaTextV2>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    paddingTop: Spacing.SIXTYFOUR,
    backgroundColor: ColorsV2.white100,
  },
  list: { alignSelf: 'stretch' },
  countries: { alignItems: 'center', gap: Spacing.SIXTEEN, paddingVertical: Spacing.SIXTEEN },
  country: {
    width: '70%',
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.SIXTEEN,
    borderWidth: 1,
    borderColor: ColorsV2.violet100,
    borderRadius: 28,
  },
  pressed: { backgroundColor: ColorsV2.lilac100 },
});
