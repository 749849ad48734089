/*
 * Draws the decorated top of a plan's page: a gradient with rings and sparkles, then the plan's
 * logo, then the children. `planLooks` supplies the colours by plan. The backdrop can also be used
 * alone and fills its parent, so the parent sets its size.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import Svg, { Circle, G } from 'react-native-svg';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { Sparkle } from '@/components/illustrations/parts/Sparkle';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import type { PlanKind } from '../types';
import { PlanLogo } from './PlanLogo';
import { planLooks } from './planLooks';

/** The plan's night sky, behind whatever its parent holds. */
export function PlanBackdrop({ plan }: { plan: PlanKind }) {
  const { ring, dark } = planLooks[plan];
  // Lumivo takes the fourth and seventh colours of its ring; another plan takes the first two. The
  // rings are centred on the top right corner of the drawing, so just a quarter of each shows.
  const [one, other] = plan === 'lumivo' ? [ring[3], ring[6]] : ring;
  return (
    <LinearGradient colors={[dark, theme.colors.backgroundDarkPurple]} style={StyleSheet.absoluteFill}>
      <Svg
        width="100%"
        height={200}
        viewBox="0 0 360 200"
        preserveAspectRatio="xMidYMin slice"
        {...pictureAccessibility(undefined)}
      >
        <G fill="none" strokeOpacity={0.25}>
          {[50, 80, 110].map((r) => (
            <Circle key={r} cx={360} cy={0} r={r} stroke={one} />
          ))}
        </G>
        <Sparkle x={28} y={34} size={8} color={one} />
        <Sparkle x={58} y={62} size={4} color={other} />
        <Sparkle x={316} y={52} size={6} color={other} />
      </Svg>
    </LinearGradient>
  );
}

/** The top of a plan's page. Its children write in the contrast colour. */
export function PlanHero({ plan, children }: { plan: PlanKind; children?: ReactNode }) {
  // The backdrop comes first because later siblings are painted over it.
  return (
    <View style={styles.hero}>
      <PlanBackdrop plan={plan} />
      <PlanLogo plan={plan} mode="dark" />
      {children}
    </View>
  );
}

/**
 * `overflow` must stay hidden, or the backdrop's square corners would show outside the rounded
 * ones.
 */
const styles = StyleSheet.create({
  hero: {
    alignItems: 'center',
    gap: Spacing.EIGTH,
    padding: Spacing.TWENTYFOUR,
    borderRadius: 20,
    overflow: 'hidden',
  },
});
