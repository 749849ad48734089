/*
 * Draws the top of the streak page: a band in the tier's gradient, scattered with faint hexagons,
 * and the badge on a round disc that hangs halfway over the band's lower edge. The colours of both
 * gradients come from the look passed in.
 */
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import Svg, { Path } from 'react-native-svg';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import type { PaymentStreakTierTheme } from './tierLook';

const HEIGHT = 132;
const DISC = 112;

/** Of the badge's own shape. */
const HEXAGON = 'M0 -20 17.3 -10V10L0 20 -17.3 10V-10Z';
/**
 * Centres in a drawing 480 wide and HEIGHT high, with the scale. The hexagon reaches 20 from its
 * centre, so the one at y 24 with size 1.7 reaches 34 up and is cut off by the top edge. The x is
 * also the React key and must stay unique.
 */
const places: [x: number, y: number, size: number][] = [
  [28, 96, 1.5],
  [74, 30, 0.9],
  [128, 112, 0.7],
  [346, 24, 1.7],
  [402, 100, 1.1],
  [446, 46, 0.7],
  [302, 118, 0.6],
];

/** The tier's badge on its own colours. */
export function TierHero({ tier, look }: { tier: string; look: PaymentStreakTierTheme }) {
  return (
    <View style={styles.hero}>
      <LinearGradient colors={look.backgroundLinearGradientColor} style={styles.band}>
        <Svg
          width="100%"
          height={HEIGHT}
          viewBox={`0 0 480 ${HEIGHT}`}
          preserveAspectRatio="xMidYMid slice"
          {...pictureAccessibility()}
        >
          {places.map(([x, y, size]) => (
            <Path
              key={x}
              d={HEXAGON}
              transform={`translate(${x} ${y}) scale(${size})`}
              fill={theme.colors.whiteText}
              fillOpacity={0.16}
            />
          ))}
        </Svg>
      </LinearGradient>
      <View style={styles.ring}>
        <LinearGradient colors={look.progressBarLinearGradientColor} style={styles.disc}>
          <PaymentStreakIcons paymentStreakTier={tier} isWhiteIcon style={styles.badge} />
        </LinearGradient>
      </View>
    </View>
  );
}

/**
 * The ring is DISC plus SIX on either side. Half of that is the band's negative margin, which puts
 * the disc's centre exactly on the band's lower edge; a change of the padding has to be made in
 * both places.
 */
const styles = StyleSheet.create({
  hero: { alignItems: 'center' },
  band: { alignSelf: 'stretch', height: HEIGHT, marginBottom: -DISC / 2 - Spacing.SIX },
  ring: {
    padding: Spacing.SIX,
    borderRadius: DISC,
    backgroundColor: theme.colors.card,
  },
  disc: { width: DISC, height: DISC, borderRadius: DISC / 2, justifyContent: 'center' },
  badge: { width: DISC * 0.62, height: DISC * 0.62 },
});
