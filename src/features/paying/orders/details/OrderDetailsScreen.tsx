/*
 * Puts together the full page of one order, from its head and instalments to refunds, summary,
 * documents and help. The page owns the state its parts share: the paying account, the sheet for
 * choosing a method, and the reschedule flow are created here and handed to the parts that open or
 * show them. Status flags are worked out from the order at each render, so a reloaded order
 * updates every part at once. Suggested products come last and are loaded separately.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSeelGuaranteeFeatureFlag } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Alert } from '@/components/messages/Alert';
import { RetryNote } from '@/components/messages/RetryNote';
import { GUTTER } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { useLoadedWhen } from '@/components/hooks/useLoadedWhen';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import {
  isOrderCancelled,
  isOrderFailedPayment,
  isOrderLatePayment,
  isOrderPaid,
  isOrderPending,
  isOrderRefunded,
} from '../model/orderHelpers';
import { RescheduleSheets } from '../reschedule/RescheduleSheets';
import { useReschedule } from '../reschedule/useReschedule';
import type { Order } from '../model/types';
import { OrderDetailsHeaderContainer } from './cards/OrderDetailsHeaderContainer';
import { OrderDetailsPaymentSummaryCard } from './cards/OrderDetailsPaymentSummaryCard';
import { OrderDetailsRefundCard } from './cards/OrderDetailsRefundCard';
import { OrderHelp } from './cards/OrderHelp';
import { OrderDocuments } from './cards/OrderDocuments';
import { OrderTotalBox } from './cards/OrderTotalBox';
import { OrderVirtualCard } from './cards/OrderVirtualCard';
import { SpendAward } from './cards/SpendAward';
import { PayLater } from '../payLater/PayLater';
import { OrderMethodChooser } from '../paying/parts/OrderMethodChooser';
import { hasSomethingToPay, PayOrderBar } from '../paying/parts/PayOrderBar';
import { useMethodSheet } from '../paying/useMethodSheet';
import { usePayingAccount } from './usePayingAccount';
import { OrderDetailsPaymentScheduleContainer } from './schedule/OrderDetailsPaymentScheduleContainer';
import { SeelDeliveryGuaranteeInfo } from './sheets/SeelDeliveryGuaranteeInfo';

/**
 * Counted from when the screen mounts, not from when the order was loaded.
 */
const PRODUCTS_AFTER_MS = 400;
/**
 * The dynamic import puts off loading the products' module until it is called. It stands outside
 * the component so that its identity stays the same between renders.
 */
const loadProducts = () => import('./cards/OrderProducts');

type OrderDetailsScreenProps = {
  order: Order;
  /** What is shown may be out of date. */
  hasReloadFailed?: boolean;
  /**
   * Loads the order again; offered in the note that appears when a reload has failed.
   */
  onRetry: () => void;
};

