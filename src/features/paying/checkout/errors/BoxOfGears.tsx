/*
 * Draws two gears above an open box out of plain SVG shapes. The box comes after the gears, so it
 * covers the foot of the larger one.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';
import { Palette } from '@/components/illustrations/palette';

/**
 * Dash and gap are both πr/8 long, a sixteenth of the circumference, which gives eight teeth at
 * any radius. The filled disc hides the inner half of the stroke, so teeth stand out by 6.
 */
function Gear({ x, y, r, color }: { x: number; y: number; r: number; color: string }) {
  return (
    <G>
      <Circle
        cx={x}
        cy={y}
        r={r}
        stroke={color}
        strokeWidth={12}
        strokeDasharray={`${(Math.PI * r) / 8}`}
        strokeLinecap="butt"
      />
      <Circle cx={x} cy={y} r={r} fill={color} stroke="none" />
      <Circle cx={x} cy={y} r={r / 3} fill={Palette.white} />
    </G>
  );
}

/** A picture of the decline popup. The remote `declineConfigs` name it `boxOfGears`. */
export function BoxOfGears(props: IllustrationProps) {
  return (
    <Illustration {...props}>
      <Gear x={102} y={82} r={28} color={Palette.violet} />
      <Gear x={154} y={66} r={18} color={Palette.orange} />
      <Rect x={66} y={102} width={108} height={70} rx={6} fill={Palette.apricot} />
      <Path d="M66 102l-18 22h36l10-22zM174 102l18 22h-36l-10-22z" fill={Palette.mist} />
      <Path d="M106 146h28" />
    </Illustration>
  );
}
