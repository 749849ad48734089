/*
 * Draws a disc with an icon in it and picks its colours and measures from the helpers in
 * `progressIndicator`. The state props choose the accent and the fill. With a value the disc gets
 * an animated ring, otherwise a plain border in the accent colour.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAppTheme } from '../styles/theme';
import { type IconName, MaterialIcon } from './MaterialIcon';
import {
  arcShare,
  indicatorColors,
  indicatorGeometry,
  type IndicatorSize,
  type IndicatorState,
} from './progressIndicator';
import { ProgressRing } from './ProgressRing';

/**
 * Props that the component doesn't take out by name end up in `state` and go to `indicatorColors`
 * together.
 */
interface Props extends IndicatorState {
  iconSize?: IndicatorSize;
  /** A Material glyph, or an element that is drawn as it is. */
  icon?: IconName | Exclude<ReactNode, string>;
  /**
   * Replaces the ring by the plain border, so the share isn't shown at all.
   */
  isNoAnimation?: boolean;
  /** Of the arc's growth, in milliseconds. */
  duration?: number;
  clockwise?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A glyph in a disc whose colour, and with a value also a ring, tells how much is left. */
export function CircularProcessIndicatorIcon({
  iconSize,
  icon,
  isNoAnimation,
  duration,
  clockwise = true,
  containerStyle,
  ...state
}: Props) {
  const { colors } = useAppTheme();
  const { radius, stroke, border, glyph } = indicatorGeometry(iconSize);
  const names = indicatorColors(state);
  const accent = colors[names.accent] as string;
  const disc = {
    width: radius * 2,
    height: radius * 2,
    borderRadius: radius,
    backgroundColor: colors[names.fill] as string,
  };
  // Only a glyph given by name gets the accent colour and the size that fits the disc.
  const content = typeof icon === 'string' ? <MaterialIcon name={icon} size={glyph} color={accent} /> : icon;

  // A value of 0 counts as no value and gets the border too.
  if (!state.value || isNoAnimation) {
    return (
      <View style={[styles.disc, disc, { borderWidth: border, borderColor: accent }, containerStyle]}>
        {content}
      </View>
    );
  }
  // Here `containerStyle` goes to a view around the disc, while above it goes to the disc itself
  // and can override its measures. A duration of 0 becomes 1000.
  return (
    <View style={containerStyle}>
      <View style={[styles.disc, disc]}>
        <ProgressRing
          share={arcShare(state.value)}
          radius={radius}
          stroke={stroke}
          color={accent}
          trackColor={colors.disableBackground}
          duration={duration || 1000}
          clockwise={clockwise}
        />
        {content}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
});
