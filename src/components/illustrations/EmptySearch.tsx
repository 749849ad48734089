/*
 * Lays a magnifying glass with a question mark over a page of text lines.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** A magnifying glass that found nothing. */
export function EmptySearch(props: IllustrationProps) {
  // The handle is one line stroked twice: 17 wide in ink, then 13 in orange, which leaves a rim of
  // 2 like the outlines elsewhere. Both strokes must keep the same path. The lens comes later and
  // covers the handle's round end. Without stroke="none" the question mark's dot would gain an ink
  // ring.
  return (
    <Illustration {...props}>
      <Rect x={54} y={48} width={96} height={124} rx={10} fill={Palette.white} />
      <Path d="M68 66h40M68 78h24M68 132h16M68 144h28M68 156h50" stroke={Palette.lavender} strokeWidth={4} />
      <Path d="M150 128L178 158" strokeWidth={17} />
      <Path d="M150 128L178 158" stroke={Palette.orange} strokeWidth={13} />
      <Circle cx={124} cy={98} r={38} fill={Palette.violet} />
      <Circle cx={124} cy={98} r={28} fill={Palette.white} />
      <Path d="M114 92c0-14 20-13 20-1c0 8-10 8-10 16" stroke={Palette.violet} strokeWidth={5} />
      <Circle cx={124} cy={115} r={3} fill={Palette.violet} stroke="none" />
      <Sparkle x={178} y={62} color={Palette.orange} size={9} />
      <Sparkle x={190} y={104} color={Palette.pink} size={6} />
      <Sparkle x={44} y={100} color={Palette.pink} size={6} />
    </Illustration>
  );
}
