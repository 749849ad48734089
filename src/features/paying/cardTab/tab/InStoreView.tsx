/*
 * Composes the page of a shopper with a lasting card: the card, its wallet button, notes on
 * payments and fees, and a foot with the main action. Consent mode splits it in two. There the
 * shopper requests an amount before paying and sees the amounts already approved; outside it the
 * card number can be copied and approval assist is shown. A lock or a pay-in-one plan narrows this
 * further. The sheets lie beside the page and are opened by state held here.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LegalText } from '@/components/links/LegalText';
import { RetryNote } from '@/components/messages/RetryNote';
import { ToastHost } from '@/components/modals/ToastHost';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { InfoNote } from '@/components/messages/InfoNote';
import { CenteredText } from '@/components/text/CenteredText';
import {
  selectCardPaymentPlans,
  selectIsApprovalAssistOn,
  selectPurchaseRequests,
  selectPurchaseRequestsStatus,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { isPayInOneVCPaymentPlan } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { SplitPaymentSliceUpModal } from '@/features/paying/amounts/explainers/SplitPaymentSliceUpModal';
import { PaymentPlanChoice } from '@/features/paying/amounts/paymentPlans/PaymentPlanChoice';
import { StorePaymentRescheduleInstructionView } from '@/features/paying/virtualCards/singleUse/StorePaymentRescheduleInstructionView';
import { useShownSpendingPower } from '@/features/paying/spendingPower/model/useStanding';
import { MultiUsePlanBanner } from '../multiUse/MultiUseCardFrame';
import { useDisclosureConsentMode } from '../model/useDisclosureConsentMode';
import { useMultiUseCardFace } from '../model/useMultiUseCardFace';
import { FailedPaymentView } from '../introduction/FailedPaymentView';
import { openOrders } from '../introduction/VCDenial';
import { MultiUseWalletButton } from '../multiUse/MultiUseWalletButton';
import { PreApprovedAmountView } from '../multiUse/PreApprovedAmountView';
import { useCardFee } from '../multiUse/useCardFee';
import { VCContainerCardView } from '../multiUse/VCContainerCardView';
import { VCOnDemandView } from '../multiUse/VCOnDemandView';
import type { CardFacts } from '../model/cardTabHelpers';
import { useAmountRequest } from './useAmountRequest';
import { useCardRootParams } from './useCardRootParams';

const FROM = 'VcScreen';

/** The card screen of a shopper who has the lasting card. */
export function InStoreView({ facts, onRefresh }: { facts: CardFacts; onRefresh: () => void }) {
  const navigation = useNavigation();
  const isRequestMode = useDisclosureConsentMode();
  const isAccountMoved = useAccountTabRelocationEnabled();
  const { programToken, isVirtualCardLocked: isLocked, onCopiedCardNumber } = useMultiUseCardFace();
  const purchaseRequests = useAppSelector(selectPurchaseRequests);
  const purchaseRequestsStatus = useAppSelector(selectPurchaseRequestsStatus);
  const vcPaymentPlans = useAppSelector(selectCardPaymentPlans);
  const approvalAssistEnabled = useAppSelector(selectIsApprovalAssistOn);
  const cardFee = useCardFee();
  const advice = useFailureAdvice();
  const amount = useAmountRequest();
  // One value for both sheets, so they can't be open together.
  const [sheet, setSheet] = useState<'plans' | 'explainer'>();
  // The callback is given in consent mode only, where the card view has a payment plans press of
  // its own. What the hook returns also serves as the page's scroll ref.
  const page = useCardRootParams(isRequestMode ? () => setSheet('plans') : undefined);

  const decision = facts.underwriting?.decisioning_status;
  const limit = useShownSpendingPower();
  const isPayInOne = isPayInOneVCPaymentPlan(vcPaymentPlans);
  const hasAmounts = purchaseRequests.length > 0;
  // A pay-in-one plan takes the request button away even in consent mode, which leaves the page
  // without a foot.
  const canRequest = isRequestMode && !isPayInOne;
  // The card must be allowed in a wallet and be unlocked. Where amounts have to be requested, one
  // must exist as well: with `canRequest` true and no purchase requests, the button stays hidden.
  // A missing decision hides it too.
  const hasWallet = decision?.can_provision && !isLocked && (!canRequest || hasAmounts);
  // Shown when the fee is off. With the fee on, it needs a known fee that isn't charged yet,
  // outside consent mode. The limit itself is tested where the text is drawn, against undefined,
  // so a limit of 0 is still stated.
  const hasDisclaimer = !cardFee.isOn || (!!cardFee.fee && !cardFee.isCharged && !isRequestMode);
  // Serves both of the explainer's buttons, so either one logs a close and leaves the shopper on
  // this page.
  const closeExplainer = () => {
    GAEventCatalog.VCOnDemand.SplitPaymentModal.ModalClosed(FROM);
    setSheet(undefined);
  };

  let foot = null;
  // Three outcomes: a request button, which a lock disables but leaves visible; a copy button,
  // which a lock removes; or no foot. The note above the request button is left out once there are
  // amounts. It is also left out when loading them failed, since the page then has a retry note,
  // unless the card is locked and the shopper has to be told to unlock it.
  if (canRequest) {
    foot = (
      <>
        {!hasAmounts && !isAccountMoved && (isLocked || purchaseRequestsStatus !== 'failure') && (
          <InfoNote text={i18n.t(isLocked ? 'vcOnDemandView.unlockVCToUse' : 'vcOnDemandView.bannerTitle')} />
        )}
        <PageButton
          title={i18n.t('vcOnDemandView.requestAmount')}
          disabled={isLocked}
          onPress={() => {
            // Logged before `ask`, so a press counts even if the shopper gives up in the sheets
            // that follow.
            GAEventCatalog.VCOnDemand.VCScreen.RequestAmountBtnPress(FROM);
            amount.ask();
          }}
        />
      </>
    );
  } else if (!isRequestMode && !isLocked) {
    foot = <PageButton kind="secondary" title={i18n.t('copyCardNumber')} onPress={onCopiedCardNumber} />;
  }

  // Toasts have one host at a time: inside the foot, above its button, or at the bottom edge when
  // there is no foot. Any change to when `foot` is set has to keep the two in step, or messages
  // would appear twice or not at all.
  return (
    <>
      <Page
        scrollRef={page}
        foot={
          foot && (
            <>
              <ToastHost />
              {foot}
            </>
          )
        }
        onRefresh={onRefresh}
      >
        {isRequestMode ? (
          <VCOnDemandView openedFrom={FROM} onPaymentPlansPress={() => setSheet('plans')} />
        ) : (
          <VCContainerCardView openedFrom={FROM} />
        )}
        {isRequestMode && <PreApprovedAmountView purchaseRequests={purchaseRequests} openedFrom={FROM} />}
        {isRequestMode && purchaseRequestsStatus === 'failure' && (
          <RetryNote text={`${i18n.t('cardScreen.amountsNotLoaded')} ${advice}`} onRetry={onRefresh} />
        )}
        {!isRequestMode && !isPayInOne && (
          <Row
            icon="verified-user"
            title={i18n.t(approvalAssistEnabled ? 'approvalAssistOn' : 'approvalAssistOff')}
            onPress={() => navigation.navigate('VCPaymentPlans')}
          />
        )}
        {hasWallet && <MultiUseWalletButton />}
        {facts.failedPayments > 0 && (
          <FailedPaymentView numberOfFailedPayments={facts.failedPayments} onPress={openOrders} />
        )}
        {cardFee.isOwed && cardFee.fee && (
          <LegalText
            dynamicType="Footnote"
            parts={[
              i18n.t('preferenceFeeReminderCalloutP1', {
                name: cardFee.fee.front_end_description,
                amount: i18n.formatCents(cardFee.fee.amount_in_cents),
              }),
              {
                text: i18n.t('preferenceFeeReminderCalloutP2'),
                // Only this middle part of the sentence is a link; the plain strings around it are
                // ordinary text. The whole reminder needs a fee that is both owed and loaded.
                onPress: () => navigation.navigate('HowConnectCheckingAccount'),
              },
              i18n.t('preferenceFeeReminderCalloutP3'),
            ]}
          />
        )}
        <MultiUsePlanBanner />
        <StorePaymentRescheduleInstructionView limit={limit} onHowToUsePress={() => setSheet('explainer')} />
        {hasDisclaimer && limit !== undefined && (
          <CenteredText type="Caption1" color="info">
            {i18n.t('cardLimitDisclaimer', { limit: i18n.formatCents(limit) })}
          </CenteredText>
        )}
      </Page>
      {amount.sheets}
      <PaymentPlanChoice
        isVisible={sheet === 'plans'}
        openedFrom={FROM}
        programToken={programToken}
        onClose={() => setSheet(undefined)}
      />
      <SplitPaymentSliceUpModal
        isVisible={sheet === 'explainer'}
        openedFrom={FROM}
        showOnlyLearnMore
        onModalClose={closeExplainer}
        onRequestAmountPress={closeExplainer}
      />
      {foot ? null : <ToastHost bottom={0} />}
    </>
  );
}
