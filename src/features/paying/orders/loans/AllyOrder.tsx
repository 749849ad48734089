/*
 * Puts together the page of one order with an Ally loan: header, amounts, a way to the loan's
 * figures, and links for paying and for the agreement. The header needs both order and loan, the
 * other parts only the loan. The one piece of state kept here is whether the payment notice is
 * open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Card } from '@/components/containers/Card';
import { Divider } from '@/components/modals/Divider';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import type { LongTermLendingDetails, Order } from '../model/types';
import { LoanAgreementLink } from './LoanAgreementLink';
import { LoanAmounts } from './LoanAmounts';
import { LoanOrderHeader } from './LoanOrderHeader';
import { NoticeModalView } from './NoticeModalView';

/** An order with a loan of Ally. */
export function AllyOrder({ order, loan }: { order: Order; loan: LongTermLendingDetails }) {
  // The loan itself travels as a route parameter, so `LoanDetails` shows it as it was at the
  // press.
  const { navigate } = useNavigation();
  // The notice is mounted only while this is true, and closes by calling back to set it to false.
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);
  return (
    <Page isFlush>
      <LoanOrderHeader order={order} loan={loan} />
      <Card shadow="none">
        <LoanAmounts loan={loan} />
        <Divider style={styles.divider} />
        <ArrowButton
          type="forward2"
          title={i18n.t('loanDetail')}
          onPress={() => navigate('LoanDetails', { loanDetails: loan })}
          style={styles.link}
        />
      </Card>
      <View style={styles.links}>
        <LinkButton title={i18n.t('loanDetails.howToPay')} onPress={() => setIsNoticeOpen(true)} />
        <LoanAgreementLink link={loan.truth_in_lending_link} />
      </View>
      {isNoticeOpen ? <NoticeModalView callBack={() => setIsNoticeOpen(false)} /> : null}
    </Page>
  );
}

const styles = StyleSheet.create({
  divider: { marginVertical: Spacing.EIGTH },
  link: { paddingHorizontal: 0 },
  links: { alignItems: 'center', gap: Spacing.EIGTH, marginTop: Spacing.TWENTYFOUR },
});
