/*
 * Shows a coin that turns while it rises and falls, above a line that names the cashback rate. One
 * shared value, progress, drives both movements: the effect starts its loop on mount, and the
 * animated style maps it to height and angle. The text depends on the props alone.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { i18n } from '@/core/i18n/i18n';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  /** In percent. */
  cashbackAmount: number;
  isUpToCashback: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const TURN_MS = 2000;

/** While a store opens that gives cash back. */
export function CashbackLoadingView({ cashbackAmount, isUpToCashback, containerStyle }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => {
    // The -1 repeats without end, and true plays every second pass backwards, so the coin sinks
    // and turns back the way it came instead of jumping from top to bottom.
    progress.set(
      withRepeat(withTiming(1, { duration: TURN_MS, easing: Easing.inOut(Easing.quad) }), -1, true),
    );
  }, [progress]);
  // At progress 0.5 the coin is at offset 0 and turned by 180 degrees; at 1 it is 24 above its
  // place and faces front again.
  const coin = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(progress.get(), [0, 1], [24, -24]) },
      { rotateY: `${interpolate(progress.get(), [0, 1], [0, 360])}deg` },
    ],
  }));
  return (
    <View style={[styles.box, containerStyle]}>
      <View style={styles.scene} aria-hidden>
        <Animated.View style={coin}>
          <CashbackIcon width={128} height={128} />
        </Animated.View>
      </View>
      <VorplaTextV2 dynamicType="Headline" style={styles.centered}>
        {i18n.t(isUpToCashback ? 'webView.earnCashbackUpTo' : 'webView.earnCashback', {
          percentage: i18n.formatPercent(cashbackAmount),
        })}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', padding: Spacing.SIXTEEN },
  scene: { height: 350, alignItems: 'center', justifyContent: 'center' },
});
