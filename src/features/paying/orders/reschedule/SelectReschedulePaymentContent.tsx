/*
 * Draws the inside of the payment picker: the radio list, the continue button, an error line and
 * the way to the rules. It keeps no state, since the tick, the error and the action live in the
 * host and the first two come back as props. A press on a row reports the payment at once. Leaving
 * for another sheet goes through `setAction`, whose value tells the host what comes next.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { CenteredText } from '@/components/text/CenteredText';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { computeReschedulesRemainingText } from '../model/orderHelpers';
import type { PaymentDetail } from '../model/types';
import { SelectReschedulePaymentListItem } from './SelectReschedulePaymentListItem';

/** What the picker was left for. */
export type PickerAction = 'continue' | 'learnMore' | '';

type SelectReschedulePaymentContentProps = {
  paymentDetails: PaymentDetail[];
  /**
   * Counts the instalments of the whole order, which can be more than the list holds: three
   * movable payments may still be numbered out of four.
   */
  totalNumberOfInstallments: number;
  postDueDateReschedules: number;
  /** The host keeps the ticked payment, the error and the action. */
  radSel: string;
  setRadSel: (paymentUUID: string) => void;
  error: string;
  setError: (error: string) => void;
  /** Leaves the sheet. */
  setAction: (action: PickerAction) => void;
  /**
   * Reports the chosen payment to the steps after this sheet, whereas `setRadSel` just moves the
   * tick.
   */
  setPaymentUUID: (paymentUUID: string) => void;
  closeModal: () => void;
  /** Without it there is no arrow. */
  backButtonPressHandler?: () => void;
};

/** Which payment to move. */
export function SelectReschedulePaymentContent({
  paymentDetails,
  totalNumberOfInstallments,
  postDueDateReschedules,
  radSel,
  setRadSel,
  error,
  setError,
  setAction,
  setPaymentUUID,
  closeModal,
  backButtonPressHandler,
}: SelectReschedulePaymentContentProps) {
  // The action carries no payment id, so the payment must have been reported before this runs: by
  // the press on its row or, where there is just one, by the host.
  const goOn = () => {
    if (!radSel) {
      // The sheet stays open, and the message stays until a row is pressed, the shopper goes on or
      // the host resets it.
      setError(i18n.t('selectReschedulePaymentBottomSheet.rescheduleSelectPaymentError'));
      return;
    }
    setError('');
    setAction('continue');
  };
  const title = i18n.t('selectReschedulePaymentBottomSheet.rescheduleSelectPaymentModalTitle');
  return (
    <SheetFrame
      title={title}
      isTitleHidden
      onBack={backButtonPressHandler}
      onClose={closeModal}
      fsClass="fs-unmask"
      foot={
        <PageButton title={i18n.t('continueButton')} onPress={goOn} testID="reschedule-select-continue" />
      }
    >
      <CenteredText type="Headline" accessibilityRole="header">
        {title}
      </CenteredText>
      <View accessibilityRole="radiogroup">
        {paymentDetails.map((payment) => (
          <SelectReschedulePaymentListItem
            key={payment.payment_uuid}
            isChecked={payment.payment_uuid === radSel}
            currentPaymentDueDate={payment.due_date}
            amount={payment.payment_amount_in_cents}
            fees={payment.fee_amount_in_cents}
            installmentNumber={payment.installment_number}
            totalNumberOfPayments={totalNumberOfInstallments}
            onPress={() => {
              // A choice answers the error, so the message goes at once and not at the next press
              // of continue.
              setError('');
              setPaymentUUID(payment.payment_uuid);
              setRadSel(payment.payment_uuid);
            }}
          />
        ))}
      </View>
      {error ? (
        <CenteredText type="Footnote" color="error" accessibilityRole="alert">
          {error}
        </CenteredText>
      ) : null}
      <View style={styles.rules}>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {computeReschedulesRemainingText(postDueDateReschedules)}
        </VorplaTextV2>
        <BaseButton
          type="text"
          text={i18n.t('learnMoreRescheduleRules')}
          textProps={{ dynamicType: 'Caption1' }}
          hitSlop={12}
          onPress={() => {
            GAEventCatalog.OrderMangement.RescheduleInstructionViewPressed();
            // This needs no ticked payment, so the rules can be read first. A tick made by hand is
            // lost on the way, because the host clears it when the sheet has hidden.
            setAction('learnMore');
          }}
        />
      </View>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({
  rules: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.EIGTH,
  },
});
