import { type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';

type Colors = readonly [string, string, ...string[]];

type Props = {
  /** 0 to 1. */
  fillRatio: number;
  barWidth: number;
  barHeight: number;
  backgroundColors: Colors;
  fillColors: Colors;
  accessibilityLabel?: string;
  /** Of both layers. */
  style?: StyleProp<ViewStyle>;
};

const leftwards = { start: { x: 1, y: 0 }, end: { x: 0, y: 0 } };

export function GradientProgressBar({
  fillRatio,
  barWidth,
  barHeight,
  backgroundColors,
  fillColors,
  accessibilityLabel,
  style,
}: Props) {
  return (
    <LinearGradient
      {...leftwards}
      colors={backgroundColors}
      accessible
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fillRatio * 100)}
      style={[{ width: barWidth }, style]}
    >
      <LinearGradient
        {...leftwards}
        colors={fillColors}
        style={[{ width: barWidth * fillRatio, height: barHeight }, style]}
      />
    </LinearGradient>
  );
}
