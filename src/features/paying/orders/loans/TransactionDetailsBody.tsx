/*
 * Presents the one-time card and leaves its loading to the parent. Whether `card.pan` is there
 * decides the middle of the page: with a number the button opens the details modal, without one
 * the same button calls `onRetry` and an error stands below. The only state held here is whether
 * the modal is open; number, security code and expiry go straight from the props to the modal. Two
 * fixed questions and a help link follow.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { BaseButton } from '@/components/buttons/BaseButton';
import { LinkButton } from '@/components/buttons/LinkButton';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { VirtualCardDetailsModal } from '../details/sheets/VirtualCardDetailsModal';
import type { Order, VirtualCardDetails } from '../model/types';
import { Question } from './Question';

type TransactionDetailsBodyProps = {
  /**
   * Optional, because the page also works without an order: just the line that names the store is
   * left out.
   */
  order?: Order;
  /**
   * Read afresh on each render and not copied into state, so once the parent's details change, the
   * page and the modal follow.
   */
  virtualCardDetails: VirtualCardDetails;
  /**
   * Offered only while there is no card number; it should start the same request that the parent
   * made at first.
   */
  onRetry: () => void;
};

/** The card behind an order, and what shoppers ask about it. */
export function TransactionDetailsBody({
  order,
  virtualCardDetails: card,
  onRetry,
}: TransactionDetailsBodyProps) {
  const { colors } = useAppTheme();
  // Lives beside the card's data, not in the modal, since the button and the modal's own `onClose`
  // both change it.
  const [isCardOpen, setIsCardOpen] = useState(false);
  // Worked out during render, so the link takes the configuration and the locale that hold at that
  // moment.
  const help = addLocaleToUrl(ConfigMap.getCurrent().urls.shopperHelp);
  return (
    <>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {i18n.t('transactionDetails')}
      </VorplaTextV2>
      {order ? (
        <VorplaTextV2 dynamicType="Body" color="info" fsClass="fs-exclude">
          {i18n.t('oneTimeCard.connectedOrder', { store: order.merchant_name })}
        </VorplaTextV2>
      ) : null}
      <View style={[styles.card, { borderColor: colors.border }]}>
        <MaterialIcon name="credit-card" size={24} color={colors.grayIcon} />
        <VorplaTextV2 dynamicType="Subhead" style={styles.label}>
          {i18n.t('oneTimeCard.name')}
        </VorplaTextV2>
        <BaseButton
          type="text"
          text={i18n.t(card.pan ? 'oneTimeCard.viewCard' : 'tryAgain')}
          onPress={card.pan ? () => setIsCardOpen(true) : onRetry}
        />
      </View>
      {card.pan ? null : (
        <VorplaTextV2 dynamicType="Footnote" color="error" role="alert">
          {i18n.t('oneTimeCard.cardFailed')}
        </VorplaTextV2>
      )}
      {card.pan && !card.is_alive ? (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('oneTimeCard.cardClosed')}
        </VorplaTextV2>
      ) : null}
      <Divider style={styles.divider} />
      <Question
        icon="help-outline"
        question={i18n.t('oneTimeCard.whatIsIt.question')}
        answer={i18n.t('oneTimeCard.whatIsIt.answer')}
      />
      <Question
        icon="history"
        question={i18n.t('oneTimeCard.refunds.question')}
        answer={i18n.t('oneTimeCard.refunds.answer')}
      />
      <LinkButton title={i18n.t('learnMore')} onPress={() => void openUrl(help)} />
      <VirtualCardDetailsModal
        isVisible={isCardOpen}
        onClose={() => setIsCardOpen(false)}
        cardNumber={card.pan}
        securityCode={card.cvv_number}
        validThru={card.expiration_date}
      />
    </>
  );
}

/**
 * `minHeight` and not a fixed height, so that the row can grow with larger text. The label's
 * `flex: 1` pushes the button to the far end.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 72,
    paddingHorizontal: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
  },
  label: { flex: 1 },
  divider: { marginVertical: Spacing.EIGTH },
});
