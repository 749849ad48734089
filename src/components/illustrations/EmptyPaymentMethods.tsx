/*
 * Shows a dashed card outline with a plus sign, half sunk into a wallet; the order of painting
 * does the sinking.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** A wallet that waits for its first card. */
export function EmptyPaymentMethods(props: IllustrationProps) {
  // Only the card and its plus sit in the tilted group. Turned by -10°, the card's bottom edge
  // runs from about y 111 to 95, below the wallet's top at 86, so the wallet painted next hides
  // it. The clasp sticks out 7 past the wallet's right side, at x 187 against 180.
  return (
    <Illustration {...props}>
      <G transform="rotate(-10 112 70)">
        <Rect x={70} y={44} width={92} height={60} rx={8} fill={Palette.white} strokeDasharray="6 6" />
        <Path d="M116 54v18M107 63h18" stroke={Palette.violet} strokeWidth={4} />
      </G>
      <Path
        d="M60 96C60 90 64 86 70 86H170C176 86 180 90 180 96V160C180 168 176 172 168 172H72C64 172 60 168 60 160Z"
        fill={Palette.violet}
      />
      <Path d="M68 96H172" stroke={Palette.lavender} strokeDasharray="5 5" />
      <Path
        d="M184 116H152C144 116 139 121 139 129S144 142 152 142H184C186 142 187 141 187 139V119C187 117 186 116 184 116Z"
        fill={Palette.orange}
      />
      <Circle cx={153} cy={129} r={4} fill={Palette.white} />
      <Sparkle x={182} y={56} color={Palette.orange} size={9} />
      <Sparkle x={50} y={72} color={Palette.pink} size={7} />
      <Sparkle x={166} y={34} color={Palette.violet} size={5} />
    </Illustration>
  );
}
