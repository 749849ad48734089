import Svg, { Circle, Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';

/** An exclamation mark in a triangle. */
export const ColoredWarningIcon = () => (
  <Svg width={26} height={26} viewBox="0 0 26 26">
    <Path
      d="M13 3.5L23.5 21.5H2.5Z"
      fill={ColorsV2.tangerine100}
      stroke={ColorsV2.tangerine100}
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Path d="M13 9.5V14.5" stroke={ColorsV2.darkPurple100} strokeWidth={2.2} strokeLinecap="round" />
    <Circle cx={13} cy={18.4} r={1.3} fill={ColorsV2.darkPurple100} />
  </Svg>
);
