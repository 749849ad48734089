import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';

interface Props {
  /** Fills the mark and colours the container's border, if the style gives it one. */
  color: string;
  /** Every size draws the mark at 13.79 × 15.5. */
  size?: 'mini' | 'small' | 'medium' | 'large';
  style?: StyleProp<ViewStyle>;
}

/** The brand mark in one colour. */
export function FlatVorplaIcon({ color, style }: Props) {
  return (
    <View style={[style, { borderColor: color }]}>
      <Svg width={13.79} height={15.5} viewBox="0 0 13.79 15.5">
        <BrandMark x={6.9} y={7.75} size={15.3} color={color} />
      </Svg>
    </View>
  );
}
