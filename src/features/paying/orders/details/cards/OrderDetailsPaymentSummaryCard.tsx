/*
 * Lists the money of one order in a card, from the purchase total through returns, payments and
 * refunds to what is still due. Amounts are shown as the order carries them, in cents; only the
 * new purchase amount is computed here. Add-ons of the provider "seel" get rows of their own while
 * the feature flag is on: one as included, and a second, negative one where something of it was
 * refunded.
 */
import { StyleSheet } from 'react-native';
import { useSeelGuaranteeFeatureFlag } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Divider } from '@/components/modals/Divider';
import { AmountRow } from '@/components/page/AmountRow';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { Order } from '../../model/types';
import { SeelLogo } from './SeelLogo';

/** The money of the purchase itself: fees and credit have their own box. */
export function OrderDetailsPaymentSummaryCard({ order }: { order: Order }) {
  const isSeelOn = useSeelGuaranteeFeatureFlag();
  // An order without addons counts as having none, and with the flag off the list is empty as
  // well, so both maps below draw nothing. These rows only inform: their amounts enter no sum in
  // this component.
  const guarantees = isSeelOn ? (order.addons ?? []).filter(({ provider }) => provider === 'seel') : [];
  const guarantee = i18n.t('seelShipmentGuarantee.title');
  // The new purchase row shows total minus returned: 10000 with 2500 returned gives 7500 cents.
  // What was issued to the shopper is a separate field and plays no part in that difference.
  const { total_amount_in_cents: total, total_refund_in_cents: returned } = order;
  // The closing footnote hangs on money issued to the shopper being above 0, not on returned, so a
  // return alone doesn't bring it up.
  return (
    <Card containerStyle={styles.card} shadow="none" testID="order-summary">
      <Section title={i18n.t('paymentSummary')} />
      <AmountRow label={i18n.t('purchaseTotalText')} cents={total} />
      {guarantees.map((addon, index) => (
        <AmountRow
          key={index}
          label={`${guarantee} ${i18n.t('seelShipmentGuarantee.included')}`}
          cents={addon.amount_in_cents}
          color="info"
        >
          <SeelLogo width={35} height={17} />
        </AmountRow>
      ))}
      <AmountRow label={i18n.t('returnsText')} cents={returned} />
      {guarantees
        .filter((addon) => addon.total_refunded_in_cents > 0)
        .map((addon, index) => (
          <AmountRow
            key={index}
            label={`${guarantee} ${i18n.t('seelShipmentGuarantee.refund')}`}
            cents={addon.total_refunded_in_cents}
            isNegative
          >
            <SeelLogo width={35} height={17} />
          </AmountRow>
        ))}
      <Divider style={styles.divider} />
      <AmountRow label={i18n.t('newPurchaseText')} cents={total - returned} />
      <AmountRow label={i18n.t('paidTotalText')} cents={order.paid_amount_in_cents} />
      <Divider style={styles.divider} />
      <AmountRow label={i18n.t('refundIssuedText')} cents={order.total_refund_issued_to_user_in_cents} />
      <Divider style={styles.divider} />
      <AmountRow isTotal label={i18n.t('remainingDueText')} cents={order.unpaid_amount_in_cents} />
      {order.total_refund_issued_to_user_in_cents > 0 ? (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('refundDurationText')}
        </VorplaTextV2>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: Spacing.EIGTH },
  divider: { marginVertical: Spacing.EIGTH },
});
