import { useVisit } from '../visitContext';

/** The browser was opened for a product: at its own page, or from an ad for it. */
export function useHasProductUrl(): boolean {
  const { params, merchant } = useVisit();
  const isFromAd = params.isAMPSuggestedProductAdsStore;
  return !!params.productUrl || (!!isFromAd && !!merchant?.ad_marketplace_paid_product_suggestion?.click_url);
}

/** As the events about paying over a store's page call it. */
export const useShoppingFlow = () => (useHasProductUrl() ? 'od_shopping_marketplace' : 'od_shopping');
