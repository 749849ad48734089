/*
 * Shows the sum owed, a line of text and a button to pay, in one card. The sum comes from the
 * store and the payment flow from `useMakeAPayment`, so the host passes nothing in.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Card } from '@/components/containers/Card';
import { AmountRow } from '@/components/page/AmountRow';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectTotalOwed } from '@/features/paying/orders/model/orderSelectors';
import { useMakeAPayment } from './model/useMakeAPayment';

/** What the orders hold of the spending power, and the way to free it. */
export function TotalOwed() {
  const owed = useAppSelector(selectTotalOwed);
  const pay = useMakeAPayment();
  // Zero and a sum that isn't known yet both leave the card out. The check has to stay below the
  // hooks, which React needs to run in the same order on every render.
  if (!owed) return null;
  return (
    <Card testID="total-owed">
      <View style={styles.content}>
        <View>
          <AmountRow isTotal label={i18n.t('vorplaSP.totalOwed')} cents={owed} />
          <VorplaTextV2 dynamicType="Body" color="info">
            {i18n.t('vorplaSP.payToFree')}
          </VorplaTextV2>
        </View>
        <PageButton title={i18n.t('orderDetails.makeAPayment')} onPress={pay} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ content: { gap: Spacing.SIXTEEN } });
