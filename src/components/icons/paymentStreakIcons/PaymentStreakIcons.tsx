/*
 * Looks a tier up in tierBadges and draws its badge in two layers, a hexagon with rim and face and
 * the white sign over it. Sizes come from badgeSide, and the drawing fills its box, so a style
 * with another width and height rescales it too.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { ColorsV2 } from '../../styles/colors';
import { badgeSide, tierBadges } from './tierBadges';

interface Props {
  /** The tier's cohort tag. Nothing is drawn for any other. */
  paymentStreakTier?: string;
  /**
   * Sides of 16, 24, 32 and 48; left out, it is 32.
   */
  iconSize?: 'xSmall' | 'small' | 'medium' | 'large';
  /** For use on the tier's own gradient. */
  isWhiteIcon?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Rounded hexagon on the field of 32 × 32. It spans 4.5 to 27.5 across, which leaves room for the
 * 1.2 that the stroke adds outside.
 */
const HEXAGON =
  'M13.8 3.3A4.4 4.4 0 0 1 18.2 3.3L25.3 7.4A4.4 4.4 0 0 1 27.5 11.2V20.8A4.4 4.4 0 0 1 25.3 24.6L18.2 28.7A4.4 4.4 0 0 1 13.8 28.7L6.7 24.6A4.4 4.4 0 0 1 4.5 20.8V11.2A4.4 4.4 0 0 1 6.7 7.4Z';

/** The badge of a payment-streak tier. */
export function PaymentStreakIcons({ paymentStreakTier = '', iconSize, isWhiteIcon, style }: Props) {
  const badge = tierBadges[paymentStreakTier];
  if (!badge) return null;
  const side = badgeSide(iconSize);
  return (
    <View style={[styles.box, { width: side, height: side }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 32 32" strokeLinecap="round" strokeLinejoin="round">
        <Path
          d={HEXAGON}
          fill={isWhiteIcon ? 'none' : badge.face}
          stroke={isWhiteIcon ? ColorsV2.white100 : badge.rim}
          strokeWidth={2.4}
        />
        <Path d={badge.sign} fill="none" stroke={ColorsV2.white100} strokeWidth={2.4} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
});
