/*
 * Draws a box in flat facets around one dark diamond, the opening, with a dotted trail that rises
 * out of it.
 */
import { Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** An open parcel with nothing in it yet. */
export function EmptyOrders(props: IllustrationProps) {
  // Each flap starts from one edge of the diamond, so moving a corner such as (120, 110) means
  // moving it in both side faces and the front flaps too. The front flaps follow the faces because
  // they hang over them. On the trail, round caps stretch each 1-long dash to 4 and leave gaps of
  // 3, which reads as dots.
  return (
    <Illustration {...props}>
      <Path d="M70 96L120 84L170 96L120 110Z" fill={Palette.ink} />
      <Path d="M70 96L120 110V172L76 160C72 159 70 157 70 153Z" fill={Palette.orange} />
      <Path d="M170 96L120 110V172L164 160C168 159 170 157 170 153Z" fill={Palette.apricot} />
      <Path d="M70 96L120 110L104 130L50 114Z" fill={Palette.apricot} />
      <Path d="M170 96L120 110L136 130L190 114Z" fill={Palette.white} />
      <Path d="M70 96L120 84L106 66L58 78Z" fill={Palette.orange} />
      <Path d="M170 96L120 84L134 66L182 78Z" fill={Palette.apricot} />
      <Path d="M144 150l12-3M144 142l12-3" stroke={Palette.orange} strokeWidth={3} />
      <Path
        d="M120 74C108 62 132 54 120 40C114 33 104 38 108 45C113 53 134 44 142 28"
        strokeDasharray="1 6"
        stroke={Palette.violet}
        strokeWidth={3}
      />
      <Sparkle x={148} y={24} color={Palette.violet} size={10} />
      <Sparkle x={80} y={50} color={Palette.pink} size={7} />
      <Sparkle x={176} y={56} color={Palette.orange} size={7} />
    </Illustration>
  );
}
