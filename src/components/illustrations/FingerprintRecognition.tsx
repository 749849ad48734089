/*
 * Forms a fingerprint out of open curves inside a scan frame, on a sheet without ground.
 */
import { G, Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { CheckBadge } from './parts/CheckBadge';
import { ScanFrame } from './parts/ScanFrame';

/** A fingerprint in a viewfinder. */
export function FingerprintRecognition(props: IllustrationProps) {
  // The group sets ink and a width of 5 for all the ridges, and the two inner ones override only
  // the colour. Fill stays none from the sheet; with a fill, the open curves would become solid
  // shapes. The left ridge breaks off between y 88 and 104 on purpose of the two separate paths.
  return (
    <Illustration {...props} ground={false}>
      <ScanFrame x={62} y={38} size={116} />
      <G stroke={Palette.ink} strokeWidth={5}>
        <Path d="M92 64C108 52 134 52 148 64" />
        <Path d="M82 88C86 64 108 62 120 62C142 62 158 78 158 102V114" />
        <Path d="M82 104V112C82 120 80 126 78 130" />
        <Path
          d="M96 140C99 130 98 116 98 102C98 86 108 78 120 78C134 78 142 88 142 102V116C142 126 141 134 138 142"
          stroke={Palette.violet}
        />
        <Path
          d="M108 146C114 132 114 116 114 102C114 92 127 92 127 102V118C127 130 125 140 122 148"
          stroke={Palette.pink}
        />
      </G>
      <CheckBadge x={174} y={150} radius={17} />
    </Illustration>
  );
}
