/*
 * Draws a row of the orders list, which is either an order or a single payment, and wires up what
 * a press on it opens. `isPayment` tells the two apart, here and in the list.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { NavigationService } from '@/navigation/routes/service';
import { openOrder } from '../openOrder';
import { amountInList } from './orderAmounts';
import type { Order, PaymentDetail } from '../model/types';
import { OrderCard } from './OrderCard';
import { Payment } from './Payment';

export type OrdersRow = Order | PaymentDetail;

/**
 * Only the presence of the key counts, not its value: an order that carried `payment_uuid:
 * undefined` would be taken for a payment.
 */
export const isPayment = (row: OrdersRow): row is PaymentDetail => 'payment_uuid' in row;

/**
 * Pressing a payment pays nothing yet; it opens the details of the order it belongs to.
 */
const openPayment = ({ order_uuid: orderUUID }: PaymentDetail) =>
  NavigationService.navigate({ routeName: 'OrderDetails', params: { orderUUID } });

/** Drawn anew only when its own record changes: the list hands on the same records with every page. */
export const OrdersListRow = memo(function OrdersListRow({ row }: { row: OrdersRow }) {
  if (!isPayment(row)) {
    return (
      <OrderCard
        item={row}
        buttonTitle={i18n.formatCents(amountInList(row))}
        buttonClick={() => openOrder(row)}
        testID="order-row"
      />
    );
  }
  const payment = <Payment item={row} makePayment={openPayment} testID="order-row" />;
  return row.is_delinquent ? (
    <View fsClass="fs-mask" nativeID="__FS_NATIVEID">
      {payment}
    </View>
  ) : (
    payment
  );
});
