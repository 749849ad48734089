/*
 * Lets a premium member move to another of the plan's prices. Choosing a card opens a sheet, and
 * confirming there sends the change through sendOnce, whose result is done or a failure that the
 * sheet explains. Only done refreshes the subscription and the renewal offer in the store and goes
 * on to the confirmation screen. A cancelled plan can't be changed here, so the cards give way to
 * a notice.
 */
import { useState } from 'react';
import { sendOnce } from '@/core/http/sendOnce';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useChange } from '@/core/store/useChange';
import { explainFailure } from '@/core/utils/failureAdvice';
import { Alert } from '@/components/messages/Alert';
import { LeadingFact } from '@/components/page/LeadingFact';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Section } from '@/components/page/Section';
import { Sheet } from '@/components/page/Sheet';
import { CenteredText } from '@/components/text/CenteredText';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { yearlyCost } from '../../model/planHelpers';
import { selectPlanState } from '../../model/planSelectors';
import { planDate, priceOf } from '../../model/planTexts';
import { changeSubscriptionPlan, getUserSubscriptions } from '../../model/subscriptionApi';
import type { SubscriptionPlan, UserSubscription } from '../../model/types';
import {
  clearSubscriptionRenewOfferData,
  getPremiumPlansRequest,
  getSubscriptionRenewOfferRequest,
  getUserSubscriptionsRequest,
  subscriptionChangeUnconfirmed,
} from '../../model/vorplaPremiumSlice';
import { useMembership } from '../useMembership';
import { PlanCard } from './PlanCard';

/**
 * The held subscription travels with the chosen plan, so the success handler works with the one
 * the request was made for, even if the store has changed meanwhile.
 */
type Change = { held: UserSubscription; plan: SubscriptionPlan };

const sendChange = ({ held, plan }: Change) =>
  sendOnce({
    send: () => changeSubscriptionPlan({ userId: 'me', subscriptionId: held.ID, planId: plan.ID }),
    // Tells whether the change went through by looking for the target plan among the member's
    // current subscriptions, so the answer doesn't depend on the reply to send.
    lookUp: async () => (await getUserSubscriptions('me')).some(({ Plan }) => Plan?.ID === plan.ID),
  });

/** What a price saves in a year against the dearest one. */
function cardOf(plan: SubscriptionPlan, all: SubscriptionPlan[]) {
  // With yearly costs of 12000 and 9000, the cheaper plan saves 3000, has priority and reads as
  // best value; the dearer one saves 0 and gets an empty text. When all cost the same, each has
  // priority but none shows a saving. With an empty list Math.max gives -Infinity, so the current
  // plan's card, drawn before the prices arrive, shows no saving either.
  const costs = all.map(yearlyCost);
  const saved = Math.max(...costs) - yearlyCost(plan);
  const priority = yearlyCost(plan) === Math.min(...costs);
  return {
    planData: { planName: i18n.t(`changePlan.${plan.Frequency}`), subtitle: priceOf(plan), priority },
    savedText:
      saved > 0
        ? i18n.t(priority ? 'changePlan.bestValue' : 'changePlan.save', { amount: i18n.formatCents(saved) })
        : '',
  };
}

