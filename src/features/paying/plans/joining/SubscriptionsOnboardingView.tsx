/*
 * Offers both plans on one screen, with boxes to choose from, benefits to read or compare, and a
 * checkout at the foot. useJoinPlan owns the selection and the joining; the only state kept here
 * is whether the benefits are being compared. Choosing a box changes the selected key, and the
 * pitch, the benefits, the button and the legal text all follow it. The mode is passed down so
 * that each part suits a light or a dark page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { LinkButton } from '@/components/buttons/LinkButton';
import { LegalText } from '@/components/links/LegalText';
import { Section } from '@/components/page/Section';
import { theme } from '@/components/styles/theme';
import { BenefitOnboardingV2, BenefitsOnboardingV1 } from '../benefits/OnboardingBenefitViews';
import { textColorIn } from '../model/planLooks';
import { planTermsUrl, renewalLineOf } from '../model/planTexts';
import type { ColorMode } from '../model/types';
import { JoinFrame } from './JoinFrame';
import { JoinSubscriptionButton } from './JoinSubscriptionButton';
import { PlanBoxes } from './PlanBoxes';
import { PlanPitch } from './PlanPitch';
import { useJoinPlan } from './useJoinPlan';
import { SubscriptionPaymentMethod } from './payment/SubscriptionPaymentMethod';

/** Premium and Lumivo side by side: the shopper picks one and joins it. */
export function SubscriptionsOnboardingView({ mode = 'light' }: { mode?: ColorMode }) {
  // No tick is asked for, so the legal text under the button has to say that joining means
  // agreeing. It belongs with this setting: dropping one calls for changing the other.
  const join = useJoinPlan('either', { asksConsent: false });
  const [isComparing, setIsComparing] = useState(false);
  const { plan, plans, selected } = join;
  // Comparing needs both plans. The check is repeated when the component is chosen, so if one plan
  // goes away while isComparing is true, the view falls back to the benefits of the selected plan.
  const canCompare = !!plans.premium && !!plans.lumivo;
  const Benefits = isComparing && canCompare ? BenefitsOnboardingV1 : BenefitOnboardingV2;
  // The payment method and the button are drawn even before the plan has loaded, since the button
  // copes with a missing plan. The legal text quotes the renewal terms and has to wait. The link
  // by the benefits names the view it leads to, not the current one.
  return (
    <JoinFrame
      join={join}
      mode={mode}
      contentStyle={styles.content}
      choice={<PlanBoxes plans={plans} selected={selected} onSelect={join.select} mode={mode} />}
      checkout={
        <>
          <SubscriptionPaymentMethod method={join.payment.method} onPress={join.changeMethod} mode={mode} />
          <JoinSubscriptionButton
            selectedSubscription={selected}
            subscriptionData={plan}
            onContinue={join.join}
            mode={mode}
            disabled={!join.canJoin}
            isLoading={join.isJoining}
          />
          {plan ? (
            <LegalText
              style={styles.legal}
              isOnDark={mode === 'dark'}
              parts={[
                `${renewalLineOf(plan)} ${i18n.t('joinPlan.agreeByJoining')}`,
                { text: i18n.t('subscriptionRenewOfferModal.legalText.link'), url: planTermsUrl() },
                '.',
              ]}
            />
          ) : null}
        </>
      }
    >
      <PlanPitch plan={selected} hasServiceFee={join.hasServiceFee} />
      <Section
        title={i18n.t('planBenefits.title')}
        color={textColorIn(mode)}
        right={
          canCompare && (
            <LinkButton
              title={i18n.t(isComparing ? 'planBenefits.view' : 'planBenefits.compare')}
              textStyle={mode === 'dark' && styles.onDark}
              onPress={() => setIsComparing(!isComparing)}
            />
          )
        }
      >
        <Benefits isPremium={selected === 'premium'} mode={mode} hasServiceFee={join.hasServiceFee} />
      </Section>
    </JoinFrame>
  );
}

/**
 * onDark is applied only in dark mode; in light mode the link receives false, which React Native
 * ignores as a style.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 0 },
  onDark: { color: theme.colors.whiteText },
  legal: { textAlign: 'center', letterSpacing: 0 },
});
