/*
 * Draws a framed banner that announces an amount together with the badge of a plan. The
 * subscription type is mapped to a plan kind, and that one value selects the frame colours, the
 * badge and the test id, so they can't disagree.
 */
import { View, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { GradientFrame } from '@/features/paying/plans/common/GradientFrame';
import { PlanBadge } from '@/features/paying/plans/common/PlanLogo';
import { planLooks } from '@/features/paying/plans/model/planLooks';
import { Note } from '../form/pieces';
import { planKindOf } from '../model/upsellHelpers';

export function PromotionBanner({
  formattedAmount,
  subscriptionType,
}: {
  /**
   * Ready for display, currency included; the banner puts it into the text as it is.
   */
  formattedAmount: string;
  subscriptionType: string;
}) {
  // The kind is used as a key of planLooks without a fallback, so each kind that planKindOf
  // returns needs an entry there.
  const plan = planKindOf(subscriptionType);
  return (
    <GradientFrame
      colors={planLooks[plan].ring}
      fill={planLooks[plan].tint}
      radius={10}
      thickness={2}
      contentStyle={styles.row}
    >
      <View testID={`banner-${plan}-icon`}>
        <PlanBadge plan={plan} size={32} />
      </View>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Caption1" color="primary" fontWeight="bold">
          {i18n.t('checkout.banner', { amount: formattedAmount })}
        </VorplaTextV2>
        <Note color="primary">{i18n.t('checkout.bannerText')}</Note>
      </View>
    </GradientFrame>
  );
}

/**
 * The flexible text column takes the width left beside the badge, so long translations wrap
 * instead of pushing past the frame.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, padding: 12 },
  texts: { flex: 1 },
});
