/*
 * Asks for a reason, passes it to `membership.cancel` and, once the subscription is cancelled,
 * turns into a confirmation with the end date and the entitlements. One component draws both
 * states and `isCancelled` picks between them, so a page opened for a plan that is already
 * cancelled starts at the confirmation. The request belongs to the membership and the answers to
 * useCancelReasons; only the mark for a missed reason lives here.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { CenteredText } from '@/components/text/CenteredText';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { closeAction } from '@/components/modals/headerActions';
import { PlanHeading } from '../../common/PlanHeading';
import { PlanBadge } from '../../common/PlanLogo';
import { PremiumPlanBenifits } from '../../common/PremiumPlanBenifits';
import { planNames } from '../../model/planConstants';
import { planDate } from '../../model/planTexts';
import type { PlanKey } from '../../model/types';
import {
  cancelSubscriptionResetState,
  clearSubscriptionRenewOfferData,
} from '../../model/vorplaPremiumSlice';
import { useMembership } from '../useMembership';
import { CancelReasonList } from './CancelReasonList';
import { useCancelReasons } from './useCancelReasons';

/** Asks why, and sends the reason with the cancellation. */
function CancelWithReason({ kind }: { kind: PlanKey }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const membership = useMembership(kind);
  const survey = useCancelReasons(membership);
  // Set by a press without a choice and not cleared afterwards. The message still goes away,
  // because it is shown only while `survey.data` is missing too.
  const [isReasonMissed, setIsReasonMissed] = useState(false);
  const { subscription, isCancelled } = membership;
  // The request's state is reset so that the same result isn't handled again later. The renewal
  // offer's data is cleared only if that offer had been accepted.
  useWhenTrue(membership.wasCancelled, () => {
    dispatch(cancelSubscriptionResetState());
    membership.log.cancelled();
    if (membership.offer?.Accepted) dispatch(clearSubscriptionRenewOfferData());
  });

  const close = () => navigation.goBack();
  const handleCancellation = () => {
    // Nobody is kept in a plan because the reasons didn't load.
    if (!survey.data && survey.reasons.length > 0) return setIsReasonMissed(true);
    // Premium reports to its own funnel, lumivo through the membership's log. Either is passed on
    // as a function, which leaves the moment of logging to `membership.cancel`.
    const log =
      kind === 'premium' ? () => GAEventCatalog.PremiumFunnels.ConfirmCancel() : membership.log.cancelPressed;
    // When no reasons are there to choose from, this runs without any survey data.
    return membership.cancel(log, survey.data);
  };
  const plan = planNames[kind];
  // Before the cancellation the plan is shown as lasting until its renewal date, afterwards until
  // its end date. There is no date until there is a subscription.
  const date = subscription && planDate(isCancelled ? subscription.EndDate : subscription.RenewalDate);
  // While the request runs, the first button shows that it is loading and the one for keeping the
  // plan is disabled.
  const foot = isCancelled ? (
    <PageButton title={i18n.t('done')} onPress={close} />
  ) : (
    <>
      {isReasonMissed && !survey.data ? (
        <CenteredText type="Footnote" color="error" role="alert">
          {i18n.t('cancelPlan.chooseReason')}
        </CenteredText>
      ) : null}
      <PageButton
        title={i18n.t(membership.texts.cancel)}
        isLoading={membership.isCancelling}
        onPress={handleCancellation}
      />
      <PageButton
        kind="quiet"
        title={i18n.t('cancelPlan.keep', { plan })}
        disabled={membership.isCancelling}
        onPress={close}
      />
    </>
  );
  // The foot waits for the subscription, so the cancel button can't be pressed before there is a
  // plan to cancel.
  return (
    <Page {...membership.pageState} header={{ actionRight: closeAction(close) }} foot={subscription && foot}>
      <PlanHeading
        picture={<PlanBadge plan={kind} size={72} />}
        title={i18n.t(isCancelled ? 'premiumCancelViewV2.heading' : 'cancelPlan.why', { plan })}
        text={i18n.t('cancelPlan.keepsUntil', { date })}
      />
      {isCancelled ? (
        <PremiumPlanBenifits
          hideHeading
          containerStyle={{ borderWidth: 0, padding: 0 }}
          isLumivo={kind === 'lumivo'}
          entitlements={subscription?.Entitlements ?? []}
        />
      ) : (
        <CancelReasonList {...survey} />
      )}
    </Page>
  );
}

/**
 * The kind given here also picks the texts, the badge and the event that the shared component
 * uses.
 */
export const PremiumCancelView = () => <CancelWithReason kind="premium" />;
export const VorplaLumivoCancelView = () => <CancelWithReason kind="lumivo" />;
