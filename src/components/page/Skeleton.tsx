/*
 * Draws grey placeholders that pulse while content is loading. `Skeleton` wraps either the
 * caller's children or a set of made-up rows in one fading container, and `Bone` draws each single
 * block. The wrapper is one accessible progress bar with a label, so a screen reader meets a
 * single element instead of many empty blocks.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { i18n } from '@/core/i18n/i18n';
import { BackAndForth } from '../containers/BackAndForth';
import { Spacing } from '../styles/spacing';
import { theme } from '../styles/theme';

type BoneProps = { width?: DimensionValue; height?: number; radius?: number };

/** The place of one text or picture within a `Skeleton`. */
export function Bone({ width = '100%', height = 14, radius = 8 }: BoneProps) {
  return <View style={[styles.bone, { width, height, borderRadius: radius }]} />;
}

/** The shape of what is loading: `rows` of a list, or `Bone`s of the caller's own. */
export function Skeleton({
  rows = 4,
  label = i18n.t('loading'),
  children,
}: {
  /**
   * Counts only when there are no `children`. Line widths alternate: row 0 gets a title of 70%,
   * row 1 of 50%, row 2 of 70% again.
   */
  rows?: number;
  label?: string;
  /**
   * Only null or undefined brings the rows back: `false` or an empty array leaves the skeleton
   * blank.
   */
  children?: ReactNode;
}) {
  // With reduced motion both ends of the fade are opacity 1, so nothing is seen to move.
  const isStill = useReducedMotion();
  return (
    <View accessible role="progressbar" aria-label={label}>
      <BackAndForth
        from={{ opacity: 1 }}
        to={{ opacity: isStill ? 1 : 0.45 }}
        duration={800}
        style={styles.bones}
      >
        {children ??
          Array.from({ length: rows }, (_, row) => (
            <View key={row} style={styles.row}>
              <Bone width={44} height={44} radius={22} />
              <View style={styles.lines}>
                <Bone width={row % 2 ? '50%' : '70%'} />
                <Bone width="35%" height={10} />
              </View>
              <Bone width={48} />
            </View>
          ))}
      </BackAndForth>
    </View>
  );
}

const styles = StyleSheet.create({
  bone: { backgroundColor: theme.colors.backgroundDarkGray },
  bones: { gap: Spacing.SIXTEEN },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN, paddingVertical: Spacing.FOUR },
  lines: { flex: 1, gap: Spacing.EIGTH },
});
