/*
 * Maps the name of the open panel to the sheet that shows it, and turns the sheet's callbacks into
 * panel changes, navigation or store requests. The panel value carries what a single case needs,
 * such as an amount or a card, while the visit, the card and the spending power are read here once
 * for all cases. No open state is kept here: a sheet goes away when closePanel or change alters
 * the state in the pay context. Panels can lead to each other, as the lasting card leads to an
 * amount's plan and back.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import {
  deletePurchaseRequestRequest,
  resetDeletePurchaseRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { getEstimatedPaymentPlanValues } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { selectCheckoutTotal } from '@/features/paying/checkout/model/checkoutSelectors';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { CancelAmountSliceUpModal } from '@/features/paying/amounts/approvedAmounts/CancelAmountSliceUpModal';
import { EstimatedPaymentPlanBottomSheetModal } from '@/features/paying/amounts/approvedAmounts/EstimatedPaymentPlanBottomSheetModal';
import { VCPurchaseAmountApprovedModal } from '@/features/paying/amounts/approvedAmounts/VCPurchaseAmountApprovedModal';
import { NormalMerchantPaymentModal } from '@/features/paying/amounts/explainers/NormalMerchantPaymentModal';
import { PaymentPlanChoice } from '@/features/paying/amounts/paymentPlans/PaymentPlanChoice';
import { AddCardSheet } from '@/features/shopper/paymentMethods/addCard/AddCardSheet';
import { MerchantSpendingPowerModal } from '@/features/paying/spendingPower/sheets/MerchantSpendingPowerModal';
import { SpendingPowerModal } from '@/features/paying/spendingPower/sheets/SpendingPowerModal';
import { useShownSpendingPower, useStanding } from '@/features/paying/spendingPower/model/useStanding';
import { getMerchantSpendingPowerLimitRequest } from '@/features/paying/spendingPower/model/spendingPowerSlice';
import { getStoreDataByMerchantUUIDRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useMultiUseCardFace } from '@/features/paying/cardTab/model/useMultiUseCardFace';
import { OrbixCompareModal } from '@/features/paying/plans/orbix/OrbixCompareModal';
import { VerifyIdModal } from '@/features/shopper/creditBuilding/identityCheck/VerifyIdModal';
import { PayWithMucModal } from '@/features/paying/amounts/openStoreApp/PayWithMucModal';
import {
  MultiUseCardLearnMoreBottomSheet,
  SingleUseCardLearnMoreBottomSheet,
} from '../overlays/learnMoreSheets';
import {
  NotEligibleForStoreModal,
  NoVirtualCardModal,
  PayInFourUnavailableModal,
} from '../overlays/noticeSheets';
import { useVisit } from '../visitContext';
import { GiftCardPanel } from './GiftCardPanel';
import { ManageSingleUseCard } from './ManageSingleUseCard';
import { PayPanel } from './PayPanel';
import type { Panel } from '../model/panelState';
import { usePayWith } from './payWithContext';

/**
 * Tells the shared modals and the analytics events that they were used from the browser. Both take
 * the same value, so change it in step with whatever reads it.
 */
const FROM = 'webview';

