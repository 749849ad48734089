/*
 * Draws four stroked arcs, where each after the first starts at the end point of the one before,
 * so moving an end means moving its neighbour's start.
 */
import Svg, { Path } from 'react-native-svg';

/** The account provider's letter, in its four colours. */
export function GoogleIcon() {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" strokeWidth={4} aria-hidden>
      <Path d="M17.7 6.3A8 8 0 0 0 5.1 8" stroke="#EA4335" />
      <Path d="M5.1 8a8 8 0 0 0 0 8" stroke="#FBBC05" />
      <Path d="M5.1 16a8 8 0 0 0 12 2.1" stroke="#34A853" />
      <Path d="M17.1 18.1A8 8 0 0 0 20 12h-8" stroke="#4285F4" />
    </Svg>
  );
}
