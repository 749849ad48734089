/*
 * Lists the movements of the stored balance below the amount that is available. Each time the
 * screen gains focus it asks for page 0, and reaching the end of the list asks for the next page.
 * The movements and the paging state both live in the store, where the paging status tells the
 * list whether it is loading, has failed or may go on.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { EmptyState } from '@/components/page/EmptyState';
import { LeadingFact } from '@/components/page/LeadingFact';
import { ListPage } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { getVorplaBalanceTransactionsRequest } from '../model/paymentMethodActions';
import { TransactionRow } from './TransactionRow';

/** The stored balance, and where it came from and went. */
export function VorplaBalanceScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Decides only about the button for adding money; the balance and its movements are shown either
  // way.
  const canLoad = useIsStandardUser();
  const balance = useAppSelector((state) => state.paymentMethodManagement.vorplaBalanceTransactions);
  // nextPage is null once the last page is in, and askedPage is the page last requested. Together
  // with the status they tell a first load or a further page, which show as loading, from a
  // refresh of page 0 over a balance already held, which doesn't.
  const { status, nextPage, askedPage } = useAppSelector(
    (state) => state.paymentMethodManagement.vorplaBalancePaging,
  );
  // Page 0 starts the list anew, while later pages add to it.
  const load = (page: number) => dispatch(getVorplaBalanceTransactionsRequest(page));

  // Bound to focus rather than mounting, so coming back from adding money brings the new balance.
  // The callback has to keep its identity: useFocusEffect runs again for a new function, so
  // without useCallback each render would send a request whose answer causes the next render.
  useFocusEffect(
    useCallback(() => {
      dispatch(getVorplaBalanceTransactionsRequest(0));
    }, [dispatch]),
  );

  // A retry repeats askedPage, so a failure on page 2 asks for page 2 and not for the whole list.
  // The index is part of the key because two movements may carry the same post date.
  return (
    <ListPage
      data={balance?.updates}
      renderItem={({ item }) => <TransactionRow transaction={item} />}
      keyExtractor={(item, index) => `${item.post_date} ${index}`}
      isLoading={status === 'idle' || (status === 'inProgress' && (!balance || askedPage > 0))}
      hasFailed={status === 'failure'}
      failedText={i18n.t('vorplaBalanceView.notLoaded')}
      onRetry={() => load(askedPage)}
      onRefresh={() => load(0)}
      onEndReached={() => {
        // The end can be reached again while a page is still under way. Waiting for 'success'
        // avoids asking for the same page twice, and leaves a failed page to the retry.
        if (status === 'success' && nextPage !== null) load(nextPage);
      }}
      listProps={{ tabIndex: 0, accessibilityLabel: i18n.t('vorplaBalanceView.transactions') }}
      top={
        balance ? (
          <View style={styles.top}>
            <LeadingFact
              label={i18n.t('vorplaBalanceView.available')}
              value={i18n.formatCents(balance.available_balance_in_cents)}
              note={i18n.t('vorplaBalanceView.purpose')}
              testID="balance-amount"
            />
            {canLoad ? (
              <PageButton
                title={i18n.t('vorplaBalanceView.addMoney')}
                onPress={() => navigation.navigate('AddVorplaBalance')}
              />
            ) : null}
            {balance.updates.length ? <Section title={i18n.t('vorplaBalanceView.transactions')} /> : null}
          </View>
        ) : undefined
      }
      empty={
        <EmptyState
          picture={<EmptyPaymentMethods width={180} />}
          title={i18n.t('vorplaBalanceView.noTransactions')}
          text={i18n.t('vorplaBalanceView.noTransactionsText')}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ top: { gap: Spacing.SIXTEEN } });
