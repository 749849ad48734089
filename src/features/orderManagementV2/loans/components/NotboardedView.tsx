/*
 * Shows one centred, scrollable text in place of the loan's figures; LoanDetailsView uses it while
 * the loan has no `account_open_date`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The lender hasn't opened the loan's account yet. */
export function NotboardedView() {
  return (
    <ScrollView>
      <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
        {i18n.t('loanDetailText')}
      </VorplaTextV2>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
