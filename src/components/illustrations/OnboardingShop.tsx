/*
 * Draws a bag above a row of four payment steps, the first of them marked with a badge.
 */
import { Circle, G, Path } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { CheckBadge } from './parts/CheckBadge';
import { Sparkle } from './parts/Sparkle';

/** A shopping bag and its four payments. */
export function OnboardingShop(props: IllustrationProps) {
  // The handle precedes the bag, which hides its ends below y 56. The bag's shade follows the
  // right edge and drops its own stroke so as not to outline the inner side. The steps stand 44
  // apart, at x 54, 98, 142 and 186, and cover the dotted line painted before them. The orange
  // wedges turn clockwise: upper right, lower right, lower left.
  return (
    <Illustration {...props}>
      <Path d="M98 60V50C98 38 107 30 120 30S142 38 142 50V60" strokeWidth={2} />
      <Path d="M76 56H164L172 126C173 132 169 136 163 136H77C71 136 67 132 68 126Z" fill={Palette.violet} />
      <Path
        d="M150 56h14l8 70c1 6-3 10-9 10h-12c4-2 6-6 5.5-10Z"
        fill={Palette.ink}
        fillOpacity={0.25}
        stroke="none"
      />
      <Circle cx={98} cy={66} r={3} fill={Palette.white} />
      <Circle cx={142} cy={66} r={3} fill={Palette.white} />
      <BrandMark x={119} y={100} size={34} color={Palette.white} />
      <Path d="M54 156H186" strokeDasharray="1 6" />
      <CheckBadge x={54} y={156} radius={13} />
      <G fill={Palette.white}>
        <Circle cx={98} cy={156} r={13} />
        <Circle cx={142} cy={156} r={13} />
        <Circle cx={186} cy={156} r={13} />
      </G>
      <G fill={Palette.orange}>
        <Path d="M98 156v-13a13 13 0 0 1 13 13Z" />
        <Path d="M142 156h13a13 13 0 0 1-13 13Z" />
        <Path d="M186 156v13a13 13 0 0 1-13-13Z" />
      </G>
      <Sparkle x={190} y={58} color={Palette.orange} size={9} />
      <Sparkle x={50} y={84} color={Palette.pink} size={7} />
      <Sparkle x={190} y={104} color={Palette.violet} size={5} />
    </Illustration>
  );
}
