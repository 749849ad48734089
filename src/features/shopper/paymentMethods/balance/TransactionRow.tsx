/*
 * Draws one movement as a row: the day on top, and below it a line with logo, texts and amount.
 * The line is built once and is then either wrapped in a touchable that opens the order or placed
 * as it is, depending on whether the movement has an order uuid. A pending movement also gets a
 * button that unfolds an explanation, and whether that is open is the only state the row keeps.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Alert } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { NavigationService } from '@/navigation/routes/service';
import type { StoredBalanceTransaction } from '../model/types';

/** One movement of the stored balance. One that paid an order leads to it. */
export function TransactionRow({ transaction }: { transaction: StoredBalanceTransaction }) {
  const { colors } = useAppTheme();
  // Starts closed and is toggled by the pending button alone, so a movement that isn't pending
  // from the start never shows the explanation.
  const [isExplained, setIsExplained] = useState(false);
  // The amount is signed: above zero is money that came in, which gets a colour of its own. Zero
  // and below keep the default colour.
  const { display_amount_in_cents: cents, order_uuid: orderUUID, logos } = transaction;
  const isPending = transaction.status_description === 'pending';
  // The first address present wins: circular before plain, and webp before the other format within
  // each pair. If there is none, the line starts with the texts.
  const logo =
    logos?.circular_logo_webp_url || logos?.circular_logo_url || logos?.logo_webp_url || logos?.logo_url;
  // parseZone keeps the offset written in the date instead of converting to the phone's zone. A
  // movement posted at 23:30 with offset -05:00 stays on that day, even on a phone where the next
  // day has begun.
  const day = DateTimeLib.parseZone(transaction.post_date).format(
    localPattern(ConfigMap.getCurrent().meta.dateFormat[8]),
  );
  // Pending income is muted and gets no plus sign: 2500 reads $25.00 while pending and +$25.00
  // afterwards.
  const incomeColor = isPending ? 'info' : 'success';

  // Shared by the tappable and the plain form of the row. The chevron hangs on the same order uuid
  // as the touchable, so it appears just where a tap leads somewhere.
  const line = (
    <View style={styles.line}>
      {logo ? <Image source={logo} contentFit="contain" accessibilityLabel="" style={styles.logo} /> : null}
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Callout" numberOfLines={1}>
          {transaction.destination}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote" color="info" numberOfLines={1}>
          {transaction.source}
        </VorplaTextV2>
      </View>
      <VorplaTextV2 dynamicType="Subhead" fontWeight="bold" color={cents > 0 ? incomeColor : 'default'}>
        {`${cents > 0 && !isPending ? '+' : ''}${i18n.formatCents(cents)}`}
      </VorplaTextV2>
      {orderUUID ? <MaterialIcon name="chevron-right" size={20} color={colors.action} /> : null}
    </View>
  );
  // Names the route from the outermost navigator inwards, so it works from whichever navigator the
  // row is shown in.
  const openOrder = (uuid: string) =>
    NavigationService.navigate({
      routeName: 'Protected',
      // Not as the tab's first screen: the list of orders lies below it.
      params: {
        screen: 'Orders',
        params: { screen: 'OrderDetails', params: { orderUUID: uuid }, initial: false },
      },
    });

  // The pending button and the explanation lie outside the touchable that opens the order, so
  // tapping them doesn't navigate.
  return (
    <View
      fsClass="fs-unmask"
      testID="balance-movement"
      style={[styles.row, { borderColor: colors.borderLight }]}
    >
      <View style={styles.top}>
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {day}
        </VorplaTextV2>
        {isPending ? (
          <TouchableOpacity
            accessibilityRole="button"
            aria-expanded={isExplained}
            hitSlop={12}
            onPress={() => setIsExplained(!isExplained)}
            style={styles.pending}
          >
            <VorplaTextV2 dynamicType="Footnote" color="secondary">
              {i18n.t('vorplaBalanceView.pending')}
            </VorplaTextV2>
            <MaterialIcon name="info-outline" size={16} color={colors.action} />
          </TouchableOpacity>
        ) : null}
      </View>
      {orderUUID ? (
        <TouchableOpacity accessibilityRole="button" onPress={() => openOrder(orderUUID)}>
          {line}
        </TouchableOpacity>
      ) : (
        line
      )}
      {isExplained ? <Alert color="info" subTitle={i18n.t('vorplaBalanceView.pendingTooltip')} /> : null}
    </View>
  );
}

/**
 * The radius of 18 is half the logo's 36, which makes a circle of a plain logo as well. As the
 * minimum height of 44 exceeds the logo's, rows with and without a logo come out equally high
 * unless the texts need more.
 */
const styles = StyleSheet.create({
  row: {
    gap: Spacing.FOUR,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pending: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, minHeight: 44 },
  logo: { width: 36, height: 36, borderRadius: 18, marginRight: Spacing.FOUR },
  texts: { flex: 1 },
});
