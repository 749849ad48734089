/*
 * Shows the security settings: a biometrics switch and a row that opens the sheet for changing the
 * PIN, or a plain text where the account has no PIN. The container decides between the two by the
 * account's kind and holds only the sheet's visibility. The state of the switch comes from
 * useBiometricsSwitch inside BiometricsRow, so that hook runs only for accounts with a PIN.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';
import { BiometricLogo } from '@/features/login/components/biometrics/BiometricLogo';
import { MenuSectionCardItemView } from '@/features/menu/account/MenuSectionCardItemView';
import { localizedBiometricTitle } from '../biometrics/biometricTexts';
import { PINChangeSheet } from './PINChangeSheet';
import { useBiometricsSwitch } from './useBiometricsSwitch';

/** How the shopper signs in. */
export function SecurityViewContainer() {
  // An account that is still to be completed has no PIN yet.
  const hasPin = useIsStandardUser();
  // Kept here because the sheet is mounted beside the scroll view, not within the row that opens
  // it. Without a PIN the sheet is still mounted, but that row is missing, so nothing sets this to
  // true.
  const [isPinSheetOpen, setIsPinSheetOpen] = useState(false);
  return (
    <StyledSafeArea edges={['left', 'right']}>
      <ScrollView contentContainerStyle={styles.content}>
        <Card shadow="light" contentStyle={styles.card}>
          {hasPin ? (
            <>
              <BiometricsRow />
              <MenuSectionCardItemView
                icon="lock-outline"
                text={i18n.t('securityView.changePIN')}
                onPress={() => setIsPinSheetOpen(true)}
                testId="changePinRow"
              />
            </>
          ) : (
            <VorplaTextV2 dynamicType="Callout">{i18n.t('securityView.noPIN')}</VorplaTextV2>
          )}
        </Card>
      </ScrollView>
      <PINChangeSheet isVisible={isPinSheetOpen} onClose={() => setIsPinSheetOpen(false)} />
    </StyledSafeArea>
  );
}

/** Only for phones that know their owner. */
function BiometricsRow() {
  // A press asks for the opposite of isOn, and the switch draws isOn itself, so what it shows
  // follows the hook and not the finger. While isChanging holds, it takes no further press.
  const { biometricType, isOn, isChanging, toggle } = useBiometricsSwitch();
  // This return has to stay below the hook, since React needs the same hooks in the same order on
  // each render, with or without a biometricType.
  if (!biometricType) return null;
  const title = localizedBiometricTitle(biometricType);
  return (
    <View style={styles.row}>
      <BiometricLogo biometricType={biometricType} size={20} containerStyle={styles.logo} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Callout">{title}</VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('securityView.biometricsSubtitle')}
        </VorplaTextV2>
      </View>
      <ToggleSwitch
        testID="biometric-toggle"
        accessibilityLabel={title}
        initialValue={isOn}
        value={isOn}
        disabled={isChanging}
        onPress={() => toggle(!isOn)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: Spacing.SIXTEEN },
  card: { gap: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN },
  logo: { width: 20, height: 20, backgroundColor: 'transparent' },
  texts: { flex: 1, gap: Spacing.FOUR },
});
