/*
 * Puts a ball just above a hoop, with the board and pole behind and a dotted trail for its flight.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** A basketball on its way through the hoop. */
export function OnboardingCampaign(props: IllustrationProps) {
  // The pole is stroked twice, 9 and then 5 wide, to get an ink rim of 2, and the board covers its
  // top end. The rim follows the net to hide the net's upper edge. The ball ends at y 84, 8 above
  // the rim, and overlaps the board, so it has to come after it.
  return (
    <Illustration {...props}>
      <Path d="M164 92V172" strokeWidth={9} />
      <Path d="M164 92V172" stroke={Palette.lavender} strokeWidth={5} />
      <Rect x={116} y={30} width={82} height={64} rx={8} fill={Palette.white} />
      <Rect x={140} y={54} width={34} height={28} rx={3} stroke={Palette.violet} strokeWidth={4} />
      <G stroke={Palette.ink}>
        <Path d="M82 98L92 134H124L134 98Z" fill={Palette.white} />
        <Path d="M94 98l16 36M108 98l14 32M122 98l-14 36M108 98l-14 32" />
      </G>
      <Rect x={76} y={92} width={66} height={8} rx={4} fill={Palette.orange} />
      <Circle cx={94} cy={58} r={26} fill={Palette.orange} />
      <Path d="M94 32v52M68 58h52M76 39c12 10 12 28 0 38M112 39c-12 10-12 28 0 38" />
      <Path d="M44 130C36 104 42 76 58 62" stroke={Palette.violet} strokeWidth={3} strokeDasharray="1 7" />
      <Sparkle x={56} y={40} color={Palette.pink} size={8} />
      <Sparkle x={190} y={120} color={Palette.orange} size={7} />
    </Illustration>
  );
}
