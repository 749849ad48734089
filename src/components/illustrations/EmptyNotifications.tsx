/*
 * Builds a bell from overlapping shapes centred on x 120, then sets a badge and sparkles around
 * it.
 */
import { Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { CheckBadge } from './parts/CheckBadge';
import { Sparkle } from './parts/Sparkle';

/** A bell with nothing to ring for. */
export function EmptyNotifications(props: IllustrationProps) {
  // The lavender body ends at y 146, where the clapper's half disc begins, and its crown reaches y
  // 48, where the knob sits. The highlight is an open curve that stays a line because the sheet's
  // group sets fill to none.
  return (
    <Illustration {...props}>
      <Path d="M104 146a16 16 0 0 0 32 0z" fill={Palette.orange} />
      <Path d="M112 48a8 8 0 1 1 16 0" fill={Palette.violet} />
      <Path d="M68 146c14-12 16-28 16-60a36 38 0 0 1 72 0c0 32 2 48 16 60z" fill={Palette.lavender} />
      <Path d="M97 88c0-12 6-21 15-25" stroke={Palette.white} strokeWidth={4} />
      <CheckBadge x={160} y={66} radius={16} />
      <Sparkle x={56} y={70} color={Palette.pink} size={8} />
      <Sparkle x={192} y={120} color={Palette.orange} size={7} />
    </Illustration>
  );
}
