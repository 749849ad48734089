/*
 * Lays out benefits as a grid of framed cells and ties each one to what a press on it does. The
 * lookup by benefit id decides the form of the cell: with an action it is a button with an
 * underlined link text, without one a plain view. For Lumivo members in the care cohort the
 * partner's address is requested ahead of the press, and the action gets whatever the store holds
 * by then.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { isInAvibraRetentionTreatmentCohort } from '@/core/flags/cohortRules';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { CenteredText } from '@/components/text/CenteredText';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { selectCohortTags } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { BenefitPicture } from '../../benefits/BenefitIcon';
import { GradientFrame } from '../../common/GradientFrame';
import { planLooks } from '../../model/planLooks';
import { BenefitImageIDs } from '../../model/planConstants';
import { selectPlanState } from '../../model/planSelectors';
import type { AccountBenefit, PlanKind } from '../../model/types';
import { getAvibraJoinBenefitsURLRequest } from '../../model/vorplaPremiumSlice';
import { actionOf } from './benefitPresses';

const titles = {
  premium: 'vorplaPremiumAccountViewV2.benefitsTitle',
  lumivo: 'vorplaLumivoAccountViewV2.benefitsTitle',
  orbix: 'orbix.accountView.maximizeBenefits',
} as const;

type Props = { benefits: AccountBenefit[]; plan: PlanKind; hasServiceFeeText?: boolean };

/** A member's benefits, two to a row. Each leads to where it is used. */
export function BenefitsList({ benefits, plan, hasServiceFeeText }: Props) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const userId = useAppSelector(selectShopperId);
  const careUrl = useAppSelector((state) => selectPlanState(state).avibraJoinBenefitsURL);
  const hasCare = useAppSelector((state) => isInAvibraRetentionTreatmentCohort(selectCohortTags(state)));
  const isPremium = plan === 'premium';
  // Only two looks are used for frames and pictures, so an Orbix member sees the premium one.
  const look = plan === 'lumivo' ? 'lumivo' : 'premium';
  // The user id is part of the condition, so no request goes out before there is one. It is tested
  // again inside because the callback's types still allow it to be missing.
  useWhenTrue(
    plan === 'lumivo' && hasCare && !!userId,
    () => userId && dispatch(getAvibraJoinBenefitsURLRequest({ userId })),
  );

  return (
    <Section title={i18n.t(titles[plan])}>
      <View style={styles.grid}>
        {benefits.map((benefit) => {
          const action = actionOf(benefit.id);
          // Attached only to cells that have an action. The press is logged before the action
          // runs, and only when the action is marked `isLogged`.
          const onBenefitClick = () => {
            if (action?.isLogged)
              GAEventCatalog.Subscriptions[isPremium ? 'Premium' : 'Lumivo'].BenefitClicked(benefit.id ?? '');
            // `careUrl` may still be undefined here; the care action then does nothing.
            action?.run({ navigation, isPremium, careUrl });
          };
          // Built once and put into either wrapper below, so both forms of the cell look the same
          // apart from the link text.
          const content = (
            <GradientFrame
              colors={planLooks[look].ring}
              thickness={1}
              style={styles.fill}
              contentStyle={styles.content}
            >
              <BenefitPicture benefit={benefit} plan={look} size={56} />
              <CenteredText type="Footnote" fontWeight="bold">
                {benefit.title}
              </CenteredText>
              {hasServiceFeeText && benefit.id === BenefitImageIDs.PAY_LATER ? (
                <CenteredText type="Navigation" color="info">
                  {i18n.t('vorplaLumivoAccountViewV2.serviceFeeApplies')}
                </CenteredText>
              ) : null}
              {action ? (
                <CenteredText type="Caption1" color="secondary" style={styles.link}>
                  {benefit.linkText}
                </CenteredText>
              ) : null}
            </GradientFrame>
          );
          // The title serves as the key, so two benefits in one list must not share a title.
          return action ? (
            <TouchableOpacity
              key={benefit.title}
              accessibilityRole="button"
              activeOpacity={0.7}
              onPress={onBenefitClick}
              style={styles.cell}
            >
              {content}
            </TouchableOpacity>
          ) : (
            <View key={benefit.title} style={styles.cell}>
              {content}
            </View>
          );
        })}
      </View>
    </Section>
  );
}

/**
 * Each cell is half the row with its padding included, so two fit exactly. The negative margin
 * takes that padding back at the outer edges, which lines the frames up with the section, while
 * the top keeps it as space under the title. `fill` and `content` grow so that the shorter of two
 * neighbours gets the height of the taller.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -Spacing.SIX, marginTop: 0 },
  cell: { width: '50%', padding: Spacing.SIX },
  fill: { flexGrow: 1 },
  content: { flexGrow: 1, alignItems: 'center', gap: Spacing.EIGTH, padding: 12 },
  link: { textDecorationLine: 'underline' },
});
