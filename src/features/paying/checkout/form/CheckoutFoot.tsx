/*
 * Draws the foot of the checkout: errors first, then today's amount with a link to the terms while
 * consent is missing, then a hint about the payment method, and last the button that places the
 * order. It judges nothing itself: readiness and amounts come from the order it is given, and a
 * press goes to the parent's callback. Closing the alert clears the error in the store.
 */
import { View, StyleSheet } from 'react-native';
import { RetryNote } from '@/components/messages/RetryNote';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { cancelXhrError } from '../model/checkoutActions';
import { ErrorAlert } from '../errors/ErrorAlert';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';
import type { Order } from '../flow/useOrder';
import { useFormatMoney } from '../money/useFormatMoney';
import { Note, TextButton } from './pieces';

type Props = { order: Order; isSaving: boolean; onComplete: () => void; onShowTerms: () => void };

/** Always in sight: what went wrong, what is still missing, and the button. */
export function CheckoutFoot({ order, isSaving, onComplete, onShowTerms }: Props) {
  const { dispatch } = useCheckoutSession();
  const { xhrError, isLoading } = useCheckoutState();
  const money = useFormatMoney();
  const { fee } = order.upsell;
  // The button keeps its spinner once the outcome is "placed", even when the store is no longer
  // loading, so the page doesn't seem to wait for another press.
  return (
    <>
      {xhrError ? <ErrorAlert errors={xhrError} onClose={() => dispatch(cancelXhrError())} /> : null}
      {fee.hasFailed && <RetryNote text={i18n.t('checkout.noFee')} onRetry={fee.retry} />}
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Subhead">
          {i18n.t('checkout.dueToday', { amount: money(order.figures.today) })}
        </VorplaTextV2>
        {!order.checked && <TextButton title={i18n.t('checkout.toTerms')} onPress={onShowTerms} />}
      </View>
      {!order.accounts.areChosen && !isSaving && <Note color="error">{i18n.t('checkout.needsMethod')}</Note>}
      <PageButton
        testID="complete-order-btn"
        title={i18n.t('checkout.complete')}
        disabled={!order.isReady || isSaving}
        isLoading={isLoading || order.outcome?.kind === 'placed'}
        onPress={onComplete}
      />
    </>
  );
}

/**
 * The minimum height keeps the row from shrinking when the link goes after consent; the negative
 * margin gives part of that height back to the space around it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: Spacing.EIGTH,
    minHeight: 44,
    marginVertical: -Spacing.SIX,
  },
});
