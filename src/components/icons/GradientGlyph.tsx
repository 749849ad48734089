/*
 * Draws a Material glyph as SVG text, because text in an SVG can be filled with a gradient. The
 * glyph's character comes from the icon set's own table and its shape from the icon font, which is
 * loaded here if need be.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useFonts } from 'expo-font';
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';

import type { IconName } from './MaterialIcon';
import { pictureAccessibility } from './pictureAccessibility';

interface Props {
  name: IconName;
  size: number;
  /** From top to bottom. */
  colors: readonly [string, string];
  accessibilityLabel?: string;
}

/** A Material glyph filled with a gradient. */
export function GradientGlyph({ name, size, colors, accessibilityLabel }: Props) {
  // Each instance needs its own id, or glyphs on one page could take each other's colours. The
  // characters that React puts around its ids are removed, as they could break the `url(#…)`
  // reference.
  const gradient = `glyph${useId().replace(/\W/g, '')}`;
  const [fontLoaded] = useFonts(MaterialIcons.font);
  // Names may come as data, so one may be missing from the table. The box then stays empty but
  // keeps its size, as it does until the font has loaded.
  const code = MaterialIcons.glyphMap[name as keyof typeof MaterialIcons.glyphMap] as number | undefined;
  return (
    <Svg width={size} height={size} {...pictureAccessibility(accessibilityLabel)}>
      <Defs>
        <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2={size} gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor={colors[0]} />
          <Stop offset="1" stopColor={colors[1]} />
        </LinearGradient>
      </Defs>
      {fontLoaded && code !== undefined && (
        <Text
          x={0}
          y={size}
          fontSize={size}
          fontFamily={MaterialIcons.getFontFamily()}
          fill={`url(#${gradient})`}
        >
          {String.fromCodePoint(code)}
        </Text>
      )}
    </Svg>
  );
}