/** The order itself: its head, its instalments, and where the money went. */
export function OrderDetailsScreen({ order, hasReloadFailed = false, onRetry }: OrderDetailsScreenProps) {
  const isSeelOn = useSeelGuaranteeFeatureFlag();
  const email = useAppSelector((state) => selectProfile(state)?.email ?? '');
  const [isSeelOpen, setIsSeelOpen] = useState(false);
  const payments = order.payment_details;
  // The same account goes to the head, the pay bar and the method chooser, so they agree on what
  // pays next.
  const account = usePayingAccount(payments);
  // The head and each instalment can open this one sheet; the chooser below the page shows it.
  const methodSheet = useMethodSheet();
  // Both the flag and an add-on from this provider are needed. An order without an add-on list has
  // no guarantee, and its instalments then get no handler to open the sheet.
  const hasGuarantee = isSeelOn && order.addons?.some(({ provider }) => provider === 'seel');
  // One shared flow: the pay bar, the instalments and the head reach into it, and RescheduleSheets
  // draws its sheets.
  const reschedule = useReschedule(order);
  const isCancelled = isOrderCancelled(order);
  const isPending = isOrderPending(order);
  // Who is behind with this order isn't offered the next purchase on it.
  const offersProducts = !isOrderLatePayment(order) && !isOrderFailedPayment(order);
  // They stand at the very end, and mustn't hold up the order's first frames.
  const [isAtRest, setAtRest] = useState(false);
  // Runs once per mount. The parent keys this screen by the order's uuid, so another order starts
  // its own wait; leaving earlier clears the timer.
  useEffect(() => {
    const timer = setTimeout(() => setAtRest(true), PRODUCTS_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  // Both conditions must hold before the module is asked for, so an order that is late or has a
  // failed payment doesn't load it.
  const products = useLoadedWhen(offersProducts && isAtRest, loadProducts);

  // The pay bar sits in the page's foot, and only while something is left to pay. The sheets stand
  // beside the page rather than inside it, so they aren't part of its content. Instalments get no
  // reschedule handler when rescheduling is locked or the order has gone to collections. The
  // payment summary is left out only for a cancelled order on which nothing was paid: cancelled
  // with 2500 cents paid, it still shows. Refunds are keyed by their position in the list.
  return (
    <>
      <Page
        isFlush
        foot={
          hasSomethingToPay(order) && (
            <PayOrderBar
              order={order}
              account={account}
              isOutdated={hasReloadFailed}
              reschedule={reschedule}
            />
          )
        }
      >
        <OrderDetailsHeaderContainer
          order={order}
          isOrderPaid={isOrderPaid(order)}
          isOrderPending={isPending}
          isOrderCancelled={isCancelled}
          isOrderRefunded={isOrderRefunded(order)}
          showOrderPaymentMethodCard={payments.length > 0}
          currentAccount={account}
          handleSelectPaymentMethodModal={methodSheet.open}
          toggleRescheduleInformationModal={reschedule.showRules}
        />
        {hasReloadFailed ? (
          <RetryNote text={i18n.t('orderDetails.reloadFailed')} onRetry={onRetry} style={styles.alert} />
        ) : null}
        {isCancelled ? (
          <Alert color="info" title={i18n.t('orderDetails.cancelled')} containerStyle={styles.alert} />
        ) : null}
        <PayLater order={order} />
        {payments.map((payment) => (
          <OrderDetailsPaymentScheduleContainer
            key={payment.payment_uuid}
            item={payment}
            isOrderPending={isPending}
            isOrderCancelled={isCancelled}
            totalNumberOfPayments={payments.length}
            handleSelectPaymentMethodModal={methodSheet.open}
            lastOrderElement={payments.at(-1)?.installment_number}
            onReschedulePress={
              reschedule.isLocked || reschedule.isSentToCollections ? undefined : reschedule.press
            }
            onOpenSeelModal={hasGuarantee ? () => setIsSeelOpen(true) : undefined}
          />
        ))}
        <OrderVirtualCard order={order} />
        <SpendAward order={order} />
        {order.refund_details.map((refund, index) => (
          <OrderDetailsRefundCard key={index} item={refund} index={index} />
        ))}
        {isCancelled && order.paid_amount_in_cents === 0 ? null : (
          <OrderDetailsPaymentSummaryCard order={order} />
        )}
        <OrderTotalBox order={order} />
        <OrderDocuments order={order} />
        <OrderHelp />
        {offersProducts && products ? <products.OrderProducts /> : null}
      </Page>
      <RescheduleSheets order={order} reschedule={reschedule} />
      <OrderMethodChooser order={order} account={account} sheet={methodSheet} />
      <SeelDeliveryGuaranteeInfo
        isVisible={isSeelOpen}
        closeModal={() => setIsSeelOpen(false)}
        customerEmail={email}
        orderUUID={order.order_uuid}
      />
    </>
  );
}

const styles = StyleSheet.create({
  alert: { marginHorizontal: GUTTER, marginBottom: Spacing.SIXTEEN },
});
