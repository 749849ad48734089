/*
 * Tells the shopper that the chosen list is empty, in words picked by the filter, above a picture.
 */
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { OrdersFilter } from '../types';

/**
 * The Record type demands a text for each filter, so a filter added to OrdersFilter won't compile
 * until it has one here. Note that 'all' uses the text about past orders.
 */
const texts: Record<OrdersFilter, TextKey> = {
  'upcoming-payments': 'NoOrdersAvailable.noUpcomingPayments',
  active: 'NoOrdersAvailable.noActiveOrders',
  all: 'NoOrdersAvailable.noPastOrders',
};

/** The chosen list has nothing in it. */
export function NoOrdersAvailable({ type }: { type: OrdersFilter }) {
  return (
    <View style={styles.block}>
      <VorplaTextV2 dynamicType="Callout" style={styles.text}>
        {i18n.t(texts[type])}
      </VorplaTextV2>
      <EmptyOrders width={211} height={180} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: Spacing.TWENTYFOUR },
  text: { textAlign: 'center' },
});
