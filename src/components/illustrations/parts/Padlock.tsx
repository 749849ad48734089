/*
 * Draws shackle, body and keyhole around the origin, then moves and scales them as one group.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Palette } from '../palette';

interface Props {
  x: number;
  y: number;
  /** Width of the body. */
  size?: number;
}

/** A closed padlock, centred on its body. */
export function Padlock({ x, y, size = 44 }: Props) {
  // Must not be 0, since stroke widths are divided by it to stay constant: at size 88 it is 2, and
  // a width of 1 is drawn as 2.
  const unit = size / 44;
  return (
    <G transform={`translate(${x} ${y}) scale(${unit})`} strokeWidth={2 / unit}>
      <Path d="M-13-16v-9c0-8 5-14 13-14s13 6 13 14v9" strokeWidth={9 / unit} />
      <Path d="M-13-16v-9c0-8 5-14 13-14s13 6 13 14v9" stroke={Palette.white} strokeWidth={5 / unit} />
      <Rect x={-22} y={-16} width={44} height={36} rx={7} fill={Palette.orange} />
      <Circle cx={0} cy={-1} r={4} fill={Palette.ink} />
      <Path d="M0 0v9" strokeWidth={4 / unit} />
    </G>
  );
}
