/*
 * Shows a barcode label across a phone with a scan line through it; the bars are a fixed drawing,
 * not made from a value.
 */
import { Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** A barcode for the till. */
export function PhoneWithBarcode(props: IllustrationProps) {
  // Bars are grouped by width into two paths, 3 and 6, that interleave at the same height. The
  // scan line runs at y 102, the middle of both label and bars, and goes 10 past the label on each
  // side.
  return (
    <Illustration {...props}>
      <Phone x={80} y={26} width={80} height={146} />
      <Path d="M94 46h52M94 56h32" stroke={Palette.lavender} strokeWidth={4} />
      <Rect x={54} y={72} width={132} height={60} rx={8} fill={Palette.white} />
      <Path d="M68 84v36M84 84v36M100 84v36M124 84v36M148 84v36M172 84v36" strokeWidth={3} />
      <Path d="M76 84v36M110 84v36M134 84v36M164 84v36" strokeWidth={6} />
      <Path d="M44 102H196" stroke={Palette.orange} strokeWidth={3} />
      <Path d="M94 150h52" stroke={Palette.violet} strokeWidth={8} />
      <Sparkle x={186} y={50} color={Palette.violet} size={8} />
      <Sparkle x={54} y={48} color={Palette.pink} size={7} />
    </Illustration>
  );
}
