import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Glyph } from '@/components/icons/Glyph';
import { Alert } from '@/components/messages/Alert';
import { RetryNote } from '@/components/messages/RetryNote';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isBankAccount } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { formattedHiddenShortCardNumber } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { PlanPayment } from '../../joining/payment/usePlanPaymentMethod';

function MethodLine({ method }: { method: PaymentMethodAccount }) {
  const isBank = isBankAccount(method);
  const logo = method.card_logo_url || (isBank && method.bank_logo_url);
  const accountShortID = method.account_short_id;
  const number = isBank
    ? formattedHiddenShortCardNumber(accountShortID)
    : i18n.t('cardDescV2', { accountShortID });
  return (
    <Card contentStyle={styles.row} fsClass="fs-exclude">
      {logo ? (
        <Image
          testID="payment-method-detail-logo"
          source={logo}
          accessibilityLabel=""
          contentFit="contain"
          style={styles.logo}
        />
      ) : (
        <View testID="payment-method-detail-default-icon">
          <Glyph
            family="FontAwesome"
            name={isBank ? 'institution' : 'credit-card'}
            size={20}
            color={theme.colors.subTextV2}
          />
        </View>
      )}
      <VorplaTextV2
        dynamicType="Subhead"
        style={styles.text}
      >{`${method.display_name} ${number.trim()}`}</VorplaTextV2>
    </Card>
  );
}

/** What renewals are charged to. */
export function PaymentMethodDetail({ payment: { method, hasFailed, reload } }: { payment: PlanPayment }) {
  return (
    <Section title={i18n.t('paymentMethodSubscription.title')}>
      <View style={styles.column}>
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t('paymentMethodSubscription.subscriptionRenewals')}
        </VorplaTextV2>
        {method ? <MethodLine method={method} /> : null}
        {hasFailed ? <RetryNote text={i18n.t('paymentMethodsNotLoaded')} onRetry={reload} /> : null}
        <Alert
          color="info"
          title={i18n.t('paymentMethodSubscription.infoText')}
          titleProps={{ dynamicType: 'Caption1' }}
        />
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 36, height: 24 },
  text: { flex: 1 },
});
