import Svg, { Defs, Mask, Rect } from 'react-native-svg';

/** Rounds the corners of the camera's picture: it can't be clipped on every phone. */
export function CameraMask({ width, height }: { width: number; height: number }) {
  return (
    <Svg width={width} height={height} aria-hidden>
      <Defs>
        <Mask id="hole">
          <Rect width={width} height={height} fill="white" />
          <Rect width={width} height={height} rx={10} fill="black" />
        </Mask>
      </Defs>
      <Rect width={width} height={height} fill="rgba(0, 0, 0, 0.7)" mask="url(#hole)" />
    </Svg>
  );
}
