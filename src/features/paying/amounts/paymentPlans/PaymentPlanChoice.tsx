/*
 * Runs the plan change for the on-demand card, from choice to request. A single step value decides
 * which of three surfaces shows: the choice sheet, the explainer or the agreement. Pay in four is
 * sent straight from the sheet, while pay in one passes through the agreement first. The request's
 * status comes back through the store to the sheet, and success closes the flow with a snack bar.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { selectPlanChangeStatus } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { setCardPaymentPlanRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import type { OpenedFrom } from '../model/types';
import { PayInFullBottomSheet } from './PayInFullBottomSheet';
import { PayInOneFocusModal } from './PayInOneFocusModal';
import { type PlanName, VCOnDemandPaymentPlansModal } from './VCOnDemandPaymentPlansModal';

type Props = {
  /**
   * Gates all three surfaces; the step only picks among them.
   */
  isVisible: boolean;
  /** The shopper left, or the plan was changed. */
  onClose: () => void;
  openedFrom: OpenedFrom;
  /**
   * Needed to send a change: without it, confirming dispatches nothing.
   */
  programToken?: string;
};

/** Choosing the card's plan: the sheet, the explainer behind its link, and the agreement to pay in one. One at a time. */
export function PaymentPlanChoice({ isVisible, onClose, openedFrom, programToken }: Props) {
  const events = GAEventCatalog.VCOnDemand.PaymentPlanModal;
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectPlanChangeStatus);
  const [step, setStep] = useState<'choice' | 'explainer' | 'agreement'>('choice');
  // The status in the store can outlast this flow. A failure is shown only if a request went out
  // from here since the shopper last left, so an old refusal doesn't greet a new visit.
  const [wasSent, setWasSent] = useState(false);
  const backToChoice = () => setStep('choice');

  // Forgets the sent request before telling the parent, so the next opening starts without its
  // failure message.
  const leave = () => {
    setWasSent(false);
    onClose();
  };
  const send = (enabledPlan: PlanName) => {
    if (!programToken) return;
    // Set before dispatching, so that a refusal of this request is allowed to show.
    setWasSent(true);
    // Runs on success only. After a refusal the sheet stays open with the message, and the shopper
    // can confirm again.
    const onSuccess = () => {
      leave();
      const text = i18n.t(
        enabledPlan === 'pay-in-one' ? 'paymentPlans.payInOneSwitched' : 'paymentPlans.payInFourSwitched',
      );
      dispatch(setGlobalSnackBar({ text }));
    };
    dispatch(setCardPaymentPlanRequest({ enabledPlan, programToken, onSuccess }));
  };

  return (
    <>
      <VCOnDemandPaymentPlansModal
        isVisible={isVisible && step === 'choice'}
        openedFrom={openedFrom}
        confirmButtonIsLoading={status === 'inProgress'}
        hasFailed={wasSent && status === 'failure'}
        onModalClose={() => {
          events.ModalClosed(openedFrom);
          leave();
        }}
        onLearnMorePress={() => {
          events.ModalViwed(openedFrom);
          setStep('explainer');
        }}
        onConfirmPress={(plan) => {
          events.PaymentPlanConfirmPress(openedFrom);
          // Paying in one isn't sent yet; the agreement's right button does that.
          if (plan === 'pay-in-one') setStep('agreement');
          else send(plan);
        }}
      />
      <PayInFullBottomSheet
        isVisible={isVisible && step === 'explainer'}
        hideTitles
        onClose={backToChoice}
        onDone={backToChoice}
      />
      {isVisible && step === 'agreement' && (
        <PayInOneFocusModal
          openedFrom={openedFrom}
          onLeftButtonClick={() => {
            events.PayInOneAcknowledgementCancelled(openedFrom);
            backToChoice();
          }}
          onRightButtonClick={() => {
            events.PayInOneAcknowledgementAgreed(openedFrom);
            // The sheet shows that the change is on its way, and what came of it.
            backToChoice();
            // The step goes back first because only the choice sheet shows the loading button and
            // the failure.
            send('pay-in-one');
          }}
        />
      )}
    </>
  );
}
