/*
 * Lists a plan's entitlements in a bordered box, one row each, in the order given. The
 * descriptions are shown as they come, without translation; just the heading is looked up.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PlanEntitlement } from '../model/types';
import { PlanBadge } from './PlanLogo';

type Props = {
  /**
   * Each `Description` is also the key of its row, so no two should be equal. An empty list leaves
   * the box with its heading alone.
   */
  entitlements: PlanEntitlement[];
  containerStyle?: StyleProp<ViewStyle>;
  hideHeading?: boolean;
  /**
   * Changes the bullet from a check mark to a small Lumivo badge. The heading stays the same.
   */
  isLumivo?: boolean;
};

/** What a plan gives, in the back end's words. */
export function PremiumPlanBenifits({ entitlements, containerStyle, hideHeading, isLumivo }: Props) {
  // The `fs-unmask` class marks the box as readable in session recordings, so a member's own data
  // does not belong in it.
  return (
    <View fsClass="fs-unmask" style={[styles.box, containerStyle]}>
      {hideHeading ? null : (
        <VorplaTextV2 dynamicType="Footnote" fontWeight="bold">
          {i18n.t('vorplaPremiumAccountView.planBenefit')}
        </VorplaTextV2>
      )}
      {entitlements.map(({ Description }) => (
        <View key={Description} style={styles.row}>
          {isLumivo ? (
            <PlanBadge plan="lumivo" size={24} />
          ) : (
            <MaterialIcon name="check-circle" size={24} color={theme.colors.successAction} />
          )}
          <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
            {Description}
          </VorplaTextV2>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Spacing.SIXTEEN,
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: theme.colors.borderLight,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
});
