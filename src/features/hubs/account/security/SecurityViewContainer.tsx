/*
 * Builds the security screen from up to three rows: biometrics, changing the PIN, and reporting a
 * problem. The first two need a PIN, and without one a note is shown; the third depends on the
 * virtual card's token alone. The biometrics row leaves its work to `useBiometricsSwitch`, while
 * the PIN row opens `PINChangeSheet`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';
import { BiometricLogo } from '@/features/shopper/signIn/biometrics/BiometricLogo';
import { useCardTokens } from '@/features/paying/cardTab/model/useCardTokens';
import { useReportAProblem } from '@/features/paying/cardTab/model/useReportAProblem';
import { localizedBiometricTitle } from '@/features/shopper/auth/model/biometrics/biometricTexts';
import { PINChangeSheet } from './PINChangeSheet';
import { useBiometricsSwitch } from './useBiometricsSwitch';

/** How the shopper signs in. */
export function SecurityViewContainer() {
  // An account that is still to be completed has no PIN yet.
  const hasPin = useIsStandardUser();
  // Made a boolean because it stands before `&&` in the markup: an empty string there would be
  // handed to React Native as a bare text outside a text element.
  const hasVirtualCard = !!useCardTokens().vcToken;
  const reportFraudHandler = useReportAProblem();
  // Kept here and not in the sheet, since the row opens it and the sheet only asks to be closed.
  const [isPinSheetOpen, setIsPinSheetOpen] = useState(false);
  return (
    <>
      <Page>
        {hasPin ? null : (
          <VorplaTextV2 dynamicType="Subhead" color="info">
            {i18n.t('securityView.noPIN')}
          </VorplaTextV2>
        )}
        <View>
          {hasPin && (
            <>
              <BiometricsRow />
              <Row
                icon="lock-outline"
                title={i18n.t('securityView.changePIN')}
                onPress={() => setIsPinSheetOpen(true)}
                testID="changePinRow"
              />
            </>
          )}
          {hasVirtualCard && (
            <Row
              icon="error-outline"
              title={i18n.t('vcContainer.reportAProblem')}
              onPress={reportFraudHandler}
            />
          )}
        </View>
      </Page>
      <PINChangeSheet isVisible={isPinSheetOpen} onClose={() => setIsPinSheetOpen(false)} />
    </>
  );
}

/** Only for phones that know their owner. */
function BiometricsRow() {
  // During a change `isOn` already shows the state that was asked for. From off, a press calls
  // `toggle(true)`, the switch shows on at once, and `disabled` holds back a second press until
  // the outcome is known.
  const { biometricType, isOn, isChanging, toggle } = useBiometricsSwitch();
  // This has to stay below the hook, as React needs the same hooks to run on each render.
  if (!biometricType) return null;
  const title = localizedBiometricTitle(biometricType);
  return (
    <Row
      left={<BiometricLogo biometricType={biometricType} size={20} containerStyle={styles.logo} />}
      title={title}
      subtitle={i18n.t('securityView.biometricsSubtitle')}
      right={
        <ToggleSwitch
          testID="biometric-toggle"
          accessibilityLabel={title}
          initialValue={isOn}
          value={isOn}
          disabled={isChanging}
          onPress={() => toggle(!isOn)}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  logo: { width: 20, height: 20, backgroundColor: 'transparent' },
});
