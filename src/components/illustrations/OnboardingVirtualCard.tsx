/*
 * Lays a tilted payment card over a phone, with contactless waves beside it.
 */
import { G, Path, Rect } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Phone } from './parts/Phone';
import { Sparkle } from './parts/Sparkle';

/** A card that lives in the phone and pays at the till. */
export function OnboardingVirtualCard(props: IllustrationProps) {
  // The card's parts share one group so that they turn together by -8° around (132, 96), near the
  // card's middle; the waves stay outside and upright. The card's rectangle appears twice: the
  // pink wave has no stroke and covers the inner half of the first outline, so the second one,
  // which inherits fill none, draws it again on top.
  return (
    <Illustration {...props}>
      <Phone x={66} y={26} width={80} height={146} />
      <Rect x={78} y={48} width={56} height={8} rx={4} fill={Palette.mist} stroke="none" />
      <Path d="M82 134h30M82 144h20" stroke={Palette.lavender} strokeWidth={3} />
      <G transform="rotate(-8 132 96)">
        <Rect x={84} y={66} width={98} height={62} rx={8} fill={Palette.violet} />
        <Path
          d="M84 104c30 6 60-10 98-32v48c0 5-3 8-8 8H92c-5 0-8-3-8-8Z"
          fill={Palette.pink}
          stroke="none"
        />
        <Rect x={84} y={66} width={98} height={62} rx={8} />
        <Rect x={94} y={86} width={15} height={12} rx={3} fill={Palette.apricot} />
        <Path d="M94 114h12M112 114h12M130 114h12" stroke={Palette.white} strokeWidth={3} />
        <BrandMark x={168} y={81} size={15} color={Palette.white} />
      </G>
      <Path d="M192 84c6 6 6 18 0 24M200 76c10 10 10 30 0 40" stroke={Palette.violet} strokeWidth={3} />
      <Sparkle x={170} y={44} color={Palette.orange} size={9} />
      <Sparkle x={48} y={74} color={Palette.pink} size={7} />
      <Sparkle x={172} y={150} color={Palette.orange} size={6} />
    </Illustration>
  );
}
