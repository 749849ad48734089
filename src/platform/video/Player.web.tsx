import { useEffect, useRef } from 'react';
import type { VideoProps } from './types';

/** The browser's own element: the phones' package leaves every refused start as an uncaught error of the page. */
export function Player({
  source,
  loop,
  muted,
  paused = false,
  contentFit = 'contain',
  onLoadStart,
  onLoad,
  onReadyForDisplay,
  onError,
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (paused) video.current?.pause();
    // A broken file is told by the element; a start that a pause cut short, or the browser forbade, is no fault.
    else video.current?.play().catch(() => undefined);
  }, [paused, source.uri]);

  return (
    <video
      ref={video}
      src={source.uri}
      loop={loop}
      muted={muted}
      playsInline
      onLoadStart={() => onLoadStart?.()}
      onLoadedData={() => {
        onLoad?.();
        onReadyForDisplay?.();
      }}
      onError={() => onError?.()}
      style={{ width: '100%', height: '100%', objectFit: contentFit }}
    />
  );
}
