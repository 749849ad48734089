/*
 * Places a notification banner across a phone, with a ringing bell below it on the screen.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** A phone that rings for a payment that is due. */
export function EnableNotification(props: IllustrationProps) {
  // Phone and banner are both centred on x 120, and the banner is painted second so that it can
  // stick out 24 past the phone on each side (58 to 182 against 82 to 158). The bell's two ring
  // marks mirror each other around the same axis.
  return (
    <Illustration {...props}>
      <Phone x={82} y={34} width={76} height={138} screen={Palette.mist} />
      <Rect x={58} y={62} width={124} height={38} rx={12} fill={Palette.white} />
      <Circle cx={78} cy={81} r={10} fill={Palette.orange} />
      <Path d="M74 81l3 3l6-6" stroke={Palette.white} strokeWidth={3} />
      <Path d="M98 76h64M98 87h40" stroke={Palette.lavender} strokeWidth={4} />
      <Path d="M104 140c6-5 6-9 6-15a10 10 0 0 1 20 0c0 6 0 10 6 15z" fill={Palette.violet} />
      <Path d="M116 146a4 4 0 0 0 8 0" />
      <Path d="M94 120c-3 4-3 9 0 13M146 120c3 4 3 9 0 13" stroke={Palette.violet} strokeWidth={3} />
      <Sparkle x={56} y={44} color={Palette.pink} size={7} />
      <Sparkle x={190} y={118} color={Palette.orange} size={8} />
    </Illustration>
  );
}
