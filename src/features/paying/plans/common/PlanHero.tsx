/*
 * Draws the coloured top of a plan's page: a backdrop, the plan's logo, a Canadian mark where it
 * applies, and then the children. The backdrop is exported by itself because it fills any parent
 * it is put in. It takes its colours from the plan's look, while the Canadian mark depends on the
 * store.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import Svg, { Circle, G, Path } from 'react-native-svg';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { Sparkle } from '@/components/illustrations/parts/Sparkle';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectHasCanadianPlan } from '../model/planSelectors';
import type { PlanKind } from '../model/types';
import { PlanLogo } from './PlanLogo';
import { planLooks } from '../model/planLooks';

/** The plan's night sky, behind whatever its parent holds. */
export function PlanBackdrop({ plan }: { plan: PlanKind }) {
  const { ring, dark } = planLooks[plan];
  // Lumivo takes the fourth and seventh colours of its ring, which therefore needs at least seven.
  // The other plans take their first two.
  const [one, other] = plan === 'lumivo' ? [ring[3], ring[6]] : ring;
  // The fill is absolute and takes no room, so it has to come before its siblings to lie behind
  // them. The drawing is scaled to cover the width and is cut at the bottom: 720 wide doubles it,
  // and just its upper 100 units show.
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

/**
 * Drawn on a 24 by 24 grid, which the `viewBox` in `CanadaMark` must match.
 */
const MAPLE_LEAF =
  'M12 1l2 4 2.5-1-1 6.5 3-3 .7 2 3.3-.5-1.2 3.8 1.7 1-5.5 4.4.6 2-5.4-.8V23h-1.4v-3.6l-5.4.8.6-2L1 13.8l1.7-1L1.5 9l3.3.5.7-2 3 3-1-6.5L10 5z';

function CanadaMark() {
  return (
    <View style={styles.canada}>
      <Svg width={18} height={18} viewBox="0 0 24 24" {...pictureAccessibility(undefined)}>
        <Path d={MAPLE_LEAF} fill={planLooks.premium.ring[0]} />
      </Svg>
      <VorplaTextV2 dynamicType="Subhead" color="contrast">
        {i18n.t('vorplaPremiumAccountView.canada')}
      </VorplaTextV2>
    </View>
  );
}

/** The top of a plan's page. Its children write in the contrast colour. */
export function PlanHero({ plan, children }: { plan: PlanKind; children?: ReactNode }) {
  // The selector stands before the plan check because it is a hook. The other way round, `&&`
  // would skip it for other plans and change the order of hooks between renders.
  const isCanadian = useAppSelector(selectHasCanadianPlan) && plan === 'premium';
  return (
    <View style={styles.hero}>
      <PlanBackdrop plan={plan} />
      <PlanLogo plan={plan} mode="dark" />
      {isCanadian ? <CanadaMark /> : null}
      {children}
    </View>
  );
}

/**
 * `overflow` in `hero` cuts the square backdrop to the rounded corners.
 */
const styles = StyleSheet.create({
  canada: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIX },
  hero: {
    alignItems: 'center',
    gap: Spacing.EIGTH,
    padding: Spacing.TWENTYFOUR,
    borderRadius: 20,
    overflow: 'hidden',
  },
});
