/*
 * Builds three join screens from one view that differs only in the screen name it passes on.
 * useJoinPlan holds the choice, the consent, the payment method and the joining state, and the
 * resulting join object is handed down to the bill and the checkout. The bill explains what is
 * charged, and the checkout asks for consent before its button can join. Both need a loaded plan,
 * so they are left out until there is one.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { LegalText } from '@/components/links/LegalText';
import { Divider } from '@/components/modals/Divider';
import { AmountRow } from '@/components/page/AmountRow';
import { PageButton } from '@/components/page/PageButton';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { BenefitOnboardingV2 } from '../benefits/OnboardingBenefitViews';
import { planNames } from '../model/planConstants';
import { checkIfUserHasDiscount, dueToday, reductionsOf, trialOf } from '../model/planHelpers';
import { periodOf, planTermsUrl, priceOf, renewalLineOf, trialUnitOf } from '../model/planTexts';
import type { SubscriptionPlan } from '../model/types';
import { JoinFrame } from './JoinFrame';
import { PlanPitch } from './PlanPitch';
import { PlanToggle } from './PlanToggle';
import { type Join, useJoinPlan } from './useJoinPlan';
import type { JoinScreen } from './useLeaveJoin';
import { SubscriptionPaymentMethod } from './payment/SubscriptionPaymentMethod';

/**
 * Lists the price, what is taken off it, what is due today and how the plan renews. The payment
 * method row appears only for a signed-up shopper, and pressing it starts changeMethod.
 */
function Bill({ join, plan }: { join: Join; plan: SubscriptionPlan }) {
  // A reduction of zero gets no row, so a plan without discount or credit goes from its price
  // straight to the total.
  const { discount, credit } = reductionsOf(plan);
  const trial = trialOf(plan);
  // A trial takes precedence over a percentage in naming the discount row. The label is worked out
  // even if that row is not drawn, so the percentage needs a fallback for a plan that has none.
  const discountLabel = trial
    ? i18n.t('joinPlan.trial', { amount: trial.Amount, frequency: trialUnitOf(trial) })
    : i18n.t('joinPlan.discount', { percentage: i18n.formatPercent(checkIfUserHasDiscount(plan) ?? '') });
  return (
    <Card testID="planBill">
      <AmountRow
        label={i18n.t('joinPlan.planPer', { plan: planNames[join.selected], period: periodOf(plan) })}
        cents={plan.Amount}
      />
      {discount > 0 ? <AmountRow label={discountLabel} cents={discount} isNegative color="success" /> : null}
      {credit > 0 ? (
        <AmountRow label={i18n.t('joinPlan.credit')} cents={credit} isNegative color="success" />
      ) : null}
      <Divider style={styles.divider} />
      <AmountRow label={i18n.t('joinPlan.dueToday')} cents={dueToday(plan)} isTotal />
      <VorplaTextV2 dynamicType="Caption1" color="info">
        {renewalLineOf(plan)}
      </VorplaTextV2>
      {join.isSignedUp ? (
        <SubscriptionPaymentMethod method={join.payment.method} onPress={join.changeMethod} />
      ) : null}
    </Card>
  );
}

/**
 * The tick and the button share the join object: canJoin enables the button, and isConsentMissed
 * turns on both the error state and its message at the checkbox.
 */
function ConsentAndJoin({ join, plan }: { join: Join; plan: SubscriptionPlan }) {
  const terms = { text: i18n.t('subscriptionRenewOfferModal.legalText.link'), url: planTermsUrl() };
  // Both conditions matter. A trial that still costs 300 cents today reads as joining for that
  // amount, and so does a plan without a trial whose amount due is 0. Only a trial with nothing
  // due offers to start the trial.
  const isFree = !!trialOf(plan) && dueToday(plan) === 0;
  return (
    <>
      <CheckBoxWithInput
        value={join.hasConsented}
        immediateUpdateOnValueChange
        onChange={join.onCheckboxClick}
        error={join.isConsentMissed}
        errorMessage={join.isConsentMissed ? i18n.t('joinPlan.consentMissing') : undefined}
        contentElement={
          <LegalText
            dynamicType="Caption1"
            parts={[i18n.t('joinPlan.consent', { price: priceOf(plan) }), terms, '.']}
          />
        }
      />
      <PageButton
        testID="joinPlanButton"
        title={
          isFree
            ? i18n.t('joinPlan.startTrial')
            : i18n.t('joinPlan.joinFor', { amount: i18n.formatCents(dueToday(plan)) })
        }
        disabled={!join.canJoin}
        isLoading={join.isJoining}
        onPress={join.join}
      />
    </>
  );
}

/** One plan with its bill and a consent to tick. On the screen of both plans a toggle chooses it. */
function JoinView({ screen }: { screen: JoinScreen }) {
  // The consent asked for here is the checkbox in ConsentAndJoin; the hook has to know of it to
  // report a missed tick.
  const join = useJoinPlan(screen, { asksConsent: true });
  const { plan, plans, selected } = join;
  // The toggle needs the 'either' screen and both plans loaded, so a shopper is never given a
  // choice with one half missing. The pitch and the benefits need only the selected key and can
  // show before the plan has arrived.
  return (
    <JoinFrame
      join={join}
      contentStyle={styles.content}
      checkout={plan && <ConsentAndJoin join={join} plan={plan} />}
    >
      {screen === 'either' && plans.premium && plans.lumivo ? (
        <PlanToggle selected={selected} onSelect={join.select} />
      ) : null}
      <PlanPitch plan={selected} hasServiceFee={join.hasServiceFee} />
      {plan ? <Bill join={join} plan={plan} /> : null}
      <Section title={i18n.t('planBenefits.title')}>
        <BenefitOnboardingV2 isPremium={selected === 'premium'} hasServiceFee={join.hasServiceFee} />
      </Section>
    </JoinFrame>
  );
}

/**
 * Each screen name is fixed here, so the views take no props and can be used directly as screens.
 * Only 'either' can show the toggle.
 */
export const VorplaLumivoOnboardingViewV2 = () => <JoinView screen="lumivo" />;
export const PremiumOnboardingModalViewV2 = () => <JoinView screen="premium" />;
export const PremiumAndLumivoOnboardingViewV2 = () => <JoinView screen="either" />;

const styles = StyleSheet.create({
  content: { paddingTop: 0 },
  divider: { marginVertical: Spacing.EIGTH, marginHorizontal: 0 },
});
