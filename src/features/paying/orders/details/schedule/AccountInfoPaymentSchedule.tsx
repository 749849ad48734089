/*
 * Writes the small line about where an instalment's money comes from, in one of three forms. A
 * paid one names the store or the account, an open one without a method offers a link to choose
 * one, and any other says which instalment it is of how many. The checks run in that order, so a
 * paid instalment never shows the link.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useCashPayFeature, useVorplaBalance } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PaymentMethodTypeCode } from '../../model/orderConstants';
import { getInstitutionIcon } from '../../model/orderHelpers';
import type { PaymentDetail } from '../../model/types';

type AccountInfoPaymentScheduleProps = {
  item: PaymentDetail;
  /**
   * Decided by the parent, which also knows whether the order is pending or cancelled.
   */
  showNoPaymentMethod?: boolean;
  /**
   * Without it the link still shows, but a press does nothing.
   */
  handleSelectPaymentMethodModal?: () => void;
  /**
   * Used only for the "which of how many" text of an open instalment.
   */
  totalNumberOfPayments: number;
  /** Its parts are listed one by one instead. */
  hasMultiplePaymentMethods?: boolean;
};

/** What paid an instalment; for one that is still open, its place among the others. */
export function AccountInfoPaymentSchedule({
  item,
  showNoPaymentMethod = false,
  handleSelectPaymentMethodModal,
  totalNumberOfPayments,
  hasMultiplePaymentMethods = false,
}: AccountInfoPaymentScheduleProps) {
  const { colors } = useAppTheme();
  // Both flags are read before any return, as hooks must run on every render, even where the
  // result goes unused.
  const canPayInStore = useCashPayFeature();
  const isBalanceOn = useVorplaBalance();
  // Matches these two texts exactly; any other status goes on to the forms for open instalments.
  const isPaid = item.payment_status === 'Paid' || item.payment_status === 'Paid Late';

  if (isPaid) {
    // With the balance feature off, the single line is shown even if there were several sources,
    // so the row doesn't stay empty.
    if (hasMultiplePaymentMethods && isBalanceOn) return null;
    // With the feature off, an in-store payment is described by its account like the others, and
    // the retailer's name is left out too.
    const isPaidInStore = canPayInStore && item.payment_method_type_code === PaymentMethodTypeCode.InStore;
    return (
      <>
        <View style={styles.row} fsClass="fs-exclude">
          <MaterialIcon
            name={getInstitutionIcon(item.payment_method_type_code)}
            size={18}
            color={colors.grayIcon}
          />
          <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.text}>
            {isPaidInStore
              ? i18n.t('orderDetailsPaymentScheduleContainer.payInStore')
              : i18n.t('paymentDescription', { accountShortID: item.account.account_short_id })}
          </VorplaTextV2>
        </View>
        {isPaidInStore && item.retailer_name ? (
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {i18n.t('orderDetailsPaymentScheduleContainer.payInStoreLocation', {
              storeLocation: item.retailer_name,
            })}
          </VorplaTextV2>
        ) : null}
      </>
    );
  }
  // Takes the place of the instalment's number, so an open instalment shows either the missing
  // method or its position, not both.
  if (showNoPaymentMethod) {
    return (
      <Pressable
        accessibilityRole="button"
        onPress={() => handleSelectPaymentMethodModal?.()}
        style={styles.row}
      >
        <VorplaTextV2 dynamicType="Caption1" color="error">
          {i18n.t('paymentDetails.noPaymentMethod')}
        </VorplaTextV2>
        <MaterialIcon name="chevron-right" size={14} color={colors.errorAction} />
      </Pressable>
    );
  }
  // The second of four passes index 2 and a total of 4. The number comes from the instalment
  // itself, not from its place in a list.
  return (
    <VorplaTextV2 dynamicType="Caption1" color="info" fsClass="fs-exclude">
      {i18n.t('paymentIndexDescription', { index: item.installment_number, totalNumberOfPayments })}
    </VorplaTextV2>
  );
}

/**
 * `flexShrink` lets a long account text wrap beside the icon instead of pushing past the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, marginLeft: Spacing.FOUR },
});
