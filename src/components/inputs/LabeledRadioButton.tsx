/*
 * Draws a radio, a title row and up to two subtitles as one touchable. It holds no state: the
 * parent passes `isChecked` and changes it in answer to `onRadioButtonPress`. Nothing here
 * unchecks the other rows of a group.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity, View } from 'react-native';

import { Colors } from '../styles/colors';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { FontFamily } from '../styles/typography';

export type LabeledRadioButtonProps = {
  /**
   * Adds the dot, colours the ring and is told to screen readers as the checked state.
   */
  isChecked?: boolean;
  title?: string;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * A second line below `subtitle`, in the same base style; each has its own override.
   */
  additionalSubtitle?: string;
  additionalSubtitleStyle?: StyleProp<TextStyle>;
  /**
   * Stands between the title and `bannerView`, in the title's line.
   */
  institutionLogo?: ReactNode;
  bannerView?: ReactNode;
  /**
   * Called for a press on a row that is already checked, too.
   */
  onRadioButtonPress?: () => void;
  /** Colours the chosen row's border, which has no width: nothing shows. */
  onSelectChangeBorder?: boolean;
};

/** The radio row of bank accounts. */
export function LabeledRadioButton({
  isChecked = false,
  title,
  subtitle,
  subtitleStyle,
  additionalSubtitle,
  additionalSubtitleStyle,
  institutionLogo,
  bannerView,
  onRadioButtonPress,
  onSelectChangeBorder = false,
}: LabeledRadioButtonProps) {
  const { colors } = useAppTheme();
  // Subtitles are tested with `? :` and not `&&`, as an empty string left directly in a `View` is
  // an error in React Native. The title has no such test: its `Text` is there even when empty.
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="radio"
      aria-checked={isChecked}
      onPress={onRadioButtonPress}
      style={[styles.row, onSelectChangeBorder && isChecked && { borderColor: colors.primary }]}
    >
      <View style={[styles.circle, isChecked && { borderColor: colors.primary }]}>
        {isChecked && <View style={styles.dot} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text style={styles.title}>{title}</Text>
          {institutionLogo}
          {bannerView}
        </View>
        {subtitle ? <Text style={[styles.subtitle, subtitleStyle]}>{subtitle}</Text> : null}
        {additionalSubtitle ? (
          <Text style={[styles.subtitle, additionalSubtitleStyle]}>{additionalSubtitle}</Text>
        ) : null}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The dot's white border of 3 lies over its purple fill, so of its 17 points 17 - 2 × 3 = 11 show
 * purple, with a white band between them and the ring. `flexShrink` lets a long title wrap instead
 * of pushing the logo out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH + Spacing.FOUR, minHeight: 44 },
  circle: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: Colors.darkGrey,
    backgroundColor: Colors.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: 17,
    height: 17,
    borderRadius: 8.5,
    borderWidth: 3,
    borderColor: Colors.white,
    backgroundColor: Colors.purple,
  },
  texts: { flex: 1 },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: {
    fontFamily: FontFamily.SatoshiVariable,
    fontSize: 16,
    lineHeight: 18.75,
    color: Colors.black,
    flexShrink: 1,
  },
  subtitle: {
    fontFamily: FontFamily.SatoshiVariable,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.veryDarkGrey,
    width: '75%',
  },
});
