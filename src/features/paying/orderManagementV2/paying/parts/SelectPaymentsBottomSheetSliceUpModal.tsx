/*
 * Lists the instalments with a running price and passes the shopper's choice on to the host. The
 * selection is an array of booleans that runs parallel to `payments`, so row, amount and flag
 * share an index. A press builds a new array and gives it to `setSelectedPayments`; the host's
 * next render brings it back with new amounts. Only the error text and whether a row was pressed
 * are kept here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { SecondaryButton } from '@/components/links/SecondaryButton';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { amountsOf, selectUpTo, type SelectablePayment, totalOf } from '../selectablePayments';
import { SelectPaymentListItemView } from './SelectPaymentListItemView';

export type SelectPaymentsProps = {
  payments: SelectablePayment[];
  /** One for each payment. The host keeps them. */
  selectedPayments: boolean[];
  /**
   * Gets a complete new array; the old one isn't changed in place.
   */
  setSelectedPayments: (selected: boolean[]) => void;
  /** Whether a payment can neither be selected nor let go. */
  cannotSelectPaymentToggle: (canBePaidOffEarly: boolean) => boolean;
  /** Gets "continue" when the shopper wants to pay. */
  setPaymentAction: (action: 'continue') => void;
  /** Right after that. */
  handleContinuePayment?: () => void;
  showReschedulePaymentButton?: boolean;
  /**
   * False only puts a lock on the reschedule button, which can still be pressed.
   * `userSentToCollections` is what disables it.
   */
  paymentCanBeRescheduled?: boolean;
  userSentToCollections?: boolean;
  handleReschedulePress?: () => void;
  closeModal: () => void;
};

const HEIGHT = 535;

/** Which instalments to pay now, and what that costs. */
export function SelectPaymentsBottomSheetSliceUpModal({
  payments,
  selectedPayments: selected,
  setSelectedPayments,
  cannotSelectPaymentToggle,
  setPaymentAction,
  handleContinuePayment,
  showReschedulePaymentButton = false,
  paymentCanBeRescheduled = true,
  userSentToCollections = false,
  handleReschedulePress,
  closeModal,
}: SelectPaymentsProps) {
  /** Each press after the first one is about its own row. */
  const isFree = useAppSelector((state) => Boolean(state.storeDirectory.remoteConfig?.shopx_2813_pn));
  // Starts at false on each mount, so the first press in a reopened sheet selects through
  // `selectUpTo` again if the sheet was unmounted in between.
  const [hasPressed, setHasPressed] = useState(false);
  const [error, setError] = useState('');

  const amounts = amountsOf(payments, selected);
  const hasSelection = selected.includes(true);
  // Takes a row index, because `selectUpTo` and the list both ask by position.
  const isLocked = (row: number) => cannotSelectPaymentToggle(payments[row].canBePaidOffEarly);
  const press = (row: number) => {
    // With the flag on, a later press flips one row: pressing row 2 of [true, true, true] gives
    // [true, true, false]. The first press, and every press with the flag off, goes through
    // `selectUpTo` below, which may change several rows.
    if (isFree && hasPressed) {
      setSelectedPayments(selected.map((isSelected, i) => (i === row ? !isSelected : isSelected)));
      return;
    }
    setError('');
    setHasPressed(true);
    setSelectedPayments(selectUpTo(selected, row, isLocked));
  };
  const pay = () => {
    // The pay button stays pressable without a selection, so that a press can explain what is
    // missing. The host isn't called in that case.
    if (!hasSelection) return setError(i18n.t('selectPaymentsBottomSheet.selectAPaymentError'));
    setError('');
    // The action is set before the continue handler runs; keep this order, as the props promise
    // it.
    setPaymentAction('continue');
    handleContinuePayment?.();
  };

  // Neighbouring selected rows drop the border between them and look like one block. For [true,
  // true, false] row 0 has only its top border and row 1 only its bottom one. At the ends of the
  // list the neighbour is undefined, so the outer border stays.
  return (
    <SliceUpModal
      fsClass="fs-unmask"
      containerStyle={styles.sheet}
      title={i18n.t('selectPaymentsBottomSheet.selectPayments')}
      titleProps={{ dynamicType: 'Body' }}
      onSwipeDown={closeModal}
      actionRight={{ type: 'icon', icon: 'close', iconSize: 24, onPress: closeModal }}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: hasSelection
          ? i18n.t('selectPaymentsBottomSheet.payButtonActive', {
              amount: i18n.formatCents(totalOf(amounts, selected)),
            })
          : i18n.t('selectPaymentsBottomSheet.payButtonInactive'),
        primaryActionButtonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
        primaryButtonOnPress: pay,
        primaryButtonTestID: 'continue-with-payment-button',
        secondaryAction: showReschedulePaymentButton,
        secondaryActionTitle: i18n.t('rescheduleButton'),
        secondaryActionButtonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
        secondaryActionIcon: paymentCanBeRescheduled ? undefined : 'lock',
        secondaryActionDisabled: userSentToCollections,
        // The wrapper allows for a missing handler and keeps the press event from reaching it.
        secondaryButtonOnPress: () => handleReschedulePress?.(),
      }}
      bottomLowerChildren={
        error ? (
          <View role="alert">
            <SecondaryButton style={styles.error}>{error}</SecondaryButton>
          </View>
        ) : undefined
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        {payments.map((payment, i) => (
          <SelectPaymentListItemView
            key={payment.installmentNumber}
            paymentStatus={payment.paymentStatus}
            date={payment.date}
            installmentNumber={payment.installmentNumber}
            totalNumberOfInstallments={payment.totalNumberOfInstallments}
            amount={amounts[i]}
            isSelected={selected[i]}
            hasTopBorderWhenSelected={!(selected[i] && selected[i - 1])}
            hasBottomBorderWhenSelected={!(selected[i] && selected[i + 1])}
            cannotSelectPaymentToPay={isLocked(i)}
            onPress={() => press(i)}
          />
        ))}
      </ScrollView>
    </SliceUpModal>
  );
}

/**
 * `HEIGHT` is an upper limit, so a short list makes a lower sheet and a long one scrolls inside
 * it.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: HEIGHT },
  list: { paddingHorizontal: Spacing.SIXTEEN, paddingBottom: Spacing.SIXTEEN + Spacing.FOUR },
  error: { lineHeight: 16, textAlign: 'center' },
});
