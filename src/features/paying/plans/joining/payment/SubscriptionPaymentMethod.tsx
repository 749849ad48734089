/*
 * Shows the shopper's payment method as one pressable row, or an invitation to add a card when
 * there is none. It keeps no state: the caller hands in the method and decides what a press does,
 * so one handler serves both cases.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Row } from '@/components/page/Row';
import { theme } from '@/components/styles/theme';
import { PaymentMethodIcon } from '@/features/shopper/paymentMethods/common/PaymentMethodIcon';
import { formattedHiddenShortCardNumber } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { ColorMode } from '../../model/types';

type Props = { method?: PaymentMethodAccount; onPress: () => void; mode?: ColorMode };

/** The method that joining will charge. */
export function SubscriptionPaymentMethod({ method, onPress, mode = 'light' }: Props) {
  // Undefined without a method. The row's title turns on this value and not on `method`, so an
  // empty number would bring up the add-card title too.
  const number = method && formattedHiddenShortCardNumber(method.account_short_id);
  return (
    <View style={mode === 'dark' && styles.onDark}>
      <Row
        testID="planPaymentMethod"
        fsClass="fs-exclude"
        left={<PaymentMethodIcon selectedPaymentMethod={method} />}
        title={number ? i18n.t('joinPlan.payWith', { number }) : i18n.t('lumivoAndPremiumModalV2.addCard')}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  onDark: { paddingHorizontal: 12, borderRadius: 10, backgroundColor: theme.colors.card },
});
