import type { Affiliate, GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { AdPlacementFlags, Store } from '@/features/stores/storeDirectory/model/types';
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { RouteRow } from '@/navigation/routes/types';

export type WebBrowserParams = AdPlacementFlags & {
  /** For a store, its affiliate link if it has one. */
  website: string;
  /** Opens in the place of the store's front page. */
  productUrl?: string;
  storeId?: Store['id'];
  /** The store takes our virtual cards. */
  displayCardButton?: boolean;
  /** Given when the store's gift cards can be bought in the browser. */
  giftCardMerchant?: GiftCardMerchant;
  /** A push message knows only its names, website and id. */
  affiliate?: Partial<Affiliate> &
    Pick<Affiliate, 'legal_name' | 'doing_business_as' | 'website' | 'affiliate_uuid'>;
  /** The id of a session that a push message names. */
  affiliateSession?: string;
  affiliateCategory?: string;
  product_store_id?: number;
  /** The place of the pressed ad in its list, from 0. */
  ampIndex?: number;
  /** Closing goes back one screen. */
  navigateToLastScreen?: boolean;
  navigateToStoresAfterClose?: boolean;
};

/** What a page was opened for: the store, and how its shoppers pay there. */
export type StoreVisit = Omit<
  WebBrowserParams,
  'website' | 'affiliateSession' | 'navigateToLastScreen' | 'navigateToStoresAfterClose'
> & { merchantUuid?: string };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WebBrowser: WebBrowserParams;
    }
  }
}

export const routes = [
  {
    name: 'WebBrowser',
    // Signed out, for the pages that signing in and up link to.
    in: ['ProtectedMainStack', 'AuthNav', 'OlderSignUp'],
    load: () => import('./screen/WebBrowserView').then((module) => module.WebBrowserView),
    title: 'webView.title',
    // A legal page lies over the store or the checkout that links to it.
    oneFor: 'website',
    options: { ...ownHeader, gestureEnabled: false },
  },
] satisfies RouteRow[];
