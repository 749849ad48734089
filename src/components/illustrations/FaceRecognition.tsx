/*
 * Composes a face from a circle and a hair shape inside a scan frame, on a sheet without ground.
 */
import { Circle, Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { CheckBadge } from './parts/CheckBadge';
import { ScanFrame } from './parts/ScanFrame';

/** A face in a viewfinder. */
export function FaceRecognition(props: IllustrationProps) {
  // The hair goes over the face: it spans the circle's full width, x 78 to 162, and rises 2 above
  // its top. The eyes follow the hair, 15 to either side of x 120.
  return (
    <Illustration {...props} ground={false}>
      <ScanFrame x={62} y={38} size={116} />
      <Circle cx={120} cy={98} r={42} fill={Palette.apricot} />
      <Path
        d="M78 96C78 70 96 54 120 54S162 70 162 96C150 94 140 86 134 74C122 88 98 94 78 96Z"
        fill={Palette.violet}
      />
      <Circle cx={105} cy={101} r={3.5} fill={Palette.ink} stroke="none" />
      <Circle cx={135} cy={101} r={3.5} fill={Palette.ink} stroke="none" />
      <Path d="M106 118c8 8 20 8 28 0" strokeWidth={3} />
      <CheckBadge x={174} y={150} radius={17} />
    </Illustration>
  );
}
