/*
 * Lists the figures of the loan handed over by the route, with a button for its agreement at the
 * foot. Without a loan or an opening date, a notice takes the place of the figures.
 */
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Section } from '@/components/page/Section';
import { useRouteParams } from '@/navigation/routes/hooks';
import { LoanDetailItemView } from './LoanDetailItemView';
import { NotboardedView } from './NotboardedView';
import { loanFigures } from './loanFigures';

/** The figures of a loan, as its lender reports them. */
export function LoanDetailsView() {
  // The loan may be missing, hence the `?.` below. The button then has no link and is disabled,
  // and the notice shows.
  const { loanDetails: loan } = useRouteParams<'LoanDetails'>();
  const link = loan?.truth_in_lending_link;
  return (
    <Page
      foot={
        <PageButton
          title={i18n.t('viewLoanAgreement').toLowerCase()}
          disabled={!link}
          onPress={link ? () => void openUrl(link) : undefined}
        />
      }
    >
      <Section title={i18n.t('loanDetail')}>
        {loan?.account_open_date ? (
          loanFigures(loan).map(([name, value]) => (
            <LoanDetailItemView key={name} name={i18n.t(name)} val={value} />
          ))
        ) : (
          <NotboardedView />
        )}
      </Section>
    </Page>
  );
}
