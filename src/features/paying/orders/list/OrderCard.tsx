/*
 * Draws one order as a card: its date at the left, the store and the state of the order in the
 * middle, an amount at the right. The order's helpers decide whether it is active, cancelled or in
 * need of attention, and these answers steer the colour, the press and which lines appear. The
 * amounts come from orderTotal and totalWithFees, while the badges and the status line work out
 * their own content from the same order.
 */
import { StyleSheet, View } from 'react-native';
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { orderTotal, totalWithFees } from './orderAmounts';
import {
  isOrderActive,
  isOrderCancelled,
  isOrderFailedPayment,
  isOrderLatePayment,
} from '../model/orderHelpers';
import type { Order } from '../model/types';
import { LongTermLenderLogo } from './longTermLenderLogo/LongTermLenderLogo';
import { OrderBadges } from './OrderBadges';
import { PaymentDate } from './PaymentDate';
import { PaymentOrderStatusView } from './PaymentOrderStatusView';

type OrderCardProps = {
  item: Order;
  /** The amount at its right. */
  buttonTitle?: string;
  /**
   * Called for a press anywhere on the card, as there is no separate button. A cancelled order
   * never calls it.
   */
  buttonClick: () => void;
  testID?: string;
};

/**
 * One entry for each lender, since the size is looked up by lender_id without a fallback.
 */
const logoSizes = {
  ally: { width: 80, height: 20 },
  bread: { width: 60, height: 24 },
  oportun: { width: 80, height: 24 },
};

/** An order in the list: when and where it was made, what is left to pay, and how it stands. */
export function OrderCard({ item, buttonTitle, buttonClick, testID }: OrderCardProps) {
  const { colors } = useAppTheme();
  // Passed on to orderTotal for the smaller total under the store's name; the amount at the right
  // doesn't depend on it.
  const isCardFeeShown = useAppSelector(selectHasCardFee);
  // A cancelled order loses both its press and its chevron, so the card doesn't look as if it led
  // somewhere.
  const isCancelled = isOrderCancelled(item);
  // Either a late or a failed payment is enough to give the whole card the colour of an error.
  const needsAttention = isOrderLatePayment(item) || isOrderFailedPayment(item);
  // Undefined for an order without a long-term loan, which then shows no logo.
  const lender = item.long_term_lending_details?.lender_id;

  // The total under the store's name appears for active orders alone. At the right stands
  // buttonTitle, or the total with fees when none is given. The chevron needs a buttonTitle, so a
  // card without one can still be pressed but shows no chevron. An empty buttonTitle counts as
  // given: it replaces the total with nothing and brings no chevron either.
  return (
    <Card
      hasBorder
      shadow="none"
      color={needsAttention ? 'error' : undefined}
      containerStyle={styles.card}
      onPress={isCancelled ? undefined : buttonClick}
      testID={testID}
    >
      <View style={styles.row}>
        <PaymentDate date={item.date_created} />
        <View style={styles.texts}>
          <View style={styles.store}>
            <VorplaTextV2 dynamicType="Subhead" numberOfLines={2} style={{ color: colors.textV2 }}>
              {item.merchant_name}
            </VorplaTextV2>
            {isOrderActive(item.current_order_status_code, Boolean(item.is_paid)) ? (
              <VorplaTextV2 dynamicType="Caption1" style={{ color: colors.subTextV2 }}>
                {i18n.t('orderTotalAmount', {
                  amount: i18n.formatCents(orderTotal(item, isCardFeeShown)),
                })}
              </VorplaTextV2>
            ) : null}
            {lender ? (
              <LongTermLenderLogo
                lenderID={lender}
                sourcePage="orders"
                style={[styles.logo, logoSizes[lender]]}
              />
            ) : null}
            <PaymentOrderStatusView item={item} itemType="order" />
            <OrderBadges order={item} />
          </View>
          <View style={styles.amount}>
            <VorplaTextV2 dynamicType="Subhead" numberOfLines={1}>
              {buttonTitle ?? i18n.formatCents(totalWithFees(item))}
            </VorplaTextV2>
            {buttonTitle && !isCancelled ? (
              <MaterialIcon name="chevron-right" size={20} color={colors.primary} />
            ) : null}
          </View>
        </View>
      </View>
    </Card>
  );
}

/**
 * The store's column takes the free width, so a long name wraps to its two lines before it can
 * push the amount aside.
 */
const styles = StyleSheet.create({
  card: { marginVertical: Spacing.FOUR },
  row: { flexDirection: 'row' },
  texts: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', paddingTop: Spacing.EIGTH },
  store: { flex: 1, paddingLeft: Spacing.EIGTH, gap: Spacing.TWO },
  logo: { marginTop: Spacing.FOUR },
  amount: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', paddingLeft: Spacing.EIGTH },
});
