/*
 * Draws two hands with a banknote between them, at a fixed size of 26 and in fixed brand colours;
 * the caller can only style the view around it.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';

/** One hand gives another a banknote. */
export function ColoredPayIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  // Later shapes cover earlier ones: hands lie on the note, cuffs on the ends of the arms. The
  // upper hand is the lower one turned half round the centre, so (3.5, 21.5) becomes (22.5, 4.5).
  // Change both together.
  return (
    <View style={style}>
      <Svg width={26} height={26} viewBox="0 0 26 26">
        <G transform="rotate(-14 13 13)">
          <Rect x={5.5} y={8.5} width={15} height={9} rx={1.5} fill={ColorsV2.jade100} />
          <Circle cx={13} cy={13} r={2.3} fill={ColorsV2.seafoam100} />
        </G>
        <G strokeLinecap="round" strokeLinejoin="round" fill="none">
          <Path d="M3.5 21.5L7.5 18.5L10 18.2" stroke={ColorsV2.apricot100} strokeWidth={4} />
          <Path d="M7.5 17L9.5 15.2" stroke={ColorsV2.apricot100} strokeWidth={2.4} />
          <Path d="M22.5 4.5L18.5 7.5L16 7.8" stroke={ColorsV2.apricot100} strokeWidth={4} />
          <Path d="M18.5 9L16.5 10.8" stroke={ColorsV2.apricot100} strokeWidth={2.4} />
        </G>
        <Path d="M0 20L3 17.5L7 22.8L3.8 25.5H0Z" fill={ColorsV2.orange100} />
        <Path d="M26 6L23 8.5L19 3.2L22.2.5H26Z" fill={ColorsV2.orange100} />
      </Svg>
    </View>
  );
}
