/*
 * Draws the join button from its props and keeps no state of its own. The plan key picks the
 * title, while the plan data, which may still be absent, supplies the price. While loading, dots
 * replace both texts and presses are blocked. Otherwise a press goes straight to onContinue, so
 * what joining means is up to the parent.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { planNames } from '../model/planConstants';
import { dueToday } from '../model/planHelpers';
import type { ColorMode, PlanKey, SubscriptionPlan } from '../model/types';
import { PlanWash } from './PlanWash';

/**
 * selectedSubscription is required and subscriptionData is not, so the button can name a plan
 * before its prices are there. It then shows the title alone, centered.
 */
type Props = {
  selectedSubscription: PlanKey;
  subscriptionData?: SubscriptionPlan;
  onContinue: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  mode?: ColorMode;
};

/** The button that charges: what is due today at one end, the plan at the other. */
export function JoinSubscriptionButton({
  selectedSubscription,
  subscriptionData: plan,
  onContinue,
  disabled,
  isLoading,
  mode = 'light',
}: Props) {
  // The wash appears only on a dark page while the button can be pressed, so a disabled or loading
  // button falls back to a plain background.
  const isLit = mode === 'dark' && !disabled && !isLoading;
  // Lilac (disabled) and the pale wash (lit) both take the default text color. The plain dark
  // purple pill needs contrast.
  const color = disabled || isLit ? 'default' : 'contrast';
  // Also serves as the accessibility label while loading, when the dots leave no text to read out.
  const title = i18n.t('subscriptionsOnboardingView.lumivo.joinButton', {
    plan: planNames[selectedSubscription],
  });
  // Stays undefined without a plan. With an Amount of 1000 cents and 600 due today, the 1000 is
  // drawn struck through before this text; when both are equal, only this text appears.
  const due = plan && `${i18n.formatCents(dueToday(plan))} ${i18n.t('subscriptionsOnboardingView.dueToday')}`;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={isLoading ? title : undefined}
      aria-busy={isLoading}
      activeOpacity={0.8}
      disabled={disabled || isLoading}
      testID="joinPlanButton"
      onPress={onContinue}
      style={[styles.pill, disabled && styles.off, (isLoading || !plan) && styles.centered]}
    >
      {isLit ? <PlanWash plan={selectedSubscription} /> : null}
      {isLoading ? (
        <LoadingDots size={11} color={theme.colors.whiteText} />
      ) : (
        <>
          {plan ? (
            <VorplaTextV2 dynamicType="Footnote" color={color} style={styles.due}>
              {dueToday(plan) < plan.Amount ? (
                <>
                  <VorplaTextV2 dynamicType="Navigation" color={color} style={styles.before}>
                    {i18n.formatCents(plan.Amount)}
                  </VorplaTextV2>{' '}
                </>
              ) : null}
              {due}
            </VorplaTextV2>
          ) : null}
          <VorplaTextV2 dynamicType="Subhead" fontWeight="bold" color={color}>
            {title}
          </VorplaTextV2>
        </>
      )}
    </TouchableOpacity>
  );
}

/**
 * The radius of 26 is half the minimum height of 52, which gives round ends. The hidden overflow
 * is what clips the wash to that shape.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.EIGTH,
    minHeight: 52,
    paddingHorizontal: 20,
    borderRadius: 26,
    overflow: 'hidden',
    backgroundColor: theme.colors.backgroundDarkPurple,
  },
  off: { backgroundColor: theme.colors.lilacBackground },
  centered: { justifyContent: 'center' },
  due: { flexShrink: 1 },
  before: { textDecorationLine: 'line-through' },
});
