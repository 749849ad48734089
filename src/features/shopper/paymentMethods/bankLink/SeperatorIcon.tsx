import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useAppTheme } from '@/components/styles/theme';

/** The dashed line that joins a step's icon to the next one. */
export function SeperatorIcon({ color, style }: { color?: string; style?: StyleProp<ViewStyle> }) {
  const { colors } = useAppTheme();
  return (
    <View style={style} aria-hidden>
      <Svg width={40} height={25} viewBox="0 0 40 25" fill="none">
        <Path d="M20 1L20 24" stroke={color ?? colors.action} strokeLinecap="round" strokeDasharray="3 3" />
      </Svg>
    </View>
  );
}
