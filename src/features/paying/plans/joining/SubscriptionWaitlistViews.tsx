/*
 * Shows what the plans offer and lets a shopper ask to be told when joining is possible. Pressing
 * the button either opens the sign-in sheet or sends a waitlist request, whose status comes back
 * through the store. The foot follows that status: an explanation or an error with a button, then
 * a confirmation once the shopper is on the list. A callback in the route parameters adds a way to
 * carry on without a plan.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { isUserInSubscriptionWaitlist, VORPLA_SUBSCRIPTION_WAITLIST } from '@/core/flags/cohortRules';
import { selectCohorts, selectShopperId } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Alert } from '@/components/messages/Alert';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { CenteredText } from '@/components/text/CenteredText';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { useRouteParams } from '@/navigation/routes/hooks';
import { BenefitOnboardingV2 } from '../benefits/OnboardingBenefitViews';
import { selectPlanState } from '../model/planSelectors';
import type { PlanKey } from '../model/types';
import { joinSubscriptionWaitlistRequest } from '../model/vorplaPremiumSlice';
import { PlanPitch } from './PlanPitch';
import { PlanToggle } from './PlanToggle';

/** For shoppers who can't join a plan yet: what it will give, and a way to be told when they can. */
function Waitlist({ onNotifyPress }: { onNotifyPress?: () => void }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { toggle, handleGiftCardPIFPress } = useRouteParams<'SubscriptionWaitlistV2'>();
  // Canadian shoppers are not offered Lumivo here, so they get no toggle and start on premium even
  // if the route asks for 'lumivo'. Others start on premium too unless the route says 'lumivo'.
  const hasLumivo = !ConfigMap.isUserCA();
  const [plan, setPlan] = useState<PlanKey>(hasLumivo && toggle === 'lumivo' ? 'lumivo' : 'premium');
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.SUBSCRIPTION });
  // The request status lives in the store and can outlast this screen. An error shows only after a
  // press made here, so an old failure does not greet the shopper.
  const [hasAsked, setHasAsked] = useState(false);
  const { waitlistStatus } = useAppSelector(selectPlanState);
  // Either source is enough: the cohorts cover a shopper who joined the list before, and the
  // status covers a request that has just succeeded, without waiting for the cohorts to be
  // refreshed.
  const isWaiting = isUserInSubscriptionWaitlist(useAppSelector(selectCohorts)) || waitlistStatus === 'done';
  const userId = useAppSelector(selectShopperId);
  const isSignedUp = useIsStandardUser();
  const advice = useFailureAdvice();

  // A press without a standard account only opens the sign-in sheet: no request is sent and
  // onNotifyPress is not called.
  const notify = () => {
    if (!isSignedUp) return signIn.open();
    onNotifyPress?.();
    setHasAsked(true);
    dispatch(
      joinSubscriptionWaitlistRequest({ userId: userId ?? 'me', cohort: VORPLA_SUBSCRIPTION_WAITLIST }),
    );
  };
  // This screen is left first, so goBack can't close something that the callback opens.
  const goOn = () => {
    navigation.goBack();
    handleGiftCardPIFPress?.();
  };
  // The same button finishes the visit or continues the flow that led here, and its title depends
  // on whether that flow passed a callback.
  const goOnTitle = i18n.t(handleGiftCardPIFPress ? 'joinPlan.continueWithout' : 'done');

  // The sign-in sheet sits beside the page rather than inside it, so it stays mounted whichever
  // foot is shown.
  return (
    <>
      <Page
        header={{ title: i18n.t('planWaitlist.title'), actionRight: closeAction(() => navigation.goBack()) }}
        foot={
          isWaiting ? (
            <>
              <Alert color="success" title={i18n.t('planWaitlist.waiting')} />
              <PageButton title={goOnTitle} onPress={goOn} />
            </>
          ) : (
            <>
              {hasAsked && waitlistStatus === 'error' ? (
                <Alert color="error" title={`${i18n.t('planWaitlist.failed')} ${advice}`} />
              ) : (
                <CenteredText type="Footnote" color="info">
                  {i18n.t('planWaitlist.text')}
                </CenteredText>
              )}
              <PageButton
                title={i18n.t(isSignedUp ? 'planWaitlist.notify' : 'joinPlan.signIn')}
                isLoading={waitlistStatus === 'inProgress'}
                onPress={notify}
              />
              {handleGiftCardPIFPress ? <PageButton kind="quiet" title={goOnTitle} onPress={goOn} /> : null}
            </>
          )
        }
      >
        {hasLumivo ? <PlanToggle selected={plan} onSelect={setPlan} /> : null}
        <PlanPitch plan={plan} />
        <BenefitOnboardingV2 isPremium={plan === 'premium'} />
      </Page>
      {signIn.sheet}
    </>
  );
}

/**
 * The two exported views differ only in analytics: this one reports nothing when the shopper asks
 * to be notified.
 */
export const SubscriptionWaitlistView = () => <Waitlist />;

export const SubscriptionWaitlistViewV2 = () => (
  <Waitlist onNotifyPress={() => GAEventCatalog.SubscriptionWaitlistV2.NotifyWhenEligiblePressed()} />
);
