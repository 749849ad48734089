/*
 * Draws a lotion bottle and a comb as one outline, in the caller's colour or the theme's text
 * colour.
 */
import Svg, { Path } from 'react-native-svg';

import { useAppTheme } from '../styles/theme';

/** A bottle of lotion and a comb. */
export function HealthAndBeautyIcon({ size = 24, color }: { size?: number; color?: string }) {
  const { textV2 } = useAppTheme().colors;
  // The comb's teeth sit 4 units apart, at 4, 8, 12, 16 and 20, along a spine that runs from 3 to
  // 21.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Path
        d="M8 9V5M5 5H9.5M5.5 9H10.5A2.5 2.5 0 0 1 13 11.5V19A2 2 0 0 1 11 21H5A2 2 0 0 1 3 19V11.5A2.5 2.5 0 0 1 5.5 9ZM6 15H10M20.5 3V21M20.5 4H17M20.5 8H17M20.5 12H17M20.5 16H17M20.5 20H17"
        stroke={color ?? textV2}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
