/*
 * Draws a camera with a plus sign in one fixed dark purple that doesn't follow the theme.
 */
import Svg, { G, Path } from 'react-native-svg';

/** A camera with a plus sign. */
export function AddAPhotoIcon({ width, height }: { width?: number; height?: number }) {
  // Neither size has a default here. The lens is a ring 1.2 units thick, between the radii 2.9 and
  // 1.7, its middle left open by the even-odd rule.
  return (
    <Svg width={width} height={height} viewBox="0 0 14 14" fill="none">
      <G fill="#382757">
        <Path d="M10.9 0h1.2v1.9H14v1.2h-1.9V5h-1.2V3.1H9V1.9h1.9z" />
        <Path
          fillRule="evenodd"
          d="M4.3 2.5h3.5v1.2h-3l-1 1.2H1.200v6.900h9.600V6.200H12v5.600c0 .7-.5 1.2-1.2 1.200H1.200C.5 13 0 12.5 0 11.800V4.900c0-.7.5-1.2 1.2-1.200h2zM6 5.400a2.9 2.9 0 1 1 0 5.8 2.9 2.9 0 0 1 0-5.800zm0 1.200a1.7 1.7 0 1 0 0 3.4 1.7 1.7 0 0 0 0-3.400z"
        />
      </G>
    </Svg>
  );
}
