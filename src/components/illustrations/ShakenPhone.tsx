/*
 * Wraps a hand around a tilted phone by painting the palm before it and the fingers and thumb
 * after it.
 */
import { G, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { CheckBadge } from './parts/CheckBadge';
import { Phone } from './parts/Phone';

/** A hand that shakes a phone. */
export function ShakenPhone(props: IllustrationProps) {
  // The whole grip turns 12° clockwise as one group, while the motion lines stay outside it. The
  // fingers are 15 high and 15 apart, so they touch, and they reach from x 76 to 100 across the
  // phone's left edge at 86.
  return (
    <Illustration {...props} ground={false}>
      <G transform="rotate(12 120 100)">
        <Path d="M96 150l8 36h44l4-22c14-10 18-30 16-62l-20-6z" fill={Palette.apricot} />
        <Phone x={86} y={28} width={68} height={124} screen={Palette.mist} />
        {[92, 107, 122].map((y) => (
          <Rect key={y} x={76} y={y} width={24} height={15} rx={7.5} fill={Palette.apricot} />
        ))}
        <Path d="M168 112c0-14-4-26-12-34a7 7 0 0 0-11 8c5 8 6 16 3 30" fill={Palette.apricot} />
        <CheckBadge x={120} y={68} radius={15} />
      </G>
      <Path
        d="M72 44c-8 8-11 18-10 30M56 40c-8 10-11 22-10 34M184 58c5 10 5 20 1 30M200 58c6 12 6 24 0 36"
        stroke={Palette.violet}
        strokeWidth={3}
      />
    </Illustration>
  );
}
