/*
 * Shows the shopper's name as a header of at most two lines, or a grey bar while the profile is
 * null. Empty name parts are dropped before joining, so a first name alone gets no trailing space.
 * The name is marked for exclusion from session recording.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { ShopperProfile } from './types';

/** Who the shopper is. Until that is known, a bar keeps the place. */
export function ProfileHeader({ profile }: { profile: ShopperProfile | null }) {
  // Has to stay above the early return, as hooks must run in the same order on each render.
  const { colors } = useAppTheme();
  if (!profile) return <View style={[styles.bar, { backgroundColor: colors.divider }]} />;
  return (
    <View style={styles.row} fsClass="fs-exclude">
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" numberOfLines={2} style={styles.name}>
        {[profile.first_name, profile.last_name].filter(Boolean).join(' ')}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '76%', height: 50, borderRadius: 5, margin: Spacing.SIXTEEN },
  row: { minHeight: 82, flexDirection: 'row', alignItems: 'center', paddingHorizontal: Spacing.SIXTEEN },
  name: { flex: 1 },
});
