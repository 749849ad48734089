/*
 * Draws a white parcel outline and a tick on a dark green pill. The 34 by 17 view box sets a 2:1
 * shape, so a width and height in another ratio leave empty room instead of stretching it.
 */
import Svg, { Path, Rect } from 'react-native-svg';
import { ColorsV2 } from '@/components/styles/colors';

/** Mark of the partner who guarantees deliveries: a parcel under a tick. */
export function SeelLogo({ width, height }: { width: number; height: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 34 17" role="img" aria-label="Seel">
      <Rect width={34} height={17} rx={8.5} fill={ColorsV2.darkGreen100} />
      <Path
        d="M7 6.2 11 4l4 2.2v4.6L11 13l-4-2.2ZM7 6.2l4 2.2 4-2.2M11 8.4V13M20 8.6l2.4 2.4 4.8-5"
        fill="none"
        stroke={ColorsV2.white100}
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
