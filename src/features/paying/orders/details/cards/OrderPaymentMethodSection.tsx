/*
 * Shows the method that pays the rest of an order, then the heading of the repayment schedule with
 * the number of reschedules left. OrderPaymentMethodCard draws the method, and methodDisclaimer
 * works out its note from the order, the account and two flags. The schedule's payments themselves
 * are not drawn here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { computeReschedulesRemainingText } from '../../model/orderHelpers';
import type { Order } from '../../model/types';
import { methodDisclaimer } from '../methodDisclaimer';
import { OrderPaymentMethodCard } from './OrderPaymentMethodCard';

type OrderPaymentMethodSectionProps = {
  order: Order;
  currentAccount?: PaymentMethodAccount;
  /**
   * Becomes the card's onPress. Left out, the card loses its arrow and can't be pressed.
   */
  handleSelectPaymentMethodModal?: () => void;
  /**
   * Left out, the link to the rules is gone, while the count of reschedules stays.
   */
  toggleRescheduleInformationModal?: () => void;
};

/** What pays the rest of an order, and how often its payments can still be moved. */
export function OrderPaymentMethodSection({
  order,
  currentAccount,
  handleSelectPaymentMethodModal,
  toggleRescheduleInformationModal,
}: OrderPaymentMethodSectionProps) {
  const { colors } = useAppTheme();
  const isLateSaverFeeOn = useLateSaverFeeUI();
  // Both flags are read here, by hooks, and reach methodDisclaimer as plain booleans.
  const isCardFeeOn = useAppSelector(selectHasCardFee);
  // Follows the same test as the card's border: an account or the flag keeps both neutral, and
  // with neither the title and the border turn to an error colour together. Undefined leaves the
  // colour to Section.
  const titleColor = currentAccount || isLateSaverFeeOn ? undefined : 'error';
  // The count ends in a no-break space, which keeps it apart from the link that follows in the
  // same row.
  return (
    <View style={styles.section}>
      <Section title={i18n.t('paymentMethodOrderHeader')} color={titleColor} style={styles.title} />
      <OrderPaymentMethodCard
        currentAccount={currentAccount}
        onPress={handleSelectPaymentMethodModal}
        disclaimerNote={methodDisclaimer(order, currentAccount, { isLateSaverFeeOn, isCardFeeOn })}
      />
      <Section title={i18n.t('repaymentScheduleHeader')} style={styles.title} />
      <View style={styles.reschedules}>
        <MaterialIcon name="info-outline" size={16} color={colors.primary} />
        <VorplaTextV2 dynamicType="Caption1" style={styles.count}>
          {`${computeReschedulesRemainingText(order.post_due_date_reschedules)}\u00a0`}
        </VorplaTextV2>
        {toggleRescheduleInformationModal ? (
          <Pressable
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => {
              // Recorded before the handler runs, so the event stands for the press itself and not
              // for what the handler does with it.
              GAEventCatalog.OrderMangement.RescheduleInstructionViewPressed();
              toggleRescheduleInformationModal();
            }}
          >
            <VorplaTextV2 dynamicType="Caption1" color="secondary">
              {i18n.t('learnMoreRescheduleRules')}
            </VorplaTextV2>
          </Pressable>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The count may shrink, so a long text wraps and leaves the link its room in the row.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: Spacing.SIXTEEN },
  title: { marginTop: Spacing.SIXTEEN },
  reschedules: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: Spacing.EIGTH + Spacing.FOUR,
  },
  count: { flexShrink: 1, marginLeft: Spacing.FOUR },
});
