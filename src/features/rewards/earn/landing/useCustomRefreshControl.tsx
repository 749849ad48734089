/*
 * Hides the native spinner by making it transparent and plays an animation over the list instead.
 * The hook returns two elements that the caller has to place itself: the refresh control and the
 * overlay. Until a refresh starts, the scroll position drives the overlay's progress and opacity;
 * during it, the animation plays by itself in a loop.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, RefreshControl, StyleSheet } from 'react-native';
import { VectorAnimation, type VectorAnimationHandle } from '@/platform/animation';
import { vibrationLightImpact } from '@/platform/haptics';
import { theme } from '@/components/styles/theme';
import { PULL_DISTANCE } from '../model/earnConstants';

type Options = {
  isRefreshing: boolean;
  /** How far the list is scrolled; negative while it is pulled down. */
  scrollAnimatedValue: Animated.Value;
  onRefresh: () => void;
  lottieViewSource: object;
};

/** A pull to refresh with an animation in place of the phone's own. The overlay goes above the scroll view. */
export function useCustomRefreshControl(options: Options) {
  const { isRefreshing, scrollAnimatedValue, onRefresh, lottieViewSource } = options;
  const { transparent } = theme.colors;
  return {
    refreshControl: (
      <RefreshControl
        refreshing={isRefreshing}
        tintColor={transparent}
        colors={[transparent]}
        progressBackgroundColor={transparent}
        onRefresh={() => {
          vibrationLightImpact();
          onRefresh();
        }}
      />
    ),
    lottieOverlay: (
      <Overlay isRefreshing={isRefreshing} scroll={scrollAnimatedValue} source={lottieViewSource} />
    ),
  };
}

type OverlayProps = { isRefreshing: boolean; scroll: Animated.Value; source: object };

function Overlay({ isRefreshing, scroll, source }: OverlayProps) {
  // Maps the pull to 0 to 1: half of `PULL_DISTANCE` gives 0.5, and anything beyond it stays at 1.
  // The state initializer keeps one interpolation for the life of the overlay, so the listener
  // below isn't attached anew on each render; a different `scroll` passed later has no effect.
  const [pull] = useState(() =>
    scroll.interpolate({ inputRange: [-PULL_DISTANCE, 0], outputRange: [1, 0], extrapolate: 'clamp' }),
  );
  const animation = useRef<VectorAnimationHandle>(null);
  const [progress, setProgress] = useState(0);
  // `progress` is a plain prop of the player, so the animated value has to be copied into state.
  // Opacity takes `pull` directly.
  useEffect(() => {
    const listener = pull.addListener(({ value }) => setProgress(value));
    return () => pull.removeListener(listener);
  }, [pull]);
  useEffect(() => {
    if (!isRefreshing) return undefined;
    // Kept in a variable for the cleanup: when the refresh ends with the list at rest, the overlay
    // renders nothing and the ref is already empty by then.
    const player = animation.current;
    player?.play();
    return () => player?.reset();
  }, [isRefreshing]);

  // Most visits never pull: the player is loaded with the first.
  if (!isRefreshing && progress === 0) return null;
  return (
    <Animated.View
      pointerEvents="none"
      aria-hidden
      style={[styles.band, { opacity: isRefreshing ? 1 : pull }]}
    >
      <VectorAnimation
        ref={animation}
        source={source}
        autoPlay={false}
        loop
        progress={isRefreshing ? undefined : progress}
        style={styles.animation}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 60,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  animation: { width: 48, height: 48 },
});
