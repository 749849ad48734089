import { StyleSheet } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { canOpenURL, openURL } from '@/platform/linking';
import { buildSettings } from '@/core/config/buildSettings';
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { LegalText } from '@/components/links/LegalText';
import { NavigationService } from '@/navigation/routes/service';
import { ActionCard } from './ActionCard';

type Denial = { text: TextKey; button?: TextKey; hasHeading?: boolean };

const denials: Record<string, Denial | undefined> = {
  outstanding_failed_payments: {
    text: 'outstandingFailedPayments',
    button: 'managePayments',
    hasHeading: true,
  },
  unpaid_user_rescheduled_payment: {
    text: 'rescheduledPaymentsV2',
    button: 'managePayments',
    hasHeading: true,
  },
  exceeded_max_open_orders: { text: 'declinedDueMaxOpenOrders', button: 'manageOrders', hasHeading: true },
  insufficient_credit_limit: { text: 'limitExceededDescription', button: 'managePayments' },
  locked_virtual_card: { text: 'declinedDueToVirtualCardLock' },
  unavailable_in_your_state: { text: 'vorplaUnavailable' },
  merchant_lending_limit_over_time: { text: 'vorplaUnavailable' },
  exceeds_new_customer_order_threshold: { text: 'declineMessageNewCustomerOrderThreshold' },
  // These codes are the keys of their own texts.
  duplicate_account: { text: 'duplicate_account' },
  voip: { text: 'voip' },
};

export const openOrders = () =>
  NavigationService.navigate({
    routeName: 'Protected',
    params: { screen: 'Orders', params: { screen: 'OrdersList', params: { scrollUp: true } } },
  });

type Props = { denialCode: string; isCard?: boolean };

/** The reason of a declined card in words. Only as a card does it have a heading and a button. */
export function VCDenial({ denialCode, isCard = false }: Props) {
  const { text, button, hasHeading }: Denial = denials[denialCode] ?? { text: 'genericDecline' };
  return (
    <ActionCard
      description={i18n.t(text)}
      hideHeadingText={!isCard || !hasHeading}
      removeBorder={!isCard}
      primaryActionTitle={isCard && button ? i18n.t(button) : undefined}
      primaryButtonOnPress={openOrders}
    >
      {denialCode === 'voip' && <SupportContacts />}
    </ActionCard>
  );
}

function SupportContacts() {
  const phone = '+1 (888) 555-0141';
  const email = buildSettings.SUPPORT_EMAIL ?? '';
  const open = (link: string) => () => {
    canOpenURL(link)
      .then((can) => (can ? openURL(link) : undefined))
      .catch(captureException);
  };
  return (
    <LegalText
      dynamicType="Body"
      style={styles.contacts}
      parts={[
        `${i18n.t('CallVorplaShopperSupport')}\u00a0`,
        { text: phone, onPress: open(`tel:${phone.replace(/[^\d+]/g, '')}`) },
        ` ${i18n.t('emailat')}\u00a0`,
        { text: i18n.t('emailatvorpla', { email }), onPress: open(`mailto:${email}`) },
      ]}
    />
  );
}

const styles = StyleSheet.create({ contacts: { textAlign: 'center' } });
