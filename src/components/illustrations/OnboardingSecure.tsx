/*
 * Covers the right side of a phone with a shield and a tick; the screen holds only placeholder
 * shapes.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** A phone behind a shield. */
export function OnboardingSecure(props: IllustrationProps) {
  // The three grey rows are 20 high with gaps of 6. The shield is symmetrical around x 154, and
  // its right half is drawn again in ink at a quarter opacity as shade. fillOpacity leaves the
  // stroke alone, so closing that half also draws a full ink line down the middle. The tick comes
  // last to stay clear of the shade.
  return (
    <Illustration {...props}>
      <Phone x={62} y={26} width={80} height={146} />
      <Circle cx={84} cy={58} r={9} fill={Palette.lavender} stroke="none" />
      <Path d="M100 54h28M100 62h18" stroke={Palette.lavender} strokeWidth={3} />
      <Rect x={74} y={78} width={56} height={20} rx={5} fill={Palette.mist} stroke="none" />
      <Rect x={74} y={104} width={56} height={20} rx={5} fill={Palette.mist} stroke="none" />
      <Rect x={74} y={130} width={56} height={20} rx={5} fill={Palette.mist} stroke="none" />
      <Path
        d="M154 66C166 75 178 79 192 80V112C192 134 176 148 154 156C132 148 116 134 116 112V80C130 79 142 75 154 66Z"
        fill={Palette.violet}
      />
      <Path
        d="M154 66C166 75 178 79 192 80V112C192 134 176 148 154 156Z"
        fill={Palette.ink}
        fillOpacity={0.25}
      />
      <Path d="M138 111l12 12l21-23" stroke={Palette.white} strokeWidth={6} />
      <Sparkle x={178} y={48} color={Palette.orange} size={9} />
      <Sparkle x={44} y={86} color={Palette.pink} size={7} />
      <Sparkle x={46} y={132} color={Palette.orange} size={5} />
    </Illustration>
  );
}