/** From monthly to yearly and back. The new price counts from the next renewal. */
export function ChangeMyPlanView() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const { subscription: held, pageState, isCancelled } = useMembership('premium');
  const { premiumPlan = [], plansStatus } = useAppSelector(selectPlanState);
  const [chosen, setChosen] = useState<SubscriptionPlan>();
  // Separate from chosen, so closing the sheet only hides it and its content stays in place.
  const [isAsking, setIsAsking] = useState(false);
  const loadPlans = () => dispatch(getPremiumPlansRequest());
  useOnMount(loadPlans);
  const change = useChange(sendChange, {
    key: ['changePlan'],
    // Reached for each result sendOnce returns, not only a completed change. An unconfirmed one is
    // noted in the store, and anything but done stops here with the sheet still open to show the
    // failure.
    onSuccess(sent, { held: { RenewalDate: date, ShopperID: userId }, plan }) {
      if (sent.kind === 'unconfirmed') dispatch(subscriptionChangeUnconfirmed());
      if (sent.kind !== 'done') return;
      setIsAsking(false);
      dispatch(getUserSubscriptionsRequest());
      // A claimed discount now comes off another price.
      dispatch(clearSubscriptionRenewOfferData());
      // Requested after the clear above; the other way round, the clear could wipe the fresh
      // offer.
      dispatch(getSubscriptionRenewOfferRequest({ userId }));
      // Replaces this screen, so going back doesn't return to a finished change. The frequency is
      // lowered because the confirmation compares it with 'annual', and the date is the held
      // subscription's renewal date, from which the new price counts.
      navigation.replace('VorplaPremiumChangeMyPlanConfirmationPage', {
        planType: plan.Frequency.toLowerCase(),
        amount: plan.Amount,
        date,
      });
    },
  });

  const date = held && planDate(held.RenewalDate);
  // Undefined both before anything was sent and after success; otherwise it is the result that the
  // sheet explains.
  const failure = change.data?.kind === 'done' ? undefined : change.data;
  // While no subscription is held the comparison is with undefined, so all the plans stay in the
  // list.
  const others = premiumPlan.filter(({ ID }) => ID !== held?.Plan?.ID);
  // Resets the last attempt first; otherwise the sheet for another plan would open with the
  // previous plan's error.
  const select = (plan: SubscriptionPlan) => {
    change.reset();
    setChosen(plan);
    setIsAsking(true);
  };
  // The page depends on two loads, the membership and the prices. Either one keeps it loading or
  // marks it as failed, and a retry starts both again. The sheet needs a held subscription as well
  // as a choice, since the request can't be built without its ID.
  return (
    <>
      <Page
        {...pageState}
        isLoading={pageState.isLoading || plansStatus === 'inProgress'}
        hasFailed={pageState.hasFailed || plansStatus === 'error'}
        onRetry={() => [pageState.onRetry(), loadPlans()]}
      >
        {held?.Plan ? (
          <Section title={i18n.t('subscriptionPlanCard.currentPlan')}>
            <PlanCard
              {...cardOf(held.Plan, premiumPlan)}
              renewsText={i18n.t(isCancelled ? 'managePlan.endsOn' : 'managePlan.renewsOn', { date })}
            />
          </Section>
        ) : null}
        {isCancelled || others.length === 0 ? (
          <Alert
            color="info"
            title={i18n.t(isCancelled ? 'changePlan.reactivateFirst' : 'changePlan.none')}
          />
        ) : (
          <Section title={i18n.t('changePlan.available')}>
            {others.map((plan) => (
              <PlanCard key={plan.ID} {...cardOf(plan, premiumPlan)} onPlanSelect={() => select(plan)} />
            ))}
          </Section>
        )}
      </Page>
      {chosen && held ? (
        <Sheet
          isVisible={isAsking}
          title={i18n.t('managePlan.changePlan')}
          onClose={() => setIsAsking(false)}
          foot={
            <PageButton
              title={i18n.t('changePlan.confirm', { price: priceOf(chosen) })}
              isLoading={change.isPending}
              onPress={() => change.mutate({ held, plan: chosen })}
            />
          }
        >
          <LeadingFact label={i18n.t(`changePlan.${chosen.Frequency}`)} value={priceOf(chosen)} />
          <CenteredText color="info">{i18n.t('changePlan.from', { date })}</CenteredText>
          {failure ? (
            <Alert
              color="error"
              title={explainFailure(failure, {
                refused: 'changePlan.failed',
                unconfirmed: 'changePlan.unconfirmed',
              })}
            />
          ) : null}
        </Sheet>
      ) : null}
    </>
  );
}
