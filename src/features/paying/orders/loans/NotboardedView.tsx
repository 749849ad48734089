import { i18n } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';

/** The lender hasn't opened the loan's account yet. */
export function NotboardedView() {
  return <EmptyState title={i18n.t('loanDetailText')} />;
}
