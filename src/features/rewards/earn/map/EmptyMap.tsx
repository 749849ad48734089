/*
 * Draws a fixed illustration of a map with a route and a pin on it, passing the size and other
 * props on to the shared frame.
 */
import { Circle, Path } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';
import { Palette } from '@/components/illustrations/palette';
import { Sparkle } from '@/components/illustrations/parts/Sparkle';

/** A folded map with a pin that looks around. */
export function EmptyMap(props: IllustrationProps) {
  // Later shapes cover earlier ones, so the order matters: sheet, folds, route, pin, eye. The
  // pupil's centre is 4 units right of and below that of the white, which makes the glance; with
  // radius 5 inside 15 it stays within the white.
  return (
    <Illustration {...props}>
      <Path d="M48 92l48-14 48 14 48-14v80l-48 14-48-14-48 14Z" fill={Palette.white} />
      <Path d="M96 78v80M144 92v80" stroke={Palette.lavender} strokeWidth={3} />
      <Path d="M58 140c18-22 34 4 52-10s30-26 70-22" stroke={Palette.orange} strokeWidth={4} />
      <Path d="M120 128c-22-24-32-38-32-54a32 32 0 0 1 64 0c0 16-10 30-32 54Z" fill={Palette.violet} />
      <Circle cx={120} cy={74} r={15} fill={Palette.white} />
      <Circle cx={124} cy={78} r={5} fill={Palette.ink} />
      <Sparkle x={182} y={50} color={Palette.pink} size={8} />
      <Sparkle x={56} y={66} color={Palette.orange} size={7} />
    </Illustration>
  );
}
