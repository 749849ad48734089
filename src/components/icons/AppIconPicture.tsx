import Svg, { Path, Rect } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { ColorsV2 } from '../styles/colors';

interface Props {
  width?: number;
  height?: number;
  /** The icon that the app began with. */
  classic?: boolean;
}

/** The app's icon as it looks on a home screen. */
export function AppIconPicture({ width = 90, height = 90, classic = false }: Props) {
  return (
    <Svg width={width} height={height} viewBox="0 0 90 90">
      <Rect width={90} height={90} fill={classic ? ColorsV2.orange100 : ColorsV2.violet100} />
      {!classic && <Path d="M0 74C32 78 62 50 90 18V90H0Z" fill={ColorsV2.fuschia100} fillOpacity={0.55} />}
      <BrandMark x={45} y={45} size={46} color={ColorsV2.white100} />
    </Svg>
  );
}
