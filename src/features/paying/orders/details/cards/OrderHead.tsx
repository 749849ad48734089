/*
 * Heads the page of an order with one of two summaries, and puts a dispute card above it when the
 * order is disputed.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { OrderView } from '../../list/OrderView';
import { VirtualCardOrderView } from '../../list/VirtualCardOrderView';
import { isOrderDisputed } from '../../model/orderHelpers';
import type { Order } from '../../model/types';
import { DisputeCard } from './DisputeCard';

/** The store, the day, and how the order stands. */
export function OrderHead({ order }: { order: Order }) {
  // One token is enough for the virtual card view. A missing list and an empty one both fail the
  // length test and lead to the plain view.
  return (
    <View style={styles.head} testID="order-details-header">
      {isOrderDisputed(order) ? <DisputeCard orderUUID={order.order_uuid} /> : null}
      {order.one_time_virtual_card_tokens?.length ? (
        <VirtualCardOrderView item={order} />
      ) : (
        <OrderView item={order} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ head: { marginTop: Spacing.SIXTEEN } });
