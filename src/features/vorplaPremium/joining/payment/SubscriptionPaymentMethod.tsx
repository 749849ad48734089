/*
 * Draws the pressable row that shows how a join is paid. Without a method, the same row invites
 * the shopper to add a card, and a press goes to the caller's `onPress` either way.
 */
import { i18n } from '@/core/i18n/i18n';
import { Row } from '@/components/page/Row';
import { PaymentMethodIcon } from '@/features/paymentMethodManagement/components/PaymentMethodIcon';
import { formattedHiddenShortCardNumber } from '@/features/paymentMethodManagement/paymentMethodHelpers';
import type { PaymentMethodAccount } from '@/features/paymentMethodManagement/types';

type Props = { method?: PaymentMethodAccount; onPress: () => void };

/** The method that joining will charge. */
export function SubscriptionPaymentMethod({ method, onPress }: Props) {
  // Stays undefined when there is no method, and the title's check then picks the add-card text.
  const number = method && formattedHiddenShortCardNumber(method.account_short_id);
  return (
    <Row
      testID="planPaymentMethod"
      fsClass="fs-exclude"
      left={<PaymentMethodIcon selectedPaymentMethod={method} />}
      title={number ? i18n.t('joinPlan.payWith', { number }) : i18n.t('lumivoAndPremiumModalV2.addCard')}
      onPress={onPress}
    />
  );
}
