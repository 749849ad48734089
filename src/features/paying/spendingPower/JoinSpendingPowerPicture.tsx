/*
 * Draws a fixed scene of shapes inside `Illustration`, to which all props are passed on. One check
 * of the shopper's country decides both where the card stands and whether the bank is drawn, so
 * the two can't disagree.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { ConfigMap } from '@/core/config/configMap';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';
import { Palette } from '@/components/illustrations/palette';
import { Sparkle } from '@/components/illustrations/parts/Sparkle';

/** Spending power behind a card; in the US, where it takes a bank account too, with a bank beside it. */
export function JoinSpendingPowerPicture(props: IllustrationProps) {
  // Without the bank the card, 84 wide, starts at x 78 and so has its middle at 78 + 42 = 120,
  // right under the circle. With it the card starts at 40 and ends at 124, which leaves a gap of
  // 14 before the bank at 138.
  const hasBank = !ConfigMap.isUserCA();
  return (
    <Illustration {...props}>
      <Circle cx={120} cy={80} r={50} fill={Palette.white} />
      <Path d="M120 42A38 38 0 1 1 82 80" stroke={Palette.green} strokeWidth={8} />
      <Path d="M125 56L106 84H118L115 104L134 76H122Z" fill={Palette.orange} />
      <G transform={`translate(${hasBank ? 40 : 78} 118)`}>
        <Rect width={84} height={54} rx={8} fill={Palette.violet} />
        <Rect x={10} y={14} width={17} height={13} rx={3} fill={Palette.apricot} />
        <Path d="M11 41h14M32 41h14M53 41h20" stroke={Palette.white} strokeWidth={3} />
      </G>
      {hasBank && (
        <G fill={Palette.white}>
          {[146, 165, 184].map((x) => (
            <Rect key={x} x={x} y={138} width={10} height={26} />
          ))}
          <Path d="M138 138L170 116L202 138Z" fill={Palette.lavender} />
          <Rect x={138} y={164} width={64} height={8} rx={2} fill={Palette.lavender} />
        </G>
      )}
      <Sparkle x={52} y={58} color={Palette.orange} size={8} />
      <Sparkle x={192} y={70} color={Palette.pink} size={7} />
    </Illustration>
  );
}
