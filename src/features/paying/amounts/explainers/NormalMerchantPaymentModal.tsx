/*
 * Tells the shopper to choose us at the store's own checkout, with a picture and text that depend
 * on the on-demand feature. The sheet is fixed as visible, so mounting shows it and `onClose` must
 * lead the caller to unmount it. Showing and closing are both reported, with the place in the app
 * where it happened.
 */
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { VorplaLogoIcon } from '@/components/icons/VorplaLogoIcon';
import { Sheet } from '@/components/page/Sheet';
import { useOnMount } from '@/components/hooks/useOnMount';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { StorePicture } from '../common/StorePicture';

type Props = { merchantName: string; onClose: () => void };

/** For a store that offers us at its own checkout: no card is needed. Shown while it is mounted. */
export function NormalMerchantPaymentModal({ merchantName, onClose }: Props) {
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const isOnDemand = useOnDemandFeature();
  // One list serves both events, so they describe the place in the same way. `as const` gives it a
  // fixed length, which TypeScript needs to spread it into separate parameters.
  const place = [currentTab, 'od_shopping', currentPage, 'direct_integration_modal'] as const;
  // Names the sheet, where it is hidden, and heads the content, so it is seen once.
  const title = i18n.t('webView.normalMerchant.selectVorplaAtCheckout');
  useOnMount(() => GAEventCatalog.OnDemand.DirectIntegrationModalShow(...place));
  // Reports first, because `onClose` is expected to take this component away.
  const close = () => {
    GAEventCatalog.OnDemand.DirectIntegrationModalClose(...place);
    onClose();
  };
  return (
    <Sheet isVisible title={title} isTitleHidden onClose={close} fsClass="fs-mask">
      <ViewHeading
        picture={isOnDemand ? <StorePicture /> : <VorplaLogoIcon width={68} height={56} />}
        title={title}
        text={
          isOnDemand
            ? i18n.t('webView.normalMerchant.onDemandSubtext')
            : i18n.t('webView.normalMerchant.continueWithVorpla', { merchantName })
        }
      />
    </Sheet>
  );
}
