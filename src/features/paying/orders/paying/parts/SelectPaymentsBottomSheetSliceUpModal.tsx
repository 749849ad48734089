/*
 * Lets the shopper tick instalments and shows what the ticked ones cost together. The flags live
 * with the host: a press works out a whole new list of them and hands it up, and the amounts
 * follow on the next render. Only the error and whether a row has been pressed are kept here.
 * Paying and rescheduling are passed to the host, which closes the sheet and carries on from
 * there.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectCanPayInAnyOrder } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { SecondaryButton } from '@/components/links/SecondaryButton';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { amountsOf, selectUpTo, type SelectablePayment, totalOf } from '../selectablePayments';
import { SelectPaymentListItemView } from './SelectPaymentListItemView';

type SelectPaymentsProps = {
  /**
   * Row i here belongs to flag i in selectedPayments, so both lists need the same order and
   * length.
   */
  payments: SelectablePayment[];
  /** One for each payment. The host keeps them. */
  selectedPayments: boolean[];
  /**
   * Gets the flags of all rows, not just the one that changed.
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
   * When false, the reschedule button shows a lock but can still be pressed, and the host decides
   * what follows. It is userSentToCollections that disables it.
   */
  paymentCanBeRescheduled?: boolean;
  userSentToCollections?: boolean;
  handleReschedulePress?: () => void;
  closeModal: () => void;
};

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
  const isFree = useAppSelector(selectCanPayInAnyOrder);
  // The first press goes through selectUpTo even for shoppers who may pay in any order. For the
  // others this makes no difference: each of their presses goes that way.
  const [hasPressed, setHasPressed] = useState(false);
  const [error, setError] = useState('');

  // Worked out anew for each selection, because what an instalment costs may depend on which
  // others are paid with it.
  const amounts = amountsOf(payments, selected);
  const hasSelection = selected.includes(true);
  const isLocked = (row: number) => cannotSelectPaymentToggle(payments[row].canBePaidOffEarly);
  const press = (row: number) => {
    // Turns over the pressed row alone: with the first two of three selected, a press on the first
    // leaves only the second. Locked rows don't get here, as their Pressable is disabled.
    if (isFree && hasPressed) {
      setSelectedPayments(selected.map((isSelected, i) => (i === row ? !isSelected : isSelected)));
      return;
    }
    setError('');
    setHasPressed(true);
    // The lock test goes along, so that rows which can't be toggled are taken into account.
    setSelectedPayments(selectUpTo(selected, row, isLocked));
  };
  const pay = () => {
    // The button isn't disabled without a selection. A press then explains what is lacking, and
    // the host hears nothing.
    if (!hasSelection) return setError(i18n.t('selectPaymentsBottomSheet.selectAPaymentError'));
    setError('');
    // Has to come before the next call. PaymentActionsBottomSheet closes the sheet on that one,
    // and reads the action once the sheet has gone to know whether to start paying.
    setPaymentAction('continue');
    handleContinuePayment?.();
  };

  return (
    <SheetFrame
      title={i18n.t('selectPaymentsBottomSheet.selectPayments')}
      onClose={closeModal}
      fsClass="fs-unmask"
      foot={
        <>
          {/* Above the buttons, which stay under the finger. */}
          {error ? (
            <View role="alert">
              <SecondaryButton style={styles.error}>{error}</SecondaryButton>
            </View>
          ) : null}
          <PageButton
            title={
              hasSelection
                ? i18n.t('selectPaymentsBottomSheet.payButtonActive', {
                    amount: i18n.formatCents(totalOf(amounts, selected)),
                  })
                : i18n.t('selectPaymentsBottomSheet.payButtonInactive')
            }
            onPress={pay}
            testID="continue-with-payment-button"
          />
          {showReschedulePaymentButton ? (
            <PageButton
              kind="secondary"
              title={i18n.t('rescheduleButton')}
              leftIcon={paymentCanBeRescheduled ? undefined : 'lock'}
              disabled={userSentToCollections}
              onPress={() => handleReschedulePress?.()}
            />
          ) : null}
        </>
      }
    >
      <View>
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
      </View>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({ error: { lineHeight: 16, textAlign: 'center' } });
