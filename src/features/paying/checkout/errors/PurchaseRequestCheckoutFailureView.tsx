/*
 * Draws a full page that says the checkout failed, with a button at its foot that goes back one
 * screen. It takes no props and reads no checkout state, so the text is the same whatever the
 * cause.
 */
import { useNavigation } from '@react-navigation/native';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { i18n } from '@/core/i18n/i18n';

/** Where a checkout ends that can't go on. */
export function PurchaseRequestCheckoutFailureView() {
  // The hook needs a navigator above this view and throws without one.
  const navigation = useNavigation();
  return (
    <Page
      hasTopEdge
      foot={
        <PageButton
          title={i18n.t('purchaseRequestCheckoutFailureView.button')}
          onPress={() => navigation.goBack()}
        />
      }
    >
      <EmptyState
        picture={<FailureCross width={180} />}
        title={i18n.t('purchaseRequestCheckoutFailureView.title')}
        text={i18n.t('purchaseRequestCheckoutFailureView.subTitle')}
      />
    </Page>
  );
}
