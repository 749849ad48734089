/*
 * Draws the page for an order whose outcome is unknown, with one button that asks for another
 * look. It keeps no state: the caller does the checking and passes its progress in.
 */
import { NoConnection } from '@/components/illustrations/NoConnection';
import type { HeaderBarProps } from '@/components/modals/HeaderBar';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { i18n } from '@/core/i18n/i18n';

/**
 * `isChecking` puts the button into its loading state, so the caller has to reset it once the
 * check ends.
 */
type Props = { header: HeaderBarProps; isChecking: boolean; onCheckAgain: () => void };

/** Nobody can tell whether the order was placed. */
export function UnconfirmedOrder({ header, isChecking, onCheckAgain }: Props) {
  return (
    <Page
      header={header}
      foot={
        <PageButton title={i18n.t('checkout.checkAgain')} isLoading={isChecking} onPress={onCheckAgain} />
      }
    >
      <EmptyState
        role="alert"
        picture={<NoConnection width={180} />}
        title={i18n.t('checkout.unconfirmed')}
        text={i18n.t('checkout.unconfirmedText')}
      />
    </Page>
  );
}
