/*
 * Draws a rocket that points to the upper right, built from flat shapes in brand colours and
 * scaled to the size the caller gives.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';

interface Props {
  iconWidth?: number;
  iconHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** A rocket on its way up. */
export function ColoredRocketIcon({ iconWidth = 26, iconHeight = 26, style }: Props) {
  // The rocket is drawn upright and then turned by 45 degrees about the centre. Upright it runs
  // from -2.5 to 29 and would be cut off by the box of 26; along the diagonal, about 36.8 long, it
  // fits. The body comes after flames and fins because it has to cover their inner edges.
  return (
    <View style={style}>
      <Svg width={iconWidth} height={iconHeight} viewBox="0 0 26 26">
        <G transform="rotate(45 13 13)">
          <Path d="M9.5 20.5C9 24 11 26.5 13 29C15 26.5 17 24 16.5 20.5Z" fill={ColorsV2.orange100} />
          <Path d="M11.3 20.5C11 22.8 12 24.3 13 25.5C14 24.3 15 22.8 14.7 20.5Z" fill={ColorsV2.lightGold} />
          <Path
            d="M8.5 12L4.5 16.5V21.5L9.5 18.5ZM17.5 12L21.5 16.5V21.5L16.5 18.5Z"
            fill={ColorsV2.red100}
          />
          <Path
            d="M13-2.5C17.5 1 19 6.5 18.5 12C18.3 15.5 17.5 18.5 16.5 20.5H9.5C8.5 18.5 7.7 15.5 7.5 12C7 6.5 8.5 1 13-2.5Z"
            fill={ColorsV2.azalea100}
          />
          <Path d="M13-2.5C15.6-.5 17.2 2 18 4.8H8C8.8 2 10.4-.5 13-2.5Z" fill={ColorsV2.watermelon100} />
          <Circle
            cx={13}
            cy={10}
            r={2.8}
            fill={ColorsV2.white100}
            stroke={ColorsV2.watermelon100}
            strokeWidth={1.4}
          />
        </G>
      </Svg>
    </View>
  );
}
