/*
 * Lays out the page of a lender's loan from its two props alone; it keeps no state and loads
 * nothing. The balance decides how much is shown: header, order number, amounts and agreement link
 * are rendered whatever it is, while the monthly payment, the e-mail callout and the portal note
 * need a loan that is still open. The amounts come from the same `loan` that the conditions here
 * read.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Alert } from '@/components/messages/Alert';
import { GUTTER } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { LongTermLendingDetails, Order } from '../model/types';
import { LoanAgreementLink } from './LoanAgreementLink';
import { LoanAmounts } from './LoanAmounts';
import { LoanOrderHeader } from './LoanOrderHeader';

/**
 * Names put into the translated texts, which take them as `lender`. The keys are the values of
 * `lender_id`.
 */
const lenderNames = { ally: 'Ally', bread: 'Bread', oportun: 'Oportun' };

/** An order with a loan that its lender looks after. */
export function LongTermLoan({ order, loan }: { order: Order; loan: LongTermLendingDetails }) {
  // A missing or null balance counts as 0, so such a loan is laid out like a repaid one. A balance
  // of 1 cent is enough to keep it open.
  const isOpen = (loan.current_balance_in_cents ?? 0) > 0;
  const lender = lenderNames[loan.lender_id];
  return (
    <Page isFlush>
      <LoanOrderHeader order={order} loan={loan} />
      <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.centred}>
        {i18n.t('orderDetails.orderNumber', { orderNumber: order.external_order_number })}
      </VorplaTextV2>
      <Section title={i18n.t('longTermLending.paymentPlan')} style={styles.heading} />
      <Card shadow="none">
        {isOpen && loan.monthly_payment_in_cents ? (
          <VorplaTextV2 dynamicType="Title2" style={styles.installment}>
            {i18n.t('longTermLending.perMonth', {
              amount: i18n.formatCents(loan.monthly_payment_in_cents),
            })}
          </VorplaTextV2>
        ) : null}
        <LoanAmounts loan={loan} />
      </Card>
      {isOpen ? (
        <Alert
          color="info"
          iconName="mail-outline"
          subTitle={i18n.t('longTermLending.emailCallout', { lender })}
          containerStyle={styles.callout}
        />
      ) : null}
      {isOpen && loan.lender_id === 'bread' ? (
        <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.disclaimer}>
          {i18n.t('longTermLending.memberPortal', { lender })}
        </VorplaTextV2>
      ) : null}
      <View style={styles.links}>
        <LoanAgreementLink link={loan.truth_in_lending_link} />
      </View>
    </Page>
  );
}

/**
 * The page is flush, so the heading, callout and disclaimer bring their own `GUTTER` at the sides.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  heading: { marginHorizontal: GUTTER, marginTop: Spacing.TWENTYFOUR },
  installment: { marginBottom: Spacing.EIGTH },
  callout: { marginHorizontal: GUTTER, marginTop: Spacing.SIXTEEN },
  disclaimer: { marginHorizontal: GUTTER, marginTop: Spacing.SIXTEEN },
  links: { alignItems: 'center', marginTop: Spacing.SIXTEEN },
});
