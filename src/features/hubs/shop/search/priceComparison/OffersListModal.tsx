/*
 * Shows the coupons of one store in a sheet, with a button at its foot that leads on to the store.
 * Visibility and closing pass straight through to the sheet. The button only calls onShopNowPress,
 * so whoever renders this has to close the sheet on that press as well.
 */
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import type { ProductStore } from '@/features/stores/products/model/productTypes';
import { OfferList } from '@/features/stores/storeDirectory/offers/OfferList';

type Props = {
  isVisible: boolean;
  productStore: ProductStore;
  shouldOpenFirstOffer: boolean;
  onClose: () => void;
  onShopNowPress: () => void;
};

/** One store's coupons for the product. */
export function OffersListModal({ productStore, shouldOpenFirstOffer, onShopNowPress, ...sheet }: Props) {
  const storeName = productStore.doing_business_as;
  return (
    <Sheet
      {...sheet}
      title={storeName}
      fsClass="fs-unmask"
      foot={<PageButton title={i18n.t('offerView.shopNow', { storeName })} onPress={onShopNowPress} />}
    >
      <OfferList
        selectedProductStore={productStore}
        category="product_category"
        shouldOpenFirstOffer={shouldOpenFirstOffer}
        currentPage="ProductMultiStores"
      />
    </Sheet>
  );
}
