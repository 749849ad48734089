/*
 * Puts together the page on which a payment is made, for cash and for other methods alike. The
 * parent hands in the summary, the method's card and the charge, and cash takes their places once
 * it is chosen and its data is there. An outcome, from a paid barcode or from the parent, goes to
 * PaymentResult, and leaving that result leads back a page. The parent's sheets stand beside the
 * page, not within its scrolling part or foot.
 */
import { type ReactNode, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { vibrationSuccess } from '@/platform/haptics';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { BarcodeErrorPopup } from '../../cashPay/BarcodeErrorPopup';
import { BarcodePaymentView } from '../../cashPay/BarcodePaymentView';
import { CashButtons } from '../../cashPay/CashButtons';
import { CashSummary } from '../../cashPay/CashSummary';
import { ChangePaymentMethodModal } from '../../cashPay/ChangePaymentMethodModal';
import { PayWithCashDisclosure } from '../../cashPay/PayWithCashDisclosure';
import { cashTotal } from '../../cashPay/cashTotal';
import { logCashEvent } from '../../cashPay/logCashEvent';
import type { CashChoice } from '../../cashPay/useCashChoice';
import type { CashPay } from '../../cashPay/useCashPay';
import type { PaymentDetail } from '../../model/types';
import type { PaymentOutcome } from '../../model/paying/outcome';
import { PaymentHeader } from './PaymentHeader';
import { PaymentResult } from './PaymentResult';

type Props = {
  payments: PaymentDetail[];
  cash: CashPay;
  cashChoice: CashChoice;
  summary: ReactNode;
  /** The card of the method that pays, and what belongs to it. */
  method: ReactNode;
  /** Something is chosen that can pay. */
  canConfirm: boolean;
  /** What the button charges in all, and how much of that the stored balance pays. */
  charge: { totalCents: number; balanceCents?: number };
  isBusy: boolean;
  onConfirm: () => void;
  outcome?: PaymentOutcome;
  /** Opens the choice of methods. */
  chooseMethod: () => void;
  /** Sheets. */
  children: ReactNode;
};

/**
 * The split is named only when the balance pays a part. With a total of 5000 cents and a balance
 * of 2000 the button names 3000 and 2000; with a balance of 0 or 5000 it names 5000 alone.
 */
function nameCharge({ totalCents, balanceCents = 0 }: Props['charge']): string {
  const money = (cents: number) => i18n.formatCents(cents);
  return balanceCents > 0 && balanceCents < totalCents
    ? i18n.t('orderPaymentDetails.payWithBalance', {
        amount: money(totalCents - balanceCents),
        balance: money(balanceCents),
      })
    : i18n.t('selectPaymentsBottomSheet.payButtonActive', { amount: money(totalCents) });
}

/** The page of a payment, whatever pays: what it costs, how it is paid, the button, and how it ended. */
export function PaymentFrame({ cash, cashChoice, payments, children, ...props }: Props) {
  const { goBack } = useNavigation();
  const [isAskingToChange, setIsAskingToChange] = useState(false);
  const [wantsChange, setWantsChange] = useState(false);
  // Choosing cash isn't enough: until its data has come, the parent's summary, method and button
  // stay on the page.
  const isCash = cashChoice.isChosen && Boolean(cash.data);
  const { barcode, data, problem } = cash;

  // A paid barcode goes before the parent's outcome, and doesn't depend on cash still being the
  // chosen method. Its receipt has a total but no lines.
  const outcome: PaymentOutcome | undefined =
    cash.isPaid && data
      ? { kind: 'paid', receipt: { lines: [], totalCents: cashTotal(data) } }
      : props.outcome;
  const closeQuestion = () => setIsAskingToChange(false);
  const confirm = () => {
    vibrationSuccess();
    props.onConfirm();
  };
  // While nothing chosen can pay, and it isn't cash, this is false and the page has no button.
  const foot = isCash ? (
    <CashButtons cash={cash} onChangeMethodPress={() => setIsAskingToChange(true)} />
  ) : (
    props.canConfirm && (
      <PageButton
        title={nameCharge(props.charge)}
        isLoading={props.isBusy}
        onPress={confirm}
        testID="confirm-payment"
      />
    )
  );

  return (
    <>
      <Page fsClass="fs-unmask" foot={foot}>
        <PaymentHeader payments={payments} />
        <Card shadow="none" testID="payment-summary">
          {isCash && data ? <CashSummary cashPayData={data} /> : props.summary}
        </Card>
        {isCash && barcode && data ? (
          <BarcodePaymentView barcodeData={barcode} cashPayData={data} />
        ) : (
          props.method
        )}
        {isCash && !barcode ? <PayWithCashDisclosure /> : null}
        {!isCash && props.canConfirm ? (
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {i18n.t('orderPaymentDetails.confirmationText')}
          </VorplaTextV2>
        ) : null}
      </Page>
      <ChangePaymentMethodModal
        isVisible={isAskingToChange}
        onChangeMethod={() => {
          // Only remembers the wish. The choice of methods opens from onModalHide, when this modal
          // has gone, because iOS may fail to present one modal while another is still leaving.
          setWantsChange(true);
          closeQuestion();
        }}
        onKeepMethod={closeQuestion}
        onClose={closeQuestion}
        onSwipeDown={closeQuestion}
        onModalHide={() => {
          // The wish is reset after each hide. Otherwise keeping the method the next time would
          // open the choice as well.
          if (wantsChange) props.chooseMethod();
          setWantsChange(false);
        }}
      />
      {children}
      <PaymentResult
        outcome={outcome}
        numberOfPayments={payments.length}
        barcodeNumber={cash.isPaid ? barcode?.account_number : undefined}
        onLeave={goBack}
      />
      <BarcodeErrorPopup
        showModal={isCash && Boolean(problem)}
        title={problem ? i18n.t(problem.title) : ''}
        subtitle={problem ? i18n.t(problem.subtitle) : ''}
        onGenerateNewBarcodePressed={cash.makeBarcode}
        closeModal={() => {
          // The problem was read when this was rendered, so the next line can still tell whether
          // the barcode had expired after it has been dropped.
          cash.dropBarcode();
          if (problem?.isExpired) logCashEvent('BarcodeExpiredModalClosed');
        }}
      />
    </>
  );
}
