import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { lightRainbowColors } from '../styles/gradients';
import { type ColorVariant, useColor } from '../styles/theme';
import { VorplaTextV2, type VorplaTextV2Props } from '../text/VorplaTextV2';
import { LumivoMark } from './LumivoMark';

type IconSize = 'small' | 'medium' | 'large' | 'extraLarge';

interface Props {
  iconSize?: IconSize;
  /** Draws the plan's mark in this one colour. */
  color?: ColorVariant;
  /**
   * Draws a rainbow gradient behind icon and text, 2.5 points larger on each side. Without a text it looks
   * like a ring, if `iconContainerStyle` gives the icon's box a background colour and round corners.
   */
  hasGradientBorder?: boolean;
  text?: string;
  textProps?: Pick<VorplaTextV2Props, 'dynamicType' | 'fontWeight' | 'fontFamily'>;
  containerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const sizes: Record<IconSize, { box: number; width: number; height: number }> = {
  small: { box: 26, width: 14.15, height: 17.4 },
  medium: { box: 42, width: 19.9, height: 23.57 },
  large: { box: 66, width: 36.85, height: 45.96 },
  extraLarge: { box: 90, width: 66.95, height: 79.3 },
};
const unsized = { ...sizes.small, box: 42 };

/** The Lumivo plan's icon. */
export function LumivoIcon({
  iconSize,
  color,
  hasGradientBorder,
  text,
  textProps,
  containerStyle,
  iconContainerStyle,
  textStyle,
}: Props) {
  const flatColor = useColor(color);
  const { box, width, height } = (iconSize && sizes[iconSize]) ?? unsized;
  return (
    <View style={[styles.container, containerStyle]}>
      {hasGradientBorder && <LinearGradient colors={lightRainbowColors} style={styles.plate} />}
      <View style={[styles.box, { width: box, height: box }, iconContainerStyle]}>
        <LumivoMark width={width} height={height} color={color && flatColor} />
      </View>
      {text ? (
        <VorplaTextV2 dynamicType="Body" {...textProps} style={textStyle} accessibilityLabel={text}>
          {text}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
  plate: { position: 'absolute', top: -2.5, right: -2.5, bottom: -2.5, left: -2.5, borderRadius: 80 },
  box: { alignItems: 'center', justifyContent: 'center' },
});
