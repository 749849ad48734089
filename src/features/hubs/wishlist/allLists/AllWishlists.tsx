/*
 * Shows the shopper's lists on a page with a card for a new list on top, or an invitation to sign
 * in if the shopper is a guest. The request and the impressions belong to an inner component, so a
 * guest sets off neither. Further pages are loaded as the end of the list is reached, or by the
 * retry button after a failure.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ListPage } from '@/components/page/Page';
import { getWishlistsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { NewWishlistCard } from '../common/NewWishlistCard';
import { SignInToSave } from '../common/SignInToSave';
import { useListImpressions } from '../model/useListImpressions';
import { useWishlists } from '../model/heldPages';
import { WishlistRow } from './WishlistRow';

export function AllWishlists() {
  // Counted once per mount, for guests too.
  useEffect(() => {
    GAEventCatalog.Wishlist.WishlistAllListsShown();
  }, []);
  return useIsAGuestUser() ? <SignInToSave /> : <Lists />;
}

function Lists() {
  const dispatch = useAppDispatch();
  const { lists, status, hasMore, loadMore } = useWishlists();
  useListImpressions(lists, { location: 'wishlist_all_lists' });
  // The first page is asked for on every mount, even when there are lists to show already.
  useEffect(() => {
    dispatch(getWishlistsRequest({ page: 1 }));
  }, [dispatch]);

  // A request under way counts as loading only if more pages exist or there is nothing to show.
  // With three lists and no further page, a refresh therefore runs without a loading sign.
  return (
    <ListPage
      fsClass="fs-unmask"
      data={lists}
      keyExtractor={({ uuid }) => uuid}
      renderItem={({ item }) => <WishlistRow wishlist={item} />}
      top={<NewWishlistCard />}
      empty={<></>}
      isLoading={status === 'initial' || (status === 'inProgress' && (hasMore || lists.length === 0))}
      hasFailed={status === 'error'}
      failedText={i18n.t('wishlist.listsFailed')}
      onRetry={loadMore}
      // A failed page waits for its button: the note that says so moves the end, too.
      onEndReached={status === 'done' ? loadMore : undefined}
      contentStyle={styles.rows}
      listProps={{ showsVerticalScrollIndicator: false }}
    />
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
