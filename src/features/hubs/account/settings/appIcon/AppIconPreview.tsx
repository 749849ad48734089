/*
 * Draws a small preview of an app icon as SVG: a gradient ground with a translucent wave, both
 * clipped to round corners, and the brand mark on top. `looks` is the one source for the names,
 * their order and their colours.
 */
import { useId } from 'react';
import Svg, { ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { BrandMark } from '@/components/logos/BrandMark';

/** The same drawings as in `assets/appIcon`, in the order in which they are offered. */
const looks = {
  Classic: { ground: ['#8333D4', '#8333D4'], wave: '#CE5DCB', mark: '#FFFFFF' },
  Arctic: { ground: ['#E4F6FF', '#8FD0F5'], wave: '#FFFFFF', mark: '#14508C' },
  Peach: { ground: ['#FFB88C', '#FF6F7D'], wave: '#FFD9B8', mark: '#FFFFFF' },
  Sand: { ground: ['#F8EBCF', '#E6C78F'], wave: '#C99A55', mark: '#5C3B16' },
  Glass: { ground: ['#4B3A78', '#17102B'], wave: '#8E83B8', mark: '#F3EBFB' },
  Rainbow: {
    ground: ['#FE4794', '#FE7B0F', '#F5C518', '#29B873', '#2F80ED', '#8333D4'],
    wave: '#8333D4',
    mark: '#FFFFFF',
  },
};

type AppIconName = keyof typeof looks;
/**
 * `Object.keys` follows the order of writing for names like these, so moving an entry in `looks`
 * moves it here. It returns plain strings, hence the cast.
 */
export const appIconNames = Object.keys(looks) as AppIconName[];

/** One of the app's icons, as a home screen shows it. */
export function AppIconPreview({ name }: { name: AppIconName }) {
  // Ids in the SVG are prefixed for each preview, so that one doesn't take another's gradient.
  // Signs such as colons are dropped to fit `url(#…)`: ':r1:' becomes 'r1'.
  const id = useId().replace(/\W/g, '');
  // `ground` needs at least two colours, as a stop sits at index / (length - 1): six give 0, 0.2
  // and so on up to 1, while one would give 0 / 0. `Classic` is plain and lists its colour twice.
  const { ground, wave, mark } = looks[name];
  return (
    <Svg width={54} height={54} viewBox="0 0 90 90" {...pictureAccessibility()}>
      <Defs>
        <LinearGradient id={`${id}ground`} x1="0" y1="0" x2="1" y2="1">
          {ground.map((color, index) => (
            <Stop key={index} offset={index / (ground.length - 1)} stopColor={color} />
          ))}
        </LinearGradient>
        <ClipPath id={`${id}corners`}>
          <Rect width={90} height={90} rx={20} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id}corners)`}>
        <Rect width={90} height={90} fill={`url(#${id}ground)`} />
        <Path d="M0 74C32 78 62 50 90 18V90H0Z" fill={wave} fillOpacity={name === 'Rainbow' ? 0.2 : 0.55} />
      </G>
      <BrandMark x={45} y={45} size={46} color={mark} />
    </Svg>
  );
}
