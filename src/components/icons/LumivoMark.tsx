/*
 * Draws a tall and a small star, filled with one flat colour or with a gradient of three brand
 * colours. The drawing is scaled evenly into the width and height that the caller gives.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';

interface Props {
  width: number;
  height: number;
  /** Without one the light runs from orange to violet. */
  color?: string;
}

/** The Lumivo plan's light: a tall star with a small one beside it. */
export function LumivoMark({ width, height, color }: Props) {
  // The id is unique for each instance, so that marks on one page don't share a gradient, and
  // holds only characters that are harmless in `url(#…)`.
  const light = `light${useId().replace(/\W/g, '')}`;
  // Both stars are one path, and the gradient is measured on that path's bounds. It therefore runs
  // across the pair; split into two paths, each star would show the full run of colours.
  return (
    <Svg width={width} height={height} viewBox="0 0 28 35">
      <Defs>
        <LinearGradient id={light} x1="0" y1="0" x2="0.4" y2="1">
          <Stop offset="0" stopColor={ColorsV2.tangerine100} />
          <Stop offset="0.55" stopColor={ColorsV2.fuschia100} />
          <Stop offset="1" stopColor={ColorsV2.violet100} />
        </LinearGradient>
      </Defs>
      <Path
        d="M11.5 4C12.7 4 13.1 5 13.3 6C14.5 13.5 16 15.5 21.5 17.2C23.7 17.9 23.7 20.1 21.5 20.8C16 22.5 14.5 24.5 13.3 32C13.1 33 12.7 34 11.5 34S9.9 33 9.7 32C8.5 24.5 7 22.5 1.5 20.8C-.5 20.1-.5 17.9 1.5 17.2C7 15.5 8.5 13.5 9.7 6C9.9 5 10.3 4 11.5 4ZM22.5 1C23.2 1 23.4 1.5 23.5 2C23.9 4.3 24.5 4.9 26.7 5.4C27.8 5.7 27.8 7 26.7 7.3C24.5 7.8 23.9 8.4 23.5 10.7C23.4 11.2 23.2 11.7 22.5 11.7S21.6 11.2 21.5 10.7C21.1 8.4 20.5 7.8 18.3 7.3C17.2 7 17.2 5.7 18.3 5.4C20.5 4.9 21.1 4.3 21.5 2C21.6 1.5 21.8 1 22.5 1Z"
        fill={color ?? `url(#${light})`}
      />
    </Svg>
  );
}
