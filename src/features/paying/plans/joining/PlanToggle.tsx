/*
 * Lets the shopper switch between Lumivo and premium with two radio halves in one pill. It keeps
 * no state: the parent passes the selected key back in after onSelect, and without that the
 * highlight does not move.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PlanBadge } from '../common/PlanLogo';
import { planNames } from '../model/planConstants';
import type { PlanKey } from '../model/types';

/** A pill of two halves. */
export function PlanToggle({ selected, onSelect }: { selected: PlanKey; onSelect: (key: PlanKey) => void }) {
  // Both halves are drawn whatever is on offer, so a parent must leave the toggle out when there
  // is only one plan. Pressing the half already chosen calls onSelect again.
  return (
    <View accessibilityRole="radiogroup" style={styles.pill}>
      {(['lumivo', 'premium'] as const).map((key) => (
        <TouchableOpacity
          key={key}
          accessibilityRole="radio"
          aria-checked={key === selected}
          onPress={() => onSelect(key)}
          style={[styles.half, key === selected && styles.chosen]}
        >
          <PlanBadge plan={key} size={26} />
          <VorplaTextV2 dynamicType="Subhead">{planNames[key]}</VorplaTextV2>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The halves are 44 high and the padding adds 3 on both sides, 50 in all. The radii of 25 and 22
 * are half of those heights, which keeps both shapes round.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    padding: 3,
    borderRadius: 25,
    backgroundColor: theme.colors.backgroundDarkGray,
  },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    minHeight: 44,
    borderRadius: 22,
  },
  chosen: { backgroundColor: theme.colors.card },
});
