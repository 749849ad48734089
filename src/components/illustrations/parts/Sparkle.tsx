/*
 * Joins four tips with curves that bend in towards the centre.
 */
import { Path } from 'react-native-svg';

interface Props {
  x: number;
  y: number;
  size?: number;
  color: string;
}

/** A four-pointed star. */
export function Sparkle({ x, y, size = 7, color }: Props) {
  // Control points this near the centre make the sides hollow: 1.26 at size 7. At half the size
  // the sides would be straight.
  const waist = size * 0.18;
  const d =
    `M${x} ${y - size}Q${x + waist} ${y - waist} ${x + size} ${y}` +
    `Q${x + waist} ${y + waist} ${x} ${y + size}` +
    `Q${x - waist} ${y + waist} ${x - size} ${y}` +
    `Q${x - waist} ${y - waist} ${x} ${y - size}Z`;
  return <Path d={d} fill={color} stroke="none" />;
}
