/*
 * Stacks the order's own view above the lender's logo, centred. An order with at least one
 * one-time card token gets the virtual card's view; a missing or empty token list gets the plain
 * one.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { LongTermLenderLogo } from '../list/longTermLenderLogo/LongTermLenderLogo';
import { OrderView } from '../list/OrderView';
import { VirtualCardOrderView } from '../list/VirtualCardOrderView';
import type { LongTermLendingDetails, Order } from '../model/types';

/**
 * Looked up by `lender_id`. Two logos share a height of 24 and differ in width (60 and 107), while
 * ally's takes 80 by 40.
 */
const logoSizes = {
  ally: { width: 80, height: 40 },
  bread: { width: 60, height: 24 },
  oportun: { width: 107, height: 24 },
};

/** The store, and who lent the money. */
export function LoanOrderHeader({ order, loan }: { order: Order; loan: LongTermLendingDetails }) {
  return (
    <View style={styles.header} testID="order-details-header">
      {order.one_time_virtual_card_tokens?.length ? (
        <VirtualCardOrderView item={order} />
      ) : (
        <OrderView item={order} />
      )}
      <LongTermLenderLogo lenderID={loan.lender_id} style={logoSizes[loan.lender_id]} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Spacing.EIGTH, marginVertical: Spacing.SIXTEEN },
});
