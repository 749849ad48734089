/*
 * Draws two overlapping speech bubbles as violet outlines of one path.
 */
import Svg, { Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';

/** Two speech bubbles, one over the other. */
export function ChatbotIcon({ width = 24, height = 24 }: { width?: number; height?: number }) {
  // The second bubble is an open line that starts and ends beside the first, so no hidden edge
  // shows through. Moving one bubble means moving those ends too.
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path
        d="M5 3H14A2.5 2.5 0 0 1 16.5 5.5V10.5A2.5 2.5 0 0 1 14 13H8L4 16.5V13A2 2 0 0 1 2.5 11V5.5A2.5 2.5 0 0 1 5 3ZM19.5 8A2 2 0 0 1 21.5 10V16A2 2 0 0 1 20 18V21.5L16 18H11A2.5 2.5 0 0 1 8.7 16.5"
        stroke={ColorsV2.violet100}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
