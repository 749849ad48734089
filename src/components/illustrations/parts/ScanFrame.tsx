/*
 * Builds one path of four separate strokes, clockwise from the top left, so the sides stay open
 * between them.
 */
import { Path } from 'react-native-svg';

import { Palette } from '../palette';

interface Props {
  x: number;
  y: number;
  size: number;
}

/** The four corners of a viewfinder. */
export function ScanFrame({ x, y, size }: Props) {
  // At size 100 each corner takes 16 + 12 = 28 of a side, leaving a gap of 44.
  const [right, bottom, arm, bend] = [x + size, y + size, size * 0.16, 12];
  const d =
    `M${x} ${y + bend + arm}v${-arm}q0 ${-bend} ${bend} ${-bend}h${arm}` +
    `M${right - bend - arm} ${y}h${arm}q${bend} 0 ${bend} ${bend}v${arm}` +
    `M${right} ${bottom - bend - arm}v${arm}q0 ${bend} ${-bend} ${bend}h${-arm}` +
    `M${x + bend + arm} ${bottom}h${-arm}q${-bend} 0 ${-bend} ${-bend}v${-arm}`;
  return <Path d={d} stroke={Palette.violet} strokeWidth={5} />;
}
