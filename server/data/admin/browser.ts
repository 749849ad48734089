/*
 * Builds the browser settings from the list of stores when the module loads. Coupon settings are
 * made just for stores where at least one offer has a promo code, while cart tracking takes the
 * first six stores in list order, so reordering the list changes which ones are tracked.
 */
import type { CartTrackingConfig } from '@/features/hubs/browser/model/extractionTypes';
import { autofillConfigOf, couponConfigOf } from '../shopForms';
import { stores, type ListedStore } from '../stores';

/**
 * Both patterns start with the store's website, so the cart pattern is that website followed by
 * /cart.
 */
const trackingOf = ({ name, website }: ListedStore): CartTrackingConfig => ({
  merchantName: name,
  pages: [
    { name: 'cart', urlRegex: `${website}/cart`, selectors: { items: '.cart', total: '[data-total]' } },
    {
      name: 'productPage',
      urlRegex: `${website}/product/`,
      selectors: { title: 'h1', price: '.price', description: '.about' },
      scrapeOnce: false,
    },
  ],
});

/** What the app knows of the stores' own pages. */
export const browserTopics = {
  merchantAutofillConfigs: stores.map(autofillConfigOf),
  autofillCouponConfigs: stores
    .filter(({ offers }) => offers?.some((one) => one.promo_code))
    .map(couponConfigOf),
  cartTrackingConfigs: stores.slice(0, 6).map(trackingOf),
  roktConfirmUrls: ['/pages/stores/[^/]+/done'],
};
