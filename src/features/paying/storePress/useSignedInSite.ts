import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  authorizeStoreNavigationRequest,
  clearAuthorizedStoreUrl,
} from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { selectAuthorizedStoreUrl } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { openSite } from '@/navigation/routes/openSite';

/** Opens a store's site with the shopper signed in. Several screens may be mounted: only the one that asked opens it. */
export function useSignedInSite() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const website = useAppSelector(selectAuthorizedStoreUrl);
  const askedFor = useRef<Store['id']>(undefined);

  useEffect(() => {
    const storeId = askedFor.current;
    if (!website || storeId === undefined) return;
    askedFor.current = undefined;
    dispatch(clearAuthorizedStoreUrl());
    // Who has gone elsewhere meanwhile isn't pulled back.
    if (navigation.isFocused()) openSite(navigation, { website, storeId, displayCardButton: false });
  }, [website, dispatch, navigation]);

  return (store: Store, address: string) => {
    askedFor.current = store.id;
    dispatch(authorizeStoreNavigationRequest(address));
  };
}
