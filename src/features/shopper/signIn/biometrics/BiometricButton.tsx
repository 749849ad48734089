/*
 * Draws a pressable logo with a line of text under it that offers biometric sign-in. The text is
 * the error if there is one, otherwise the title for the given type. Pressing is left to the
 * caller, whose `Pressable` props are passed through.
 */
import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { BiometricType } from '@/features/shopper/auth/model/biometrics/biometricsTypes';

import { BiometricLogo } from './BiometricLogo';

type BiometricButtonProps = Omit<PressableProps, 'style' | 'children'> & {
  biometricType: BiometricType | null;
  /**
   * Takes the title's place. Null and '' both bring the title back.
   */
  errorMessage?: string | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * As a `Record` over `BiometricType`, it fails to compile if a type has no title. Face and Iris
 * share one.
 */
const titles: Record<BiometricType, TextKey> = {
  FaceID: 'biometricButton.signInWithFaceID',
  Face: 'biometricButton.signInWithFace',
  Iris: 'biometricButton.signInWithFace',
  Fingerprint: 'biometricButton.signInWithFingerprint',
  TouchID: 'biometricButton.signInWithTouchID',
};

/** Signs in without typing anything. */
export function BiometricButton({ biometricType, errorMessage, style, ...pressable }: BiometricButtonProps) {
  // The spread comes after `accessibilityRole`, so callers may override the role. `style` is kept
  // out of it and merged, so a caller's style adds to the column.
  return (
    <Pressable accessibilityRole="button" {...pressable} style={[styles.column, style]}>
      <BiometricLogo biometricType={biometricType} containerStyle={styles.logo} />
      <VorplaTextV2 style={errorMessage ? styles.error : styles.title}>
        {errorMessage || (biometricType ? i18n.t(titles[biometricType]) : '')}
      </VorplaTextV2>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  logo: { marginBottom: Spacing.EIGTH },
  title: { color: ColorsV2.violet100, fontWeight: '500' },
  error: { color: ColorsV2.red100, textAlign: 'center', marginHorizontal: Spacing.THIRTYTWO },
});
