/*
 * Confirms on a full screen that instalments are paid. Everything hangs on whether there is a
 * receipt: with one, the page tells how many were paid and lists the lines and the total; without
 * one, it only says that they are already paid. The caller controls visibility and passes in
 * finished amounts, so nothing is calculated here.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { Divider } from '@/components/modals/Divider';
import { ModalHost } from '@/components/modals/ModalHost';
import { AmountRow } from '@/components/page/AmountRow';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { Receipt } from '../../model/paying/outcome';

type Props = {
  isVisible: boolean;
  /**
   * Used only together with a receipt; the text for an already paid order doesn't mention a
   * number.
   */
  numberOfPayments: number;
  /** Missing when the order tells that it is paid, but nobody knows how. */
  receipt?: Receipt;
  /** Of a payment in cash. */
  barcodeNumber?: string;
  /**
   * Serves both the modal host and the button at the foot. It only asks for closing: the page goes
   * away once the caller sets isVisible to false.
   */
  onClose: () => void;
  /** After the page has gone. */
  onModalHide?: () => void;
};

/** The money has arrived: what was paid, and with what. */
export function OrderPaymentDetailsSuccessModal({
  isVisible,
  numberOfPayments,
  receipt,
  barcodeNumber,
  onClose,
  onModalHide,
}: Props) {
  // Exactly 1 takes the singular text; 0 would take the plural one, like 2 or more.
  const isOne = numberOfPayments === 1;
  // Also read out as the accessibility label of the modal, so the spoken and the visible title
  // stay the same.
  const title = i18n.t(receipt ? 'paymentSuccess.title' : 'paymentSuccess.alreadyPaidTitle');
  // With a receipt and 3 instalments this is severalPaid with a count of 3. Without a receipt the
  // count is left out, however many there were.
  const text = receipt
    ? i18n.t(isOne ? 'paymentSuccess.onePaid' : 'paymentSuccess.severalPaid', { count: numberOfPayments })
    : i18n.t('paymentSuccess.alreadyPaid');
  return (
    <ModalHost
      isVisible={isVisible}
      position="fullScreen"
      onClose={onClose}
      onModalHide={onModalHide}
      accessibilityLabel={title}
    >
      <Page
        hasTopEdge
        contentStyle={styles.page}
        foot={
          <PageButton title={i18n.t('paymentSuccess.done')} onPress={onClose} testID="payment-success-done" />
        }
      >
        <SuccessIcon isAnimated />
        <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
          {title}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {text}
        </VorplaTextV2>
        {receipt ? (
          <Card shadow="none" containerStyle={styles.box} fsClass="fs-mask" testID="payment-receipt">
            {receipt.lines.map(({ label, cents }, index) => (
              <AmountRow key={index} label={label} cents={cents} color="info" />
            ))}
            {barcodeNumber ? (
              <VorplaTextV2 dynamicType="Caption1" color="info">
                {i18n.t('paymentSuccess.barcode', { barcodeNumber })}
              </VorplaTextV2>
            ) : null}
            <Divider style={styles.divider} />
            <AmountRow label={i18n.t('paymentSuccess.totalPaid')} cents={receipt.totalCents} isTotal />
          </Card>
        ) : null}
      </Page>
    </ModalHost>
  );
}

/**
 * The box sets its own top margin on top of the gap that the page puts between its children.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: Spacing.EIGTH },
  text: { textAlign: 'center' },
  box: { marginTop: Spacing.TWENTYFOUR },
  divider: { marginVertical: Spacing.EIGTH },
});
