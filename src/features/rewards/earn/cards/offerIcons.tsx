import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { Palette } from '@/components/illustrations/palette';

export type OfferIconProps = { width?: number; height?: number };

/** Drawn on a square of 48. With only one size given, the other is the same. */
function Drawing({ width, height, children }: OfferIconProps & { children: ReactNode }) {
  return (
    <Svg width={width ?? height ?? 48} height={height ?? width ?? 48} viewBox="0 0 48 48">
      <G stroke={Palette.ink} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" fill="none">
        {children}
      </G>
    </Svg>
  );
}

/** A fuel pump. */
export const GasOfferIcon = (props: OfferIconProps) => (
  <Drawing {...props}>
    <Path d="M32 22H35C37 22 38 23 38 25V33A3 3 0 0 0 44 33V17L38 11" />
    <Path d="M41 14V20H44" />
    <Rect x={8} y={6} width={24} height={35} rx={4} fill={Palette.orange} />
    <Rect x={13} y={11} width={14} height={10} rx={2} fill={Palette.white} />
    <Path d="M20 26C23 30 24 31 24 33A4 4 0 0 1 16 33C16 31 17 30 20 26Z" fill={Palette.white} />
    <Path d="M5 41H35" />
  </Drawing>
);

/** A shop with its awning. */
export const StoreOfferIcon = (props: OfferIconProps) => (
  <Drawing {...props}>
    <Path d="M8 22H40V41H8Z" fill={Palette.white} />
    <Path
      d="M9 8H39L43 19A5 5 0 0 1 34 21A5 5 0 0 1 24 21A5 5 0 0 1 14 21A5 5 0 0 1 5 19Z"
      fill={Palette.violet}
    />
    <Path d="M18 8L14 20M30 8L34 20M24 8V20" />
    <Rect x={13} y={28} width={10} height={8} rx={1} fill={Palette.lavender} />
    <Path d="M28 41V28H35V41" fill={Palette.orange} />
  </Drawing>
);

/** A burger. */
export const RestaurantOfferIcon = (props: OfferIconProps) => (
  <Drawing {...props}>
    <Path d="M6 21C6 12 14 8 24 8S42 12 42 21Z" fill={Palette.orange} />
    <Path d="M17 14H17.1M24 12H24.1M31 15H31.1" />
    <Path d="M5 25C9 21 12 29 17 25S25 29 30 25 38 28 43 25L41 29H7Z" fill={Palette.green} />
    <Rect x={6} y={29} width={36} height={5} rx={2.5} fill={Palette.red} />
    <Path d="M7 34H41V36C41 39 39 41 36 41H12C9 41 7 39 7 36Z" fill={Palette.apricot} />
  </Drawing>
);

/** A bag of groceries. */
const GroceryOfferIcon = (props: OfferIconProps) => (
  <Drawing {...props}>
    <Path d="M15 20L12 7L19 4L24 20" fill={Palette.apricot} />
    <Path d="M26 20C25 10 30 5 37 5C37 12 35 17 32 20" fill={Palette.green} />
    <Path d="M8 18H40L37 43H11Z" fill={Palette.lavender} />
    <Path d="M18 25A6 6 0 0 0 30 25" />
  </Drawing>
);

/** A tag with a percent sign. */
export const OtherOfferIcon = (props: OfferIconProps) => (
  <Drawing {...props}>
    <Path d="M6 9A3 3 0 0 1 9 6H23L42 25A4 4 0 0 1 42 30L30 42A4 4 0 0 1 25 42L6 23Z" fill={Palette.pink} />
    <Circle cx={14} cy={14} r={3} fill={Palette.white} />
    <Path d="M23 32L31 24M23 24H23.1M31 32H31.1" stroke={Palette.white} strokeWidth={3} />
  </Drawing>
);

/** A game controller. */
export const GamesIcon = (props: OfferIconProps) => (
  <Drawing {...props}>
    <Path
      d="M14 14H34C41 14 43 22 44 33C44 39 37 40 34 35L31 31H17L14 35C11 40 4 39 4 33C5 22 7 14 14 14Z"
      fill={Palette.violet}
    />
    <Path d="M15 19V27M11 23H19" stroke={Palette.white} strokeWidth={3} />
    <Circle cx={30} cy={25} r={2} fill={Palette.orange} />
    <Circle cx={35} cy={20} r={2} fill={Palette.orange} />
  </Drawing>
);

/** Two people. */
export const InviteIcon = (props: OfferIconProps) => (
  <Drawing {...props}>
    <Circle cx={32} cy={16} r={6} fill={Palette.lavender} />
    <Path d="M24 40V36A9 9 0 0 1 42 36V40Z" fill={Palette.lavender} />
    <Circle cx={17} cy={15} r={7} fill={Palette.orange} />
    <Path d="M5 41V36A12 12 0 0 1 29 36V41Z" fill={Palette.violet} />
  </Drawing>
);

/** An open book. */
export const LessonIcon = (props: OfferIconProps) => (
  <Drawing {...props}>
    <Path
      d="M24 13C18 8 11 7 5 8V37C11 36 18 37 24 42C30 37 37 36 43 37V8C37 7 30 8 24 13Z"
      fill={Palette.mint}
    />
    <Path d="M24 13V42M11 16C14 16 16 17 18 18M11 23C14 23 16 24 18 25M37 16C34 16 32 17 30 18M37 23C34 23 32 24 30 25" />
  </Drawing>
);

/** For offers and markers without a logo, by category. */
export const offerDefaultIconMap: Record<string, (props: OfferIconProps) => ReactNode> = {
  GAS: GasOfferIcon,
  RESTAURANT: RestaurantOfferIcon,
  GROCERY: GroceryOfferIcon,
  CONVENIENCE: StoreOfferIcon,
  OTHER: OtherOfferIcon,
};

export const offerIconOf = (category: string) =>
  Object.hasOwn(offerDefaultIconMap, category) ? offerDefaultIconMap[category] : OtherOfferIcon;

export function CategoryIcon({ category, size }: { category: string; size: number }) {
  const Icon = Object.hasOwn(offerDefaultIconMap, category)
    ? offerDefaultIconMap[category]
    : offerDefaultIconMap.OTHER;
  return <Icon width={size} height={size} />;
}
