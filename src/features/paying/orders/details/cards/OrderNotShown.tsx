import { i18n } from '@/core/i18n/i18n';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { NavigationService } from '@/navigation/routes/service';

type OrderNotShownProps = {
  /** There is no such order, or it belongs to somebody else. Else loading it failed. */
  isMissing: boolean;
  onRetry: () => void;
};

/** In place of an order that can't be shown, with a way on. */
export function OrderNotShown({ isMissing, onRetry }: OrderNotShownProps) {
  const advice = useFailureAdvice();
  const openList = () =>
    NavigationService.navigate({ routeName: 'OrdersList', params: { showAllTab: true } });
  return (
    <Page>
      <EmptyState
        role="alert"
        picture={<EmptyOrders width={180} />}
        title={i18n.t(isMissing ? 'orderDetails.missing.title' : 'orderDetails.failed.title')}
        text={isMissing ? i18n.t('orderDetails.missing.text') : advice}
        action={{
          title: i18n.t(isMissing ? 'orderDetails.missing.button' : 'tryAgain'),
          onPress: isMissing ? openList : onRetry,
        }}
      />
    </Page>
  );
}
