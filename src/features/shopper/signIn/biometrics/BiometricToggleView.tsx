/*
 * Shows a small logo, a title and a switch in one row. It keeps no state: `value` comes from the
 * parent and each change goes back through `onPress`, so the switch's position is the parent's to
 * decide.
 */
import { StyleSheet, View } from 'react-native';

import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';
import { localizedBiometricTitle } from '@/features/shopper/auth/model/biometrics/biometricTexts';
import type { BiometricType } from '@/features/shopper/auth/model/biometrics/biometricsTypes';

import { BiometricLogo } from './BiometricLogo';

type BiometricToggleViewProps = {
  biometricType: BiometricType | null;
  /**
   * Receives the position asked for. The parent may turn it down by leaving `value` as it was.
   */
  onPress: (isOn: boolean) => void;
  value: boolean;
};

/** Asks to keep the PIN, so that a finger or a face is enough next time. */
export function BiometricToggleView({ biometricType, onPress, value }: BiometricToggleViewProps) {
  // Also serves as the switch's accessibility label, so a screen reader can tell what is being
  // switched.
  const title = localizedBiometricTitle(biometricType);
  return (
    <View style={styles.row}>
      <BiometricLogo biometricType={biometricType} size={24} containerStyle={styles.logo} />
      <VorplaTextV2 dynamicType="Callout" style={styles.title}>
        {title}
      </VorplaTextV2>
      <ToggleSwitch
        testID="biometric-toggle"
        accessibilityLabel={title}
        initialValue={value}
        value={value}
        onValueChange={onPress}
      />
    </View>
  );
}

/**
 * The logo's container style comes after the badge's own, so the transparent background here
 * removes the tint.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: Spacing.EIGTH },
  logo: { backgroundColor: 'transparent' },
  title: { flexShrink: 1, marginRight: Spacing.SIXTEEN },
});
