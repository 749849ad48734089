/*
 * Shows at most one of four sheets, the one that `sheet` in the shared reschedule state names; an
 * empty string shows none. The main path runs from the picker to the calendar and on to the
 * summary screen. The picker and the rules set the next sheet from their hide callbacks, so the
 * old one has gone before the new one comes. The id of the chosen payment travels in `payUUID`,
 * which the picker writes and the calendar and the summary read.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ReschedulePremiumUpgrade } from '../details/sheets/ReschedulePremiumUpgrade';
import type { Order } from '../model/types';
import { movablePayments } from './rescheduleFigures';
import type { Reschedule } from './useReschedule';
import { RescheduleCalendarModal } from './RescheduleCalendarModal';
import { RescheduleInstructionsModal } from './RescheduleInstructionsModal';
import { SelectReschedulePaymentModal } from './SelectReschedulePaymentModal';

type RescheduleSheetsProps = { order: Order; reschedule: Reschedule };

/** The sheets between an order and the summary of a move. */
export function RescheduleSheets({ order, reschedule }: RescheduleSheetsProps) {
  const { navigate } = useNavigation();
  const { sheet, setSheet, payUUID, setPayUUID, way } = reschedule;
  /** The rules were opened while choosing a payment, and lead back there. */
  const [isChoosing, setIsChoosing] = useState(false);
  const { Reschedule: events } = GAEventCatalog.OrderMangement;
  const close = () => setSheet('');
  const { showOrigin } = way;
  // Without `showOrigin` there is nothing to go back to: the picker then gets no back handler, and
  // the optional call here does nothing.
  const backToOrigin = () => {
    close();
    showOrigin?.(true);
  };

  return (
    <>
      <SelectReschedulePaymentModal
        isVisible={sheet === 'payments'}
        onClose={close}
        onBack={showOrigin && backToOrigin}
        paymentDetails={movablePayments(order)}
        totalNumberOfInstallments={order.payment_details.length}
        postDueDateReschedules={order.post_due_date_reschedules}
        setPaymentUUID={setPayUUID}
        selectReschedulePaymentBottomSheetModalHideCallback={(action) => {
          // An empty action means that the picker was merely closed, so no sheet follows.
          // Otherwise 'learnMore' leads to the rules and 'continue' to the calendar.
          if (!action) return;
          setIsChoosing(action === 'learnMore');
          setSheet(action === 'learnMore' ? 'rules' : 'calendar');
          if (action === 'learnMore') events.InstructionModalOpened();
        }}
      />
      <RescheduleCalendarModal
        isVisible={sheet === 'calendar'}
        payUUID={payUUID}
        paymentDetails={order.payment_details}
        callback={close}
        onBack={way.isPicked ? () => setSheet('payments') : undefined}
        onContinue={({ newDate, ...terms }) => {
          // Without this the calendar would still be the named sheet when the shopper comes back
          // from the summary.
          close();
          navigate('PaymentRescheduleSummary', { order, payUUID, newDate, ...terms });
        }}
      />
      <RescheduleInstructionsModal
        isVisible={sheet === 'rules'}
        showBackButton={isChoosing}
        postDueDateReschedules={order.post_due_date_reschedules}
        onClose={() => {
          events.InstructionModalClosed();
          close();
        }}
        onModalHideCallback={() => {
          // This runs however the rules were closed. The mark is cleared after use, so that rules
          // opened from elsewhere later don't bring up the picker.
          if (isChoosing) setSheet('payments');
          setIsChoosing(false);
        }}
      />
      <ReschedulePremiumUpgrade
        isVisible={sheet === 'premium'}
        setUnlockPremiumModalVisibility={backToOrigin}
        // Who goes on to the plan has left that sheet too.
        callback={() => showOrigin?.(false)}
      />
    </>
  );
}
