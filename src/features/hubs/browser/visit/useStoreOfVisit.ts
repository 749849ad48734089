import { useAMPSearchAdsFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectAds, selectTopBrandAds } from '@/features/stores/storeDirectory/model/state/adsSelectors';
import {
  selectLookedUpStore,
  selectShopStores,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { StoreVisit } from '../routes';
import { storeOfVisit } from './visitRules';

const knownUuidOf = ({ affiliate, merchantUuid }: StoreVisit) => affiliate?.affiliate_uuid ?? merchantUuid;

function selectStore(state: RootState, params: StoreVisit, hasNewAds: boolean): Store | null {
  const known = {
    ...selectAds(state),
    shopStores: selectShopStores(state),
    ampTopBrandStores: selectTopBrandAds(state),
    topBrandStoreId: state.webBrowserSlice.topBrandStoreId,
  };
  const store = storeOfVisit(params, known, hasNewAds) ?? params.giftCardMerchant;
  if (store) return store;
  // A push message, and a page of an earlier visit, know a store by its id alone: the payment panels look its store up.
  const found = selectLookedUpStore(state);
  return found && found.merchant_uuid === knownUuidOf(params) ? found : null;
}

/** The store that the visit belongs to, and the id by which payments know it. */
export function useStoreOfVisit(params: StoreVisit) {
  const hasNewAds = useAMPSearchAdsFeature();
  const merchant = useAppSelector((state) => selectStore(state, params, hasNewAds));
  const listed = useAppSelector((state) =>
    params.storeId === undefined ? undefined : selectShopStores(state)[params.storeId]?.merchant_uuid,
  );
  return {
    merchant,
    merchantUuid: listed || merchant?.merchant_uuid || knownUuidOf(params) || null,
  };
}
