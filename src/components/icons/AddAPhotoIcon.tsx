import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

/** A camera with a plus sign. */
export function AddAPhotoIcon({ width, height }: { width?: number; height?: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 14 14" fill="none">
      <Defs>
        <ClipPath id="canvas">
          <Rect width={14} height={14} />
        </ClipPath>
      </Defs>
      <G clipPath="url(#canvas)" fill="#382757">
        <Path d="M10.9 0h1.2v1.9H14v1.2h-1.9V5h-1.2V3.100H9V1.900h1.900z" />
        <Path
          fillRule="evenodd"
          d="M4.300 2.500h3.500v1.200H4.800L3.800 4.900H1.200v6.900h9.600V6.200H12v5.600c0 .7-.5 1.200-1.200 1.200H1.200C.5 13 0 12.500 0 11.800V4.900c0-.7.5-1.200 1.200-1.200h2zM6 5.400a2.900 2.900 0 1 1 0 5.800 2.900 2.900 0 0 1 0-5.800zm0 1.200a1.700 1.700 0 1 0 0 3.400 1.700 1.700 0 0 0 0-3.400z"
        />
      </G>
    </Svg>
  );
}
