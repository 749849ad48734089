/*
 * Shows one sheet whose content follows a step kept by `panelReducer`: entering an amount,
 * explanations, using the card, cancelling an amount or viewing its plan. Before any of these, an
 * obstacle such as a payment due or no usable card replaces the content with a heading and one
 * button. The views report presses through callbacks, which send actions to the reducer, dispatch
 * to the store or call the parent. The parent owns the checkout, the card data and the closing;
 * the store owns the amounts and the status of a cancellation.
 */
import { useReducer } from 'react';
import { EntranceShield } from '@/platform/dialogs/EntranceShield';
import { useVCCanadaFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CalendarReschedule } from '@/components/illustrations/CalendarReschedule';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { Alert } from '@/components/messages/Alert';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import { ViewHeading } from '@/components/layout/ViewHeading';
import {
  selectCancellationStatus,
  selectHasPurchaseRequests,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  deletePurchaseRequestRequest,
  resetDeletePurchaseRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import type { CardEntry } from '@/features/paying/virtualCards/model/types';
import { getEstimatedPaymentPlanValues } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { cardFaceOf } from '@/features/paying/cardTab/model/useMultiUseCardFace';
import { helpAction } from './helpAction';
import {
  type AmountEntryProps,
  PreAuthVirtualCardSpendingContent,
} from './PreAuthVirtualCardSpendingContent';
import { useSingleUseMode } from '../model/useSingleUseMode';
import { CancelAmountModalView } from '../approvedAmounts/CancelAmountModalView';
import { EstimatedPaymentPlanView } from '../approvedAmounts/EstimatedPaymentPlanView';
import { VCOnDemandCheckoutModalView } from '../approvedAmounts/VCOnDemandCheckoutModalView';
import { MultiUseCardLearnMoreView, SingleUseCardLearnMoreView } from '../explainers/CardLearnMoreViews';
import { SplitPaymentModalView } from '../explainers/SplitPaymentModalView';
import { AMOUNT_ENTRY, openPanel, panelReducer } from '../model/panelReducer';

type Props = Pick<
  AmountEntryProps,
  | 'store'
  | 'isOrbixRequiredForPR'
  | 'webViewFetchedAmount'
  | 'resetWebViewAutofillFetchedAmount'
  | 'isGiftcardMerchant'
  | 'usageType'
  | 'onLearnMoreOrbixClick'
  | 'onContinueWithoutSubscription'
  | 'presetAmount'
  | 'onAmountChange'
> & {
  onClose: () => void;
  /**
   * Gets the amount in cents straight from the amount step; the reducer isn't involved.
   */
  onContinueCheckout: (amountInCents: number) => void;
  /** Set after a checkout that came to nothing, and cleared through `didSetPresetViewFromParent`. */
  presetViewFromParent?: string;
  didSetPresetViewFromParent?: () => void;
  /** The shopper has a way to pay and wasn't declined. */
  shouldShowCard: boolean;
  /**
   * Called by the button of the "addCard" obstacle.
   */
  onAddCardToSeeVirtualCard: () => void;
  /** A payment has to be made first. */
  isUserActionRequired?: boolean;
  /**
   * Called by the button of the "payFirst" obstacle.
   */
  onPayButtonPressed: () => void;
  vorplaCards: CardEntry[];
  programToken: string;
  virtualCardToken: string;
  isVirtualCardLocked?: boolean;
  isVirtualCardReported?: boolean;
  onCopyCardNumber: () => void;
  onCopySecurityCode: () => void;
  onCopyValidThru: () => void;
  onAutofill?: () => void;
};

/**
 * Passed to the views and analytics events as the place this sheet was opened from.
 */
const FROM = 'webview';

/** Paying with the virtual card on a store's page. Shown while it is mounted. */
export function AffiliateMerchantPaymentModal(props: Props) {
  const { store, onClose, presetViewFromParent } = props;
  const dispatch = useAppDispatch();
  // Either condition is enough. The array calls both hooks on every render; joined with `||`, the
  // second would be skipped whenever the first is true, which breaks React's rule of a fixed hook
  // order.
  const isSingleUse = [useSingleUseMode(), useVCCanadaFeature()].some(Boolean);
  const hasAmounts = useAppSelector(selectHasPurchaseRequests);
  const cancellation = useAppSelector(selectCancellationStatus);
  const advice = useFailureAdvice();
  // `openPanel` works out the first state from this argument on the first render only. If
  // `isSingleUse` or `hasAmounts` changes later, the step doesn't change by itself; that takes an
  // action.
  const [{ step, selected, typed }, send] = useReducer(panelReducer, { isSingleUse, hasAmounts }, openPanel);
  const events = GAEventCatalog.VCOnDemand;
  const askForAmount = () => send({ type: 'askForAmount' });
  const showCard = () => send({ type: 'showCard' });
  const merchantName = store?.name ?? '';
  // Falls back to 0 while no amount is selected. The cancelling and plan views both take their
  // figure from here.
  const selectedCents = selected?.available_amount_in_cents ?? 0;

  // The cancellation status lives in the store and outlasts this sheet. Without the reset, a
  // failure from an earlier opening would show its alert again.
  useOnMount(() => dispatch(resetDeletePurchaseRequest()));
  // Lets the parent bring the shopper back to the amount step of a sheet that is already open. The
  // parent is then told, so that it can clear its value.
  useWhenTrue(presetViewFromParent === AMOUNT_ENTRY, () => {
    askForAmount();
    props.didSetPresetViewFromParent?.();
  });

  // Picks the view for the current step. There is no default case: a new step needs its own case
  // here, or the sheet's body stays empty.
  function renderOnDemandVirtualCardSpendingContent() {
    switch (step) {
      case 'pre_auth_spending_virtualCard':
        return (
          <PreAuthVirtualCardSpendingContent
            openedFrom={FROM}
            flow="od_shopping"
            store={store}
            associatedMerchantUUID={store?.merchant_uuid}
            usageType={props.usageType}
            isGiftcardMerchant={props.isGiftcardMerchant}
            isOrbixRequiredForPR={props.isOrbixRequiredForPR}
            onLearnMoreOrbixClick={props.onLearnMoreOrbixClick}
            onContinueWithoutSubscription={props.onContinueWithoutSubscription}
            webViewFetchedAmount={props.webViewFetchedAmount}
            resetWebViewAutofillFetchedAmount={props.resetWebViewAutofillFetchedAmount}
            presetAmount={typed ?? props.presetAmount}
            onAmountChange={(cents) => {
              // Changing the step unmounts the amount view, so the amount is sent to the reducer
              // as well as to the parent. On return `typed` goes before `presetAmount`; because of
              // `??`, even a typed 0 wins over the preset.
              send({ type: 'type', cents });
              props.onAmountChange?.(cents);
            }}
            onLearnMoreClick={() => send({ type: 'learnMore', isSingleUse })}
            onContinue={props.onContinueCheckout}
            onClose={onClose}
          />
        );
      // The explanations all lead to the amount step when their button is pressed, whichever step
      // they were opened from.
      case 'on_demand_v2_single_use_card_learn_more':
        return <SingleUseCardLearnMoreView merchantName={merchantName} onContinuePressed={askForAmount} />;
      case 'on_demand_v2_multi_use_card_learn_more':
        return <MultiUseCardLearnMoreView merchantName={merchantName} onContinuePressed={askForAmount} />;
      case 'split_payment_intro_virtualCard':
        return <SplitPaymentModalView openedFrom={FROM} onPress={askForAmount} />;
      // Same view as the intro above, but limited by `showOnlyLearnMore`; this is the explanation
      // step for which the help action remains available.
      case 'split_payment_steps_virtualCard':
        return <SplitPaymentModalView openedFrom={FROM} showOnlyLearnMore onPress={askForAmount} />;
      case 'use_virtualCard_at_checkout':
        // A failed cancellation is reported here rather than in the cancelling view, because that
        // view has already given way to this step when the answer arrives.
        return (
          <>
            {cancellation === 'failure' && (
              <Alert color="error" subTitle={`${i18n.t('vcCancelAmountModal.failed')} ${advice}`} />
            )}
            <VCOnDemandCheckoutModalView
              {...cardFaceOf(props.vorplaCards)}
              openedFrom={FROM}
              showVirtualCard
              programToken={props.programToken}
              vcToken={props.virtualCardToken}
              isVirtualCardLocked={!!props.isVirtualCardLocked}
              isVirtualCardReported={!!props.isVirtualCardReported}
              onCopiedCardNumber={() => {
                events.UseVCOnCheckoutModal.CopyCardNumberBtnPress(FROM);
                props.onCopyCardNumber();
              }}
              onCopiedSecurityCode={props.onCopySecurityCode}
              onCopiedValidThrough={props.onCopyValidThru}
              onAutofill={props.onAutofill}
              onAmountPress={(amount) => send({ type: 'viewAmount', amount })}
              onCancelAmountPress={(amount) => send({ type: 'cancelAmount', amount })}
              onRequestNewAmountPress={() => {
                events.UseVCOnCheckoutModal.MakeNewRequestPressed(FROM);
                askForAmount();
              }}
            />
          </>
        );
      case 'cancel_amount':
        return (
          <CancelAmountModalView
            openedFrom={FROM}
            amountInCents={selectedCents}
            onCancelThisAmountPress={() => {
              events.CancelAmountModal.YesCancelAmountPress(FROM);
              // The request isn't awaited: the card shows at once, and a failure turns up there as
              // an alert. Without a uuid nothing is sent, yet the shopper still returns to the
              // card.
              if (selected?.uuid) dispatch(deletePurchaseRequestRequest(selected.uuid));
              showCard();
            }}
            onCloseModal={showCard}
          />
        );
      // Splits the selected amount by its own number of payments, for display only; closing it
      // returns to the card.
      case 'view_amount_details':
        return (
          <EstimatedPaymentPlanView
            openedFrom={FROM}
            items={getEstimatedPaymentPlanValues(selectedCents, selected?.number_of_payments)}
            onContinueClick={() => {
              events.EstimatePaymentPlanModal.ModalClosed(FROM);
              showCard();
            }}
          />
        );
    }
  }

  // A payment that is due comes before a missing card: with `isUserActionRequired` true and
  // `shouldShowCard` false the result is "payFirst". The value is also part of the translation
  // keys, as in `affiliatePaymentModal.payFirst.title`, so renaming it means renaming those.
  const obstacle = props.isUserActionRequired ? 'payFirst' : props.shouldShowCard ? undefined : 'addCard';
  // Help toggles between the amount step and the split-payment steps, so it is offered on these
  // two alone, and not for single-use cards or while an obstacle is shown.
  const hasHelp =
    !obstacle && !isSingleUse && (step === AMOUNT_ENTRY || step === 'split_payment_steps_virtualCard');
  return (
    <Sheet
      isVisible
      title={i18n.t('affiliatePaymentModal.sheet')}
      isTitleHidden
      actionLeft={hasHelp ? helpAction(step === AMOUNT_ENTRY, () => send({ type: 'toggleHelp' })) : undefined}
      onClose={onClose}
      fsClass="fs-mask"
    >
      {obstacle ? (
        <>
          <ViewHeading
            picture={
              obstacle === 'addCard' ? (
                <EmptyPaymentMethods width={160} />
              ) : (
                <CalendarReschedule width={160} />
              )
            }
            title={i18n.t(`affiliatePaymentModal.${obstacle}.title`)}
            text={i18n.t(`affiliatePaymentModal.${obstacle}.text`)}
          />
          <PageButton
            title={i18n.t(`affiliatePaymentModal.${obstacle}.button`)}
            onPress={obstacle === 'addCard' ? props.onAddCardToSeeVirtualCard : props.onPayButtonPressed}
          />
        </>
      ) : (
        renderOnDemandVirtualCardSpendingContent()
      )}
      {/* The steps follow each other in one sheet, which has a shield only for its own coming up. */}
      <EntranceShield key={step} />
    </Sheet>
  );
}
