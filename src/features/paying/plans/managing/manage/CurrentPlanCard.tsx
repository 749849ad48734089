/*
 * Shows the plan a member holds, with its badge, name, price and either a given line of text or
 * the next renewal. It only renders its props, and missing subscription data removes the matching
 * part while the badge and name remain, because those depend on subscriptionType alone.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PlanBadge } from '../../common/PlanLogo';
import { periodOf, planDate } from '../../model/planTexts';
import type { PlanKind, UserSubscription } from '../../model/types';
import { planProfiles } from '../planProfiles';

type Props = {
  subscription?: UserSubscription;
  subscriptionType: PlanKind;
  /** In place of the renewal. */ subTitle?: string;
};

export function CurrentPlanCard({ subscription, subscriptionType, subTitle }: Props) {
  // Undefined while there is no subscription, which leaves out both the price and the renewal
  // below.
  const plan = subscription?.Plan;
  // An Amount of 0 is treated like a missing one, so no price is printed for it. A subTitle takes
  // the place of the renewal block and the two never appear together; an empty string counts as no
  // subTitle.
  return (
    <Section title={i18n.t('subscriptionPlanCard.currentPlan')}>
      <Card contentStyle={styles.card} fsClass="fs-mask">
        <View style={styles.row}>
          <PlanBadge plan={subscriptionType} size={36} />
          <VorplaTextV2 dynamicType="Headline" style={styles.name}>
            {i18n.t(planProfiles[subscriptionType].texts.name)}
          </VorplaTextV2>
          {plan?.Amount ? (
            <VorplaTextV2 dynamicType="Headline">
              {i18n.t('subscriptionPlanCard.price', {
                price: i18n.formatCents(plan.Amount),
                period: periodOf(plan),
              })}
            </VorplaTextV2>
          ) : null}
        </View>
        {subTitle ? <VorplaTextV2 dynamicType="Body">{subTitle}</VorplaTextV2> : null}
        {!subTitle && subscription && plan?.RenewalDate ? (
          <View>
            <VorplaTextV2 dynamicType="Body" color="info">
              {i18n.t('subscriptionPlanCard.autoRenews')}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Subhead">{planDate(subscription.RenewalDate)}</VorplaTextV2>
          </View>
        ) : null}
      </Card>
    </Section>
  );
}

/**
 * flex: 1 on the name takes up the free width of the row, which pushes the price to the far edge
 * and makes a long name wrap before it reaches the price.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  name: { flex: 1 },
});
