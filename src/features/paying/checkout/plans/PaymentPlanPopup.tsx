/*
 * Lets the shopper choose a payment plan and sends the choice to the service. A tap only marks an
 * option in local state; continuing or closing goes through handleSubmit, which passes a real
 * offer to selectOffer or leads the monthly option on to its own steps. selectOffer hands the
 * session's choices a way to send the plan, to restore the earlier one and to report an error. The
 * stored term changes only after the service has accepted the new one.
 */
import { useState, useEffect } from 'react';
import { View, StyleSheet } from 'react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { FUNNEL_STEP, type MobileFunnelClient } from '@/analytics/funnels/MobileFunnelClient';
import {
  getInstallmentPlanContinueFunnel,
  getInstallmentPlanPopupClosedFunnel,
  getInstallmentPlanSelectionFunnel,
} from '@/analytics/funnels/funnels';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { i18n } from '@/core/i18n/i18n';
import {
  cancelXhrError,
  completeSelectOffer,
  selectingOffer,
  selectLoanTerm,
  selectPopupOffer,
  updateNextSteps,
} from '../model/checkoutActions';
import { setLoanTerm } from '../model/checkoutApi';
import { ProductCode, CheckoutSteps } from '../model/checkoutConstants';
import { Note } from '../form/pieces';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';
import type { CheckoutSession } from '../flow/checkoutSession';
import { useFormatMoney } from '../money/useFormatMoney';
import type { LoanTerm } from '../model/types';
import { FinanceOption, PayInFullFootnote } from './FinanceOption';
import { getDefaultOption, getFormattedOptions } from './planOptionHelpers';

/**
 * Compared with the first of the next steps only: one of these further down the list doesn't
 * divert the shopper yet.
 */
const SSN_FIRST: string[] = [CheckoutSteps.NeedSSN, CheckoutSteps.NeedSSNandConsent];

const logStep = (funnel: MobileFunnelClient, curStep: string, stepLevel = FUNNEL_STEP.ONE) =>
  GAEventCatalog.PurchaseRequestCheckout.InstallmentPlanContinue(funnel, { curStep, stepLevel });

function selectOffer(
  { uuid, read, dispatch, choices, routeFromStep, fail }: CheckoutSession,
  offer: LoanTerm,
) {
  // Stored before anything is sent, apart from the selected term, which still holds the earlier
  // plan at this point.
  dispatch(selectPopupOffer(offer));
  choices.save({
    kind: 'plan',
    async send() {
      dispatch(selectingOffer());
      // The finally ends the selecting state on failure too. The error still goes on, so the lines
      // below run only after a success.
      await setLoanTerm(offer.uuid, uuid).finally(() => dispatch(completeSelectOffer()));
      dispatch(cancelXhrError());
      // Read after the wait, so that it gives the steps as they stand now and not as they were
      // when the shopper pressed.
      const { nextSteps } = read();
      // When the number is asked for first, the shopper is led there and the term isn't stored as
      // selected here.
      if (SSN_FIRST.includes(nextSteps[0])) routeFromStep(nextSteps);
      else dispatch(selectLoanTerm(offer));
    },
    // Relies on send leaving the selected term alone until the service has answered: what is read
    // here is then still the earlier plan.
    restore: () => setLoanTerm(read().selectedLoanTerm?.uuid ?? '', uuid),
    onError: (error) => fail(error, 'Failed to select offer'),
  });
}

/** The plans to choose from. Closing it takes the marked one, as continuing does. */
export function PaymentPlanPopup({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const session = useCheckoutSession();
  const {
    vorplaOffers,
    serviceFee,
    shouldShowMonthlyOption,
    loanTermsMetadata: termsMetadata,
    checkout,
    selectedLoanTerm,
    nextSteps,
  } = useCheckoutState();
  // Joining a plan on the way waives the fee of every offer.
  const offers = vorplaOffers.map((offer) =>
    serviceFee?.IsFeeWaived && offer.metadata?.service_fee
      ? { ...offer, metadata: { ...offer.metadata, service_fee: serviceFee } }
      : offer,
  );
  const options = getFormattedOptions(
    { offers, shouldShowMonthlyOption, termsMetadata, merchantId: checkout?.merchant_id },
    useFormatMoney(),
  );
  // Empty until the shopper taps an option, and emptied again once the sheet has gone, so the next
  // opening starts from the plan that is held. Waiting for the hide keeps the mark from jumping
  // while the sheet closes.
  const [marked, setMarked] = useState<string>();
  // A tap comes first, then the plan already held, then the default. Someone who holds a plan and
  // taps nothing therefore submits that same plan again.
  const code =
    marked ?? selectedLoanTerm?.code ?? getDefaultOption(options, termsMetadata?.offer_selection_preference);
  const inFull = offers.find((offer) => offer.code === ProductCode.VorplaPayInFull);

  useEffect(() => {
    // The popup stays mounted while hidden, so this depends on visibility: it counts each opening,
    // not the mounting.
    if (isVisible) logStep(getInstallmentPlanSelectionFunnel(), 'seen', FUNNEL_STEP.ZERO);
  }, [isVisible]);

  function mark(option: string) {
    // The monthly option has no offer of its own behind it, so marking it isn't logged as choosing
    // a plan.
    if (option !== ProductCode.PseudoMonthlyAvailable) logStep(getInstallmentPlanSelectionFunnel(), option);
    setMarked(option);
  }

  function handleSubmit(isClosing: boolean) {
    // A close that is reported after the sheet was hidden must not send the plan a second time.
    if (!isVisible) return;
    // Searched in the offers as the state holds them, not in the copies above, whose fee was
    // replaced for display. The code is the same in both.
    const offer = vorplaOffers.find((one) => one.code === code);
    GAEventCatalog.PurchaseRequestCheckout.SectionClick(
      isClosing ? 'close_payment_plan' : 'submit_payment_plan',
    );
    if (offer) {
      logStep(getInstallmentPlanContinueFunnel(), offer.code);
      if (isClosing) logStep(getInstallmentPlanPopupClosedFunnel(), offer.code);
      selectOffer(session, offer);
    } else if (code === ProductCode.PseudoMonthlyAvailable) {
      // Where the partner's plans begin, whether or not the service names that step. The steps that are held stay as
      // they are: the shopper may come back to a plan of ours.
      session.routeFromStep([CheckoutSteps.NeedSSNandConsent]);
      // These steps were taken from the state at render, before the routing above, so this puts
      // back what was held then.
      session.dispatch(updateNextSteps(nextSteps));
    }
    // Reached on every path, also when no option matches, and without waiting for the service to
    // answer.
    onClose();
  }

  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('checkout.choosePlan')}
      testID="payment-plan-popup"
      onClose={() => handleSubmit(true)}
      onModalHide={() => setMarked(undefined)}
      foot={<PageButton title={i18n.t('continue')} disabled={!code} onPress={() => handleSubmit(false)} />}
    >
      <Note>{i18n.t('checkout.choosePlanText')}</Note>
      <View role="radiogroup" aria-label={i18n.t('checkout.choosePlan')} style={styles.options}>
        {options.map((option, i) => (
          <FinanceOption
            key={i}
            {...option}
            isSelected={option.code === code}
            onPress={() => mark(option.code)}
          />
        ))}
      </View>
      {shouldShowMonthlyOption && <Note>{i18n.t('checkout.monthlyFootnote')}</Note>}
      {inFull && <PayInFullFootnote offer={inFull} />}
    </Sheet>
  );
}

const styles = StyleSheet.create({ options: { gap: 12 } });
