import type { WebBrowserParams } from '@/features/hubs/browser/routes';
import { type GiftCardMerchant, storeAddress } from '@/features/stores/storeDirectory/model/storeHelpers';

/** The store's site, over which its card can be bought. Closing it leads back to where it was opened. */
export const giftCardSite = (merchant: GiftCardMerchant): WebBrowserParams => ({
  website: storeAddress(merchant),
  giftCardMerchant: merchant,
  storeId: merchant.id,
  displayCardButton: true,
  navigateToLastScreen: true,
});
