/*
 * Draws an empty, clipped frame at once and puts the player inside it when its module has arrived;
 * all props but `style` are passed on to that player.
 */
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from './crashReporting';
import type { VideoProps } from './video/types';

/** A video without controls, as a moving picture. The player is fetched when the first one is drawn. */
export function Video({ style, ...playing }: VideoProps) {
  const [loaded, setLoaded] = useState<{ Player: ComponentType<VideoProps> }>();

  const fail = useEffectEvent((error: unknown) => {
    captureException(error);
    playing.onError?.();
  });

  useEffect(() => {
    let isGone = false;
    // The module object itself becomes the state, since it holds `Player`. A fetch that fails
    // after unmounting is neither recorded nor told to `onError`.
    import('./video/Player').then(setLoaded, (error) => !isGone && fail(error));
    return () => {
      isGone = true;
    };
  }, []);

  return (
    <View style={[styles.frame, style]} aria-hidden>
      {loaded ? <loaded.Player {...playing} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', pointerEvents: 'none' } });
