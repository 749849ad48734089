/*
 * Sets one large coin between two stacks, both generated from a single list of heights.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/**
 * Heights run from the bottom coin up, 10 apart, because each coin must be painted over the one
 * below it. They also serve as React keys, so they can't repeat.
 */
const coins = [164, 154, 144, 134, 124];

/** Coins that pile up with every purchase. */
export function OnboardingRewards(props: IllustrationProps) {
  // The left stack takes the first three heights, the right one all five. Each pale top face sits
  // 6 above its stack's last height: 144 gives 138, and 124 gives 118. These ellipses are written
  // by hand, so a changed list needs them changed too.
  return (
    <Illustration {...props}>
      <G fill={Palette.orange}>
        {coins.slice(0, 3).map((y) => (
          <Path key={y} d={`M50 ${y}v-6c0-5 10-8 22-8s22 3 22 8v6c0 5-10 8-22 8s-22-3-22-8Z`} />
        ))}
        {coins.map((y) => (
          <Path key={y} d={`M148 ${y}v-6c0-5 10-8 22-8s22 3 22 8v6c0 5-10 8-22 8s-22-3-22-8Z`} />
        ))}
      </G>
      <Ellipse cx={72} cy={138} rx={22} ry={8} fill={Palette.apricot} />
      <Ellipse cx={170} cy={118} rx={22} ry={8} fill={Palette.apricot} />
      <Circle cx={118} cy={82} r={44} fill={Palette.orange} />
      <Circle cx={118} cy={82} r={34} fill={Palette.apricot} />
      <BrandMark x={117} y={83} size={34} color={Palette.violet} />
      <Path d="M118 140v22M106 146v12M130 146v12" stroke={Palette.violet} strokeWidth={3} />
      <Sparkle x={178} y={54} color={Palette.violet} size={10} />
      <Sparkle x={58} y={56} color={Palette.pink} size={8} />
      <Sparkle x={192} y={84} color={Palette.pink} size={5} />
      <Sparkle x={52} y={100} color={Palette.violet} size={5} />
    </Illustration>
  );
}
