import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { Order } from '../model/types';
import { movablePayments } from './rescheduleFigures';

type RescheduleSheet = 'payments' | 'calendar' | 'rules' | 'premium' | '';

/** How the shopper came to the sheets, which is also their way back. */
type Way = {
  /** The payment was chosen in a sheet of its own. */
  isPicked: boolean;
  /** Shows or hides the sheet in which "Reschedule" was pressed. */
  showOrigin?: (isVisible: boolean) => void;
};

/** From an order to another day for one of its payments: which sheet is open, and about which payment. */
export function useReschedule(order: Order) {
  const [sheet, setSheet] = useState<RescheduleSheet>('');
  const [payUUID, setPayUUID] = useState('');
  const [way, setWay] = useState<Way>({ isPicked: false });
  const [, mayJoinPlan] = checkIfUserIsPremium(useAppSelector(selectCohorts));

  const canMove = movablePayments(order).length > 0;
  const hasOpenPayments = order.payment_details.some((payment) => payment.can_be_paid_off_early);
  const isLocked = !canMove && hasOpenPayments && mayJoinPlan;
  return {
    sheet,
    setSheet,
    payUUID,
    setPayUUID,
    way,
    isOffered: canMove || isLocked,
    /** Only the paid plan opens it. */
    isLocked,
    /** Its dates are no longer ours to move. */
    isSentToCollections: order.payment_details.some((payment) => payment.is_sent_to_collections),
    /** About this payment, or one that is still to be chosen. */
    press(paymentUUID?: string, showOrigin?: Way['showOrigin']) {
      setWay({ isPicked: !paymentUUID, showOrigin });
      if (isLocked) {
        GAEventCatalog.PremiumFunnels.UnlockPremiumButtonPressed();
        setSheet('premium');
        return;
      }
      setPayUUID(paymentUUID ?? '');
      setSheet(paymentUUID ? 'calendar' : 'payments');
    },
    showRules() {
      GAEventCatalog.OrderMangement.Reschedule.InstructionModalOpened();
      setSheet('rules');
    },
  };
}

export type Reschedule = ReturnType<typeof useReschedule>;
