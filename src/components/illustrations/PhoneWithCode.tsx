/*
 * Lays a message bubble with four code boxes over a phone: three hold a dot, the last a cursor.
 */
import { G, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** A code that arrives by text message. */
export function PhoneWithCode(props: IllustrationProps) {
  // The boxes are 24 wide and start 31 apart, which puts their centres at x 74, 105, 136 and 167;
  // dots and cursor use these centres, so shift them with the boxes. Each dot is a line only 0.1
  // long whose round caps, at width 9, make it a disc.
  return (
    <Illustration {...props}>
      <Phone x={80} y={26} width={80} height={146} />
      <Path d="M94 132h52M94 142h36" stroke={Palette.lavender} strokeWidth={4} />
      <Path
        d="M60 60H180C186 60 190 64 190 70V98C190 104 186 108 180 108H86L72 120V108H60C54 108 50 104 50 98V70C50 64 54 60 60 60Z"
        fill={Palette.violet}
      />
      <G fill={Palette.white}>
        <Rect x={62} y={70} width={24} height={28} rx={5} />
        <Rect x={93} y={70} width={24} height={28} rx={5} />
        <Rect x={124} y={70} width={24} height={28} rx={5} />
        <Rect x={155} y={70} width={24} height={28} rx={5} />
      </G>
      <Path d="M74 84h.1M105 84h.1M136 84h.1" strokeWidth={9} />
      <Path d="M167 78v12" stroke={Palette.orange} strokeWidth={3} />
      <Sparkle x={182} y={42} color={Palette.orange} size={8} />
      <Sparkle x={56} y={40} color={Palette.pink} size={7} />
      <Sparkle x={182} y={134} color={Palette.violet} size={5} />
    </Illustration>
  );
}
