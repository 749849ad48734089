import Svg, { Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';

/** Two speech bubbles, one over the other. */
export function ChatbotIcon({ width = 24, height = 24 }: { width?: number; height?: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M5 3H14A2.500 2.500 0 0 1 16.500 5.500V10.500A2.500 2.500 0 0 1 14 13H8L4 16.500V13A2 2 0 0 1 2.500 11V5.500A2.500 2.500 0 0 1 5 3ZM19.500 8A2 2 0 0 1 21.500 10V16A2 2 0 0 1 20 18V21.500L16 18H11A2.500 2.500 0 0 1 8.700 16.500"
        stroke={ColorsV2.violet100}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
