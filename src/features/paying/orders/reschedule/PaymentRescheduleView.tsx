/*
 * Loads an order and the dates offered for one of its payments, side by side, and shows the form
 * when both are there. A refusal of the dates leads back to the previous screen; other failures
 * show a notice with a retry. Failures are checked before loading, because in both cases the
 * payment or the dates can be absent.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Card } from '@/components/containers/Card';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { OrderNotShown } from '../details/cards/OrderNotShown';
import { formatOrderDate } from '../details/orderDate';
import { getOrderDetails } from '../model/orderActions';
import { selectOrderDetails, selectOrderDetailsFailure } from '../model/orderSelectors';
import type { PaymentDetail } from '../model/types';
import { PaymentRescheduleForm } from './PaymentRescheduleForm';
import { useRescheduleStatus } from './useRescheduleStatus';

/** Where a reminder's link leads: one payment, and the days that it can go to. */
export function PaymentRescheduleView() {
  const { orderUUID, paymentUUID } = useRouteParams<'PaymentReschedule'>();
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  const order = useAppSelector(selectOrderDetails);
  const orderFailure = useAppSelector(selectOrderDetailsFailure);
  const status = useRescheduleStatus(paymentUUID);

  // Stable for the same order, so the effect below loads once per order id; the retry uses it as
  // well.
  const loadOrder = useCallback(() => {
    dispatch(getOrderDetails(orderUUID));
  }, [dispatch, orderUUID]);
  useEffect(loadOrder, [loadOrder]);
  useEffect(() => {
    if (status.failure === 'refused') goBack();
  }, [goBack, status.failure]);

  // The store holds a single order, which may still be another one. Until the ids match, no
  // payment is looked up and the page shows as loading.
  const isLoaded = order.order_uuid === orderUUID;
  const payment = isLoaded
    ? order.payment_details.find((one) => one.payment_uuid === paymentUUID)
    : undefined;
  // An order that did load but lacks this payment counts as missing too, since loading would
  // otherwise never end.
  const isMissing = orderFailure === 'missing' || (isLoaded && !payment);
  if (isMissing || orderFailure || status.failure === 'failed') {
    // Asks for both again, whichever of the two failed.
    const retry = () => {
      loadOrder();
      status.load();
    };
    return <OrderNotShown isMissing={isMissing} onRetry={retry} />;
  }
  // Also keeps the form's precondition of at least one date.
  if (!payment || status.possibleRescheduleDates.length === 0) return <Page isLoading />;
  // The key gives another payment a fresh form, without the date or the checkbox chosen for the
  // one before.
  return (
    <Page>
      <Header payment={payment} />
      <PaymentRescheduleForm key={paymentUUID} order={order} payment={payment} status={status} />
    </Page>
  );
}

function Header({ payment }: { payment: PaymentDetail }) {
  return (
    <Card shadow="none">
      <View style={styles.header}>
        <VorplaTextV2 dynamicType="Headline">{formatOrderDate(payment.due_date)}</VorplaTextV2>
        <VorplaTextV2 dynamicType="Headline" fsClass="fs-mask">
          {i18n.formatCents(payment.payment_amount_in_cents)}
        </VorplaTextV2>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.SIXTEEN },
});
