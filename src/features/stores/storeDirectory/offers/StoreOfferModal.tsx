/*
 * Shows a store's promotions in a sheet with one button at its foot. A feature flag decides
 * between the full `OfferList` and the single offer handed in, and `couponsAvailable` decides what
 * the button says and does. Visibility and closing belong to the parent.
 */
import { useShowMultipleOffers } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import type { Store, StoreOffer } from '../model/types';
import { OfferList } from './OfferList';
import { StoreActiveOfferContent } from './StoreActiveOfferContent';

type Props = {
  isVisible: boolean;
  store: Store;
  /** Shown where a store shows one offer only. */
  storeOffer?: StoreOffer;
  /**
   * Counts just with the full list; the single offer is open anyway.
   */
  shouldOpenFirstOffer?: boolean;
  currentPage?: string;
  onClose: () => void;
  /** The sheet doesn't close by itself. */
  onShopNowPress: () => void;
  /** The store's codes can be tried on the page behind. */
  couponsAvailable?: boolean;
  onApplyCouponPress?: () => void;
};

export function StoreOfferModal({ store, storeOffer, shouldOpenFirstOffer, currentPage, ...sheet }: Props) {
  // With the flag on, the promotions come from `store` and `storeOffer` is ignored.
  const showsAll = useShowMultipleOffers();
  const { couponsAvailable, onApplyCouponPress } = sheet;
  return (
    <Sheet
      isVisible={sheet.isVisible}
      onClose={sheet.onClose}
      title={store.name}
      fsClass="fs-unmask"
      foot={
        <PageButton
          title={
            couponsAvailable
              ? i18n.t('webView.coupons.applyAvailableCoupons')
              : i18n.t('offerView.shopNow', { storeName: store.name })
          }
          onPress={() => {
            // Applying comes first and shopping follows in either case, so the parent hears of the
            // codes before it is asked to go on to the store. Without a handler the press just
            // goes on.
            if (couponsAvailable) onApplyCouponPress?.();
            sheet.onShopNowPress();
          }}
        />
      }
    >
      {showsAll ? (
        <OfferList
          selectedStore={store}
          category="stores_category"
          shouldOpenFirstOffer={shouldOpenFirstOffer}
          currentPage={currentPage}
        />
      ) : (
        <StoreActiveOfferContent store={store} activeOffer={storeOffer} currentPage={currentPage} />
      )}
    </Sheet>
  );
}
