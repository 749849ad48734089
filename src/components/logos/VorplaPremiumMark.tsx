import Svg from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';
import { BrandMark } from './BrandMark';
import { Lettering } from './Lettering';

/** The mark of the premium plan: the name in gold over the word "premium". */
export function VorplaPremiumMark({ width = 140, height = 45 }: { width?: number; height?: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 140 45">
      <BrandMark x={28} y={15} size={21} color={ColorsV2.gold100} />
      <Lettering text="orpla" x={44} y={22.5} size={13} color={ColorsV2.darkPurple100} weight={3.6} />
      <Lettering text="premium" x={71} y={39} size={5.5} color={ColorsV2.darkGold} weight={2.4} centred />
    </Svg>
  );
}
