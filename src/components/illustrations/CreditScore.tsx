/*
 * Draws a fixed gauge on the shared sheet; size, label and style go straight through to
 * Illustration. No score comes in, so the needle stays where the path puts it.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/**
 * Four 45° arcs of radius 62 around (120, 126), each starting where the last one ends. The colour
 * doubles as the React key, so no two bands may share one.
 */
const BANDS = [
  { d: 'M58 126A62 62 0 0 1 76.2 82.2', color: Palette.red },
  { d: 'M76.2 82.2A62 62 0 0 1 120 64', color: Palette.orange },
  { d: 'M120 64A62 62 0 0 1 163.8 82.2', color: Palette.apricot },
  { d: 'M163.8 82.2A62 62 0 0 1 182 126', color: Palette.green },
];

/** A credit score that climbs. */
export function CreditScore(props: IllustrationProps) {
  // The 20-wide bands cover radii 52 to 72, just what the ink outline after them traces. Butt ends
  // keep neighbours from overlapping. The needle's tip lies 51 from the centre, just inside the
  // green band, and the hub hides its base.
  return (
    <Illustration {...props}>
      <Path d="M36 172V126A84 84 0 0 1 204 126V172Z" fill={Palette.white} />
      {BANDS.map(({ d, color }) => (
        <Path key={color} d={d} stroke={color} strokeWidth={20} strokeLinecap="butt" />
      ))}
      <Path d="M48 126A72 72 0 0 1 192 126H172A52 52 0 0 0 68 126Z" />
      <Path d="M113 121L158 92L127 134Z" fill={Palette.violet} />
      <Circle cx={120} cy={127} r={11} fill={Palette.white} />
      <Rect x={86} y={146} width={68} height={16} rx={8} fill={Palette.mist} />
      <Path d="M96 154h30" stroke={Palette.violet} strokeWidth={4} />
      <Path d="M140 157v-6M137 153l3-3l3 3" stroke={Palette.green} />
      <Sparkle x={52} y={48} color={Palette.orange} size={8} />
      <Sparkle x={190} y={52} color={Palette.pink} size={8} />
    </Illustration>
  );
}
