/*
 * Runs the survey after a cancellation and thanks the member once it has been sent.
 * useCancelReasons holds the choice and the written answer and turns them into data; this view
 * only submits that data and switches to the thanks page through isSent. Closing and finishing
 * both lead to the account.
 */
import { useState } from 'react';
import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { adviceFor } from '@/core/utils/failureAdvice';
import { EmailSent } from '@/components/illustrations/EmailSent';
import { Alert } from '@/components/messages/Alert';
import { closeAction } from '@/components/modals/headerActions';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { useRouteParams } from '@/navigation/routes/hooks';
import { PlanHeading } from '../../common/PlanHeading';
import { PlanBadge } from '../../common/PlanLogo';
import { useSubmitCancellationSurvey } from '../../common/membershipHooks';
import { planNames } from '../../model/planConstants';
import { useMembership } from '../useMembership';
import { CancelReasonList } from './CancelReasonList';
import { useCancelReasons } from './useCancelReasons';

/** Asks a member who has cancelled why. */
export function SubscriptionSurveyView() {
  // A route opened without a subscriptionType counts as premium.
  const { subscriptionType = 'premium' } = useRouteParams<'SubscriptionSurveyView'>();
  const membership = useMembership(subscriptionType);
  const survey = useCancelReasons(membership);
  // Kept in the component, so a newly opened survey starts unsent again.
  const [isSent, setIsSent] = useState(false);
  const submit = useSubmitCancellationSurvey({ subscriptionType, onSuccess: () => setIsSent(true) });
  const header = { actionRight: closeAction(membership.openAccount) };
  if (isSent) {
    return (
      <Page header={header} foot={<PageButton title={i18n.t('done')} onPress={membership.openAccount} />}>
        <EmptyState
          picture={<EmailSent width={180} />}
          title={i18n.t('cancelPlan.thanks')}
          text={i18n.t('cancelPlan.thanksText')}
        />
      </Page>
    );
  }
  // Sending stays disabled until a reason is chosen, because survey.data is undefined before that.
  // After a failure the alert appears above the same button, and the choice and answer are still
  // held by the hook, so the member can send again without filling in anything twice.
  return (
    <Page
      {...membership.pageState}
      header={header}
      foot={
        <>
          {submit.error ? (
            <Alert
              color="error"
              title={`${i18n.t('cancelPlan.notSent')} ${adviceFor(causeOf(submit.error))}`}
            />
          ) : null}
          <PageButton
            title={i18n.t('cancelPlan.send')}
            disabled={!survey.data}
            isLoading={submit.isPending}
            onPress={() => submit.mutate(survey.data)}
          />
        </>
      }
    >
      <PlanHeading
        picture={<PlanBadge plan={subscriptionType} size={72} />}
        title={i18n.t('cancelPlan.why', { plan: planNames[subscriptionType] })}
        text={i18n.t('cancelPlan.surveyText')}
      />
      <CancelReasonList {...survey} />
    </Page>
  );
}
