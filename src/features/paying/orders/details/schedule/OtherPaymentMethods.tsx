/*
 * Lists the payers of a split instalment, one row for each balance entry and then one for the card
 * or bank account. The balance rows format their own amounts from cents, while the account's
 * amount arrives already converted, so the two must not be mixed up.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getInstitutionIcon } from '../../model/orderHelpers';
import type { PaymentDetail } from '../../model/types';
import { VorplaBalancePaymentSchedule } from './VorplaBalancePaymentSchedule';

type OtherPaymentMethodsProps = {
  /**
   * Supplies the balance entries, the method code that picks the icon and the account's short id.
   * The account must be present, because its id is read without a check; a missing balance list
   * simply gives no balance rows.
   */
  item: PaymentDetail;
  /** What the account paid, in currency units. */
  amount: number;
};

/** Who paid how much of an instalment: the balance, and then the account. */
export function OtherPaymentMethods({ item, amount }: OtherPaymentMethodsProps) {
  const { colors } = useAppTheme();
  return (
    <View>
      {item.vorpla_balance?.map((balance, index) => (
        <VorplaBalancePaymentSchedule key={index} balance={balance} />
      ))}
      <View style={styles.row}>
        <View style={styles.name}>
          <MaterialIcon
            name={getInstitutionIcon(item.payment_method_type_code)}
            size={18}
            color={colors.grayIcon}
          />
          <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.label} fsClass="fs-exclude">
            {i18n.t('paymentDescription', { accountShortID: item.account.account_short_id })}
          </VorplaTextV2>
        </View>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {i18n.toCurrency(amount)}
        </VorplaTextV2>
      </View>
    </View>
  );
}

/**
 * The name may shrink and its label may wrap, which leaves the amount its room at the end of the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacing.EIGTH + Spacing.FOUR,
  },
  name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  label: { flexShrink: 1, marginLeft: Spacing.FOUR },
});
