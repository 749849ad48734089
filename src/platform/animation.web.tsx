/*
 * Plays an animation in the browser, loading the player and the data side by side on mounting and
 * whenever the source or loop changes. A play asked for too early waits until the animation is
 * ready. A flag set by each start lets its end be told at most once: as finished, or as cancelled
 * by another play, a reset or the cleanup.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { VectorAnimationProps } from './animation';
import { captureException } from './crashReporting';

/** A copy, since the player writes into what it is given. */
async function readAnimation(source: object): Promise<unknown> {
  if (!('uri' in source)) return structuredClone(source);
  const answer = await fetch(String(source.uri));
  // fetch rejects when the network fails, but a 404 is an ordinary answer; it has to be thrown to
  // reach onFailure.
  if (!answer.ok) throw new Error(`An animation was answered with ${answer.status}`);
  return answer.json();
}

export function VectorAnimation({
  ref,
  source,
  autoPlay = false,
  loop = true,
  speed = 1,
  progress,
  style,
  onFinish,
  onFailure,
}: VectorAnimationProps) {
  const box = useRef<View>(null);
  const player = useRef<AnimationItem | null>(null);
  const isPlaying = useRef(false);
  /** What was asked for before the player had loaded. */
  const waitingPlay = useRef<(() => void) | null>(null);

  const finish = useEffectEvent((cancelled: boolean) => {
    // The cleanup comes here even after 'complete' or when nothing was started, and then there is
    // nothing to tell.
    if (!isPlaying.current) return;
    isPlaying.current = false;
    onFinish?.(cancelled);
  });

  const fail = useEffectEvent((error: unknown) => {
    captureException(error);
    onFailure?.();
  });

  const show = useEffectEvent((item: AnimationItem) => {
    player.current = item;
    item.setSpeed(speed);
    // A given progress wins over a waiting play, and that over autoPlay. With 120 frames, 0.25
    // stops at frame 30; the true marks the number as a frame, not a time.
    if (progress !== undefined) item.goToAndStop(progress * item.totalFrames, true);
    else if (waitingPlay.current) waitingPlay.current();
    else if (autoPlay) start(item);
    waitingPlay.current = null;
  });

  useEffect(() => {
    let isGone = false;
    let item: AnimationItem | undefined;
    Promise.all([import('lottie-web/build/player/lottie_light'), readAnimation(source)])
      .then(([{ default: lottie }, animationData]) => {
        // A view of the web is an element of the page.
        const container = box.current as unknown as Element | null;
        // The view may have gone or changed its source during the load. A player built now would
        // come after the cleanup that should destroy it.
        if (isGone || !container) return;
        const loaded = lottie.loadAnimation({
          container,
          renderer: 'svg',
          loop,
          autoplay: false,
          animationData,
        });
        // Kept apart from the ref, which is set only when the animation is ready, so the cleanup
        // can also destroy one that is still getting ready.
        item = loaded;
        loaded.addEventListener('complete', () => finish(false));
        // If it is loaded already, the event may have passed, and waiting for it would show
        // nothing.
        if (loaded.isLoaded) show(loaded);
        else loaded.addEventListener('DOMLoaded', () => show(loaded));
      })
      .catch((error) => !isGone && fail(error));
    return () => {
      isGone = true;
      finish(true);
      player.current = null;
      item?.destroy();
    };
  }, [source, loop]);

  useEffect(() => player.current?.setSpeed(speed), [speed]);

  useEffect(() => {
    const item = player.current;
    if (item && progress !== undefined) item.goToAndStop(progress * item.totalFrames, true);
  }, [progress]);

  function start(item: AnimationItem, from?: number, to?: number) {
    isPlaying.current = true;
    if (from !== undefined && to !== undefined) {
      item.playSegments([from, to], true);
    } else {
      // Clears the range left by an earlier play of segments, so that the whole animation runs
      // from frame 0.
      item.resetSegments(true);
      item.goToAndPlay(0, true);
    }
  }

  // Does what finish does for a cancelled play, but can be called from the handle: an effect event
  // may be called only from effects.
  function interrupt() {
    if (!isPlaying.current) return;
    isPlaying.current = false;
    onFinish?.(true);
  }

  useImperativeHandle(ref, () => ({
    play: (from, to) => {
      const play = () => {
        // The earlier play is told of its end before start sets the flag again; afterwards, the
        // new play would be the one reported as cancelled.
        interrupt();
        if (player.current) start(player.current, from, to);
      };
      if (player.current) play();
      else waitingPlay.current = play;
    },
    pause: () => player.current?.pause(),
    reset: () => {
      // Drops a play that still waits for the player, or it would begin after the reset.
      waitingPlay.current = null;
      interrupt();
      player.current?.goToAndStop(0, true);
    },
  }));

  return <View ref={box} style={style} aria-hidden />;
}
