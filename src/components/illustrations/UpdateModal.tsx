/*
 * Shows a phone with an app tile and a progress bar, and an arrow badge on its edge. The progress
 * is part of the drawing and doesn't follow a real download.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** A phone that fetches the new version of the app. */
export function UpdateModal(props: IllustrationProps) {
  // Tile, mark and bar are centred on x 120, like the phone. The bar is two rectangles that start
  // at x 98: a track 44 wide and a green part 28 wide, about 64 percent. The badge follows the
  // phone because it overlaps its right edge at x 158.
  return (
    <Illustration {...props}>
      <Phone x={82} y={30} width={76} height={142} />
      <Rect x={100} y={62} width={40} height={40} rx={10} fill={Palette.orange} />
      <BrandMark x={120} y={82} size={22} color={Palette.white} />
      <Rect x={98} y={118} width={44} height={8} rx={4} fill={Palette.white} />
      <Rect x={98} y={118} width={28} height={8} rx={4} fill={Palette.green} />
      <Path d="M104 140h32M110 148h20" stroke={Palette.lavender} strokeWidth={3} />
      <Circle cx={162} cy={60} r={20} fill={Palette.violet} />
      <Path d="M162 69V52M154 59l8-8l8 8" stroke={Palette.white} strokeWidth={3} />
      <Path
        d="M58 118v-18M50 107l8-8l8 8M184 134v-14M178 126l6-6l6 6"
        stroke={Palette.violet}
        strokeWidth={3}
      />
      <Sparkle x={58} y={62} color={Palette.orange} size={9} />
      <Sparkle x={188} y={92} color={Palette.pink} size={6} />
    </Illustration>
  );
}
