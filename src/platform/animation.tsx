import type LottieView from 'lottie-react-native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VectorAnimationHandle = {
  /** Both are frames; without them the whole animation is played. */
  play(from?: number, to?: number): void;
  pause(): void;
  reset(): void;
};

export type VectorAnimationProps = {
  ref?: Ref<VectorAnimationHandle>;
  /** The animation's JSON, or where to get it. */
  source: object;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** From 0 to 1. Shows one moment of the animation. */
  progress?: number;
  style?: StyleProp<ViewStyle>;
  onFinish?: (cancelled: boolean) => void;
  /** Nothing will be played. Whoever waits for `onFinish` must go on here too. */
  onFailure?: () => void;
};

/** The player is evaluated with the first animation, not at the app's start. */
const loadPlayer = () => require('lottie-react-native') as typeof import('lottie-react-native');

export function VectorAnimation({
  ref,
  source,
  onFinish,
  onFailure,
  loop = true,
  ...others
}: VectorAnimationProps) {
  const player = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play: (from, to) => player.current?.play(from, to),
    pause: () => player.current?.pause(),
    reset: () => player.current?.reset(),
  }));
  const [{ default: Player }] = useState(loadPlayer);
  return (
    <Player
      {...others}
      ref={player}
      source={source as { uri: string }}
      loop={loop}
      enableSafeModeAndroid
      onAnimationFinish={onFinish}
      onAnimationFailure={onFailure && (() => onFailure())}
    />
  );
}
