/*
 * Shows a promotion's amount in a frame coloured for its plan. The subscription type becomes a
 * plan kind, which then selects the frame's colours, the badge and the test id.
 */
import { View, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { GradientFrame } from '@/features/vorplaPremium/components/GradientFrame';
import { PlanBadge } from '@/features/vorplaPremium/components/PlanLogo';
import { planLooks } from '@/features/vorplaPremium/components/planLooks';
import { Note } from '../components/pieces';
import { planKindOf } from './upsellHelpers';

export function PromotionBanner({
  formattedAmount,
  subscriptionType,
}: {
  /**
   * Expected as finished text, with its currency; it goes into the translation as it is.
   */
  formattedAmount: string;
  subscriptionType: string;
}) {
  // Each kind that `planKindOf` can return needs an entry in `planLooks`, or reading `ring` and
  // `tint` below would throw.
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, padding: 12 },
  texts: { flex: 1 },
});
