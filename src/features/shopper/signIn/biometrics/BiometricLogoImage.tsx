/*
 * Picks an icon for the biometric type and sizes the box around it. Both finger types share the
 * fingerprint; other types get a face, which differs between iOS and the rest.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph } from '@/components/icons/Glyph';
import { useAppTheme } from '@/components/styles/theme';
import type { BiometricType } from '@/features/shopper/auth/model/biometrics/biometricsTypes';
import { phonePlatform } from '@/platform/device';

type BiometricLogoImageProps = {
  biometricType: BiometricType | null;
  style?: StyleProp<ViewStyle>;
  imageHeight?: number;
};

const FACE = 36;
const FINGERPRINT = { width: 29, height: 32 };

/** A face or a fingerprint, whichever this phone knows its owner by. */
export function BiometricLogoImage({ biometricType, style, imageHeight }: BiometricLogoImageProps) {
  const { colors } = useAppTheme();
  // With no type known, an empty view stands in for the icon.
  if (!biometricType) return <View />;
  const isFinger = biometricType === 'Fingerprint' || biometricType === 'TouchID';
  const height = imageHeight ?? (isFinger ? FINGERPRINT.height : FACE);
  // Fingerprints are narrower than tall, faces square. A height of 24 gives a fingerprint 21.6
  // wide and a face 24 wide; without a height they are 29 × 32 and 36 × 36.
  const width = isFinger ? (imageHeight ? 0.9 * imageHeight : FINGERPRINT.width) : height;
  const face = phonePlatform === 'ios' ? 'face-recognition' : 'face-man-outline';
  return (
    <View style={[styles.centred, { width, height }, style]}>
      <Glyph
        family="MaterialCommunityIcons"
        name={isFinger ? 'fingerprint' : face}
        size={width}
        color={colors.action}
      />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
