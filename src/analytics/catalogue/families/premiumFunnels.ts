/*
 * Builds the loggers of the premium join funnels and a few plain events for unlocking, cancelling
 * and reactivating. Local builders differ in who sets the funnel level: shown and pressed fix it,
 * while atLevel and modal leave it to the caller. The members then supply the step name that is
 * sent.
 */
import type { Fields } from '../../events/fields';
import { FUNNEL_STEP } from '../../funnels/MobileFunnelClient';
import { type Funnel, event, funnelStep, inTurn } from '../event';
import { Events } from '../events';

export const premiumFunnelsFamily = () => {
  // The second argument of these loggers is a free payload, passed on unchanged.
  const step = (curStep: string, level: FUNNEL_STEP) =>
    funnelStep(curStep, (funnel?: Funnel, extraPayload?: Fields) => ({
      funnel,
      stepLevel: level,
      extraPayload,
    }));
  // A showing is level ZERO and the press that follows is level ONE, which keeps the paired steps
  // in order.
  const shown = (curStep: string) => step(curStep, FUNNEL_STEP.ZERO);
  const pressed = (curStep: string) => step(curStep, FUNNEL_STEP.ONE);
  // Here the second argument is the level, not a payload as in step. An omitted level is passed on
  // as undefined; no default is filled in.
  const atLevel = (curStep: string) =>
    funnelStep(curStep, (funnel?: Funnel, stepLevel?: FUNNEL_STEP) => ({ funnel, stepLevel }));
  // One call sends the general modal view, restricted to analytics and without fields of its own,
  // and then the funnel step named by curStep.
  const modal = (curStep: string) =>
    inTurn<[funnel?: Funnel, stepLevel?: FUNNEL_STEP]>(
      event(Events.SUBSCRIPTION_MODAL_VIEWED, undefined, { only: 'analytics' }),
      atLevel(curStep),
    );

  return {
    JoinModalShown: modal('showed_join_premium_modal'),
    JoinMonthlyTrialModalShown: modal('showed_join_premium_modal_monthly_trial'),
    JoinAnnualTrialModalShown: modal('showed_join_premium_modal_annual_trial'),
    UnlockPremiumModalShown: event(Events.SHOWED_UNLOCK_PREMIUM_IN_ORDER_DETAIL),
    ClosedUnlockPremiumModal: event(Events.CLOSED_UNLOCK_PREMIUM_MODAL),
    UnlockPremiumButtonPressed: event(Events.PRESSED_UNLOCK_PREMIUM_BTN),
    JoinPremiumShown: shown('join_premium_shown'),
    JoinPremiumPressed: pressed('join_premium_pressed'),
    JoinPremiumSuccess: atLevel('join_premium_success'),
    JoinPremiumMonthlyTrialShown: shown('join_premium_monthly_trial_shown'),
    JoinPremiumMonthlyTrialPressed: pressed('join_premium_monthly_trial_pressed'),
    JoinPremiumAnnualTrialShown: shown('join_premium_annual_trial_shown'),
    JoinPremiumAnnualTrialPressed: pressed('join_premium_annual_trial_pressed'),
    JoinPremiumThreeDayTrialShown: shown('join_premium_three_day_trial_shown'),
    JoinPremiumThreeDayTrialPressed: pressed('join_premium_three_day_trial_pressed'),
    JoinPremiumAnnualOnlyPayInFourTrialShown: shown('join_premium_annual_only_pay_in_four_trial_shown'),
    JoinPremiumAnnualOnlyPayInFourTrialPressed: pressed('join_premium_annual_only_pay_in_four_trial_pressed'),
    PremiumBannerShown: shown('premium_banner_shown'),
    PremiumBannerPressed: pressed('premium_banner_pressed'),
    ConfirmCancel: event(Events.PREMIUM_CANCEL_CONFIRMED),
    CancelSuccess: event(Events.PREMIUM_CANCEL_SUCCESS),
    ConfirmReactivate: event(Events.PREMIUM_REACTIVATE_CONFIRMED),
    ReactivateSuccess: event(Events.PREMIUM_REACTIVATE_SUCCESS),
  };
};
