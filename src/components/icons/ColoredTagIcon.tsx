import Svg, { Circle, Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';

/** A price tag. */
export const ColoredTagIcon = () => (
  <Svg width={26} height={26} viewBox="0 0 26 26">
    <Path
      d="M13.6 2.5H21A2.5 2.5 0 0 1 23.5 5V12.4A2.5 2.5 0 0 1 22.8 14.2L14.2 22.8A2.5 2.5 0 0 1 10.6 22.8L3.2 15.4A2.5 2.5 0 0 1 3.2 11.8L11.8 3.2A2.5 2.5 0 0 1 13.6 2.5Z"
      fill={ColorsV2.jade100}
    />
    <Circle cx={18.4} cy={7.6} r={1.9} fill={ColorsV2.white100} />
    <Path d="M9 13.8L12.2 17" stroke={ColorsV2.white100} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);
