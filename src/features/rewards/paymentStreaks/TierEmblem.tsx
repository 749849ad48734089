/*
 * Draws a white tier badge centred on a round gradient taken from the tier and the current theme.
 */
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { useAppTheme } from '@/components/styles/theme';
import { getTierGradient } from './tierFunctions';

const SIDE = 120;

/** A tier's badge, large, on the tier's own colours. */
export function TierEmblem({ tier }: { tier: string }) {
  return (
    <LinearGradient colors={getTierGradient(tier, useAppTheme())} style={styles.disc}>
      <PaymentStreakIcons paymentStreakTier={tier} isWhiteIcon style={styles.badge} />
    </LinearGradient>
  );
}

/**
 * A radius of half the side makes the square a circle: 120 wide gives a radius of 60 and a badge
 * of 72.
 */
const styles = StyleSheet.create({
  disc: { width: SIDE, height: SIDE, borderRadius: SIDE / 2, alignSelf: 'center', justifyContent: 'center' },
  badge: { width: SIDE * 0.6, height: SIDE * 0.6 },
});
