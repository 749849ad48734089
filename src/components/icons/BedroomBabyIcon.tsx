/*
 * Draws a framed rocking horse as a square icon in a single ink, taken from the caller or else
 * from the theme.
 */
import Svg, { Path, Rect } from 'react-native-svg';

import { useAppTheme } from '../styles/theme';

/** A rocking horse in a frame: things for children. */
export function BedroomBabyIcon({ size = 24, color }: { size?: number; color?: string }) {
  const { textV2 } = useAppTheme().colors;
  // Outline, horse and rocker share this ink. Only a missing colour falls back to the theme's; an
  // empty string would be passed on.
  const ink = color ?? textV2;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      <Rect x={3} y={3} width={18} height={18} rx={3} stroke={ink} strokeWidth={2} />
      <Path
        d="M7.2 10.8L9.6 6.6L10.8 7.4C11.8 8.1 12 9.2 12.6 9.9H15.6C16.7 9.9 17.3 10.7 17.3 11.7V14.8H15.4V13H10.8V14.8H8.9V10.9L8.1 11.6Z"
        fill={ink}
      />
      <Path d="M6.6 15.4C9.8 18 14.2 18 17.4 15.4" stroke={ink} strokeWidth={1.6} strokeLinecap="round" />
    </Svg>
  );
}
