import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { lightRainbowColors, premiumBackgroundGradient } from '@/components/styles/gradients';
import { theme } from '@/components/styles/theme';
import type { PlanKey } from '../model/types';

/** What is chosen on a dark page: gold for premium, a pale rainbow for Lumivo. It fills a parent that clips. */
export function PlanWash({ plan }: { plan: PlanKey }) {
  const isPremium = plan === 'premium';
  return (
    <View style={[StyleSheet.absoluteFill, styles.white]}>
      <LinearGradient
        colors={isPremium ? premiumBackgroundGradient : lightRainbowColors}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={[StyleSheet.absoluteFill, !isPremium && styles.pale]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ white: { backgroundColor: theme.colors.card }, pale: { opacity: 0.4 } });
