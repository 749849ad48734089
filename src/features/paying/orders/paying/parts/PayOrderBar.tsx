/*
 * Offers the two things a shopper can do with an unpaid order: reschedule it, if that is offered,
 * and make a payment. The second button only opens the bottom sheet with the payment actions,
 * whose visibility is kept here. The sheet gets the same reschedule object as the first button, so
 * both work on one state. Outdated data disables both buttons.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Spacing } from '@/components/styles/spacing';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { isOrderActive } from '../../model/orderHelpers';
import type { Reschedule } from '../../reschedule/useReschedule';
import type { Order } from '../../model/types';
import { PaymentActionsBottomSheet } from './PaymentActionsBottomSheet';

type Props = {
  order: Order;
  account?: PaymentMethodAccount;
  /** What is shown may be out of date: something of it may be paid by now. */
  isOutdated: boolean;
  /**
   * A locked reschedule still reacts to a press and just shows a lock; only outdated data or an
   * order sent to collections disables its button.
   */
  reschedule: Reschedule;
};

/**
 * Needs both an active order and at least one instalment that can be paid early. A missing is_paid
 * counts as unpaid, and an order without instalments gives false. The bar doesn't check this
 * itself, so whoever shows it has to ask first.
 */
export const hasSomethingToPay = (order: Order) =>
  isOrderActive(order.current_order_status_code, Boolean(order.is_paid)) &&
  order.payment_details.some((payment) => payment.can_be_paid_off_early);

/** At the foot of an order that has something to pay. */
export function PayOrderBar({ order, account, isOutdated, reschedule }: Props) {
  // Not tied to isOutdated: a sheet that is already open stays open when the data gets outdated,
  // as only the buttons are disabled.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.bar}>
      {reschedule.isOffered ? (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
          title={i18n.t('rescheduleButton')}
          leftIcon={reschedule.isLocked ? 'lock' : undefined}
          disabled={isOutdated || reschedule.isSentToCollections}
          onPress={() => reschedule.press()}
          containerStyle={styles.button}
          innerContainerStyle={styles.words}
          testID="reschedule"
        />
      ) : null}
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
        title={i18n.t('orderDetails.makeAPayment')}
        disabled={isOutdated}
        onPress={() => setIsOpen(true)}
        containerStyle={styles.button}
        innerContainerStyle={styles.words}
        testID="make-a-payment"
      />
      <PaymentActionsBottomSheet
        order={order}
        account={account}
        reschedule={reschedule}
        isVisible={isOpen}
        setVisible={setIsOpen}
      />
    </View>
  );
}

/**
 * Two buttons at their minimum take 80% of the width, which leaves room for the gap. Once their
 * words need more, the second wraps, and flexGrow lets each fill its own row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    // Where both don't fit beside each other, as in large type.
    flexWrap: 'wrap',
    gap: Spacing.EIGTH,
  },
  words: { marginHorizontal: Spacing.EIGTH },
  button: { flexGrow: 1, flexBasis: 'auto', minWidth: '40%' },
});
