/*
 * Draws the plans' emblems from the colours in `planLooks`: a round badge, a logo with the name
 * beside it, and the word "lumivo" in a gradient. The logo is built on the badge, and the badge on
 * `GradientFrame`, so a change to the badge shows in each place that uses either. Sizes are
 * derived from the one `size` given, which keeps the proportions the same at any scale.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, Ellipse, LinearGradient, Stop, Text } from 'react-native-svg';
import { LumivoMark } from '@/components/icons/LumivoMark';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { PremiumMark } from '@/components/icons/PremiumMark';
import { theme } from '@/components/styles/theme';
import { FontFamily } from '@/components/styles/typography';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { planNames } from '../model/planConstants';
import type { ColorMode, PlanKind } from '../model/types';
import { GradientFrame } from './GradientFrame';
import { planLooks } from '../model/planLooks';

/**
 * The shapes are placed on a 32-unit grid, so `size` scales them together. A badge of 50 asks for
 * a mark of 36.
 */
function OrbixMark({ size }: { size: number }) {
  const [violet, green] = planLooks.orbix.ring;
  return (
    <Svg width={size} height={size} viewBox="0 0 32 32">
      <Circle cx={16} cy={16} r={7.5} fill={violet} />
      <Ellipse
        cx={16}
        cy={16}
        rx={14}
        ry={5.5}
        fill="none"
        stroke={green}
        strokeWidth={2}
        transform="rotate(-28 16 16)"
      />
      <Circle cx={27.5} cy={9} r={2.6} fill={green} />
    </Svg>
  );
}

/** A plan's mark in its ring. */
export function PlanBadge({ plan, size }: { plan: PlanKind; size: number }) {
  // Sized to stay inside the ring: a badge of 40 holds a mark 19.2 wide and 24 high.
  const mark = { width: size * 0.48, height: size * 0.6 };
  // A radius of half the size turns the square frame into a circle. The ring is 2.5 thick above a
  // size of 48 and 1.25 up to and including it, so 88 gets the thick one and 40 the thin one.
  const { ring, tint, dark } = planLooks[plan];
  return (
    <GradientFrame
      colors={ring}
      radius={size / 2}
      thickness={size > 48 ? 2.5 : 1.25}
      fill={plan === 'premium' ? dark : tint}
      style={{ width: size, height: size }}
      contentStyle={styles.disc}
    >
      {plan === 'premium' ? <PremiumMark {...mark} /> : null}
      {plan === 'lumivo' ? <LumivoMark {...mark} /> : null}
      {plan === 'orbix' ? <OrbixMark size={size * 0.72} /> : null}
    </GradientFrame>
  );
}

/** The mark with the plan's name beside it. */
export function PlanLogo({ plan, mode = 'light' }: { plan: PlanKind; mode?: ColorMode }) {
  // The caller has to say that the background is dark. Without `mode`, the name gets the ordinary
  // text colour whatever lies behind it.
  const color = mode === 'dark' ? theme.colors.whiteText : theme.colors.text;
  return (
    <View style={styles.logo}>
      <PlanBadge plan={plan} size={40} />
      <VorplaTextV2 dynamicType="Title1" style={{ color }}>
        {planNames[plan]}
      </VorplaTextV2>
    </View>
  );
}

/** "lumivo" in the plan's rainbow, as tall as a line of a title. */
export function LumivoWord() {
  // Each word on a screen needs its own gradient id, or one could be filled from another's. Signs
  // such as colons in React's id are removed because the id goes into `url(#...)`: `:r1:` becomes
  // `wordr1`.
  const id = `word${useId().replace(/\W/g, '')}`;
  // The stops are spread evenly from 0 to 1, so five colours would sit at 0, 0.25, 0.5, 0.75 and
  // 1. The ring needs at least two colours, since one would divide zero by zero, and no repeats,
  // since the colour is the key.
  const { ring } = planLooks.lumivo;
  return (
    <Svg width={84} height={35} {...pictureAccessibility('lumivo')}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="1" x2="1" y2="0">
          {ring.map((color, index) => (
            <Stop key={color} offset={index / (ring.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Text
        y={26.5}
        fontSize={26}
        fontWeight="700"
        fontFamily={FontFamily.SatoshiVariable}
        fill={`url(#${id})`}
      >
        lumivo
      </Text>
    </Svg>
  );
}

const styles = StyleSheet.create({
  disc: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 10 },
});
