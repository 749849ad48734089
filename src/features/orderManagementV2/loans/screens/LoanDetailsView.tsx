/*
 * Lists a loan's figures once its account has an opening date, and a note until then. Under either
 * stands the button for the loan agreement, which depends on the link alone. The loan comes whole
 * in the route's params, and nothing is loaded here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { LoanDetailItemView } from '../components/LoanDetailItemView';
import { NotboardedView } from '../components/NotboardedView';
import { loanFigures } from '../loanFigures';

/** The figures of a loan, as its lender reports them. */
export function LoanDetailsView() {
  // The loan may be absent: then the note shows and the button is disabled.
  const { loanDetails: loan } = useRouteParams<'LoanDetails'>();
  // Independent of the opening date, so the agreement can be read before the account is open. In
  // the list of figures each text key also serves as the React key, so loanFigures must not return
  // a name twice.
  const link = loan?.truth_in_lending_link;
  return (
    <StyledSafeArea edges={['left', 'right']}>
      <ScrollView contentContainerStyle={styles.content}>
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
          {i18n.t('loanDetail')}
        </VorplaTextV2>
        {loan?.account_open_date ? (
          loanFigures(loan).map(([name, value]) => (
            <LoanDetailItemView key={name} name={i18n.t(name)} val={value} />
          ))
        ) : (
          <NotboardedView />
        )}
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('viewLoanAgreement').toLowerCase()}
          disabled={!link}
          onPress={link ? () => void openUrl(link) : undefined}
          containerStyle={styles.button}
        />
      </ScrollView>
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  content: { padding: Spacing.SIXTEEN + Spacing.FOUR },
  title: { textAlign: 'center', marginBottom: Spacing.SIXTEEN },
  button: { marginTop: Spacing.TWENTYFOUR },
});
