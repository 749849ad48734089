import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { LinkButton } from '@/components/buttons/LinkButton';

/** Nothing while the lender hasn't sent the agreement. */
export function LoanAgreementLink({ link }: { link?: string }) {
  return link ? <LinkButton title={i18n.t('viewLoanAgreement')} onPress={() => void openUrl(link)} /> : null;
}
