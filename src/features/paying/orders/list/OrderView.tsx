/*
 * Stacks the merchant's name, the order's date and at most one sign of its state, all centred. The
 * state comes from the order helpers, and an order that is neither paid nor pending shows just the
 * name and the date.
 */
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { Alert } from '@/components/messages/Alert';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { dynamicTypeStyles } from '@/components/styles/typography';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isOrderPaid, isOrderPending } from '../model/orderHelpers';
import type { Order } from '../model/types';
import { Badge } from './Badge';

/** Store, date and state of an order, at the head of its own screen. */
export function OrderView({ item }: { item: Order }) {
  const { colors } = useAppTheme();
  // `parseZone` keeps the offset written in the string instead of changing to the device's zone.
  // An order placed at 23:30-05:00 thus keeps its day on a phone set to UTC, where it is already
  // the next one.
  const date = DateTimeLib.parseZone(item.date_created);
  // Paid is asked first, so it wins over pending. A pending order with `long_term_lending_details`
  // gets no notice at all.
  return (
    <View style={styles.block}>
      <VorplaTextV2 dynamicType="Title2" style={[styles.text, { color: colors.textV2 }]}>
        {item.merchant_name}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Footnote" style={[styles.text, { color: colors.subTextV2 }]}>
        {date.format(localPattern(ConfigMap.getCurrent().meta.dateFormat[4]))}
      </VorplaTextV2>
      {isOrderPaid(item) ? (
        <Badge status="Paid" />
      ) : isOrderPending(item) && !item.long_term_lending_details ? (
        <Alert
          color="info"
          title={i18n.t('orderPendingInfoV2', {
            onDemandText: item.is_on_demand_order ? i18n.t('onDemandText') : '',
          })}
          titleProps={{ style: dynamicTypeStyles.Caption1 }}
          containerStyle={styles.pending}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.FOUR, paddingHorizontal: GUTTER },
  text: { textAlign: 'center' },
  pending: { marginTop: Spacing.EIGTH },
});
