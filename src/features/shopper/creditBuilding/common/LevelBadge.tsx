/*
 * Draws a level number in a rounded pill with a horizontal gradient, with a lock in front of it if
 * asked.
 */
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Colors, ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * `showIcon` is off by default, and the level is printed as given, without a range check.
 */
export function LevelBadge({ level, showIcon }: { level: number; showIcon?: boolean }) {
  // Start and end differ only in x, so the colour runs from left to right.
  return (
    <LinearGradient
      colors={[ColorsV2.violet100, ColorsV2.fuschia100]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.pill}
    >
      {showIcon ? <MaterialIcon name="lock-outline" size={22} color={Colors.gradientContentPurple} /> : null}
      <VorplaTextV2 color="contrast" style={styles.text}>{`level ${level}`}</VorplaTextV2>
    </LinearGradient>
  );
}

/**
 * `alignSelf` keeps the pill as wide as its content instead of stretching it across a column. The
 * text's line height of 28 is more than the icon's 22, so at the default text size the lock
 * doesn't make the pill taller.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: 20,
    borderWidth: 2,
    borderColor: ColorsV2.white100,
    paddingHorizontal: Spacing.TWENTYFOUR,
    paddingVertical: Spacing.TWO,
  },
  text: { fontSize: 14, lineHeight: 28, marginLeft: Spacing.EIGTH },
});
