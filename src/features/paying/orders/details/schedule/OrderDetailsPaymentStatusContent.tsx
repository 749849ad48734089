/*
 * Draws a status that the caller has already worked out, together with the payment it belongs to.
 * The coloured text is built once and then placed in one of two frames: a badge that opens a
 * popover while the payment is processing, or a plain line otherwise. The container style goes on
 * the outer view in both, so the caller's spacing doesn't depend on the status.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PopoverButton } from '@/components/tooltip/PopoverButton';
import { PaymentStatus, type PaymentStatusText } from '../../model/orderConstants';
import { getPaymentStatusColor, getPaymentStatusIcon } from '../../model/orderHelpers';
import type { PaymentDetail } from '../../model/types';

type OrderDetailsPaymentStatusContentProps = {
  /**
   * A translation key, or the empty string when no key fits; the payment's own payment_status is
   * then shown untranslated.
   */
  status: TextKey | '';
  payment: PaymentDetail;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The status in words. "Processing" explains how long that takes. */
export function OrderDetailsPaymentStatusContent({
  status,
  payment,
  containerStyle,
}: OrderDetailsPaymentStatusContentProps) {
  const { colors } = useAppTheme();
  // The cast only satisfies the type checker: the status can be empty or another text key here.
  // Without a colour the text gets no style override and keeps its default.
  const color = getPaymentStatusColor(status as PaymentStatusText);
  const text = (
    <VorplaTextV2 dynamicType="Caption1" style={color ? { color } : undefined}>
      {status ? i18n.t(status) : payment.payment_status}
    </VorplaTextV2>
  );
  // This status leaves early because it alone needs something to press; the explanation sits in
  // the popover, whose text and background swap the theme's text and card colours.
  if (status === PaymentStatus.Processing) {
    return (
      <View style={containerStyle}>
        <PopoverButton
          testID="processing-status-test"
          popoverStyle={[styles.popover, { backgroundColor: colors.text }]}
          explanation={
            <VorplaTextV2
              dynamicType="Caption1"
              style={{ color: colors.card }}
              testID="processing-status-description"
            >
              {i18n.t('processingTime')}
            </VorplaTextV2>
          }
          style={[styles.line, styles.badge, { backgroundColor: colors.warningBackground }]}
        >
          {text}
        </PopoverButton>
      </View>
    );
  }
  // Paid and PaidLate put an icon before the words in the same colour as the text. Other statuses
  // show words alone.
  return (
    <View style={containerStyle}>
      <View style={styles.line} testID="other-than-processing-status">
        {status === PaymentStatus.Paid || status === PaymentStatus.PaidLate ? (
          <MaterialIcon
            name={getPaymentStatusIcon(status)}
            size={14}
            color={color}
            style={styles.icon}
            testID="payment-status-icon-test"
          />
        ) : null}
        {text}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', height: 20, borderRadius: 10 },
  badge: { justifyContent: 'center', paddingHorizontal: Spacing.EIGTH },
  icon: { marginRight: Spacing.FOUR },
  popover: { padding: Spacing.EIGTH },
});
