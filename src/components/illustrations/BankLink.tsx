/*
 * Draws a bank on the left, a phone with the brand mark on the right and a dotted arc from one to
 * the other, with a chain sign on the arc. Later shapes cover earlier ones; all props go to
 * Illustration.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** A bank account joined to the app. */
export function BankLink(props: IllustrationProps) {
  // Columns, beam and roof are centred on x = 86. The arc ends at x = 174, the middle of the
  // phone, and its crest lies near (135, 38), where the green disc covers it. Moving the bank or
  // the phone means moving the arc and the disc as well.
  return (
    <Illustration {...props}>
      <Rect x={40} y={160} width={92} height={12} rx={3} fill={Palette.violet} />
      <G fill={Palette.white}>
        <Rect x={50} y={112} width={14} height={48} />
        <Rect x={79} y={112} width={14} height={48} />
        <Rect x={108} y={112} width={14} height={48} />
      </G>
      <Rect x={44} y={102} width={84} height={10} rx={2} fill={Palette.lavender} />
      <Path d="M40 102L83 70Q86 68 89 70L132 102Z" fill={Palette.violet} />
      <Circle cx={86} cy={90} r={5} fill={Palette.orange} />
      <Path d="M98 62C106 30 164 26 174 74" strokeDasharray="1 7" stroke={Palette.violet} strokeWidth={4} />
      <Rect x={150} y={84} width={48} height={88} rx={9} fill={Palette.ink} />
      <Rect x={155} y={89} width={38} height={78} rx={5} fill={Palette.orange} stroke="none" />
      <BrandMark x={174} y={128} size={26} color={Palette.white} />
      <Circle cx={136} cy={42} r={17} fill={Palette.green} />
      <Path
        d="M132 46l8-8M130 40l-2 2a4.2 4.2 0 0 0 6 6l2-2M142 44l2-2a4.2 4.2 0 0 0-6-6l-2 2"
        stroke={Palette.white}
        strokeWidth={2.5}
      />
      <Sparkle x={62} y={52} color={Palette.orange} size={8} />
      <Sparkle x={196} y={62} color={Palette.pink} size={6} />
    </Illustration>
  );
}
