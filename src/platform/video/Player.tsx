/*
 * Turns the state of an expo-video player into the callbacks of `VideoProps`, and the props into
 * settings of that player. Separate effects handle status, loop and sound, and playing or pausing;
 * each runs again when there is another player.
 */
import { useVideoPlayer, type VideoPlayer, type VideoPlayerStatus, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { VideoProps } from './types';

function adjust(player: VideoPlayer, loop: boolean, muted: boolean): void {
  player.loop = loop;
  player.muted = muted;
  // The shopper's music plays on.
  player.audioMixingMode = 'mixWithOthers';
}

export function Player({
  source,
  loop = false,
  muted = false,
  paused = false,
  contentFit = 'contain',
  onLoadStart,
  onLoad,
  onReadyForDisplay,
  onError,
}: VideoProps) {
  const player = useVideoPlayer(source.uri);

  const tell = useEffectEvent((status: VideoPlayerStatus) => {
    if (status === 'loading') onLoadStart?.();
    if (status === 'readyToPlay') onLoad?.();
    if (status === 'error') onError?.();
  });

  useEffect(() => {
    // Kept for one player, so the next one reports `onLoad` afresh. Of readyToPlay, loading,
    // readyToPlay, only the first is told.
    let hasLoaded = false;
    // A video that waits for more of its stream is "loading" again, and then "ready" again.
    const hear = (status: VideoPlayerStatus) => {
      if (status === 'error' || (status === 'readyToPlay' && !hasLoaded)) tell(status);
      hasLoaded ||= status === 'readyToPlay';
    };
    tell('loading');
    // The player may have become ready or failed before this effect ran, and the listener would
    // hear nothing of that.
    hear(player.status);
    const listener = player.addListener('statusChange', ({ status }) => hear(status));
    return () => listener.remove();
  }, [player]);

  useEffect(() => adjust(player, loop, muted), [player, loop, muted]);

  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={contentFit}
      playsInline
      onFirstFrameRender={onReadyForDisplay}
      style={styles.fill}
    />
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%' } });