/** Draws the panel that is open, and takes its buttons on. */
export function OpenPanel({ panel }: { panel: Panel }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { merchant, merchantUuid, params } = useVisit();
  const { change, closePanel: close, merchantLimit } = usePayWith();
  const card = useMultiUseCardFace();
  const available = useShownSpendingPower();
  const isInGoodStanding = useStanding() === 'good';
  // Zero stands in until the store has a checkout total, so the approval modal gets a number in
  // either case.
  const approvedCents = useAppSelector(selectCheckoutTotal) ?? 0;
  const merchantName = merchant?.name ?? '';
  const events = GAEventCatalog.VCOnDemand;

  switch (panel.name) {
    case 'pay':
      return <PayPanel asksForAmount={panel.asksForAmount} />;
    case 'buyGiftCard':
      return <GiftCardPanel />;
    case 'noCard':
      // One outcome has two faces. With displayCardButton the shopper is offered a card to set up;
      // without it, the sheet explains payment at a normal merchant.
      return params.displayCardButton ? (
        <NoVirtualCardModal
          merchantName={merchantName}
          onClose={close}
          onSetUp={() => {
            // The panel is closed before navigating because the browser stays beneath the new
            // screen, and would otherwise still have the sheet open on return.
            close();
            navigation.navigate('CardRoot', { cpm_tag: '' });
          }}
        />
      ) : (
        <NormalMerchantPaymentModal merchantName={merchantName} onClose={close} />
      );
    case 'verifyId':
      return (
        <VerifyIdModal
          onModalClose={close}
          onCompleteVerification={() => {
            close();
            navigation.navigate('StoreDirectory', { scrollUp: false, showPlaidVerificationModal: true });
          }}
        />
      );
    case 'payInFourUnavailable':
      return <PayInFourUnavailableModal onModalClose={close} />;
    case 'notEligible':
      return <NotEligibleForStoreModal onClose={close} />;
    // AddCardSheet reports its state as a boolean, but this panel can only be closed from here:
    // false calls close, and true changes nothing.
    case 'addCard':
      return (
        <AddCardSheet
          paymentBottomSheetOpen
          shouldWaitForAddCardSuccess
          setPaymentBottomSheetOpen={(isOpen) => !isOpen && close()}
          onAddCardSuccess={() => {
            // A new payment card can change what the shopper may spend, so the store's limit, the
            // store data with eligibility and the profile are requested again. Without a
            // merchantUuid none of the three is, not even the profile. The panel isn't closed
            // here; that is left to setPaymentBottomSheetOpen.
            if (!merchantUuid) return;
            dispatch(getMerchantSpendingPowerLimitRequest(merchantUuid));
            dispatch(
              getStoreDataByMerchantUUIDRequest({ merchant_uuid: merchantUuid, checkUserEligibility: true }),
            );
            dispatch(getProfile());
          }}
        />
      );
    // PayPanel opens this comparison from its amount entry, so closing it goes back there with
    // asksForAmount set, and not to the bare page.
    case 'comparePlans':
      return (
        <OrbixCompareModal isVisible onClose={() => change({ show: { name: 'pay', asksForAmount: true } })} />
      );
    case 'amountApproved':
      return (
        <VCPurchaseAmountApprovedModal
          {...card}
          isVisible
          showVirtualCard
          openedFrom={FROM}
          preApprovedAmount={approvedCents}
          onClose={() => {
            events.AmountRequestSuccessModal.ModalClosed(FROM);
            close();
          }}
        />
      );
    case 'paymentPlans':
      return (
        <PaymentPlanChoice isVisible openedFrom={FROM} programToken={card.programToken} onClose={close} />
      );
    case 'spendingPower':
      // The store's own limit is shown only if the store and its limit are known and the standing
      // is good. A shopper with a limit here but another standing gets the general sheet with the
      // overall amount.
      return merchant && merchantLimit && isInGoodStanding ? (
        <MerchantSpendingPowerModal store={merchant} merchantLimit={merchantLimit} onClose={close} />
      ) : (
        <SpendingPowerModal limit={available} onClose={close} />
      );
    case 'aboutSingleUseCard':
    case 'aboutLastingCard': {
      // The two sheets take the same props, so only the component differs. Continue and close do
      // the same thing here: there is no next step after reading.
      const LearnMore =
        panel.name === 'aboutSingleUseCard'
          ? SingleUseCardLearnMoreBottomSheet
          : MultiUseCardLearnMoreBottomSheet;
      return (
        <LearnMore isVisible merchantName={merchantName} onCloseModal={close} onContinuePressed={close} />
      );
    }
    case 'manageLastingCard':
      return (
        <PayWithMucModal
          isVisible
          onClose={close}
          onAmountPress={(amount) => change({ show: { name: 'amountPlan', amount } })}
          onCancelAmountPress={(amount) => {
            // The state of an earlier deletion is reset before the panel opens, because
            // CancelAmountSliceUpModal follows the request and should start without the last one's
            // outcome.
            dispatch(resetDeletePurchaseRequest());
            change({ show: { name: 'cancelAmount', amount } });
          }}
        />
      );
    case 'amountPlan': {
      // Both buttons of the plan lead back to the card that it was opened from, not to the page.
      const back = () => change({ show: { name: 'manageLastingCard' } });
      // An undefined available amount counts as 0 cents. The plan is worked out from what is left
      // of the amount: with 6000 of 10000 cents left, the items are for 6000.
      const { available_amount_in_cents: cents = 0, number_of_payments } = panel.amount;
      return (
        <EstimatedPaymentPlanBottomSheetModal
          isVisible
          openedFrom={FROM}
          items={getEstimatedPaymentPlanValues(cents, number_of_payments)}
          onModalClose={back}
          onContinueClick={back}
        />
      );
    }
    case 'cancelAmount':
      return (
        <CancelAmountSliceUpModal
          isVisible
          followsRequest
          openedFrom={FROM}
          amountInCents={panel.amount.available_amount_in_cents}
          onCancelThisAmountPress={() => {
            events.CancelAmountModal.YesCancelAmountPress(FROM);
            // Only the request is sent here. The panel stays mounted so that the modal can follow
            // the outcome, and it closes through onCloseModal.
            dispatch(deletePurchaseRequestRequest(panel.amount.uuid));
          }}
          onCloseModal={() => {
            events.CancelAmountModal.ModalClosed(FROM);
            close();
          }}
        />
      );
    // Both names share one sheet, and the name alone sets isCancelOnly: true for
    // cancelSingleUseCard, false for manageSingleUseCard.
    case 'manageSingleUseCard':
    case 'cancelSingleUseCard':
      return (
        <ManageSingleUseCard
          card={panel.card}
          isCancelOnly={panel.name === 'cancelSingleUseCard'}
          onClose={close}
        />
      );
  }
}
