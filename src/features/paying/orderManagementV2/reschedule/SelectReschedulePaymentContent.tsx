/*
 * Lists the payments as radio buttons and lets the shopper continue with one or go to the rules
 * for rescheduling. All that changes is kept by the host: a press on a row reports the payment and
 * clears the error, and the new radSel comes back as a prop to tick the row. Leaving works through
 * setAction, which tells the host where to go next. Continuing without a ticked payment sets an
 * error text instead.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { computeReschedulesRemainingText } from '../model/orderHelpers';
import type { PaymentDetail } from '../model/types';
import { sheetActions } from '../model/sheetActions';
import { SelectReschedulePaymentListItem } from './SelectReschedulePaymentListItem';

/** What the picker was left for. */
export type PickerAction = 'continue' | 'learnMore' | '';

/**
 * The setters are the sheet's sole way to change anything, so a host that ignores one of them
 * leaves the sheet as it was.
 */
export type SelectReschedulePaymentContentProps = {
  paymentDetails: PaymentDetail[];
  totalNumberOfInstallments: number;
  postDueDateReschedules: number;
  /** The host keeps the ticked payment, the error and the action. */
  radSel: string;
  setRadSel: (paymentUUID: string) => void;
  error: string;
  /**
   * Takes the translated text itself, not a code. An empty string means no error and removes the
   * message.
   */
  setError: (error: string) => void;
  /** Leaves the sheet. */
  setAction: (action: PickerAction) => void;
  /**
   * Gets the same id as setRadSel on each press, but its value doesn't come back here: the tick
   * and the check on continuing rest on radSel.
   */
  setPaymentUUID: (paymentUUID: string) => void;
  closeModal: () => void;
  /** Without it there is no arrow. */
  backButtonPressHandler?: () => void;
};

/**
 * From this window height on, the sheet takes a smaller share: a height of 800 allows 520, while
 * 700 allows 490.
 */
const TALL_WINDOW = 750;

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
  const { colors } = useAppTheme();
  // The hook renders again when the window changes, so the height limit follows a rotation.
  const { height } = useWindowDimensions();
  const goOn = () => {
    // An empty string stands for nothing ticked. The action is then left alone, which keeps the
    // sheet open with the message under the list.
    if (!radSel) {
      setError(i18n.t('selectReschedulePaymentBottomSheet.rescheduleSelectPaymentError'));
      return;
    }
    // Cleared before leaving, since the host keeps the error and would still have it when the
    // picker is shown again.
    setError('');
    setAction('continue');
  };
  return (
    <SliceUpModal
      fsClass="fs-unmask"
      containerStyle={{ maxHeight: height * (height >= TALL_WINDOW ? 0.65 : 0.7) }}
      {...sheetActions({ close: closeModal, back: backButtonPressHandler })}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('continueButton'),
        primaryButtonOnPress: goOn,
        primaryButtonTestID: 'reschedule-select-continue',
      }}
    >
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
        {i18n.t('selectReschedulePaymentBottomSheet.rescheduleSelectPaymentModalTitle')}
      </VorplaTextV2>
      <ScrollView contentContainerStyle={styles.list}>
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
                // An earlier message goes as soon as there is a choice, without waiting for
                // another press on continue.
                setError('');
                setPaymentUUID(payment.payment_uuid);
                // The row is ticked once the host hands this id back as radSel. Just one row can
                // match, provided that the ids differ.
                setRadSel(payment.payment_uuid);
              }}
            />
          ))}
        </View>
        {error ? (
          <VorplaTextV2
            dynamicType="Footnote"
            accessibilityRole="alert"
            style={[styles.error, { color: colors.errorAction }]}
          >
            {error}
          </VorplaTextV2>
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
              // Leaves without looking at radSel, so the rules can be read before a payment is
              // ticked.
              setAction('learnMore');
            }}
          />
        </View>
      </ScrollView>
    </SliceUpModal>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', paddingHorizontal: Spacing.SIXTEEN, marginBottom: Spacing.EIGTH },
  list: { paddingHorizontal: Spacing.SIXTEEN + Spacing.FOUR, paddingBottom: Spacing.SIXTEEN },
  error: { textAlign: 'center', marginVertical: Spacing.EIGTH },
  rules: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacing.EIGTH,
    marginTop: Spacing.EIGTH,
  },
});
