/*
 * Puts the biometric picture in the middle of a tinted square badge with rounded corners, and
 * works out the badge's side from the picture's size.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { BiometricType } from '@/features/shopper/auth/model/biometrics/biometricsTypes';

import { BiometricLogoImage } from './BiometricLogoImage';

type BiometricLogoProps = {
  biometricType: BiometricType | null;
  /** Of the picture; the badge around it is 24 larger. */
  size?: number;
  logoStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export function BiometricLogo({ biometricType, size, logoStyle, containerStyle }: BiometricLogoProps) {
  // A `size` of 24 gives a side of 48. Without one the side is 62 and the picture falls back to
  // its own default.
  const side = size === undefined ? 62 : size + 24;
  return (
    <View style={[styles.badge, { width: side, height: side }, containerStyle]}>
      <BiometricLogoImage biometricType={biometricType} imageHeight={size} style={logoStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(131, 51, 212, 0.05)',
  },
});
