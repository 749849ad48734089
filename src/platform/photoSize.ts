/** `quality` runs from 0 to 1. */
export type PhotoOptions = { maxWidth: number; maxHeight: number; quality: number };

type Size = { width: number; height: number };

/** Within the limits, in the same proportions, and never larger than it was. */
export function fitPhoto({ width, height }: Size, { maxWidth, maxHeight }: PhotoOptions): Size {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}
